/** How far one is with each line. */
import type { ReadingItem } from '../contract';
import type { JournalEntry } from './rules';

/**
 * Typed by state, so a new state does not compile until it has a label here and a badge below.
 */
const labels: Record<JournalEntry['state'], string> = {
  new: 'à découvrir',
  tried: 'essayée',
  done: 'validée',
  weak: 'à revoir',
};
const badges: Record<JournalEntry['state'], string> = { new: '·', tried: '·', done: '✓', weak: '◈' };

/**
 * Joins what there is to say. A score of 0 prints as 0 %, a missing one as a dash; no tries, or a
 * history of one, leave no gap. Done with 85 and 3 tries gives "validée · meilleur 85 % · 3
 * essai(s)".
 */
const line = ({ state, pct, tries, history = [] }: JournalEntry) =>
  [
    labels[state],
    `meilleur ${pct === undefined ? '—' : `${pct} %`}`,
    tries && `${tries} essai(s)`,
    history.length > 1 && `${history.length} essais`,
  ]
    .filter(Boolean)
    .join(' · ');

const journalDate = (at: number) =>
  new Date(at).toLocaleDateString('fr-FR', { day: 'numeric', month: 'short' });

/**
 * items and entries run in parallel by index.
 */
export function Journal({ items, entries }: { items: ReadingItem[]; entries: JournalEntry[] }) {
  return (
    <details>
      <summary>
        📊 Progression par ligne{' '}
        <span class="soft">
          {entries.filter(({ state }) => state === 'done').length} / {items.length} validées
        </span>
      </summary>
      <ul>
        {items.map(({ text }, i) => {
          // Relies on one entry per item; a shorter list would fail here.
          const entry = entries[i]!;
          // Text beyond 14 units is cut, and an entry without a time has no date.
          return (
            <li key={i} class={`j-${entry.state}`}>
              <b aria-hidden="true">{badges[entry.state]}</b>
              <span>
                <span class="hanzi" lang="zh-CN">
                  {text.length > 14 ? `${text.slice(0, 14)}…` : text}
                </span>
                <small>{line(entry)}</small>
              </span>
              {!!entry.at && <small>{journalDate(entry.at)}</small>}
            </li>
          );
        })}
      </ul>
    </details>
  );
}
