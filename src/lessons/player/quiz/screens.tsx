/** What stands before and after a run: the training of a session, and the exercises step. */

import type { ComponentChildren } from 'preact';
import { AppState } from '@/ui/app-state';
import { Seal } from '@/ui/seal';
import { Tally } from '@/ui/tally';
import type { LessonSession } from '../../lesson';
import type { ContextSources, QuizQuestion, QuizRun } from '../contract';
import { PASS } from '../rules';
import { percent, score, wordsOf } from './rules';

/**
 * Built once when the module loads. Both the intro's score line and an end that falls short use
 * it, so the goal shown follows PASS.
 */
const goal = `objectif ${percent(PASS)} %`;

/**
 * The defaults cover a learner without a past run: undefined turns into 0, and the line reads 0
 * essai(s) instead of printing undefined.
 */
const Best = ({ best = 0, runs = 0 }: { best?: number; runs?: number }) => (
  <p class="small soft">
    Meilleur score : {percent(best)} % · {runs} essai(s) · {goal}
  </p>
);

/**
 * Turns the missed questions into words through wordsOf and shows them as buttons. The hanzi
 * serves as key and as data-word, so a click can be traced back to its word without a handler
 * here.
 */
export function WrongChips({ of: wrong }: { of: QuizQuestion[] }) {
  const words = wordsOf(wrong);
  // Without this return, a run with no missed words would still show the heading over an empty
  // row.
  if (!words.length) return null;
  return (
    <section class="stack">
      <h3>À revoir — ajoutés à ta répétition espacée</h3>
      <div class="row">
        {words.map(({ hanzi, pinyin }) => (
          <button key={hanzi} type="button" class="lm-chip" data-word={hanzi}>
            <span class="hanzi" lang="zh-CN">
              {hanzi}
            </span>
            <small class="pinyin">{pinyin}</small>
          </button>
        ))}
      </div>
    </section>
  );
}

/**
 * line states the result in words, done replaces the goal once the run is passed, and children are
 * the buttons that the caller ranks.
 */
type EndProps = { run: QuizRun; line: string; done: string; children: ComponentChildren };

/**
 * Common frame of both ends. The callers differ in their wording and buttons, while the pass test,
 * the tally and the missed words are settled here.
 */
const End = ({ run, line, done, children }: EndProps) => {
  // The bound is inclusive: a score equal to PASS earns the seal and the done text. The callers
  // use the same >= when they rank their buttons, so text and main button agree. The heading's
  // tabIndex of -1 lets a script focus it while it stays out of the tab order.
  const passed = score(run) >= PASS;
  return (
    <section class="lm-end">
      <header class="finish">
        {passed && <Seal>好</Seal>}
        <h2 tabIndex={-1}>{percent(score(run))} %</h2>
        <Tally right={run.ok} label={`${run.ok} ✓`} />
        <p>
          {line} — {passed ? done : goal}
        </p>
      </header>
      <WrongChips of={run.wrong} />
      <div class="lm-actions">{children}</div>
    </section>
  );
};

/** The main action of an end is to go on once it is passed, and to try again before. */
const rank = (main: boolean) => (main ? 'btn' : 'btn btn-secondary');

type TrainProps = { session: LessonSession; points: number; best?: number; runs?: number };

/**
 * points counts in two places: in the sentence of a synth session, and in the list of exercise
 * kinds, where grammar is named only above 0.
 */
export function TrainIntro({ session: { synth, words }, points, best, runs }: TrainProps) {
  // A synth session speaks of the whole lesson and its grammar points, another one of the words of
  // the sitting. Both counts of words come from the session itself.
  const about = synth
    ? `Révision mélangée des ${words.length} mots et des ${points} points de grammaire de la leçon`
    : `Exercices variés sur les ${words.length} mots de la séance`;
  return (
    <section class="stack">
      <p>
        {about} : sens, pinyin, caractère, phrase à trous (exemples du dépôt)
        {points > 0 && ', grammaire'}. Chaque réponse met à jour ta répétition espacée.
      </p>
      <Best best={best} runs={runs} />
      <button type="button" class="btn" data-act="quiz-start">
        Commencer l’entraînement
      </button>
    </section>
  );
}

/**
 * The two ranks test opposite sides of PASS, so one button is the main one: Recommencer below it,
 * Retour from it on. With 8 right out of 10 items the line reads "8 bonnes réponses sur 10".
 */
export const TrainEnd = ({ run }: { run: QuizRun }) => (
  <End run={run} line={`${run.ok} bonnes réponses sur ${run.items.length}`} done="séance validée ✓">
    <button type="button" class={rank(score(run) < PASS)} data-act="quiz-start">
      Recommencer
    </button>
    <button type="button" class={rank(score(run) >= PASS)} data-act="back">
      Retour
    </button>
  </End>
);

type IntroProps = { sources: ContextSources; canListen: boolean; best?: number; runs?: number };

/**
 * Lists the kinds of exercise for which the lesson has material, so the learner is not promised a
 * section without content.
 */
export function ExercisesIntro({ sources, canListen, best, runs }: IntroProps) {
  const { questions, sents, turns, lyrics } = sources;
  // The last member of each tuple says whether the kind is listed. Listening is fixed at true:
  // without a Chinese voice its line stays and gains a note that the section is hidden. That note
  // is found by the sign 🎧, so the sign here and the one tested below must stay the same.
  const kinds: [sign: string, first: string, rest: string, there: boolean][] = [
    ['❓', 'Compréhension', ' du texte', questions.length > 0],
    ['✏️', 'Phrases', ' du texte à compléter', sents.length > 0],
    ['🔀', 'Répliques', ' à remettre dans l’ordre', turns.length > 0],
    ['🎤', 'Paroles', ' à compléter', lyrics.length > 0],
    ['🎧', 'Écoute', '', true],
  ];
  return (
    <section class="stack">
      <p>Révise les mots dans leur contexte : l’histoire, le dialogue et la chanson de la leçon.</p>
      <ul class="lm-kinds">
        {kinds
          .filter(([, , , there]) => there)
          .map(([sign, first, rest]) => (
            <li key={first}>
              {sign} <b>{first}</b>
              {rest}
              {sign === '🎧' && !canListen && (
                <small> (voix chinoise absente sur cet appareil : section masquée)</small>
              )}
            </li>
          ))}
      </ul>
      <Best best={best} runs={runs} />
      <button type="button" class="btn" data-act="ctx-start">
        Commencer les exercices
      </button>
    </section>
  );
}

/**
 * Unlike the end of a training, the way onward appears only once the run is passed. Trying again
 * stays possible, but as the secondary button then.
 */
export const ExercisesEnd = ({ run }: { run: QuizRun }) => (
  <End run={run} line={`${run.ok} / ${run.items.length}`} done="étape validée ✓">
    <button type="button" class={rank(score(run) < PASS)} data-act="ctx-start">
      Recommencer
    </button>
    {score(run) >= PASS && (
      <button type="button" class="btn" data-step="exam">
        Passer l’examen →
      </button>
    )}
  </End>
);

export const NoExercises = () => (
  <AppState
    icon="🎯"
    title="Exercices en contexte à venir"
    text="Ils seront créés automatiquement dès que le texte et la chanson seront remplis."
  />
);
