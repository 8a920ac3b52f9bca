/**
 * How sentences are said in French, English and Chinese. Only those that stand here are asked for translation, since whoever
 * says one in a way that nobody foresaw would be refused.
 */
import type { Language } from '@/questions/translation/said';
import { remembered, textOf } from '../../build/reads.ts';
import { cut } from './base/cut';
import { levels, rank } from './base/official';

type Ways = Record<Language, string[]>;

/** Choices and what stands between them, with a blank between words. */
export const inWords = (way: string, level: number) =>
  way.replace(/[^[\]/]+/g, (text) =>
    cut(text, level)
      .map((piece) => piece.text)
      .join(' '),
  );

type Entry = { place: string; level: number; zh: string; lines: string[] };

/** `place` is the file and the line, to name it in a report. */
export const readTranslations = (): Entry[] =>
  levels.flatMap((level) => {
    let at = 1;
    return textOf(`src/syllabus/translations/${level}.txt`)
      .split('\n\n')
      .map((entry) => {
        const place = `translations/${level}.txt:${at}`;
        at += entry.split('\n').length + 1;
        const [zh = '', ...lines] = entry.trim().split('\n');
        return { place, level: rank(level), zh, lines };
      });
  });

export const translations = remembered(
  (_: void) => new Map(readTranslations().map((entry) => [entry.zh, entry])),
);

/** All ways to say a sentence, its own translations first, or nothing where it can't be asked. */
export function waysOf({ zh, fr, en }: { zh: string; fr: string; en: string }): Ways | undefined {
  const entry = translations().get(zh);
  if (!entry) return;
  const { level, lines } = entry;
  const linesIn = (language: Language) =>
    lines.flatMap((line) => (line.startsWith(`${language} `) ? line.slice(3) : []));
  return {
    fr: [fr, ...linesIn('fr')],
    en: [en, ...linesIn('en')],
    zh: [zh, ...linesIn('zh')].map((way) => inWords(way, level)),
  };
}
