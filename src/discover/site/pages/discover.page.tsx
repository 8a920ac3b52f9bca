/*
 * Builds the discover hub: a banner leading to a city, recommendations, then cities, sights,
 * topics, companies and products. The recommendation headings and row are empty in the markup;
 * reco.js renders the recommendations when the page is ready, and hub-boot.js renders them again
 * when the texts are drawn. The section own stays hidden at first.
 */
import { allTopics } from '@/discover/content/topics/neighbours';
import { Cities, Companies, More, Products, Sights } from '@/discover/hub/view';
import { detailOf } from '@/discover/kept';
import { DiscoverPage } from '@/discover/page';
import { Head, TopicCards } from '@/discover/topic';

/**
 * This page lies in pages, so links to topics need ../discover/ in front: x.html becomes
 * ../discover/x.html. The map spreads each topic into a new object, which leaves the shared
 * allTopics unchanged for pages that use the plain links.
 */
export default () => (
  <DiscoverPage
    title="discover.hub.docTitle"
    description="discover.hub.pageDescription"
    class="discover-hub"
    css={['/css/discover-hub.css']}
    rail
    back={null}
    banner={{
      title: 'discover.hub.title',
      sub: 'discover.hub.lead',
      picture: 'jingzhou',
      children: (
        <>
          <span class="slip" lang="zh-CN">
            发现中国
          </span>
          <a class="btn" href={`../discover/${detailOf('city', '荆州')}`} data-i18n="discover.hub.open" />
        </>
      ),
    }}
    texts={['discover.hub.kind']}
    scripts={['/js/reco.js', '/js/discover/hub.js']}
    start="/js/discover/hub-boot.js"
  >
    <section>
      <div>
        <h2 id="recTitle" />
        <p id="recSub" />
      </div>
      <div class="reel" id="rec4Row" />
    </section>
    <section id="own" hidden>
      <h2 data-i18n="discover.hub.own" />
      <div class="art-list card" />
    </section>
    <Cities />
    <Sights />
    <section>
      <Head
        title="discover.hub.topics"
        more={{ href: '../discover/topic.html', text: 'discover.discoverShared.allTopics' }}
      />
      <TopicCards of={allTopics.map((topic) => ({ ...topic, href: `../discover/${topic.href}` }))} />
    </section>
    <div class="beside">
      <Companies />
      <Products />
    </div>
    <More />
  </DiscoverPage>
);
