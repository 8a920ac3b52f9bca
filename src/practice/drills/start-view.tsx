/*
 * Draws the choice of types and length before a series, and the state of loading until the
 * questions are there. It holds no choice itself: each click goes to the caller, which changes the
 * state and draws again. The cards take their numbers from the counts of the file, while the start
 * button counts the items that can be asked here, so its number can be smaller than the sum of the
 * cards.
 */
import { t } from '@/i18n/t';
import { Dock } from '@/ui/dock';
import type { DrillFile, DrillItem } from './item';
import { chosenTypes, ofTypes, percent, type UnitDrillState } from './rules';
import type { UnitStatsRecord } from './stats';
import { type DrillType, drillTypes, TYPE_META } from './types';

/** The questions of the level, once it is known whether there are any. */
export type Loaded = DrillFile | 'loading' | 'failed';

/**
 * `state` supplies the chosen types and the size, `stats` the line on earlier answers.
 */
type Props = {
  hidden: boolean;
  file: Loaded;
  /** Those that this device can ask. */
  items: readonly DrillItem[];
  state: UnitDrillState;
  stats: UnitStatsRecord;
  /** Without a Chinese voice there are no dictations. */
  hears: boolean;
  flip(type: DrillType): void;
  setAllTypes(on: boolean): void;
  setSize(size: number): void;
  start(): void;
};

/**
 * A resumed series can bring a size that isn't in this list; then no size is shown as pressed.
 */
const sizes = [10, 20, 30, 50];

function Info({ file }: { file: Loaded }) {
  if (file === 'loading') return <>{t('learn.unit.dbLoading')}</>;
  if (file === 'failed') return <>{t('learn.unit.dbLoadFail')}</>;
  // The text is fetched with a bar in place of the number and cut there, so that the number can be
  // set in bold wherever a language puts it. This needs translations that contain no other bar.
  const [before, after] = t('learn.unit.dbLoaded', { count: '|' }).split('|');
  return (
    <>
      {before}
      <b>{file.counts.total}</b>
      {after}
    </>
  );
}

/**
 * With `a` at 0 the text without figures is taken; with `a` at 12 and `c` at 9 the share is 75.
 */
const statsText = ({ a, c }: UnitStatsRecord) =>
  a > 0 ? t('learn.unit.statsSome', { done: a, correct: c, pct: percent(c, a) }) : t('learn.unit.statsNone');

export function StartScreen(props: Props) {
  const { hidden, file, items, state, stats, hears, flip, setAllTypes, setSize, start } = props;
  // The two other values of `Loaded` are strings, so this check also tells TypeScript that `file`
  // has counts.
  const isLoaded = typeof file === 'object';
  // Empty when all types are switched off; the start button then changes to its empty text instead
  // of a count.
  const types = chosenTypes(state);
  // A type gets a card only if the file counts at least one item of it; a missing count and a
  // count of 0 are treated alike. Without `byType` there are no cards.
  const cards = isLoaded
    ? drillTypes.filter((type) => file.counts.byType?.[type] && (hears || type !== 'listen_dictation_input'))
    : [];
  return (
    <section id="startScreen" class="run ud-run" hidden={hidden}>
      <div class="run-body">
        <header class="ud-info">
          <p id="dbInfo" class="soft" role="status">
            <Info file={file} />
          </p>
          {isLoaded && (
            <p id="statsLine" class="soft small">
              {statsText(stats)}
            </p>
          )}
        </header>
        {isLoaded && (
          <>
            <section class="stack">
              <div class="ud-head">
                <h2>{t('learn.unit.types')}</h2>
                <button type="button" class="btn btn-quiet btn-small" onClick={() => setAllTypes(true)}>
                  {t('learn.unit.all')}
                </button>
                <button type="button" class="btn btn-quiet btn-small" onClick={() => setAllTypes(false)}>
                  {t('learn.unit.none')}
                </button>
              </div>
              <div id="typeGrid">
                {cards.map((type) => {
                  // Drives both the look and `aria-pressed`, so that what is seen and what is read
                  // out agree.
                  const isOn = types.includes(type);
                  return (
                    <button
                      key={type}
                      type="button"
                      class={isOn ? 'type-card option active' : 'type-card option'}
                      data-type={type}
                      aria-pressed={isOn}
                      onClick={() => flip(type)}
                    >
                      {t(TYPE_META[type])}
                      <span class="cnt">
                        {file.counts.byType![type]} {t('learn.unit.qUnit')}
                      </span>
                    </button>
                  );
                })}
              </div>
              {!hears && <p class="small soft">{t('learn.unit.noVoice')}</p>}
            </section>
            <section class="stack">
              <h2>{t('learn.unit.size')}</h2>
              <div class="ud-sizes">
                {sizes.map((size) => (
                  <button
                    key={size}
                    type="button"
                    class={size === state.size ? 'size-btn tab active' : 'size-btn tab'}
                    data-size={size}
                    aria-pressed={size === state.size}
                    onClick={() => setSize(size)}
                  >
                    {size}
                  </button>
                ))}
              </div>
            </section>
          </>
        )}
      </div>
      <Dock id="startBtn" disabled={file === 'failed'} onClick={start}>
        {isLoaded && types.length
          ? t('learn.unit.startBtnSel', { count: ofTypes(items, types).length })
          : t(isLoaded ? 'learn.unit.startBtnEmpty' : 'learn.unit.start')}
      </Dock>
    </section>
  );
}
