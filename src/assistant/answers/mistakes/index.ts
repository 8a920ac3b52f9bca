import { once } from '@/lib/once';
import type { Line, Meaning } from '../talk';
import { marked, unmarked } from './kinds';
import { rightMeasure } from './measure-words';
import { compile, neededIn, rewrite } from './notation';
import { rightOrder } from './order';
import { reasons } from './rules';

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
  return [rightOrder, ...written, rightMeasure];
});

/** A sentence may hold so many mistakes that hide one another. */
const rounds = 3;

/** What one does every day takes no 了, whatever a rule would add. */
const isUsual = (sentence: string, { 0: found, index }: RegExpMatchArray) =>
  !found.includes('了') && /(?:每|常|总是|平时)[^.]*$/.test(sentence.slice(0, index) + found);

/** The sentence as it should be, with the reason for its first mistake; nothing where no rule finds one. */
export function correct(text: string): Correction | undefined {
  let sentence = marked(text);
  let parts: string[] = [];
  let why: Meaning | undefined;
  for (let round = 0; round < rounds; round++) {
    const before = sentence;
    for (const rule of rules()) {
      const mended = rule(sentence, unmarked(sentence));
      if (!mended) continue;
      const { found } = mended;
      const part = isUsual(sentence, found) ? mended.part.replace('了', '') : mended.part;
      if (part === unmarked(found[0])) continue;
      const rest = sentence.slice(found.index! + found[0].length);
      const all = unmarked(sentence.slice(0, found.index)) + part + unmarked(rest);
      sentence = marked(all);
      parts = [...parts, part].filter(
        (one, i, others) => all.includes(one) && !others.some((other, j) => j !== i && other.includes(one)),
      );
      why ??= mended.why;
    }
    if (sentence === before) break;
  }
  return why && { text: unmarked(sentence), parts, why };
}

const shortest = 3;

/**
 * What was put right, as far as it can be said by itself: 不是 alone tells little, so it comes as 他不是老师, and 很 needs what
 * it belongs to.
 */
function inContext(part: string, text: string): string {
  const word = '(?:[^<>]+<[^.>]*>)';
  const number = '[^<>]+<[^.>]*m[^.>]*>';
  const counted = `${number}[^<>]+<[^.>]*q[^.>]*>${word}`;
  const [before, after] =
    part.length < shortest && !part.startsWith('每')
      ? [`(?:${word}?[^<>]+<>|${word})?`, `(?:[^<>]+<[^.>]*d[^.>]*>)*(?:${counted}|(?!${number})${word})?`]
      : ['', ''];
  // The end of a clause goes with it, as 电影 does in 去看电影, but not what may stand in the wrong place.
  const rest = `(?:(?:(?!(?:关于|给|跟|和|在)<)[^<>]+<[^.>adt]*>){1,2}(?=[^<>]+<\\.>|$)|${after})`;
  const signs = [...part].join('(?:<[^>]*>)?');
  const around = new RegExp(`${before}(?<![^>])${signs}<[^>]*>${rest}`, 'u');
  return unmarked(marked(text).match(around)?.[0] ?? part);
}

/** How the teacher puts it: she says what was wrong as it should be, and tells why when she is asked. */
export const mendedLine = ({ text, parts }: Correction): Line => [
  `（我们说：${parts.map((part) => inContext(part, text)).join('，')}）`,
  '',
  '',
];
export const noMistake: Line = [
  '我没看到常见的错误。',
  'Je n’y vois aucune faute courante.',
  'I see no common mistake in it.',
];
