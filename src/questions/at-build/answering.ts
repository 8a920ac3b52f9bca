/** How a question is answered: what one needs to see for it, what one can choose, and what is right. */
import { french } from '@/lib/french';
import type { LocalisedText } from '@/lib/locale';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { annotate } from '../annotated';
import { letter } from '../in-words';
import type { Explanation, Words } from '../paper-format';
import { type PictureName, pictures } from '../pictures';
import type { ExamQuestionRecord, ImageItem, MaterialItem } from '../record';
import type { Choices } from './choices';
import { type Entry, inChinese } from './entry';
import { repeated } from './giveaways';
import { mixed } from './mixed';
import { seen } from './seen';

/**
 * The part of a record that depends on how a question is answered. questionOf in build-paper.ts
 * sets the texts and the sound around this material, and adds the word and the explanation to this
 * scoring.
 */
type Answering = Pick<ExamQuestionRecord, 'interaction' | 'scoring'> & { material: MaterialItem[] };

/** A question whose entry becomes a record. */
export type Making = { id: string; level: number; choices: Choices; report(problem: string): void };

/** With French signs kept on the line of their words. */
export const localised = ({ fr = '', en, zh }: Explanation): Required<LocalisedText> => ({
  'zh-CN': zh,
  en,
  fr: french(fr),
});
/**
 * For labels that read alike in each locale: mere letters, or Chinese with its pinyin.
 */
const same = (text: string): Required<LocalisedText> => ({ 'zh-CN': text, en: text, fr: text });

/**
 * Gives the form that splitAnnotated takes apart again. The level goes to pinyinOf along with the
 * text, so hand on that of the question.
 */
export const withPinyin = (text: string, level: number) => annotate(text, pinyinOf(text, level));

/**
 * With a key, the label starts with it and a colon, so that options that are mere letters can
 * refer to the picture. A name that isn't in `pictures` doesn't throw here; faultsOfTask in
 * entry.ts reports it.
 */
const image = (name: PictureName, key = ''): ImageItem => ({
  kind: 'image',
  src: `../images/learn/hsk1/${name}.jpg`,
  label: (key && `${key}: `) + pictures[name]?.[0],
  seen: { fr: french(seen[name]?.[0] ?? ''), en: seen[name]?.[1] },
});

const yes = { 'zh-CN': '对', en: 'True', fr: 'Vrai' };
const no = { 'zh-CN': '错', en: 'False', fr: 'Faux' };

/**
 * The first label always stands for true and the second for false, whatever they say. `right`
 * therefore tells whether the first label is the right one.
 */
const trueFalse = (labels: [LocalisedText, LocalisedText], right: boolean) => ({
  interaction: {
    type: 'true_false',
    options: [
      { key: 'T', value: true, label: labels[0] },
      { key: 'F', value: false, label: labels[1] },
    ],
  },
  scoring: { mode: 'true_false', correct_answer_schema: { value: right } },
});

/**
 * `right` is an index into `labels`, so it must be taken after the choices have got their final
 * order.
 */
const choice = (labels: LocalisedText[], right: number) => ({
  interaction: {
    type: 'select_one',
    options: labels.map((label, i) => ({ key: letter(i), value: letter(i), label })),
  },
  scoring: { mode: 'single_choice', correct_answer_schema: { value: letter(right) } },
});

/**
 * The pictures themselves are material, and the options are only their letters. Both are made from
 * the same list in the same order, which keeps each letter with its picture.
 */
function choosePicture(right: PictureName, { choices, report }: Making): Answering {
  const names = choices.pictures;
  // One comparison catches two faults: four names with one repeated give 3 < 4, and two different
  // names give 2 < 3.
  if (new Set(names).size < Math.max(names.length, 3)) report('needs three different pictures');
  const labels = names.map((_, n) => same(letter(n)));
  return {
    material: names.map((name, n) => image(name, letter(n))),
    ...choice(labels, names.indexOf(right)),
  };
}

function optionLabel(words: Words, key: string, level: number): LocalisedText {
  // A mere string is Chinese for all locales. Words with translations differ by locale, and only
  // their Chinese gets pinyin.
  if (typeof words === 'string') return same(`${key}. ${withPinyin(words, level)}`);
  const { fr, en, zh } = words;
  return localised({ fr: `${key}. ${fr}`, en: `${key}. ${en}`, zh: `${key}. ${withPinyin(zh, level)}` });
}

function chooseWords(right: Words, { say, read, ask }: Entry, { choices, level, report }: Making): Answering {
  const all = choices.answers;
  // Answers may be objects, which a Set tells apart by identity; as JSON, two with the same
  // content count as one.
  if (new Set(all.map((words) => JSON.stringify(words))).size < Math.max(all.length, 3))
    report('needs three different answers');
  // The question is `ask` if there is one, else the text to read, else the last line heard. What
  // comes back are the characters that give the right answer away.
  const told = repeated(ask ?? read ?? [say ?? []].flat().at(-1) ?? '', inChinese(right), all.map(inChinese));
  if (told.length)
    report(
      `of all answers, the right one has most in common with the question, “${told.join('')}”; say it otherwise, or let a wrong one have it too`,
    );
  const labels = all.map((words, n) => optionLabel(words, letter(n), level));
  // indexOf compares objects by identity, so the choices must hold the entry's own answer and not
  // a copy of it.
  return { material: [], ...choice(labels, all.indexOf(right)) };
}

/**
 * The left side keeps the writer's order and only the right side is mixed. If the rights x, y, z
 * come out as z, x, y, the solution is L1 to R2, L2 to R3 and L3 to R1. Rights are found by their
 * text, so they must differ within a question.
 */
function matchPairs(pairs: [string, string][], { id, level }: Making): Answering {
  const rights = mixed(
    pairs.map(([, right]) => right),
    id,
  );
  const lines = (side: string, texts: string[]) =>
    texts.map((text, n) => `${side}${n + 1}: ${withPinyin(text, level)}`);
  const lefts = lines(
    'L',
    pairs.map(([left]) => left),
  );
  return {
    material: [
      { kind: 'text', text: lefts.join('\n') },
      { kind: 'text', text: lines('R', rights).join('\n') },
    ],
    interaction: {
      type: 'match',
      options: lefts.map((text, n) => ({ key: `L${n + 1}`, value: `L${n + 1}`, label: same(text) })),
    },
    scoring: {
      mode: 'ordered_match',
      correct_answer_schema: {
        values: Object.fromEntries(
          pairs.map(([, right], n) => [`L${n + 1}`, `R${rights.indexOf(right) + 1}`]),
        ),
      },
    },
  };
}

/**
 * The order of the cases matters. An entry with `fits` may have a picture too, which is then
 * judged and not chosen, so `fits` is looked at first; and it is compared with undefined because
 * false is a verdict as well. What no case takes is treated as pairs.
 */
export function answeringOf(entry: Entry, making: Making): Answering {
  const { fits, picture, answer, means, not, first, pairs = [] } = entry;
  if (fits !== undefined) return { material: picture ? [image(picture)] : [], ...trueFalse([yes, no], fits) };
  if (picture) return choosePicture(picture, making);
  if (answer !== undefined) return chooseWords(answer, entry, making);
  if (means && not) {
    // The sentence above is the option for true. With `first` set to 'means', the right sentence
    // stands above and true is right; otherwise it stands below and false is right.
    const [above, below] = first === 'means' ? [means, not] : [not, means];
    return { material: [], ...trueFalse([localised(above), localised(below)], first === 'means') };
  }
  return matchPairs(pairs, making);
}
