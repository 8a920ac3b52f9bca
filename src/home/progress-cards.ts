/*
 * Fills the cards of the side column from the study record on this device. Both functions write
 * into elements found by id, so the markup has to be in the page before they run. They keep no
 * state and can be called again after the figures change.
 */
import texts from 'texts:learn.home.card';
import { phrases } from '@/i18n/phrases';
import { readRecord, safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { lessonNow } from '@/lib/progress/lesson-now';
import { wordsDue } from '@/lib/progress/review-plans';
import { type LevelEntry, levelHere, shortLabel } from './level';
import { dailyPlan, levelProgress } from './progress';
import { figuresOfToday, studyStats } from './study-stats';

const say = phrases<typeof import('./texts/fr.json')['learn']['home']['card']>(texts);
const write = (id: string, text: string | number) => {
  byId(id).textContent = String(text);
};

/**
 * The way back into study: the lesson that the learner is in, or the progress over all days where none has begun. Who is
 * beyond the course goes on with the training.
 */
export function renderContinue(): void {
  const store = safeStore();
  const { id, begun, level, lesson, title, pct, passed } = lessonNow(store);
  const study = levelProgress(readRecord(store, studyStats().KEY), level);
  // An exercise in the level counts as a start too, even if no lesson has been begun.
  const started = begun || study.started;
  const percent = begun ? pct : study.percent;
  // Stays empty without a lesson id, and the line below then falls back to `beyond`. A closing
  // full-width exclamation mark is cut from the title.
  const place = id && `${say(begun ? 'lesson' : 'unit', { n: lesson })} ${title.replace(/！$/, '')}`;
  byId('contCourse').hidden = !id;
  byId('contTraining').hidden = !!id;
  write('contUnit', `${shortLabel(levelHere())} · ${place || say('beyond')}`);
  write('contPct', `${percent}%`);
  byId('contFill').style.width = `${percent}%`;
  byId('contStatus').hidden = !started;
  write('contBtn', say(started ? 'resume' : 'start'));
  // The textbook opens only for someone who has started and still has a lesson; a newcomer goes to
  // the training, as does a learner beyond the course.
  byId('contBtn').setAttribute('href', started && id ? '/learn/textbook.html' : '/learn/training.html');
  write('lessonsDone', passed ? say('passed', { n: passed }) : '');
  const due = wordsDue(store);
  byId('dueBtn').hidden = !due;
  write('dueBtn', say('due', { n: due }));
}

/** Today's figures and the goals of the day. */
export function renderStats({ label }: LevelEntry): void {
  const figures = figuresOfToday();
  const minutes = studyStats().fmtMinutes(figures.ms);
  write('statsLevel', label);
  write('stWords', figures.words);
  write('stQuestions', figures.questions);
  write('stMinutes', minutes);
  // Without questions there is no rate to show, so the line stays blank instead of claiming 0 %.
  write('statsRate', figures.questions ? say('rate', { n: figures.rate }) : '');

  const plan = dailyPlan(figures, minutes);
  // The goal's name leads to its elements: `q` fills `planQ` and `planQBar` and marks the row with
  // `data-goal="q"`. A goal without such a row would throw at `classList`.
  for (const { name, value, percent, done } of plan) {
    write(`plan${name.toUpperCase()}`, value);
    byId(`plan${name.toUpperCase()}Bar`).style.width = `${percent}%`;
    document.querySelector(`[data-goal="${name}"]`)!.classList.toggle('is-done', done);
  }
  write('planLevel', label);
  write('planDone', `${plan.filter(({ done }) => done).length}/3`);
}
