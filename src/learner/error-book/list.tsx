/*
 * Draws the list side of the error book: a notice about the level filter, the figures, the tabs,
 * the start of a practice round and the cards, grouped by level. It keeps no state. Items, marks
 * and filters come in through the props, and a click goes out through a callback; the page changes
 * once the owner of that state draws again. The figures count every item, whereas the groups hold
 * what passes the filters and isn't mastered yet.
 */
import type { ExamCatalogue } from '@/exams/catalogue/catalogue';
import { dayInWords } from '@/i18n/date';
import { PastQuestion } from '@/questions/past-question';
import { Loading } from '@/ui/app-state';
import { Figure } from '@/ui/figure';
import type { Item } from './items';
import { Answers, ReadAloud, told } from './parts';
import { categories, type Filters, groups, levelKeys, type Marks, shownItems, tally } from './rules';
import { levelLabel, say, shared } from './texts';

/**
 * Icon and shared text for each category. "all" is missing on purpose, as its tab takes its text
 * directly. `as const` keeps the text names as literals, which `shared` needs to accept them.
 */
const categoryTexts = {
  listening: ['🎧', 'listening'],
  reading: ['📖', 'reading'],
  grammar: ['✍️', 'grammarUI'],
  vocab: ['📚', 'vocabUI'],
  exam: ['📋', 'examUI'],
  practice: ['🎯', 'practiceUI'],
} as const;

/**
 * A category outside the table gets the label of "exam", so a card still has a heading. The cast
 * is only for the type checker: the lookup can come back undefined, and the fallback relies on
 * that.
 */
function categoryLabel(category: string): string {
  const [icon, text] = categoryTexts[category as keyof typeof categoryTexts] ?? categoryTexts.exam;
  return `${icon} ${shared(text)}`;
}

export type ListProps = {
  items: Item[];
  marks: Marks;
  filters: Filters;
  /**
   * Without it there are no level keys, so all open items land in the last group, and a level is
   * labelled with its bare key unless it is an oral one.
   */
  catalogue?: ExamCatalogue;
  /** The account hasn't answered yet. */
  loading: boolean;
  /**
   * Takes just the part that changes; the other filter keeps its value.
   */
  onFilter(change: Partial<Filters>): void;
  onPractise(): void;
  onRedo(item: Item): void;
  onMaster(item: Item): void;
};

export function List(props: ListProps) {
  const { items, marks, filters, catalogue, loading, onFilter, onPractise } = props;
  const keys = catalogue?.META.keys ?? [];
  // Counted over all items, so picking a tab doesn't move these figures. With 8 items of which 3
  // are mastered, 5 are pending and the rate is 38 (37.5 rounded).
  const all = tally(items, marks);
  // Filtered first, then grouped: `groups` drops empty groups, so a level with nothing left to
  // review gets no heading.
  const inGroups = groups(shownItems(items, marks, filters), keys);
  // Starts from the full list, because progress needs the mastered items that the groups leave
  // out. The category filter has no say here either.
  const ofLevel = (key: string) => items.filter((item) => item.key === key);
  return (
    <>
      {filters.level && (
        <div class="eb-filter note" role="status">
          <p>
            {say('filterTitle')}
            <b>
              {say('filterStatus', {
                label: levelLabel(filters.level, catalogue),
                n: tally(ofLevel(filters.level), marks).pending,
              })}
            </b>
          </p>
          <button type="button" class="btn btn-secondary btn-small" onClick={() => onFilter({ level: '' })}>
            {say('filterClearBtn')}
          </button>
        </div>
      )}

      <dl class="eb-figures figures card">
        <Figure id="statTotal" name={shared('pending', 'reviewWrong')} value={all.pending} />
        <Figure id="statMastered" name={say('statMastered')} value={all.mastered} />
        <Figure id="statRate" name={shared('master', 'rate')} value={`${all.rate}%`} />
        <Figure id="statWeek" name={shared('collected')} value={`+ ${all.total}`} />
      </dl>

      <div class="eb-tabs">
        <div class="tabs" role="group" aria-label={say('levels')}>
          <Tab active={!filters.level} onPick={() => onFilter({ level: '' })}>
            {shared('all', 'level')}
          </Tab>
          {levelKeys(items, keys).map((key) => (
            <Tab key={key} active={filters.level === key} onPick={() => onFilter({ level: key })}>
              {levelLabel(key, catalogue)}
            </Tab>
          ))}
        </div>
        <div class="tabs" role="group" aria-label={say('categories')}>
          {categories.map((category) => (
            <Tab
              key={category}
              category={category}
              active={filters.category === category}
              onPick={() => onFilter({ category })}
            >
              {category === 'all' ? shared('all') : categoryLabel(category)}
            </Tab>
          ))}
        </div>
      </div>

      <section class="eb-batch card">
        <div>
          <h2>{shared('batch') + shared('practiceUI').toLowerCase()}</h2>
          <p class="soft small">{say('batchHint')}</p>
        </div>
        <button type="button" id="btnBatch" class="btn" onClick={onPractise}>
          {say('btnBatch')}
        </button>
      </section>

      {inGroups.map(({ key, items }) => {
        // Inside this callback `items` means the open items of the group, while `level` counts
        // everything of that level. With 4 items and 1 mastered, the heading says 3 and the bar
        // stands at 25%. The last group has an empty key and can mix several levels, so it shows
        // neither the mastered count nor the bar.
        const level = tally(ofLevel(key), marks);
        return (
          <section key={key} class="stack eb-group">
            <header>
              <h2>{key ? levelLabel(key, catalogue) : say('otherBoxTitle')}</h2>
              <p class="soft small">
                {items.length}
                {say('toReviewPost')}
                {key && level.total > 1 && say('masteredPost', { m: level.mastered, t: level.total })}
              </p>
              {key && level.total > 1 && (
                <div class="progress" aria-hidden="true">
                  <span style={{ width: `${level.rate}%` }} />
                </div>
              )}
            </header>
            <div class={items.length > 30 ? 'eb-cards eb-many' : 'eb-cards'}>
              {items.map((item, i) => (
                <Card
                  key={item._qid ?? `${i}${item.q}`}
                  item={item}
                  level={item.key && levelLabel(item.key, catalogue)}
                  onRedo={props.onRedo}
                  onMaster={props.onMaster}
                />
              ))}
            </div>
          </section>
        );
      })}

      {loading && !items.length && <Loading>{say('loading')}</Loading>}
      <p id="errEmpty" class="app-state" hidden={inGroups.length > 0 || (loading && !items.length)}>
        {say('empty')}
      </p>
    </>
  );
}

/**
 * Level tabs leave `category` out, and then no `data-c` attribute is written.
 */
type TabProps = { active: boolean; category?: string; onPick(): void; children: string };

function Tab({ active, category, onPick, children }: TabProps) {
  return (
    <button type="button" class="tab" data-c={category} aria-pressed={active} onClick={onPick}>
      {children}
    </button>
  );
}

/**
 * `level` is empty for an item without a key, and the card then has no badge.
 */
type CardProps = Pick<ListProps, 'onRedo' | 'onMaster'> & { item: Item; level: string };

function Card({ item, level, onRedo, onMaster }: CardProps) {
  // The told copy is for display. The callbacks must get the original `item`: device marks go by
  // its own question text, and a redo finds its place in the list by object identity, so a copy
  // would start the walk at the first question.
  const shown = told(item);
  return (
    <article class="card eb-card">
      <header>
        <b>{categoryLabel(item.c)}</b>
        {level && <span class="badge badge-indigo">{level}</span>}
        <span class="soft small">{dayInWords(item.date) || say('autoTag')}</span>
      </header>
      <PastQuestion asked={shown.asked} text={shown.q || say('questionGone')} />
      <Answers item={shown} mine={shown.mine} />
      <footer class="row">
        <button type="button" class="btn btn-secondary btn-small" onClick={() => onRedo(item)}>
          {say('redoBtn')}
        </button>
        <ReadAloud text={item.q} />
        <button type="button" class="btn btn-quiet btn-small" onClick={() => onMaster(item)}>
          {say('masterBtn')}
        </button>
      </footer>
    </article>
  );
}
