/*
 * Builds the calendar page: an email reminder box, then the days to apply for and the days to take
 * part in. Both lists go through the same Days component and differ only in the data and the
 * heading link. The page's behaviour comes from event-reminder.js, which starts the countdown and
 * the reminder.
 */
import { Days } from '@/discover/calendar/days';
import { toApplyFor, toTakePartIn } from '@/discover/content/calendar';
import { DiscoverPage } from '@/discover/page';
import { Head } from '@/discover/topic';

/**
 * The input has no label element, so its placeholder text is repeated as the accessible name, and
 * aria-describedby ties the note to it. Renaming reminderNote means changing both places.
 */
const Reminder = () => (
  <div class="reminder">
    <p class="soft small" id="reminderNote" data-i18n="discover.eventsPage.subscribed" />
    <input
      id="subEmail"
      class="input"
      type="email"
      autocomplete="email"
      aria-describedby="reminderNote"
      data-i18n-placeholder="discover.eventsPage.subscribePlaceholder"
      data-i18n-aria-label="discover.eventsPage.subscribePlaceholder"
    />
    <button type="button" class="btn" id="btnSubscribe" data-i18n="discover.eventsPage.subscribeBtn" />
  </div>
);

export default () => (
  <DiscoverPage
    title="discover.eventReminder.docTitle"
    description="discover.eventsPage.pageDescription"
    css={['/css/calendar.css']}
    banner={{
      title: 'discover.eventsPage.bannerTitle',
      sub: 'discover.eventsPage.bannerSub',
      picture: 'event-banner',
    }}
    scripts={['/js/discover/event-reminder.js']}
  >
    <Reminder />
    <section>
      <Head
        title="discover.eventsPage.applyNow"
        more={{ href: 'news.html', text: 'discover.eventsPage.relatedNews' }}
      />
      <Days of={toApplyFor} />
    </section>
    <section>
      <Head
        title="discover.eventsPage.recentEvents"
        more={{ href: 'community.html', text: 'discover.eventsPage.communityLink' }}
      />
      <Days of={toTakePartIn} />
      <p class="soft small" data-i18n="discover.discoverShared.simpleChinese" />
    </section>
  </DiscoverPage>
);
