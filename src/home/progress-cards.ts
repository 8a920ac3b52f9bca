import texts from 'texts:learn.home.card';
import { currentLocale } from '@/i18n/t';
import type { Locale } from '@/lib/locale';
import { readRecord, safeStore } from '@/lib/storage';
import { fill } from '@/lib/text';
import type { LevelEntry } from './level';
import { dailyPlan, levelProgress } from './progress';
import { studyStats } from './study-stats';

type CardTexts = typeof import('./texts/fr.json')['learn']['home']['card'];
const cardTexts: Record<Locale, CardTexts> = texts;
const textsNow = () => cardTexts[currentLocale() as Locale] ?? cardTexts.fr;

const byId = (id: string) => document.getElementById(id)!;
const write = (id: string, text: string | number) => {
  byId(id).textContent = String(text);
};

/** The way back into study, with the progress over all days. */
export function renderContinue({ id, label }: LevelEntry): void {
  const { started, percent } = levelProgress(readRecord(safeStore(), 'korvaStats_v1'), id);
  write('contUnit', `${label.replaceAll(' ', '')} · ${textsNow().unit} 你好`);
  write('contPct', `${percent}%`);
  byId('contFill').style.width = `${percent}%`;
  byId('contStatus').hidden = !started;
  write('contBtn', started ? textsNow().resume : textsNow().start);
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
  write('statsRate', figures.questions ? fill(textsNow().rate, { n: figures.rate }) : '');

  const plan = dailyPlan(figures, minutes);
  for (const { name, value, percent, done } of plan) {
    write(`plan${name.toUpperCase()}`, value);
    byId(`plan${name.toUpperCase()}Bar`).style.width = `${percent}%`;
    document.querySelector(`[data-goal="${name}"]`)!.classList.toggle('is-done', done);
  }
  write('planLevel', label);
  write('planDone', `${plan.filter(({ done }) => done).length}/3`);
}
