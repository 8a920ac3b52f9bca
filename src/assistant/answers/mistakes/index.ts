import { once } from '@/lib/once';
import { bare } from '@/lib/text';
import { talks } from '../chat/talks';
import type { Line, Meaning } from '../talk';
import type { Familiar } from './familiar';
import { inMarks, type Marked, marked, markedWords, unmarked } from './kinds';
import { familiar } from './known';
import { type Likelier, likelier, weigh } from './likelier';
import { rightMeasure } from './measure-words';
import { compile, neededIn, rewrite } from './notation';
import { rightOrder } from './order';
import { reasons } from './rules';
import { tellsTheSame } from './sound';

export type Correction = {
  text: string;
  /** What was put right. Nobody vouches for the rest. */
  parts: string[];
  why: Meaning;
};
/** Finds a mistake in a marked sentence; `part` is what should stand in the place of what was found. */
export type Rule = (
  sentence: string,
  text: string,
) => { found: RegExpMatchArray; part: string; why: Meaning } | undefined;

/** « Wo Maëlle » */
const namedWithoutVerb: Rule = (sentence) => {
  const found = sentence.match(/^我<[^>]*>(\p{Lu}\p{Script=Latin}+)<[^>]*>(?=[。！，]|$)/u);
  return found
    ? {
        found,
        part: `我叫${found[1]}`,
        why: { fr: 'On dit son nom avec 叫.', en: 'One says one’s name with 叫.' },
      }
    : undefined;
};

const rules = once((): Rule[] => {
  const written = reasons
    .trim()
    .split(/\n+(?=#)/)
    .flatMap((group) => {
      const [reason = '', ...lines] = group.split('\n');
      const [fr = '', en = ''] = reason.slice(2).split(' | ');
      return lines.map((line): Rule => {
        const [pattern = '', right = ''] = line.split(' > ');
        const wrong = compile(pattern);
        const needed = neededIn(pattern);
        return (sentence, text) => {
          if (!needed.every((words) => words.some((word) => text.includes(word)))) return undefined;
          const found = sentence.match(wrong);
          return found ? { found, part: rewrite(right, found), why: { fr, en } } : undefined;
        };
      });
    });
  return [namedWithoutVerb, rightOrder, ...written, rightMeasure];
});

/** A sentence may hold so many mistakes that hide one another. */
const rounds = 4;

const withPart = (parts: string[], part: string, all: string) =>
  [...parts, part].filter(
    (one, i, others) => all.includes(one) && !others.some((other, j) => j !== i && other.includes(one)),
  );

/** What one does every day takes no 了, whatever a rule would add. */
const isHabit = (sentence: string, { 0: found, index }: RegExpMatchArray) =>
  !found.includes('了') && /(?:每|(?<!非)常|总是|平时)[^.]*$/.test(sentence.slice(0, index) + found);

/** What was put right, with a word on both sides where it is a single one. */
function partOf({ sentence, from, to }: Likelier): string {
  const isWord = (one?: Marked) => !!one && one.kind !== '.';
  const few = to - from < 2;
  // A comma tells nothing without what it parts.
  if (few && sentence[from]?.kind === '.') return sentence.map(({ text }) => text).join('');
  const start = few && isWord(sentence[from - 1]) ? from - 1 : from;
  const end = few && isWord(sentence[to]) ? to + 1 : to;
  return sentence
    .slice(start, end)
    .map(({ text }) => text)
    .join('');
}

/** What people say in talks. */
const chatted = once(
  () =>
    new Set(
      talks().exchanges.flatMap(({ messages }) =>
        messages.flatMap(({ zh }) => (zh.match(/[^。！？]+/g) ?? []).map(bare)),
      ),
    ),
);

/** What is taught somewhere, or said in talks, is surely right. */
const isKnown = (text: string, known: Familiar) =>
  known.isKnown(markedWords(text)) || chatted().has(bare(text));

function mendOne(text: string, known?: Familiar): Correction | undefined {
  const said = markedWords(text);
  // Whatever a rule says.
  if (known && isKnown(text, known)) return undefined;
  let sentence = inMarks(said);
  let parts: string[] = [];
  let why: Meaning | undefined;
  for (let round = 0; round < rounds; round++) {
    const before = sentence;
    for (const rule of rules()) {
      const mended = rule(sentence, unmarked(sentence));
      if (!mended) continue;
      const { found } = mended;
      const part = isHabit(sentence, found) ? mended.part.replace('了', '') : mended.part;
      if (part === unmarked(found[0])) continue;
      const rest = sentence.slice(found.index! + found[0].length);
      const all = unmarked(sentence.slice(0, found.index)) + part + unmarked(rest);
      const words = markedWords(all);
      if (!tellsTheSame(markedWords(unmarked(sentence)), words)) continue;
      sentence = inMarks(words);
      parts = withPart(parts, part, all);
      why ??= mended.why;
    }
    if (sentence !== before) continue;
    const [, start = '', middle = '', end = ''] = unmarked(sentence).match(around)!;
    const better = known && likelier(markedWords(middle), known, end.includes('？'));
    if (!better) break;
    const all = start + better.sentence.map(({ text }) => text).join('') + end;
    sentence = marked(all);
    parts = withPart(parts, partOf(better), all);
    why ??= better.why;
  }
  const all = unmarked(sentence);
  return why && all !== text ? { text: all, parts, why } : undefined;
}

/** What is said, and the signs on both sides. */
const around = /^([^\p{L}\d]*)(.*?)([^\p{L}\d]*)$/su;

function mend(text: string, known?: Familiar): Correction | undefined {
  // On a foreign keyboard the signs are others.
  const said = text.replace(/(?<=[^\d\s])[,?!]/g, (sign) => ({ ',': '，', '?': '？', '!': '！' })[sign]!);
  const sentences = said.match(/[^。！？]+[。！？]*|^[。！？]+/g) ?? [];
  const mended = sentences.map((one) => mendOne(one, known));
  const [first] = mended.filter((one) => !!one);
  return (
    first && {
      text: sentences.map((one, i) => mended[i]?.text ?? one).join(''),
      parts: mended.flatMap((one) => one?.parts ?? []),
      why: first.why,
    }
  );
}

/** The sentence as it should be, with the reason for its first mistake; nothing where none is found. */
export const correct = (text: string): Correction | undefined => mend(text, familiar());

/** Below this nothing speaks for a mistake. */
const doubtless = 0.05;
const someone = '小明';

/** Whether nothing else would be likelier. */
export const soundsRight = (text: string, known = familiar()): boolean =>
  (weigh(known.read(markedWords(text)), known, /吗/.test(text))?.sure ?? 0) < doubtless;

/** All kinds of words in it have stood side by side, too. */
function isUsual(text: string, known: Familiar): boolean {
  const words = known.read(markedWords(text));
  return [...words, known.end].every((word, i) => known.meet(words[i - 1], word)) && soundsRight(text, known);
}

/** Whether each sentence of a text is surely right. Of others one can only tell that no mistake is known. */
export const isSurelyRight = (text: string): boolean =>
  (text.replace(/\p{Lu}\p{Script=Latin}+/gu, someone).match(/[^。！？]+/g) ?? []).every(
    (one) => isKnown(one, familiar()) || isUsual(one, familiar()),
  );

/** Puts right what was made from parts: 一个书 becomes 一本书. */
export const smooth = (text: string): string => mend(text)?.text ?? text;

/** How the teacher puts it: she says each clause that was wrong as it should be, and tells why when she is asked. */
export function mendedLine({ text, parts }: Correction): Line {
  // « Mon chien surtout 我有一个狗 » has a mistake in its Chinese half.
  const chinese = text.replace(/\p{Script=Latin}[\p{Script=Latin}'’ ]{9,}(?=\p{Script=Han})/gu, '');
  const clauses = chinese.match(/[^，。！？]+/g) ?? [chinese];
  const mended = clauses.filter((clause) =>
    parts.some((part) => clause.includes(part.replace(/[，。！？].*/su, ''))),
  );
  return [`（我们说：${(mended.length ? mended : clauses).join('，')}）`, '', ''];
}
export const noMistake: Line = [
  '我没看到常见的错误。',
  'Je n’y vois aucune faute courante.',
  'I see no common mistake in it.',
];
