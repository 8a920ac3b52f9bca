/*
 * Lays out the sections of the hub as static markup: chips above cards, with most texts given only
 * as data-i18n keys. Nothing here listens to clicks. The filters of the hub find a section by its
 * id, its cards by their class and the kinds by a data attribute, so these three must match the
 * table there. A card shows under a chip only if both carry exactly the same value.
 */
import right from 'icon:lucide/chevron-right';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { featured, firms, say } from '../content/companies';
import { Emoji } from '../emoji';
import { detailOf } from '../kept';
import { Picture, type PictureName } from '../pictures';
import { techData } from '../technology/data';

/**
 * Only keys that stand in the hub's texts pass, so a misspelt name fails the type check.
 */
type HubText = keyof typeof import('../texts/hub.json')['discover']['hub'] & string;
/**
 * Makes the full key, as the data-i18n attributes need it: hub('river') gives discover.hub.river.
 */
const hub = (name: HubText) => `discover.hub.${name}` as TextKey;

/** Chips that narrow the cards of a section; the attribute is that of the cards. */
export const Chips = ({ attribute, of }: { attribute: string; of: Record<string, TextKey> }) => (
  <div class="chips">
    {Object.entries({ all: hub('all'), ...of }).map(([kind, text]) => (
      <button
        key={kind}
        type="button"
        class="chip"
        aria-pressed={kind === 'all'}
        data-i18n={text}
        {...{ [attribute]: kind }}
      />
    ))}
  </div>
);

/**
 * The name is the Chinese one, for it is printed on the slip and also becomes the title in the
 * link to the detail page. The translated heading comes from title.
 */
type City = {
  name: string;
  picture: PictureName;
  kind: 'river' | 'coast' | 'capital';
  title: TextKey;
  line: TextKey;
};

/**
 * For 荆州 the link is ../discover/city-detail.html?title=%E8%8D%86%E5%B7%9E, and the kind river
 * puts the card under the first chip after all.
 */
const cities: City[] = [
  {
    name: '上海',
    picture: 'shanghai',
    kind: 'coast',
    title: 'discover.cities.sh',
    line: 'discover.cities.shd',
  },
  {
    name: '北京',
    picture: 'beijing',
    kind: 'capital',
    title: 'discover.cities.bj',
    line: 'discover.cities.bjd',
  },
  { name: '武汉', picture: 'wuhan', kind: 'river', title: 'discover.cities.wh', line: 'discover.cities.whd' },
  { name: '广州', picture: 'guangzhou', kind: 'coast', title: hub('gz'), line: hub('gzd') },
  { name: '深圳', picture: 'shenzhen', kind: 'coast', title: hub('sz'), line: hub('szd') },
  {
    name: '荆州',
    picture: 'jingzhou',
    kind: 'river',
    title: 'discover.cities.jz',
    line: 'discover.cities.jzd',
  },
];

/**
 * Choosing coast leaves 上海, 广州 and 深圳 and hides the other three. The kind all isn't on any card;
 * the filter treats it apart and shows every card.
 */
export const Cities = () => (
  <section id="cities">
    <div class="rel-head">
      <h2 data-i18n="discover.hub.cities" />
      <a href="../discover/cities.html" data-i18n="discover.hub.allCities" />
    </div>
    <Chips
      attribute="data-city-type"
      of={{ river: hub('river'), coast: hub('coast'), capital: hub('capital') }}
    />
    <div class="places">
      {cities.map(({ name, picture, kind, title, line }) => (
        <a
          key={name}
          class="city-card card picture-card"
          data-city-type={kind}
          href={`../discover/${detailOf('city', name)}`}
        >
          <Picture of={picture} />
          <span class="slip" lang="zh-CN">
            {name}
          </span>
          <div>
            <h3 data-i18n={title} />
            <p data-i18n={line} />
          </div>
        </a>
      ))}
    </div>
  </section>
);

/**
 * Here text names two entries, the heading and, with a d added, the line below it.
 */
type Sight = {
  city: string;
  picture: PictureName;
  kind: 'old' | 'high' | 'museum' | 'nature';
  text: HubText;
};

/**
 * The text crane leads to crane and craned. The second name is cast, so the type check won't
 * notice if it is absent. Each text is also the key of its card and must stand once, while a city
 * may come again.
 */
const sights: Sight[] = [
  { city: '武汉', picture: 'yellowCraneTower', kind: 'old', text: 'crane' },
  { city: '广州', picture: 'cantonTower', kind: 'high', text: 'canton' },
  { city: '荆州', picture: 'silk', kind: 'museum', text: 'silk' },
  { city: '北京', picture: 'templeOfHeaven', kind: 'old', text: 'heaven' },
];

/**
 * A sight has no page of its own, so its card opens that of its city. Choosing old leaves the
 * crane and heaven cards and hides canton and silk.
 */
export const Sights = () => (
  <section id="travel">
    <h2 data-i18n="discover.hub.travel" />
    <Chips attribute="data-travel-type" of={{ old: hub('old'), high: hub('high'), museum: hub('museum') }} />
    <div class="reel">
      {sights.map(({ city, picture, kind, text }) => (
        <a
          key={text}
          class="travel-card card picture-card"
          data-travel-type={kind}
          href={`../discover/${detailOf('city', city)}`}
        >
          <Picture of={picture} />
          <div>
            <h3 data-i18n={hub(text)} />
            <p data-i18n={hub(`${text}d` as HubText)} />
          </div>
        </a>
      ))}
    </div>
  </section>
);

/** As many as the products beside them. */
const companies = [...featured, ...firms].slice(0, 4);

/**
 * Takes the featured companies first and fills up with the other firms to four at most, so a
 * change in the content can change which cards stand here. The id becomes the fragment of the link
 * into the full list.
 */
export const Companies = () => (
  <section id="companies">
    <div class="rel-head">
      <h2 data-i18n="discover.hub.companies" />
      <a href="../discover/companies.html" data-i18n="discover.hub.allCompanies" />
    </div>
    <Chips
      attribute="data-industry"
      of={{ agri: say('tabAgri'), machinery: say('tabMach'), food: say('tabFood') }}
    />
    <div class="art-list">
      {companies.map(({ id, emoji, industry, name, tag }) => (
        <a
          key={id}
          class="art-item company-card"
          data-industry={industry}
          href={`../discover/companies.html#${id}`}
        >
          <Emoji of={emoji} />
          <span>
            <strong data-i18n={name} />
            <span data-i18n={tag} />
          </span>
          <Icon of={right} size={20} />
        </a>
      ))}
    </div>
  </section>
);

/** Technologies to take home, by their ids in the catalogue. */
const products = ['tech-001', 'tech-002', 'tech-004', 'tech-005'].map((id) => techData.getTechById(id)!);

/**
 * The chips are keyed by the Chinese types because the catalogue's type goes onto the card
 * unchanged; translating a key would leave its chip without cards. The ids above are taken as
 * found, so each must stand in the catalogue.
 */
export const Products = () => (
  <section id="products">
    <div class="rel-head">
      <h2 data-i18n="discover.hub.products" />
      <a href="../discover/technology.html" data-i18n="discover.hub.allProducts" />
    </div>
    <Chips
      attribute="data-product-type"
      of={{ 农业: hub('farm'), 新能源: hub('energy'), '制造/交通': hub('transport') }}
    />
    <div class="art-list">
      {products.map(({ id, name, icon, type }) => (
        <a
          key={id}
          class="art-item product-card"
          data-product-type={type}
          href={`../discover/tech-adaptation.html?tech=${id}`}
        >
          <Emoji of={icon} />
          <span>
            <strong data-i18n={`discover.techAdaptation.names.${id}` as TextKey} />
            <span lang="zh-CN">{name}</span>
          </span>
          <Icon of={right} size={20} />
        </a>
      ))}
    </div>
  </section>
);

/**
 * Pairs the name of a page with that of its text. They mostly agree, but event-reminder is
 * labelled by calendar, so neither can be derived from the other.
 */
const more: [string, HubText][] = [
  ['news', 'news'],
  ['event-reminder', 'calendar'],
  ['community', 'community'],
  ['agriculture', 'agriculture'],
  ['projects', 'projects'],
  ['health', 'health'],
];

/**
 * The heading names the navigation for screen readers through its id, so the two must change
 * together.
 */
export const More = () => (
  <nav aria-labelledby="more">
    <h2 id="more" data-i18n="discover.hub.more" />
    <div class="more-links">
      {more.map(([page, text]) => (
        <a key={page} href={`../discover/${page}.html`} data-i18n={hub(text)} />
      ))}
    </div>
  </nav>
);
