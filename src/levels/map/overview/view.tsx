/** The villages on the map, and the card of the one that is chosen. Also drawn when the site is built. */
import type { CSSProperties } from 'preact';
import { currentLocale } from '@/i18n/t';
import { Progress as Bar } from '@/ui/progress';
import { Ring } from '@/ui/ring';
import { tall, wide } from '../land/places';
import { clearing, type VillageRecord } from '../level-data';
import { type Progress, scoreOf, type VillageProgress } from '../progress';

/**
 * `isWritten` decides whether the card shows a standing and a link, or just the text for an
 * unwritten village.
 */
export type Village = Pick<VillageRecord, 'v' | 'name' | 'tag' | 'color'> & { isWritten: boolean };

/**
 * `chosen` serves both as an index into `villages` and as a village number, so the list has to be
 * in the order of `v`, beginning at 0.
 */
type Place = { villages: readonly Village[]; progress: Progress; chosen: number };
type Texts = { say: typeof import('../texts').sayOnMap };

/**
 * A place as a fraction of the whole, kept to four decimals: share(1, 3) gives 3333 / 10000 =
 * 0.3333.
 */
const share = (place: number, whole: number) => Math.round((10000 * place) / whole) / 10000;

/** The same village on both maps, for the style sheet to choose. */
function placeOf({ v, color }: Village): CSSProperties {
  // Both maps' coordinates go into the style together, so switching between tall and wide needs no
  // new drawing.
  const [x, y] = tall.places[v]!;
  const [wideX, wideY] = wide.places[v]!;
  return {
    '--c': color,
    '--x': share(x, tall.width),
    '--y': share(y, tall.height),
    '--wide-x': share(wideX, wide.width),
    '--wide-y': share(wideY, wide.height),
  } as CSSProperties;
}

/**
 * `choose` may be left out, as the list can be drawn where nobody clicks. A click with detail 0
 * comes from the keyboard, and is passed on as byKey so that the focus can move to the card.
 */
export const Villages = ({
  villages,
  progress,
  chosen,
  choose,
  say,
}: Place & Texts & { choose?(v: number, byKey: boolean): void }) => (
  <ul>
    {villages.map((village) => {
      const { v, name, tag } = village;
      const own = progress.villages[v]!;
      const isHere = progress.current === v;
      // Cleared wins over here when both hold. The ring below is then full whatever the count,
      // because a village cleared on another device may have no verdicts in this store.
      const state = own.cleared ? ' is-cleared' : isHere ? ' is-here' : '';
      return (
        <li key={v} class={`village${state}`} style={placeOf(village)}>
          <button
            type="button"
            aria-pressed={chosen === v}
            onClick={(event) => choose?.(v, event.detail === 0)}
          >
            <Ring done={own.cleared ? 1 : scoreOf(own).done} of={own.cleared ? 1 : clearing.answers}>
              <svg width="40" height="40" viewBox="0 0 32 32" aria-hidden="true">
                <use href={`#chief-${v}`} />
              </svg>
            </Ring>
            <span class="village-name">
              <b lang="zh-CN">{name}</b> <span lang="zh-CN">{tag}</span>
              {(own.cleared || isHere) && (
                <span class="visually-hidden"> {say(own.cleared ? 'cleared' : 'here')}</span>
              )}
            </span>
          </button>
        </li>
      );
    })}
  </ul>
);

function standing(own: VillageProgress, say: Texts['say']): string {
  const { done, right } = scoreOf(own);
  const total = clearing.answers;
  // With nothing answered there is no percentage, which also avoids dividing by zero. The count
  // shown stops at the total, but the percentage uses all answers: 63 right of 70 gives 90.
  return done
    ? say('some', { done: Math.min(done, total), total, percent: Math.round((100 * right) / done) })
    : say('none', { total: 64 });
}

/**
 * The status region announces the new village when the choice changes; the link stays outside it.
 * Its id is what startMap looks for to move the focus. A cleared village says "again" even if no
 * verdicts are stored here.
 */
export function Card({ villages, progress, chosen, say }: Place & Texts) {
  const { v, name, tag, isWritten } = villages[chosen]!;
  const own = progress.villages[v]!;
  const { done } = scoreOf(own);
  return (
    <section class="card map-card" aria-labelledby="villageName">
      <div role="status">
        <h2 id="villageName" lang="zh-CN">
          {name}
        </h2>
        <span class="badge" lang="zh-CN">
          {tag}
        </span>
        {currentLocale() !== 'zh-CN' && <p class="small soft">{say(`name${v}` as 'name0')}</p>}
        <p>{say(`v${v}` as 'v0')}</p>
        {isWritten ? (
          <p class="map-standing">
            {done > 0 && <Bar done={Math.min(done, clearing.answers)} of={clearing.answers} />}
            <span>{standing(own, say)}</span>
          </p>
        ) : (
          <p class="soft">{say('unwritten')}</p>
        )}
      </div>
      {isWritten && (
        <a id="villageGo" class="btn btn-wide" href={`level-map.html?village=${v}`}>
          {say(own.cleared ? 'again' : done ? 'goOn' : 'start')}
        </a>
      )}
    </section>
  );
}
