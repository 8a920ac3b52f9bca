/*
 * Builds the news page: category tabs over a timeline, then a separate row of upcoming events. The
 * entries hold categories, links, pictures and dates, while their wording is found by position in
 * the texts. Pressing a tab lets news.js hide timeline items by data-cat and reveal newsNone when
 * none is left. Upcoming events lie outside the timeline and are not filtered.
 */
import { news, upcoming } from '@/discover/content/news';
import { DiscoverPage } from '@/discover/page';
import { Picture } from '@/discover/pictures';
import { Say, texts } from '@/discover/words';

const text = texts('discover.newsPage');

/**
 * The button all is written by hand because its label stays English; the others take theirs from
 * tab.policy, tab.event and so on. Each category must match a word used in the categories of news.
 */
const Tabs = () => (
  <div class="tabs" id="newsTabs" role="group" data-i18n-aria-label="discover.newsPage.tabs">
    <button type="button" class="tab active" data-cat="all" aria-pressed="true" lang="en">
      🔥 Hot News
    </button>
    {['policy', 'event', 'notice', 'coop', 'study'].map((category) => (
      <button key={category} type="button" class="tab" data-cat={category} aria-pressed="false">
        <Say of={text(`tab.${category}`)} />
      </button>
    ))}
  </div>
);

/**
 * Texts are numbered from one: the item at index 0 reads n1.title and n1.desc. Inserting or
 * reordering news without renumbering the texts puts headlines on the wrong links. A badge value
 * is used twice, for the class news-… and for the text badge.…, so a new badge needs both.
 */
const Timeline = () => (
  <div id="newsTimeline">
    {news.map(({ categories, badge, picture, href, date }, i) => (
      <a key={i} class="news-item" data-cat={categories} href={href}>
        <span class="news-picture">
          <Picture of={picture} />
          <span class={`badge news-${badge}`}>
            <Say of={text(`badge.${badge}`)} />
          </span>
        </span>
        <div>
          <Say as="h3" of={text(`n${i + 1}.title`)} />
          <Say as="p" of={text(`n${i + 1}.desc`)} />
          <time dateTime={date}>{date}</time>
        </div>
      </a>
    ))}
  </div>
);

/**
 * Each entry is only a link; its date, title and place come from ev1, ev2 and so on by position,
 * so links and texts must keep the same order.
 */
const Upcoming = () => (
  <div class="upcoming">
    {upcoming.map((href, i) => (
      <a key={i} class="card" href={href}>
        <Say as="p" of={text(`ev${i + 1}.date`)} />
        <Say as="h3" of={text(`ev${i + 1}.title`)} />
        <Say of={text(`ev${i + 1}.loc`)} class="soft small" />
      </a>
    ))}
  </div>
);

export default () => (
  <DiscoverPage
    title="discover.news.docTitle"
    description="discover.newsPage.pageDescription"
    pageTitle="discover.newsPage.pageTitle"
    css={['/css/news.css']}
    class="news"
    banner={{
      title: 'discover.newsPage.bannerTitle',
      sub: 'discover.newsPage.bannerSub',
      picture: 'papers',
      children: (
        <>
          <p class="slip slip-across">
            <span lang="zh-CN">中国-非洲</span>
            <span lang="zh-CN">经贸合作</span>
            <span lang="en">Stronger Together</span>
          </p>
          <a class="btn" href="event-reminder.html" data-i18n="discover.newsPage.learnMore" />
        </>
      ),
    }}
    scripts={['/js/discover/news.js']}
  >
    <section>
      <Tabs />
      <div class="rel-head">
        <h2>
          <span data-i18n="discover.newsPage.latestTitle" /> <small lang="en">/ Latest</small>
        </h2>
        <a href="article-detail.html" data-i18n="discover.newsPage.viewMore" />
      </div>
      <Timeline />
      <p class="note" id="newsNone" hidden>
        <span data-i18n="discover.newsPage.none" />{' '}
        <a href="event-reminder.html" data-i18n="discover.newsPage.toCalendar" />
      </p>
      <p class="soft small" data-i18n="discover.newsPage.footNote" />
    </section>
    <section>
      <div class="rel-head">
        <h2>
          <span data-i18n="discover.newsPage.upcoming" /> <small lang="en">/ Upcoming Events</small>
        </h2>
        <a href="event-reminder.html" data-i18n="discover.newsPage.toCalendar" />
      </div>
      <Upcoming />
    </section>
  </DiscoverPage>
);
