/** The panel of the guided modes. It keeps nothing itself: it shows their state, and its buttons say what to do. */
import type { Guide } from '../contract';
import { type Control, controls, nextControl, ratings, stageLabel } from './controls';
import { MemoryItem, ReadItem } from './item';
import { guidePhaseSteps, guideScoreLabel, memoryText, scoreBand, stageText, statusText } from './labels';
import {
  canStage,
  globalGuideScore,
  guideItems,
  guideKey,
  guideRecord,
  stagePassed,
  stages,
  weakIndices,
} from './rules';

/**
 * Marks the steps before the current one as done and the later ones as plain. In the third phase,
 * now is 2: steps 0 and 1 are done, step 2 is on.
 */
function Phases({ guide: { mode, phase } }: { guide: Guide }) {
  const steps = guidePhaseSteps(mode);
  // findIndex gives -1 for a phase that is not among the steps of this mode; the 0 then makes the
  // first step the current one instead of leaving none marked.
  const now = Math.max(
    0,
    steps.findIndex(([key]) => key === phase),
  );
  return (
    <ol class="lm-phases">
      {steps.map(([key, label], i) => (
        <li
          key={key}
          class={i === now ? 'on' : i < now ? 'done' : undefined}
          aria-current={i === now ? 'step' : undefined}
        >
          {i + 1}. {label}
        </li>
      ))}
    </ol>
  );
}

/**
 * One button per stage, in the order of stages. The attribute data-guide-stage carries the stage
 * to the guideStage click action in index.tsx.
 */
const Stages = ({ guide }: { guide: Guide }) => (
  <div class="tabs" role="group" aria-label="Étapes">
    {stages.map((stage) => {
      // A stage that canStage refuses is both styled as locked and disabled, so a click on it does
      // nothing. setGuideStage asks canStage again before it moves.
      const [on, open] = [stage === guide.stage, canStage(guide, stage)];
      return (
        <button
          key={stage}
          type="button"
          class={['tab', on && 'on', !open && 'locked'].filter(Boolean).join(' ')}
          data-guide-stage={stage}
          aria-pressed={on}
          disabled={!open}
        >
          {stageLabel(guide.scope, stage)}
        </button>
      );
    })}
  </div>
);

/** A button of the panel. The main one is the next thing to do. */
function Button({ of: control, mode, main }: { of: Control; mode: Guide['mode']; main?: boolean }) {
  const { does, face, off, waits, pressed } = control;
  // This control becomes a group of three buttons. They share data-guide and differ in data-value,
  // which the self-rate action reads back as a number. The face "Ton essai : " loses its colon for
  // the group's label.
  if (does === 'self-rate')
    return (
      <div class="lm-rate" role="group" aria-label={face.replace(' : ', '')}>
        <span class="small soft">{face}</span>
        {ratings.map(([value, label]) => (
          <button
            key={value}
            type="button"
            class={main ? 'btn btn-secondary' : 'btn btn-quiet btn-small'}
            data-guide="self-rate"
            data-value={value}
          >
            {label}
          </button>
        ))}
      </div>
    );
  // waits differs from off: off disables the button, while waits sets just a class and
  // aria-disabled. The press still arrives, and its action can say what has to come first.
  const states = [pressed && 'on', waits && 'waiting', does === 'mic' && pressed && 'recording'];
  // finish has no action of its own. It sends the mode already open through data-mode, and
  // setGuideMode closes a mode that is asked for a second time.
  return (
    <button
      type="button"
      class={[main ? 'btn btn-wide' : 'btn btn-quiet btn-small', ...states].filter(Boolean).join(' ')}
      {...(does === 'finish' ? { 'data-mode': mode } : { 'data-guide': does })}
      disabled={off}
      aria-disabled={waits}
      aria-pressed={pressed}
    >
      {face}
    </button>
  );
}

/**
 * Shows the place, the last standing of the item and, when reading the whole text, the overall
 * score. During a review the place in its order takes the spot of the count of weak items; both
 * positions start at 0, hence the + 1.
 */
function Standing({ guide }: { guide: Guide }) {
  const { mode, stage, review, idx } = guide;
  // There is no record before a first attempt. pct is compared with undefined further down, so a
  // score of 0 is still shown.
  const record = guideRecord(guide);
  const weak = weakIndices(guide, stage).length;
  const whole = globalGuideScore(guide);
  return (
    <p class="lm-standing">
      <span>
        {idx + 1} / {guideItems(guide).length}
      </span>
      {review ? (
        <span>
          🔁 Révision {review.pos + 1} / {review.order.length}
        </span>
      ) : (
        weak > 0 && <span>⚠ {weak} à revoir</span>
      )}
      {record?.status && <span class={scoreBand(undefined)}>{statusText(record.status)}</span>}
      {record?.pct !== undefined && (
        <span class={scoreBand(record.pct)}>
          {record.pct}% · {guideScoreLabel(record.pct)}
        </span>
      )}
      {mode === 'read' && stage === 'whole' && (
        <span class={scoreBand(whole)}>
          {whole === undefined ? 'Note globale en attente' : `Note globale : ${whole}%`}
        </span>
      )}
      {mode === 'read' && stagePassed(guide, stage) && <span class="lm-score-good">✓ Niveau validé</span>}
    </p>
  );
}

/** What helps with every item, and always stands in one row. */
const steady = /^(mem-)?(prev|play|slow|next)$/;

/**
 * Draws the whole panel from guide alone. Its state changes elsewhere, and updateGuideBar renders
 * it anew after that.
 */
export function GuideBar({ guide }: { guide: Guide }) {
  const { mode } = guide;
  // Called once on purpose of identity: main is found in this same array and left out of the rows
  // by comparing objects. A second call would build new objects, and the main button would appear
  // twice.
  const all = controls(guide);
  const next = nextControl(guide);
  const attempt = guide.recs.get(guideKey(guide));
  // finish is not among the controls, so it is made here. Where nextControl gives undefined, or
  // names a control that is not offered now, main is undefined and the dock is left out.
  const main =
    next === 'finish' ? { does: 'finish', face: 'Terminer ✓' } : all.find(({ does }) => does === next);
  // The two rows come from one list filtered twice. The steady pattern is anchored at both ends:
  // play and mem-prev go to the first row, stage-next and replay-rec to the second. The audio
  // element has no controls; the replay-rec action looks it up inside this panel.
  return (
    <>
      <details class="lm-how">
        <summary>Comment faire ?</summary>
        <p>{mode === 'mem' ? memoryText : stageText(guide)}</p>
      </details>
      <Phases guide={guide} />
      {mode === 'read' && <Stages guide={guide} />}
      {mode === 'mem' ? <MemoryItem guide={guide} /> : <ReadItem guide={guide} />}
      <Standing guide={guide} />
      {/* biome-ignore lint/a11y/useMediaCaption: what the learner has said stands above */}
      {attempt && <audio src={attempt.url} />}
      {[true, false].map((isSteady) => (
        <div key={String(isSteady)} class={isSteady ? 'lm-controls lm-steady' : 'lm-controls'}>
          {all
            .filter((control) => control !== main && steady.test(control.does) === isSteady)
            .map((control) => (
              <Button key={control.does} of={control} mode={mode} />
            ))}
        </div>
      ))}
      {main && (
        <div class="dock">
          <Button key={main.does} of={main} mode={mode} main />
        </div>
      )}
    </>
  );
}
