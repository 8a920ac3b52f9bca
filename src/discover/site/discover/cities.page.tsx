/*
 * Lays out the page of cities: a banner, four featured cities as picture cards, then the sections
 * of the cities topic. The cards are drawn from one list, and their words are left as text keys in
 * data-i18n, apart from the Chinese name, which stands in the markup.
 */
import { cities } from '@/discover/content/topics/cities';
import { detailOf } from '@/discover/kept';
import { DiscoverPage } from '@/discover/page';
import { Picture, type PictureName } from '@/discover/pictures';
import { TopicSections } from '@/discover/topic';
import type { TextKey } from '@/lib/text-key';

/**
 * The Chinese name does three jobs: it is the key of the card, the slip on the picture, and what
 * detailOf builds the link from. Changing it therefore changes the address too.
 */
type City = { name: string; picture: PictureName; tag: TextKey; title: TextKey; line: TextKey };

/**
 * Shown in this order. The names must differ, being keys, but a tag may repeat, as it does for the
 * two cities of Hubei.
 */
const featured: City[] = [
  {
    name: '荆州',
    picture: 'jingzhou',
    tag: 'discover.cities.provHubei',
    title: 'discover.cities.jz',
    line: 'discover.cities.jzd',
  },
  {
    name: '武汉',
    picture: 'wuhan',
    tag: 'discover.cities.provHubei',
    title: 'discover.cities.wh',
    line: 'discover.cities.whd',
  },
  {
    name: '北京',
    picture: 'beijing',
    tag: 'discover.cities.capTag',
    title: 'discover.cities.bj',
    line: 'discover.cities.bjd',
  },
  {
    name: '上海',
    picture: 'shanghai',
    tag: 'discover.cities.munTag',
    title: 'discover.cities.sh',
    line: 'discover.cities.shd',
  },
];

const Featured = () => (
  <section>
    <div class="rel-head">
      <h2>
        <span data-i18n="discover.citiesPage.hotCitiesTitle" />{' '}
        <small class="soft" lang="en">
          / Featured Cities
        </small>
      </h2>
      <a href="news.html" data-i18n="discover.discoverShared.moreNews" />
    </div>
    <div class="places places-four">
      {featured.map(({ name, picture, tag, title, line }) => (
        <a key={name} class="card picture-card" href={detailOf('city', name)}>
          <Picture of={picture} />
          <span class="slip" lang="zh-CN">
            {name}
          </span>
          <div>
            <span class="art-tag" data-i18n={tag} />
            <h3 data-i18n={title} />
            <p data-i18n={line} />
          </div>
        </a>
      ))}
    </div>
  </section>
);

export default () => (
  <DiscoverPage
    title="discover.citiesPage.docTitle"
    description="discover.citiesPage.pageDescription"
    banner={{
      title: 'discover.citiesPage.bannerTitle',
      sub: 'discover.citiesPage.bannerSub',
      picture: 'guangzhou',
    }}
  >
    <Featured />
    <TopicSections of={cities} />
  </DiscoverPage>
);
