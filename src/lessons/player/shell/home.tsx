/** The overview of a lesson: where one is, what comes next, and the way through its steps. */
import check from 'icon:lucide/check';
import partyPopper from 'icon:lucide/party-popper';
import { s } from '@/lib/french';
import { Icon } from '@/ui/icon';
import { Ring } from '@/ui/ring';
import type { LessonRecord } from '../../lesson';
import type { ExamProgress } from '../../progress';
import type { Step } from '../contract';
import { STEPS } from '../rules';

/**
 * A passed exam shows one star even when its stars are 0 or were not kept; 3 give `★★★`.
 */
export const Badges = ({ lesson, exam }: { lesson: LessonRecord; exam?: ExamProgress }) => (
  <>
    <span class="badge">Aperçu</span>
    <span class="badge">
      HSK {lesson.level} · Leçon {lesson.lesson}
    </span>
    {lesson.demoLesson && <span class="badge">🧪 Démo</span>}
    {exam?.passed && <span class="badge">Leçon validée {'★'.repeat(Math.max(1, exam.stars ?? 1))}</span>}
  </>
);

export const Figures = ({ lesson }: { lesson: LessonRecord }) => {
  // Sessions marked `synth` are left out, as they are in the progress of the vocabulary step, so
  // that both speak of the same number.
  const sessions = lesson.sessions.filter(({ synth }) => !synth).length;
  const points = lesson.grammar.length;
  return (
    <>
      <span>🈶 {lesson.words.length} mots</span>
      <span>
        🗂️ {sessions} séance{s(sessions)}
      </span>
      <span>
        🧩 {points} point{s(points)} de grammaire
      </span>
    </>
  );
};

/**
 * The search is by identity, so the step must be the very object from `STEPS`; a copy would come
 * out as 0. Places count every step, also those without material: the exam is 5 even in a lesson
 * that has no song.
 */
const place = (step: Step) => STEPS.indexOf(step) + 1;

/**
 * No step means that each step with material has reached 100 %, so the end of the lesson is shown
 * instead. The button only carries the step's key, the same that `stepOf` looks up.
 */
export const Next = ({ step }: { step?: Step }) =>
  step ? (
    <>
      <div class="row">
        <span class="icon-tile">
          <Icon of={step.ic} size={28} />
        </span>
        <div>
          <p class="small soft">
            Étape suivante · {place(step)} / {STEPS.length}
          </p>
          <h2>{step.t}</h2>
          <p class="small">{step.d}</p>
        </div>
      </div>
      <button type="button" class="btn btn-wide" data-step={step.k}>
        Continuer →
      </button>
    </>
  ) : (
    <>
      <div class="row">
        <span class="icon-tile">
          <Icon of={partyPopper} size={28} />
        </span>
        <div>
          <p class="small soft">Parcours terminé</p>
          <h2>Bravo, leçon validée !</h2>
          <p class="small">Tu peux tout revoir quand tu veux.</p>
        </div>
      </div>
      <a class="btn btn-wide" href="lecons.html">
        Leçons →
      </a>
    </>
  );

/**
 * `now` is absent once nothing is left to do. `pct` takes a step's key and gives whole percents.
 */
type PathProps = { now?: Step; pct(step: string): number };

/**
 * Lists all of `STEPS`, while the shell picks `now` only among those that have material. A step
 * without any can therefore stand above the current one and still be undone.
 */
export const Path = ({ now, pct }: PathProps) => (
  <ol class="steps">
    {STEPS.map((step) => {
      // Asked once for each step, so that label, ring, bar and figure agree.
      const share = pct(step.k);
      const done = share >= 100;
      // Compared by identity, which holds because `now` is itself taken from `STEPS`.
      const current = step === now;
      return (
        <li key={step.k} class={done ? 'is-done' : current ? 'is-now' : undefined}>
          <button
            type="button"
            data-step={step.k}
            aria-label={`Étape ${place(step)} : ${step.t}, ${share} %`}
          >
            <Ring done={share} of={100}>
              <Icon of={done ? check : step.ic} size={20} />
            </Ring>
            <span>
              <small>
                Étape {place(step)}
                {current && (
                  <>
                    {' · '}
                    <em>à faire maintenant</em>
                  </>
                )}
              </small>
              <strong>
                {step.t}{' '}
                <span class="hanzi" lang="zh-CN">
                  {step.zh}
                </span>
              </strong>
              <small>{step.d}</small>
              <span class="progress" aria-hidden="true">
                <span style={`width: ${share}%`} />
              </span>
            </span>
            <span class="small soft">{done ? '★' : `${share} %`}</span>
          </button>
        </li>
      );
    })}
  </ol>
);
