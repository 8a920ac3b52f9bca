/** Which of several Chinese words is meant, as the sentences of the base translate them. */
import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import { baseWords } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { isCountry } from '../reading/countries';
import { type Entry, findForeign } from '../reading/dictionary';
import type { Foreign } from '../talk';

const sentences = once(() =>
  baseWords().flatMap((word) =>
    word.sentences.map(({ source, fr, en }) => ({
      words: new Set(cut(source, 6).map(({ text }) => text)),
      fr: plain(fr),
      en: plain(en),
    })),
  ),
);

/** What all forms of a word begin with. */
const stemOf = (word: string) =>
  plain(word)
    .replace(/[^a-z' -]/g, '')
    .replace(/(?<=...)(?:er|ir|re|oir|[aeiouy]|s)$/, '');

/** Whether one of its meanings is this word as a verb, or as none; 工作 is to work and a job, in the order of its classes. */
function isMeant(
  { text, classes, ...entry }: Entry,
  word: string,
  language: Foreign,
  verb: boolean,
): boolean {
  if (isCountry(text)) return plain(entry[language].split(', ')[0]!) === plain(word);
  const kinds = classes
    .replace(/（.*?）/g, '')
    .split('、')
    .filter(Boolean);
  const senses = entry[language].split(';');
  if (kinds.length < 2 || senses.length < 2) return true;
  const at = senses.findIndex((sense) =>
    sense.split(',').some(
      (one) =>
        plain(one)
          .replace(/^ ?(?:to )?|\(.*/g, '')
          .trim() === plain(word),
    ),
  );
  return at < 0 || (kinds[Math.min(at, kinds.length - 1)] === '动') === verb;
}

const known = new Map<string, Entry[]>();

/**
 * The Chinese for a word in one of its forms, of the kind that is wanted, the likeliest first. Later words are rarely what a
 * beginner means.
 */
export function choices(
  forms: string[],
  language: Foreign,
  kind: RegExp,
  highest = 4,
  prefer = /./,
): Entry[] {
  const key = [language, kind.source, highest, prefer.source, ...forms].join(' ');
  const before = known.get(key);
  if (before) return before;
  const verb = kind.source.includes('动');
  const entries = forms.flatMap((form) =>
    findForeign(form, language).filter(
      (entry) =>
        entry.level <= highest &&
        kind.test(entry.classes.replace(/（.*?）/g, '')) &&
        isMeant(entry, form, language, verb),
    ),
  );
  // What learners type knows no end; only real words are worth keeping.
  if (!entries.length) return entries;
  const isUsed = new RegExp(`\\b${stemOf(forms[0]!)}`);
  const used = entries.length > 1 ? sentences().filter((one) => isUsed.test(one[language])) : [];
  /** « Aller », and not « aller (là-bas) ». */
  const isPlain = (entry: Entry) =>
    entry[language].split(/[;,]/).some((sense) => forms.includes(plain(sense).trim().replace(/^to /, '')));
  /** « Glace (eau gelée) » is not what one eats. */
  const isBracketed = (entry: Entry) =>
    !isPlain(entry) &&
    entry[language].split(/[;,]/).some((sense) =>
      forms.includes(
        plain(sense)
          .replace(/ ?\(.*/, '')
          .trim(),
      ),
    );
  const often = ({ text: word }: Entry) => used.filter(({ words }) => words.has(word)).length;
  const found = entries
    .map((entry) => ({ entry, often: often(entry) }))
    .sort(
      (a, b) =>
        Number(prefer.test(b.entry.text)) - Number(prefer.test(a.entry.text)) ||
        Number(isPlain(b.entry)) - Number(isPlain(a.entry)) ||
        b.often - a.often ||
        a.entry.level - b.entry.level,
    )
    .map(({ entry }) => entry)
    .filter((entry) => verb || entry.level < 3 || !isBracketed(entry));
  known.set(key, found);
  return found;
}
export const choose = (...asked: Parameters<typeof choices>): Entry | undefined => choices(...asked)[0];
