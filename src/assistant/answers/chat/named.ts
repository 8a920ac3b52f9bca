import { once } from '@/lib/once';
import { baseWords } from '@/syllabus/base';
import { marked } from '../mistakes/kinds';

const everything = once(() =>
  baseWords()
    .flatMap(({ sentences }) => sentences.map(({ zh }) => zh))
    .join('\n'),
);

/** Whether somebody has just named something, so that it can be said back: 中国菜 or 里昂, and not 中国菜很多. */
export function isNamed(text: string): boolean {
  const words = marked(text).match(/[^<>]+<[^>]*>/g) ?? [];
  const isName = words.some((word) => word.endsWith('<x>'));
  return (
    words.every((word) => /<[^>]*[nmx]/.test(word)) &&
    (words.length === 1 || isName || everything().includes(text))
  );
}
