/*
 * Draws the map of the path, stage by stage, with a button for each step. What is open, passed or
 * next is worked out from `progress` at every render, so the map holds no copy of it. Choices go
 * back to the caller through the callbacks.
 */
import { useEffect, useRef } from 'preact/hooks';
import { currentLocale } from '@/i18n/t';
import { nextStep, type PathProgress } from './progress';
import { isBoss, isOpen, type Step, stages, wordsInStage } from './steps';
import { say } from './texts';

type Props = {
  progress: PathProgress;
  /** How many words the level has. */
  words: number;
  play(step: Step): void;
  playFreely(): void;
  prepare(): void;
};

/**
 * Two stars give "★★☆", none give an empty string, which lets the button show a lock instead.
 * Needs 0 to 3: beyond that `repeat` would get a negative count and throw.
 */
export const starsText = (stars: number): string =>
  (stars && '★'.repeat(stars) + '☆'.repeat(3 - stars)) || '';

const title = () => (currentLocale() === 'zh-CN' ? `HSK 1 ${say('map')}` : `${say('map')} HSK 1`);
const stageName = (n: number) =>
  currentLocale() === 'zh-CN' ? `${say('stage')} ${n} 关` : `${say('stage')} ${n}`;

/**
 * The last stage ends with the words there are: with 280 words, stage 10 reads 271–280, 10 words.
 */
function wordsOf(n: number, words: number): string {
  const [from, to] = [(n - 1) * wordsInStage + 1, Math.min(n * wordsInStage, words)];
  return `${from}–${to} · ${to - from + 1} ${say('words')}`;
}

/** All steps of the path. The learner goes on with the first one that isn't passed. */
export function StepMap({ progress, words, play, playFreely, prepare }: Props) {
  const now = useRef<HTMLLIElement>(null);
  // Undefined once all steps are passed; then no step is marked and nothing scrolls.
  const next = nextStep(progress);
  // Runs once, after the first render, when the ref already holds the stage of the next step.
  useEffect(() => now.current?.scrollIntoView({ block: 'center' }), []);

  const button = (step: Step) => {
    const stars = progress[step.id]?.stars ?? 0;
    const open = isOpen(progress, step);
    // With no stars the first entry is 0, which the filter drops along with each `false`.
    const look = [stars && 'is-done', isBoss(step) && 'is-boss', step.id === next && 'is-now'];
    return (
      <button
        key={step.id}
        type="button"
        class={['pp-step', ...look].filter(Boolean).join(' ')}
        disabled={!open}
        title={open ? undefined : say('locked')}
        aria-current={step.id === next ? 'step' : undefined}
        onClick={() => play(step)}
      >
        <b>{isBoss(step) ? `👑 ${step.id}` : step.id}</b>
        <small>{starsText(stars) || (!open && '🔒')}</small>
      </button>
    );
  };

  return (
    <section class="sheet pp-map">
      <h2 id="ppTitle">{title()}</h2>
      <p class="pp-rule">{say('rule')}</p>
      <ol>
        {stages.map((steps, i) => (
          <li key={i} ref={steps.some(({ id }) => id === next) ? now : undefined}>
            <h3>
              {stageName(i + 1)} <small>{wordsOf(i + 1, words)}</small>
            </h3>
            <div>{steps.map(button)}</div>
          </li>
        ))}
      </ol>
      <footer class="dock">
        <button type="button" class="btn btn-secondary" onClick={playFreely}>
          {say('free')}
        </button>
        <button type="button" class="btn btn-secondary" onClick={prepare}>
          {say('prep')}
        </button>
      </footer>
    </section>
  );
}
