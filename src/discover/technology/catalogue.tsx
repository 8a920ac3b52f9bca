/*
 * Draws the technology cards with their category tabs and search field. The chosen category lives
 * in startCatalogue and the search text stays in the field itself; both are read anew at each
 * drawing, passed through found, and the cards that remain are rendered. Choosing a tab redraws
 * tabs and cards, while typing or a change of language redraws the cards alone.
 */
import { render } from 'preact';
import { currentLocale } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { Emoji } from '../emoji';
import { entry } from '../title';
import { type Technology, techData } from './data';
import { nameOf } from './names';

/**
 * Serves both as the label of the first tab and as the value that found compares with, so it must
 * not equal the type of a technology.
 */
const all = '全部';
/**
 * Ids with a photo under images/tech; another id, such as tech-006, gets its emoji on a tinted
 * ground.
 */
const pictured = ['tech-001', 'tech-002', 'tech-003', 'tech-004', 'tech-005'];

/** Whether one of its words begins like that: “ai” stands in the middle of many French ones. */
const hasWord = (text: string, start: string) =>
  [...text.matchAll(/[\p{L}\p{N}]+/gu)].some(({ index }) => text.startsWith(start, index));

/**
 * The technologies of a category that a search names, by their names, descriptions or keywords. `ownName` gives what the
 * reader's language calls them.
 */
export function found(
  techs: readonly Technology[],
  category: string,
  search: string,
  ownName: (technology: Technology) => string = ({ name }) => name,
): Technology[] {
  // An empty search becomes '', which each text includes, so the category alone decides.
  const wanted = search.trim().toLowerCase();
  return techs.filter((technology) => {
    const { type, name, description, keywords } = technology;
    // The blank between keywords lets a search for two neighbours match, as “水稻 杂交” does.
    const texts = [name, description, keywords.join(' ')];
    // Chinese has no blanks between words, so the record's texts match anywhere. The reader's own
    // name matches from the start of a word: “ai” finds the keyword “AI辅导” but not “Paiement”.
    return (
      (category === all || category === type) &&
      (texts.some((text) => text.toLowerCase().includes(wanted)) ||
        hasWord(ownName(technology).toLowerCase(), wanted))
    );
  });
}

/**
 * The heading stays Chinese, and readers of other languages get their own name below it, marked
 * with its language. The dots follow the description even when the cut at 60 characters removes
 * nothing. The first link goes by name, the second by id, which startAssessment reads from the
 * address.
 */
const Card = ({ id, name, type, icon, color, keywords, description }: Technology) => (
  <article class="card picture-card tech-card">
    {pictured.includes(id) ? (
      <img src={`../images/tech/${id}.jpg`} width={600} height={400} alt={name} loading="lazy" />
    ) : (
      <div class="tech-icon" style={{ background: `linear-gradient(135deg, ${color}25, ${color}08)` }}>
        <Emoji of={icon} size={72} />
      </div>
    )}
    <span class="tech-type" style={{ '--type': color }}>
      {type}
    </span>
    <div>
      <h3>{name}</h3>
      {currentLocale() !== 'zh-CN' && <p lang={currentLocale()}>{nameOf({ id, name })}</p>}
      <p class="tech-words">
        {keywords.slice(0, 3).map((word) => (
          <span key={word} class="badge badge-quiet">
            {word}
          </span>
        ))}
      </p>
      <p>{description.slice(0, 60)}...</p>
      <p class="tech-ways">
        <a href={entry('article-detail', name)}>查看详情 →</a>
        <a href={`tech-adaptation.html?tech=${id}`}>🌍 推演适配性</a>
      </p>
    </div>
  </article>
);

/** The cards of the technologies, narrowed by category and search. */
export function startCatalogue(): void {
  const techs = techData.getTechs();
  // A Set keeps the order of first appearance, so the tabs follow the records, and the second 农业
  // record adds no second tab.
  const categories = [all, ...new Set(techs.map(({ type }) => type))];
  const field = byId<HTMLInputElement>('techSearchInput');
  let category = all;

  function renderTabs(): void {
    render(
      categories.map((name) => (
        <button
          key={name}
          type="button"
          class="chip"
          aria-pressed={name === category}
          onClick={() => choose(name)}
        >
          {name}
        </button>
      )),
      byId('techCategoryTabs'),
    );
  }

  function renderCards(): void {
    // The own names depend on the language, so the same search can find other cards after a change
    // of it.
    const shown = found(techs, category, field.value, nameOf);
    byId('techNoResult').hidden = shown.length > 0;
    render(
      shown.map((technology) => <Card key={technology.id} {...technology} />),
      byId('techAdaptGrid'),
    );
  }

  // The category has to be set before the two drawings, which read it.
  function choose(name: string): void {
    category = name;
    renderTabs();
    renderCards();
  }
  field.addEventListener('input', renderCards);
  document.addEventListener('korva:locale-changed', renderCards);
  // The first drawing takes the same path as a press on a tab.
  choose(all);
}
