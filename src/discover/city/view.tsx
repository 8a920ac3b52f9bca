/*
 * Renders a city page from one `City` record: heading, figures, searchable cards, then the story.
 * Words are looked up while rendering, so rendering again from the root is what brings a new
 * language in. Only `Finds` holds state, the chosen category and the query; it passes both to
 * `cardsFor` and shows the cards that come back.
 */
import { useState } from 'preact/hooks';
import { currentLocale } from '@/i18n/t';
import type { Locale } from '@/lib/locale';
import { fill } from '@/lib/text';
import type { TextBelow } from '@/lib/text-key';
import type { Category, City, CityCard } from '../content/cities';
import { Emoji } from '../emoji';
import { Picture } from '../pictures';
import { say, type Text, tt } from '../tt';
import { languageOf } from '../words';
import { cardsFor, people, yuan } from './rules';

type Name = TextBelow<'discover.cityDetail'>;
const text = (name: Name, chinese: string) => tt(`discover.cityDetail.${name}`, chinese);

/**
 * `lang` follows the words that come out, not the language of the page, so a text that is still
 * Chinese is marked as Chinese.
 */
const Says = ({ of }: { of: Text }) => <span lang={languageOf(say(of))}>{say(of)}</span>;

/**
 * Region and tagline are separate spans because each may come out in a different language.
 */
const Hero = ({ name, city }: { name: string; city: City }) => (
  <header class={city.heroImg ? 'city-hero view view-dark' : 'city-hero'} style={city.look}>
    {city.heroImg && <Picture of={city.heroImg} />}
    {city.side && (
      <span class="slip" lang="zh-CN">
        {city.side}
      </span>
    )}
    <h1>
      <span lang={languageOf(name)}>{name}</span> {city.en && <small lang="en">{city.en}</small>}
    </h1>
    <p>
      {city.region && (
        <>
          <Says of={city.region} /> ·{' '}
        </>
      )}
      <Says of={city.tagline} />
    </p>
  </header>
);

/**
 * The number is grouped for the locale before it goes into the sentence: 4500 becomes `4,500` in
 * English.
 */
const aMonth = (sum: number, locale: Locale) =>
  fill(text('costAbout', '约 {{sum}} 元'), { sum: sum.toLocaleString(locale) });

function Figures({ of: { pop, gdp, univ, cost } }: { of: City }) {
  const locale = currentLocale();
  // `&&` lets a missing figure through as undefined, which the list below shows as a dash; because
  // that uses `??`, a 0 would stay 0. `cost` is either a number, put into a sentence here, or a
  // text said as it stands.
  const tiles = [
    [text('statPop', '常住人口'), pop && people(pop, locale)],
    [text('statGdp', 'GDP'), gdp && yuan(gdp, locale)],
    [text('statUniv', '高校数量'), univ],
    [text('statCost', '月均生活成本'), typeof cost === 'number' ? aMonth(cost, locale) : cost && say(cost)],
  ];
  return (
    <dl class="city-figures figures card">
      {tiles.map(([label, figure]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{figure ?? '—'}</dd>
        </div>
      ))}
    </dl>
  );
}

/**
 * Each pair is a key and its Chinese text, spread into `text()` at render so that the tabs follow
 * the language. The tab labelled 旅游 stands for `all`, while `tour` is labelled 景点; the hint for
 * cities without categories refers to the former.
 */
const tabs: [Category | 'all', label: [Name, string], title: [Name, string]][] = [
  ['all', ['tabTour', '🏞️ 旅游'], ['js.jsTabAll', '热门推荐']],
  ['tour', ['tabSights', '📍 景点'], ['js.jsTabTour', '热门景点']],
  ['industry', ['tabIndustry', '🏭 产业'], ['js.jsTabInd', '产业资源']],
  ['biz', ['tabBiz', '🏢 企业'], ['js.jsTabBiz', '企业名录']],
  ['edu', ['tabEdu', '🎓 学校'], ['js.jsTabEdu', '学校与留学']],
];

/** What there is to find in a city, by category and by words. */
function Finds({ name, cards }: { name: string; cards: readonly CityCard[] }) {
  // Category and query survive a change of language, since Preact keeps the state of a component
  // rendered again in the same place.
  const [category, choose] = useState<Category | 'all'>('all');
  // Set on each input event, so the list narrows while one types. Submitting the form does nothing
  // more than hold back the page load.
  const [query, search] = useState('');
  // Always found, because `category` starts as `all` and is then set only from `tabs`.
  const [, , title] = tabs.find(([one]) => one === category)!;
  // The lines serve both the search and the card, so one finds just what one can read, in the
  // current language. A card without `sub` gets a line with the city's name: on the page of 武汉 a
  // card with `city` 荆州 reads `🚄 武汉 → 荆州`, and one without reads `📍 武汉`. Searching for 武汉 there
  // finds both.
  const linesOf = ({ t, sub, city, more }: CityCard) => [
    say(t),
    say(sub ?? (city ? `🚄 ${name} → ${city}` : `📍 ${name}`)),
    say(more ?? text('js.jsViewMore', '查看详情 →')),
  ];
  const found = cardsFor(cards, category, query, (card) => linesOf(card).join(' '));
  // Ignores the query: it tells a category that has no cards here from one whose cards the query
  // has ruled out. No card has the category `all`, so the message below asks for that separately.
  const isSorted = cards.some(({ cat }) => cat === category);
  return (
    <section class="finds">
      <div class="tabs" role="group" aria-label={text('tabs', '类别')}>
        {tabs.map(([one, label]) => (
          <button
            key={one}
            type="button"
            class="tab"
            data-cat={one}
            aria-pressed={one === category}
            onClick={() => choose(one)}
          >
            {text(...label)}
          </button>
        ))}
      </div>
      <form
        class="city-search"
        role="search"
        aria-label={text('searchAria', '城市内搜索')}
        onSubmit={(event) => event.preventDefault()}
      >
        <input
          class="input"
          type="search"
          value={query}
          // The Chinese text names one city.
          placeholder={text('searchPh', '搜索荆州景点、旅游公司、产业、学校...').replace('荆州', name)}
          aria-label={text('searchAria', '城市内搜索')}
          onInput={({ currentTarget }) => search(currentTarget.value)}
        />
        <button type="submit" class="btn btn-secondary">
          {text('searchBtn', '搜索')}
        </button>
      </form>
      <div class="rel-head">
        <h2>
          {text(...title)} <small lang="en">/ Highlights</small>
        </h2>
        <a href="culture.html">{text('more', '查看更多 ›')}</a>
      </div>
      {found.length ? (
        <div class="places">
          {found.map((card) => (
            <Card key={card.href} of={card} lines={linesOf(card)} />
          ))}
        </div>
      ) : (
        <p class="note">
          {category === 'all' || isSorted
            ? text('noMatch', '没有找到。换一个词试试。')
            : text('notSorted', '这座城市的内容没有分类，都在“旅游”里。')}
        </p>
      )}
    </section>
  );
}

/**
 * Falls back to the emoji on a plain stage when there is no photo.
 */
const Card = ({
  of: { href, photo, icon },
  lines: [title, line, more],
}: {
  of: CityCard;
  /**
   * Exactly three, in the order `linesOf` gives them; the assertions below rely on it.
   */
  lines: string[];
}) => (
  <a class="card picture-card" href={href}>
    {photo ? (
      <Picture of={photo} />
    ) : (
      <span class="stage">
        <Emoji of={icon} size={72} />
      </span>
    )}
    <div>
      <h3 lang={languageOf(title!)}>{title}</h3>
      <p lang={languageOf(line!)}>{line}</p>
      <span>{more}</span>
    </div>
  </a>
);

/**
 * Matched to `feat` by position: the first feature is about studying, the second about jobs, the
 * third about the international side. A city with a fourth would need a fourth label, or the
 * spread below throws.
 */
const labels: [Name, string][] = [
  ['featStudyLabel', '📖 留学优势'],
  ['featJobLabel', '💼 就业机会'],
  ['featIntlLabel', '🌐 国际氛围'],
];

/**
 * Paragraph ids count from one, `about-1` first. The features section is left out, heading and
 * all, when `feat` is empty, as it is for `unknown`.
 */
const About = ({ of: { paras, feat } }: { of: City }) => (
  <div class="about">
    <div class="story">
      {paras.map((one, i) => (
        <p key={i} id={`about-${i + 1}`} lang={languageOf(say(one))}>
          {say(one)}
        </p>
      ))}
    </div>
    {feat.length > 0 && (
      <section class="features">
        <h2>{text('features', '城市特色')}</h2>
        {feat.map((one, i) => (
          <p key={i}>
            <b>
              {text(...labels[i]!)}
              {text('colon', '：')}
            </b>
            <Says of={one} />
          </p>
        ))}
      </section>
    )}
  </div>
);

export const CityView = ({ name, city }: { name: string; city: City }) => (
  <>
    <Hero name={name} city={city} />
    <Figures of={city} />
    <Finds name={name} cards={city.rel} />
    <About of={city} />
  </>
);
