/*
 * Builds the company directory: category tabs, a grid of featured companies, a list of firms and a
 * section for joined shops that starts hidden. Tabs and companies both carry data-cat, and
 * companies.js hides the entries whose categories do not fit the pressed tab. The class company
 * marks what takes part in that filtering, in the grid and in the list alike. Wording is passed as
 * text keys made by say, some of them built from an entry's id.
 */
import { featured, firms, say } from '@/discover/content/companies';
import { Emoji } from '@/discover/emoji';
import { DiscoverPage } from '@/discover/page';
import { Figures, Head } from '@/discover/topic';
import type { TextKey } from '@/lib/text-key';

/**
 * The keys end up as data-cat on the buttons, so they must be the same words that featured and
 * firms use for their categories. Their order here is the order of the buttons.
 */
const tabs = {
  all: say('tabAll'),
  agri: say('tabAgri'),
  seed: say('tabSeed'),
  machinery: say('tabMach'),
  fertilizer: say('tabFert'),
  food: say('tabFood'),
  coop: say('tabCoop'),
};

/**
 * The tab all starts pressed, which agrees with markup where no company is hidden yet. The class
 * active and aria-pressed express the same state, so change both conditions together.
 */
const Tabs = () => (
  <div class="tabs" id="industryTabs" role="group" data-i18n-aria-label={say('tabs')}>
    {Object.entries(tabs).map(([category, text]) => (
      <button
        key={category}
        type="button"
        class={category === 'all' ? 'tab active' : 'tab'}
        data-cat={category}
        aria-pressed={category === 'all'}
        data-i18n={text}
      />
    ))}
  </div>
);

/**
 * An entry's id serves as React-style key, as DOM id and as the stem of a text key: an id of abc
 * needs a text abcDesc. An id may therefore not be repeated here or in firms.
 */
const Featured = () => (
  <div class="featured">
    {featured.map(({ id, emoji, categories, name, tag, href }) => (
      <a key={id} class="card picture-card company" id={id} data-cat={categories} href={href}>
        <span class="stage">
          <Emoji of={emoji} size={104} />
        </span>
        <div>
          <span class="art-tag" data-i18n={tag} />
          <h3 data-i18n={name} />
          <p data-i18n={say(`${id}Desc`)} />
          <span class="go-on" data-i18n="discover.topic.adaptTool" />
        </div>
      </a>
    ))}
  </div>
);

/**
 * The licence line is written out before the given texts, so it appears for every firm with
 * advice. Each text doubles as the list key and must not occur twice in one firm.
 */
const Advice = ({ of }: { of: TextKey[] }) => (
  <div class="advice">
    <p data-i18n={say('example')} />
    <ul>
      <li>
        <span data-i18n={say('licence')} /> <b lang="zh-CN">营业执照</b>
      </li>
      {of.map((text) => (
        <li key={text} data-i18n={text} />
      ))}
    </ul>
    <a class="btn btn-secondary btn-small" href="../pages/publish.html" data-i18n={say('find')} />
  </div>
);

/**
 * The article carries company and data-cat rather than the link, so a firm's advice is hidden
 * along with it. Advice sits beside the link because it contains a link of its own, and HTML
 * forbids nesting them. Without advice nothing is added, but an empty array is truthy and would
 * still give the box with its licence line.
 */
const Firms = () => (
  <div>
    {firms.map(({ id, emoji, categories, name, tag, href, advice }) => (
      <article key={id} class="company firm" id={id} data-cat={categories}>
        <a class="art-item" href={href}>
          <Emoji of={emoji} size={44} />
          <span>
            <strong data-i18n={name} />
            <span class="art-tag" data-i18n={tag} /> <span data-i18n={say(`${id}Loc`)} />
            <span class="firm-line" data-i18n={say(`${id}Desc`)} />
          </span>
          <span class="go-on" data-i18n={say('viewDetail')} />
        </a>
        {advice && <Advice of={advice} />}
      </article>
    ))}
  </div>
);

/**
 * Lacks the class company, so it stays in view whichever tab is pressed.
 */
const Joining = () => (
  <aside class="card joining">
    <strong data-i18n={say('joinHead')} />
    <p data-i18n={say('joinDesc')} />
    <a class="btn" href="../pages/merchant-join.html" data-i18n={say('joinCta')} />
    <a class="btn btn-secondary" href="cooperation.html" data-i18n={say('joinBrowse')} />
  </aside>
);

/**
 * The ids in this markup are the contract with the scripts: companies.js looks up industryTabs and
 * noCompany by name. In Figures a plain string is shown in every language, while an object with a
 * key is translated, as the third figure needs for its value too.
 */
export default () => (
  <DiscoverPage
    title="discover.companies.docTitle"
    pageTitle="discover.companies.pageTitle"
    description="discover.companies.pageDescription"
    class="companies"
    css={['/css/companies.css']}
    banner={{
      title: say('bannerTitle'),
      sub: say('bannerSub'),
      picture: 'agriculture-machinery',
      children: <p class="slip slip-across" data-i18n={say('slogan')} />,
    }}
    back={{ href: '../pages/discover.html', text: say('back') }}
    texts={['discover.companies.joined']}
    scripts={[
      'cloud',
      '/js/services/merchant-service.js',
      '/js/discover/companies.js',
      '/js/discover/joined-merchants.js',
    ]}
  >
    <Figures
      of={[
        ['10,000+', { key: say('stat1') }],
        ['50,000+', { key: say('stat2') }],
        [{ key: say('stat3') }, { key: say('stat4') }],
      ]}
    />
    <Tabs />
    <p class="note" id="noCompany" hidden>
      <span data-i18n={say('none')} /> <a href="../pages/publish.html" data-i18n={say('find')} />
    </p>
    <section>
      <Head title={say('featuredTitle')} more={{ href: 'cooperation.html', text: say('viewMore') }} />
      <Featured />
    </section>
    <section class="firms">
      <Head title={say('compTitle')} more={{ href: '../pages/merchant-join.html', text: say('joinLink') }} />
      <Firms />
    </section>
    <Joining />
    <section id="joinedShops" hidden>
      <div class="rel-head">
        <h2 id="joinedTitle" data-i18n={say('compTitle')} />
        <a id="reachMerchants" href="../pages/publish.html" data-i18n={say('write')} />
      </div>
      <div id="joinedShopsGrid" />
    </section>
  </DiscoverPage>
);
