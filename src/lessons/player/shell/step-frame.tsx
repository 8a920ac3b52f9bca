/** What stands around the body of every step. */
import check from 'icon:lucide/check';
import type { ComponentChildren } from 'preact';
import { Icon } from '@/ui/icon';
import { Ring } from '@/ui/ring';
import type { LessonRecord } from '../../lesson';
import type { Step } from '../contract';
import { STEPS } from '../rules';
import { Context, lessonMetaText, lessonTitleText } from './context';

/**
 * pct takes the key of a step, its k, and answers on a scale where 100 is finished. The ring is
 * made by the caller and stands only in the head, so SideNav does without it.
 */
type Props = { step: Step; lesson: LessonRecord; pct(step: string): number; ring: ComponentChildren };

/**
 * Counts from 1, for display. indexOf compares by identity, so the step has to be the very object
 * from STEPS; a copy of it would give 0.
 */
const place = (step: Step) => STEPS.indexOf(step) + 1;

/**
 * Attaches no handlers: the dots carry only data-step, and the click has to be picked up further
 * out.
 */
export const StepHead = ({ step, lesson, pct, ring }: Props) => (
  <header class="lm-head">
    <Context of={lesson} />
    <nav class="lm-dots" aria-label="Étapes du parcours">
      {STEPS.map((one) => {
        // A finished step shows a tick, but the one that is open keeps its number, so the row
        // still tells where the learner is.
        const done = pct(one.k) >= 100;
        return (
          <button
            key={one.k}
            type="button"
            class={['lm-dot', one === step && 'on', done && 'done'].filter(Boolean).join(' ')}
            data-step={one.k}
            aria-current={one === step ? 'step' : undefined}
            aria-label={`Étape ${place(one)} : ${one.t}`}
          >
            {done && one !== step ? '✓' : place(one)}
          </button>
        );
      })}
    </nav>
    <div class="lm-title">
      <div>
        <p class="small soft">
          <span class="badge">
            Étape {place(step)} / {STEPS.length}
          </span>{' '}
          <strong>{lessonMetaText(lesson)}</strong> · {lessonTitleText(lesson)}
        </p>
        <h1>
          <Icon of={step.ic} /> {step.t}{' '}
          <span class="hanzi soft" lang="zh-CN">
            {step.zh}
          </span>
        </h1>
        <p class="soft">{step.d}</p>
      </div>
      {ring}
    </div>
  </header>
);

/**
 * Leads on to the following step, or out to the list of lessons after the last one.
 */
export const StepFoot = ({ step }: { step: Step }) => {
  // Past the end of STEPS this is undefined, which selects the link. A step that isn't in STEPS
  // would give index -1 and so offer the first step as the next.
  const next = STEPS[STEPS.indexOf(step) + 1];
  return (
    <footer class="lm-foot">
      <button type="button" class="btn btn-secondary" data-act="home">
        ← Parcours
      </button>
      {next ? (
        <button type="button" class="btn btn-secondary" data-step={next.k}>
          Étape suivante : {next.t} →
        </button>
      ) : (
        <a class="btn btn-secondary" href="lecons.html">
          Toutes les leçons →
        </a>
      )}
    </footer>
  );
};

/** Shown on wide screens only. */
export const SideNav = ({ step, lesson, pct }: Omit<Props, 'ring'>) => (
  <nav class="lm-side" aria-label="Parcours de la leçon">
    <p class="small soft">{lessonMetaText(lesson)}</p>
    <strong>
      {lessonTitleText(lesson)}{' '}
      <span class="hanzi soft" lang="zh-CN">
        {lesson.title_zh}
      </span>
    </strong>
    <h2 class="small soft">Ton parcours</h2>
    <ol class="steps">
      {STEPS.map((one) => {
        // Asked once per step and used for the ring, the class and the text: 40 shows as "40 %",
        // while 100 becomes a tick.
        const share = pct(one.k);
        // The two can be true together. The class then says done, while aria-current and the
        // step's own icon still mark it as the open one.
        const [done, here] = [share >= 100, one === step];
        return (
          <li key={one.k} class={done ? 'is-done' : here ? 'is-now' : undefined}>
            <button type="button" data-step={one.k} aria-current={here ? 'step' : undefined}>
              <Ring done={share} of={100}>
                <Icon of={done && !here ? check : one.ic} size={18} />
              </Ring>
              <span>
                <small>Étape {place(one)}</small>
                <strong>{one.t}</strong>
              </span>
              <span class="small soft">{done ? '✓' : `${share} %`}</span>
            </button>
          </li>
        );
      })}
    </ol>
    <button type="button" class="btn btn-secondary" data-act="home">
      ← Vue d’ensemble
    </button>
  </nav>
);
