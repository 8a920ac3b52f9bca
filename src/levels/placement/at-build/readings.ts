/**
 * Questions about how words are read. They need nothing but the official list, so they fill the places of a level whose
 * words have no meanings or sentences yet, or too few of one kind.
 */
import { shuffled } from '@/lib/chance';
import { type Level, type OfficialWord, officialWords, rank } from '@/syllabus/at-build/official';
import { choices, diceOf } from '@/syllabus/items/item';
import { syllablesOf, withoutTones } from '@/syllabus/syllables';
import type { PlacementItemRecord } from '../item';

type Read = OfficialWord & { syllables: string[]; plain: string };

const plain = (pinyin: string) => withoutTones(pinyin).toLowerCase();

/** Characters that are read in two ways without a difference in sense. */
const free = /[儿谁这那哪血熟薄露落似剥削给嚼核壳了]/;

let read: Read[] | undefined;

/** Words with one reading only, syllable by syllable. */
function wordsRead(): Read[] {
  const count = new Map<string, number>();
  for (const { text } of officialWords) count.set(text, (count.get(text) ?? 0) + 1);
  read ??= officialWords.flatMap((word) => {
    if (count.get(word.text) !== 1 || word.text.length === 1 || free.test(word.text)) return [];
    const syllables = syllablesOf(word.text, word.pinyin);
    return syllables ? { ...word, syllables, plain: plain(word.pinyin) } : [];
  });
  return read;
}

const base = ({ n, text, pinyin }: Read, level: number) => ({
  level,
  sourceRef: `w${n}`,
  words: [text],
  analysis: { text: `${text} (${pinyin})` },
});

/** Which of four readings is right: all begin, or all end, alike, so that what they share tells nothing. */
function pick(word: Read, all: Read[], level: number): PlacementItemRecord[] {
  const id = `w${word.n}r`;
  const dice = diceOf(id);
  const others = all.filter(
    (other) => other.syllables.length === word.syllables.length && other.plain !== word.plain,
  );
  const alike = (place: 0 | -1) => {
    const near = others.filter(({ syllables }) => syllables.at(place) === word.syllables.at(place));
    return [...new Map(near.map((other) => [other.plain, other.pinyin])).values()];
  };
  const near = shuffled([alike(0), alike(-1)], dice).find(({ length }) => length > 2) ?? [];
  const wrong = shuffled(near, dice).slice(0, 3);
  return wrong.length < 3
    ? []
    : [
        {
          ...base(word, level),
          id,
          type: 'vocab_pick',
          responseMode: 'select_one',
          stem: '这个词怎么读？',
          materials: [{ text: word.text }],
          ...choices(word.pinyin, wrong, id),
          by: {
            fr: { stem: 'Comment se lit ce mot ?' },
            en: { stem: 'How is this word read?' },
          },
        },
      ];
}

const write = (word: Read, level: number): PlacementItemRecord => ({
  ...base(word, level),
  id: `w${word.n}p`,
  type: 'write_pinyin_input',
  responseMode: 'type_text',
  stem: '请写出这个词的拼音（不用写声调）：',
  materials: [{ text: word.text }],
  correct: word.pinyin,
  by: {
    fr: { stem: 'Écrivez ce mot en pinyin (les tons ne comptent pas) :' },
    en: { stem: 'Write this word in pinyin (tones don’t count):' },
  },
});

/** In which words a character has one of its readings: 行 is háng in 银行 and xíng in 旅行. */
function several(sign: string, all: Read[], level: number): PlacementItemRecord[] {
  const ways = new Map<string, Read[]>();
  for (const word of all) {
    const way = plain(word.syllables[word.text.indexOf(sign)] ?? '');
    if (way) ways.set(way, [...(ways.get(way) ?? []), word]);
  }
  // The rarer reading is the one worth asking.
  const [asked, ...others] = [...ways.values()].sort((a, b) => a.length - b.length);
  const strangers = others.flat();
  if (!asked || asked.length < 2 || strangers.length < 3) return [];
  const id = `l${level}s${sign}`;
  const dice = diceOf(id);
  const right = shuffled(asked, dice).slice(0, 3);
  const options = shuffled([...right, ...shuffled(strangers, dice).slice(0, 3)], dice);
  const reading = asked[0]!.syllables[asked[0]!.text.indexOf(sign)]!.toLowerCase();
  const told = options.map(({ text, pinyin }) => `${text} (${pinyin})`).join(' · ');
  return [
    {
      id,
      type: 'common_multi_select',
      level,
      responseMode: 'select_multi',
      stem: `在哪些词里“${sign}”读 ${reading}？`,
      options: options.map(({ text }, i) => ({ key: 'ABCDEF'[i]!, content: text })),
      correct: options.flatMap((word, i) => (right.includes(word) ? 'ABCDEF'[i]! : [])),
      analysis: { text: told },
      sourceRef: `s${sign}`,
      words: right.map(({ text }) => text),
      by: {
        fr: { stem: `Dans quels mots « ${sign} » se lit-il ${reading} ?` },
        en: { stem: `In which words is “${sign}” read ${reading}?` },
      },
    },
  ];
}

/** More words than any level lacks questions. */
const enough = 60;

/** Questions of this kind for a level, type by type. */
export function readingQuestions(level: Level): PlacementItemRecord[] {
  const number = rank(level);
  const known = wordsRead().filter((word) => rank(word.level) <= number);
  const own = known.filter((word) => word.level === level);
  const some = shuffled(own, diceOf(`readings ${level}`)).slice(0, enough);
  const bySign = new Map<string, Read[]>();
  for (const word of known)
    for (const sign of new Set(word.text)) bySign.set(sign, [...(bySign.get(sign) ?? []), word]);
  return [
    ...[...bySign].flatMap(([sign, words]) => several(sign, words, number)),
    ...some.flatMap((word) => pick(word, own, number)),
    ...some.map((word) => write(word, number)),
  ];
}
