/*
 * Lays out the CRM workbench: a tab row, one empty panel for each tab, a loading line and a hidden
 * dialog. Buttons and panels both come from the one panels table, and share a name through
 * data-tab and data-panel. The sample data and cloud scripts are listed before crm-dashboard.js,
 * which starts the workbench.
 */
import { DiscoverPage } from '@/discover/page';
import type { TextKey } from '@/lib/text-key';

/**
 * Maps each tab to the DOM id of its panel. The first entry is the one open at the start, so
 * reordering changes the opening tab.
 */
const panels = {
  overview: 'crmOverview',
  customers: 'custList',
  chats: 'chatList',
  checks: 'checkList',
  training: 'trainingList',
};
/**
 * Turns customers into discover.crmDashboard.tabCustomers. The cast silences the type check, so a
 * new tab needs its text added by hand.
 */
const tabText = (tab: string) =>
  `discover.crmDashboard.tab${tab[0]!.toUpperCase()}${tab.slice(1)}` as TextKey;

/**
 * Index 0 gives aria-pressed true and hidden false; later indexes give the reverse, so exactly one
 * panel is open.
 */
export default () => (
  <DiscoverPage
    title="discover.crmDashboard.docTitle"
    pageTitle="discover.crmDashboard.pageTitle"
    description="discover.crmDashboard.pageDescription"
    class="workbench"
    css={['/css/workbench.css']}
    banner={{
      title: 'discover.crmDashboard.bannerTitle',
      sub: 'discover.crmDashboard.bannerSub',
      emoji: '🤖',
      children: (
        <span
          id="crmSourceBadge"
          class="badge"
          data-i18n="discover.crmDashboard.loading"
          aria-live="polite"
        />
      ),
    }}
    back={{ href: 'technology.html', text: 'discover.crmDashboard.backLink' }}
    texts={['discover.crmDashboard']}
    scripts={[
      'cloud',
      '/js/data/mock-crm-data.js',
      '/js/data/cloudbase-crm.js',
      '/js/discover/crm-dashboard.js',
    ]}
  >
    <div id="crmTabs" class="tabs">
      {Object.keys(panels).map((tab, i) => (
        <button
          key={tab}
          type="button"
          class="tab"
          data-tab={tab}
          aria-pressed={!i}
          data-i18n={tabText(tab)}
        />
      ))}
    </div>
    <p id="crmLoading" class="app-state" role="status" data-i18n="discover.crmDashboard.loading" />
    {Object.entries(panels).map(([tab, id], i) => (
      <div key={tab} id={id} class="crm-panel" data-panel={tab} hidden={!!i} />
    ))}
    <div id="custModalMask" class="sheet-back" hidden>
      <div
        id="custModalBody"
        class="sheet"
        role="dialog"
        aria-modal="true"
        data-i18n-aria-label="discover.crmDashboard.modalAria"
      />
    </div>
  </DiscoverPage>
);
