import texts from 'texts:learn.home.card';
import { currentLocale } from '@/i18n/t';
import type { Locale } from '@/lib/locale';
import { readRecord, safeStore } from '@/lib/storage';
import { fill } from '@/lib/text';
import type { LevelEntry } from './level';
import { dailyPlan, levelProgress } from './progress';
import type { StudyDayFigures } from './study-stats';

type CardTexts = typeof import('./texts/fr.json')['learn']['home']['card'];
const cardTexts: Record<Locale, CardTexts> = texts;
const textsNow = () => cardTexts[currentLocale() as Locale] ?? cardTexts.fr;

const nothing: StudyDayFigures = { questions: 0, correct: 0, words: 0, ms: 0, rate: 0 };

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
  const figures = window.KorvaStats?.get(id) ?? nothing;
  const minutes = window.KorvaStats?.fmtMinutes(figures.ms) ?? 0;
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
