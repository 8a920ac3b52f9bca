/** Puts the words of a question in the order of an answer: “Where does he work?” is he works in 哪儿. */
import { plain } from '@/lib/text';
import { formsOf } from './forms';
import type { Frame } from './frame';

type Asked = {
  /** It asks for more than yes or no. */
  open: boolean;
  /** The orders in which the rest may be read. */
  ways: string[][];
};

/** What is asked for, with the Chinese word that takes its place. */
const wanted: [RegExp, (frame: Frame) => string[]][] = [
  [/^(?:what time|a quelle heure|quelle heure) /, (frame) => asking(frame, 'when', '几点')],
  [/^(?:when|quand) /, (frame) => asking(frame, 'when', '什么时候')],
  [/^(?:why|pourquoi) /, (frame) => asking(frame, 'how', '为什么')],
  [/^(?:how|comment) (?=is |are |est |sont )/, () => ['怎么样']],
  [/^(?:how|comment) /, (frame) => asking(frame, 'how', '怎么')],
  [/^(?:where|ou) /, () => ['哪儿']],
  [/^(?:with whom|avec qui) /, ({ language }) => [language === 'en' ? 'with' : 'avec', '谁']],
  [/^quel(?:le)?s? (?=est |sont )/, () => ['什么']],
  [
    /^(?:what (?=(?:is|are|was|were|do|does|did|can|will|would|should|has|have) )|(?:que|quoi|qu) )/,
    () => ['什么'],
  ],
  [/^(?:who|whom|qui) /, () => ['谁']],
];
function asking(frame: Frame, part: 'when' | 'how', word: string): string[] {
  frame[part] += word;
  return [];
}

const helper = /^(?:do|does|did|is|are|am|was|were|can|will|would|should|must|have|has)$/i;

export function question(words: string[], frame: Frame): Asked {
  const text = `${words.map(plain).join(' ')} `;
  // “How tall” and “how long” ask for a measure.
  if (/^how (?!is|are|do|does|did|can|will|should|would)/.test(text)) return { open: true, ways: [] };
  const [start, ask] = wanted.find(([word]) => word.test(text)) ?? [];
  const asked = start ? text.match(start)![0].trim().split(' ').length : 0;
  let rest = words.slice(asked);
  const object = ask?.(frame) ?? [];
  if (/^est-ce$/i.test(rest[0] ?? '') || /^est ce que /.test(`${rest.map(plain).join(' ')} `))
    rest = rest.slice(rest[0]!.includes('-') ? 2 : 3);
  const [first = '', second = ''] = rest.map((word, i) => (i ? word : word.toLowerCase()));
  rest = first ? [first, ...rest.slice(1)] : rest;
  const ways: string[][] = [];
  if (start && /who|qui/.test(start.source) && !helper.test(first)) ways.push([...object, ...rest]);
  if (frame.language === 'en' && helper.test(first))
    // The subject ends somewhere after the helper.
    for (let end = 2; end <= rest.length; end++)
      ways.push([...rest.slice(1, end), first, ...rest.slice(end), ...object]);
  else if (frame.language === 'fr' && formsOf(first, 'fr').length) {
    if (/^(?:je|tu|ils?|elles?|on|nous|vous|ce)$/i.test(second))
      ways.push([second, first, ...rest.slice(2), ...object]);
    else
      for (let end = rest.length; end > 1; end--)
        ways.push([...rest.slice(1, end), first, ...rest.slice(end), ...object]);
  }
  ways.push([...rest, ...object]);
  return { open: !!start, ways };
}
