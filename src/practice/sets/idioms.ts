/*
 * Makes single-choice items about idioms for levels from 3 up. The stored review status splits the
 * shuffled idioms: known ones get one question each, while new ones go through taught with an
 * introduction and two kinds of question. The three question makers share one base and draw their
 * wrong choices afresh at each call.
 */
import { shuffled } from '@/lib/chance';
import { wordKey } from '@/lib/progress/review-key';
import { fetchIdioms } from '../data';
import type { Item } from '../item';
import type { Idiom } from '../texts';
import { explained, lettered } from './options';
import type { PracticeSet } from './set';
import { say } from './texts';
import { introduction, taught } from './word-items';

/** Their sentences are too hard before. */
const fromLevel = 3;

/** What idioms mean, and where they belong: new ones are shown first, the others come once, in one of three ways. */
export const idioms: PracticeSet = async ({ locale, level, count }) => {
  if (Number(level) < fromLevel) return [];
  const all = shuffled(await fetchIdioms(locale));
  const others = (idiom: Idiom) => shuffled(all.filter((other) => other !== idiom)).slice(0, 3);
  const base = (idiom: Idiom) => ({
    type: 'vocab_pick',
    rm: 'select_one' as const,
    level: Number(level),
    words: [idiom.zh],
    sourceRef: `idiom-${idiom.zh}`,
    analysis: explained(idiom),
    why: `${idiom.sentence.zh} ${idiom.sentence.meaning}`,
  });
  const meaningOf = (idiom: Idiom): Item => ({
    ...base(idiom),
    id: `idiom-${idiom.zh}-meaning`,
    stem: say('idiomMeaning'),
    materials: [{ text: idiom.zh }],
    ...lettered(
      idiom.meaning,
      others(idiom).map((other) => other.meaning),
    ),
  });
  const among = (idiom: Idiom) =>
    lettered(
      idiom.zh,
      others(idiom).map((other) => other.zh),
    );
  const idiomFor = (idiom: Idiom): Item => ({
    ...base(idiom),
    id: `idiom-${idiom.zh}-word`,
    stem: say('idiomFor'),
    materials: [{ text: idiom.meaning }],
    ...among(idiom),
  });
  const gapFor = (idiom: Idiom): Item => ({
    ...base(idiom),
    id: `idiom-${idiom.zh}-gap`,
    stem: say('idiomGap'),
    materials: [{ text: idiom.sentence.zh.replace(idiom.zh, '____') }, { text: idiom.sentence.meaning }],
    ...among(idiom),
  });

  // Without window.KorvaVocab the status is undefined, so every idiom counts as known and none is
  // introduced.
  const isNew = ({ zh }: Idiom) => window.KorvaVocab?.getStatus(wordKey(zh)) === 'new';
  const fresh = all.filter(isNew).slice(0, Math.ceil(count / 4));
  // Each new idiom takes two places from the known ones, one for each question maker given to
  // taught. With a count of 10, three new idioms leave 10 - 6 = 4 known ones. Math.max matters for
  // a count of 1: slice(0, -1) would let nearly all of them through.
  const known = all.filter((idiom) => !isNew(idiom)).slice(0, Math.max(0, count - 2 * fresh.length));
  const show = (idiom: Idiom) => introduction({ ...idiom, text: idiom.zh, others: [] }, level);
  return [
    ...known.map((idiom, i) => [meaningOf, idiomFor, gapFor][i % 3]!(idiom)),
    ...taught(fresh, show, meaningOf, gapFor),
  ];
};
