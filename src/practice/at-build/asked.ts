/** The questions of made files as learners see them, to be guessed at. */
import { runInNewContext } from 'node:vm';
import { type Asked, askedAs, guessing } from '@/questions/at-build/guesses';
import type { BankRow } from '@/questions/bank-row';
import { type DrillFile, inLanguage } from '../drills/item';
import type { PracticeWord } from '../item';
import { unpacked } from '../pack';
import type { QuickData, QuickText } from '../quick/data';
import type { Story } from '../texts';

const readers = ['fr', 'en'] as const;

/** Who reads a file of the runner, and the level in its name. Chinese readers get both other languages at once. */
function placeOf(address: string) {
  // An address that ends in fr/items-4-12.json gives the reader fr and level 4; the number of the
  // file is passed over. Without a match both stay empty, and the file still counts as read.
  const [, reader = '', level = ''] = address.match(/(\w+)\/\w+-(\d)[-\d]*\.json$/) ?? [];
  return { isRead: reader !== 'zh', of: `for ${reader}, HSK ${level}` };
}

export const drills = guessing((content, address) =>
  (JSON.parse(content) as DrillFile).items.flatMap((item) =>
    readers.flatMap((reader) => {
      // One item holds both languages, so each is asked about once for every reader.
      const { type, rm, options, correct } = inLanguage(item, reader);
      // Takes the first digit anywhere in the address, so a folder with a digit in its name would
      // be taken for the level.
      const kind = `unit drill for ${reader}, HSK ${address.match(/\d/)}, ${type}`;
      return askedAs(kind, { responseMode: rm, options, correct });
    }),
  ),
);

export const items = guessing((content, address) => {
  const { isRead, of } = placeOf(address);
  if (!isRead) return [];
  return unpacked(JSON.parse(content)).flatMap(({ type, rm, options, correct }) =>
    askedAs(`practice ${of}, ${type}`, { responseMode: rm, options, correct }),
  );
});

/** With the right one first, they are mixed when they are asked. */
const mixed = (kind: string, options: string[]): Asked => ({ kind, options, right: [0], isMixed: true });

/**
 * Each word gives two questions, one among words and one among meanings. The others are pairs of
 * word and meaning, so both take their wrong options from the same pairs.
 */
export const words = guessing((content, address) => {
  const { isRead, of } = placeOf(address);
  if (!isRead) return [];
  return (JSON.parse(content) as PracticeWord[]).flatMap(({ text, meaning, others }) => [
    mixed(`words ${of}`, [text, ...others.map(([other]) => other)]),
    mixed(`meanings ${of}`, [meaning, ...others.map(([, other]) => other)]),
  ]);
});

/**
 * Stories outside the French folder give no questions.
 */
export const stories = guessing((content, address) =>
  address.includes('/fr/')
    ? (JSON.parse(content) as Story[]).flatMap(({ questions }) =>
        questions.map(({ options }) => mixed('questions about stories', options)),
      )
    : [],
);

const textFor = (reader: 'fr' | 'en', text: QuickText) => (typeof text === 'string' ? text : text[reader]!);

/**
 * These options keep the order of the file and aren't marked as mixed, so the place of the right
 * one counts as learners see it.
 */
export const quickCards = guessing((content) => {
  const window = { QUICK_DATA: { BANK: {} as QuickData['BANK'] } };
  // The file is a script, not JSON: it leaves its data on window. It gets this object as its
  // window, and what it has set is read from there afterwards.
  runInNewContext(content, { window });
  return Object.entries(window.QUICK_DATA.BANK).flatMap(([level, shelf]) =>
    Object.entries(shelf).flatMap(([category, cards = []]) =>
      cards.flatMap(({ opts, ans }) =>
        readers.map((reader) => ({
          kind: `quick practice for ${reader}, HSK ${level}, ${category}`,
          options: opts.map((text) => textFor(reader, text)),
          right: [ans],
        })),
      ),
    ),
  );
});

export const bankRows = guessing((content) => {
  const window: { Q01Questions?: BankRow[] } = {};
  runInNewContext(content, { window });
  // The row names its right answer by id, while guesses go by place: options a, b, c, d with the
  // answer c give 2.
  return window.Q01Questions!.map(({ options, correct_answer }) => ({
    kind: 'question bank, grammar',
    options: options.map(({ text }) => text as string),
    right: [options.findIndex(({ id }) => id === correct_answer)],
  }));
});
