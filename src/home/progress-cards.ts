import texts from 'texts:learn.home.card';
import { phrases } from '@/i18n/phrases';
import { byId } from '@/lib/by-id';
import { readRecord, safeStore } from '@/lib/storage';
import type { LevelEntry } from './level';
import { dailyPlan, levelProgress } from './progress';
import { studyStats } from './study-stats';

const say = phrases<typeof import('./texts/fr.json')['learn']['home']['card']>(texts);
const write = (id: string, text: string | number) => {
  byId(id).textContent = String(text);
};

/** The way back into study, with the progress over all days. */
export function renderContinue({ id, label }: LevelEntry): void {
  const { started, percent } = levelProgress(readRecord(safeStore(), studyStats().KEY), id);
  write('contUnit', `${label.replaceAll(' ', '')} · ${say('unit')} 你好`);
  write('contPct', `${percent}%`);
  byId('contFill').style.width = `${percent}%`;
  byId('contStatus').hidden = !started;
  write('contBtn', say(started ? 'resume' : 'start'));
  byId('contBtn').setAttribute('href', started ? '/learn/textbook.html' : '/learn/training.html');
}

/** Today's figures and the goals of the day. */
export function renderStats({ id, label }: LevelEntry): void {
  const { get, fmtMinutes } = studyStats();
  const figures = get(id);
  const minutes = fmtMinutes(figures.ms);
  write('statsLevel', label);
  write('stWords', figures.words);
  write('stQuestions', figures.questions);
  write('stMinutes', minutes);
  write('statsRate', figures.questions ? say('rate', { n: figures.rate }) : '');

  const plan = dailyPlan(figures, minutes);
  for (const { name, value, percent, done } of plan) {
    write(`plan${name.toUpperCase()}`, value);
    byId(`plan${name.toUpperCase()}Bar`).style.width = `${percent}%`;
    document.querySelector(`[data-goal="${name}"]`)!.classList.toggle('is-done', done);
  }
  write('planLevel', label);
  write('planDone', `${plan.filter(({ done }) => done).length}/3`);
}
