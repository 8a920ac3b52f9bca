/**
 * Learns which words mean the same, in French, English and Chinese: each gets a place, and texts that say the same come to lie near
 * one another. What it learns from are sentences with their translations, the ways to ask for each topic, and the messages that
 * get the same reply. The places go into `learnt.txt`.
 */
import { writeFileSync } from 'node:fs';
import { diceFor, shuffled } from '@/lib/chance';
import type { Language } from '@/lib/locale';
import { baseWords, readGrammar } from '@/syllabus/base';
import { readTranslations } from '@/syllabus/translations';
import { asked } from '../assistant/asked';
import { type Exchange, type Message, talks } from '../chat/talks';
import { isPair, signsOf } from './signs';

const dimensions = 48;
const rounds = 8;
/** Texts that are compared with one another at a time. */
const together = 128;
/** How much likelier the right one has to be. */
const sharpness = 10;
/** So many signs of a text are left out each time, so that none decides alone. */
const leftOut = 0.3;
/** What is rarer tells little. */
const least = { word: 3, pair: 15 };

type Text = [Language, string];
/** Texts that say the same, and how often they come up in a round. */
type Group = { texts: Text[]; times: number };

const languages: Language[] = ['zh', 'fr', 'en'];
const textsOf = (message: Message): Text[] => languages.map((language) => [language, message[language]]);
const dice = diceFor('likeness', 'learning');

/** One of the ways that `[Mum/Mother] is [in/at home]` stands for. */
const anyWay = (ways: string) =>
  ways.replace(/\[([^\]]*)\]/g, (_, all: string) => {
    const each = all.split('/');
    return each[Math.floor(dice() * each.length)]!;
  });

function* groups(): Generator<Group> {
  const sentences = [...baseWords(), ...readGrammar(() => undefined)].flatMap((entry) => entry.sentences);
  for (const sentence of sentences) yield { texts: textsOf(sentence), times: 1 };
  for (const { text, fr, en } of baseWords()) {
    const first = (meanings: string) => meanings.replace(/[,;(].*/, '');
    yield { texts: textsOf({ zh: text, fr: first(fr), en: first(en) }), times: 1 };
  }
  for (const { zh, lines } of readTranslations()) {
    const ways = lines.flatMap((line) =>
      [1, 2, 3].map((): Text => [line.slice(0, 2) as Language, anyWay(line.slice(3))]),
    );
    yield { texts: [['zh', zh], ...ways], times: 2 };
  }
  const lines = asked.trim().split('\n');
  for (let i = 0; i < lines.length; i += 4) {
    const texts = (['fr', 'en', 'zh'] as const).flatMap((language, j) =>
      lines[i + j + 1]!.split(';').map((way): Text => [language, way.trim()]),
    );
    yield { texts, times: 4 };
  }
  for (const message of talks().exchanges.flatMap(({ messages }) => messages))
    yield { texts: textsOf(message), times: 2 };
}

/** Replies to the same question, whose messages are the hardest to tell apart. */
function neighbours(): Group[][] {
  const all = new Map<Exchange['to'], Group[]>();
  for (const { to, messages } of talks().exchanges) {
    const group = { texts: messages.flatMap(textsOf), times: Math.min(4, Math.ceil(messages.length / 4)) };
    all.set(to, [...(all.get(to) ?? []), group]);
  }
  return [...all.values()];
}

const [easy, hard] = [[...groups()], neighbours()];
const often = new Map<string, number>();
for (const { texts } of easy)
  for (const [language, text] of texts)
    for (const sign of signsOf(text, language)) often.set(sign, (often.get(sign) ?? 0) + 1);
const signs = [...often].flatMap(([sign, times]) =>
  times >= (isPair(sign) ? least.pair : least.word) ? sign : [],
);
const numbers = new Map(signs.map((sign, i) => [sign, i]));
const places = Float32Array.from({ length: signs.length * dimensions }, () => (dice() - 0.5) * 0.2);
const changed = new Float32Array(signs.length).fill(1e-6);

type Numbered = { texts: number[][]; times: number };
const numbered = ({ texts, times }: Group): Numbered => ({
  times,
  texts: texts
    .map(([language, text]) => [...signsOf(text, language)].flatMap((sign) => numbers.get(sign) ?? []))
    .filter((own) => own.length),
});
const hasTwo = ({ texts }: Numbered) => texts.length > 1;
const [easyOnes, hardOnes] = [
  easy.map(numbered).filter(hasTwo),
  hard.map((block) => block.map(numbered).filter(hasTwo)),
];

const repeated = (all: Numbered[]) =>
  shuffled(
    all.flatMap((one) => Array(one.times).fill(one)),
    dice,
  );
function inBatches(all: Numbered[]): Numbered[][] {
  const count = Math.floor(all.length / together);
  return Array.from({ length: count }, (_, i) => all.slice(i * together, (i + 1) * together));
}

/** Where a text lies, and how far its signs agree. */
function placeOf(own: number[]) {
  const sum = new Float32Array(dimensions);
  for (const sign of own) for (let d = 0; d < dimensions; d++) sum[d]! += places[sign * dimensions + d]!;
  const length = Math.hypot(...sum) || 1;
  return { own, length, at: sum.map((value) => value / length), slope: new Float32Array(dimensions) };
}
type Placed = ReturnType<typeof placeOf>;

const product = (a: Float32Array, b: Float32Array) => {
  let sum = 0;
  for (let d = 0; d < dimensions; d++) sum += a[d]! * b[d]!;
  return sum;
};

function move({ own, length, at, slope }: Placed, speed: number): void {
  const along = product(slope, at);
  const change = slope.map((value, d) => (value - along * at[d]!) / Math.max(length, 0.3));
  const size = product(change, change) / dimensions;
  for (const sign of own) {
    changed[sign]! += size;
    const step = speed / Math.sqrt(changed[sign]!);
    for (let d = 0; d < dimensions; d++) places[sign * dimensions + d]! -= step * change[d]!;
  }
}

/** Draws two texts of each group nearer to one another than to those of all others. Returns how far off they were. */
function learnFrom(batch: Numbered[], speed: number): number {
  const thinned = (own: number[]) => {
    const kept = own.filter(() => dice() > leftOut);
    return placeOf(kept.length ? kept : own);
  };
  const pairs = batch.map(({ texts }) => shuffled(texts, dice).slice(0, 2).map(thinned) as [Placed, Placed]);
  const odds = pairs.map(([one]) =>
    pairs.map(([, other]) => Math.exp(sharpness * product(one.at, other.at))),
  );
  const ofOthers = pairs.map((_, j) => odds.reduce((sum, row) => sum + row[j]!, 0));
  let missed = 0;
  for (const [i, row] of odds.entries()) {
    const ofOne = row.reduce((sum, one) => sum + one, 0);
    missed += Math.log(ofOne / row[i]!);
    for (const [j, one] of row.entries()) {
      const slope = (sharpness / 2) * (one / ofOne + one / ofOthers[j]! - (i === j ? 2 : 0));
      if (Math.abs(slope) < 1e-4) continue;
      const [a, b] = [pairs[i]![0], pairs[j]![1]];
      for (let d = 0; d < dimensions; d++) {
        a.slope[d]! += slope * b.at[d]!;
        b.slope[d]! += slope * a.at[d]!;
      }
    }
  }
  for (const one of pairs.flat()) move(one, speed);
  return missed / batch.length;
}

for (let round = 0; round < rounds; round++) {
  const speed = 0.15 * (1 - round / rounds) + 0.005;
  const hardest = () => inBatches(shuffled(hardOnes, dice).flatMap(repeated));
  const batches = [...inBatches(repeated(easyOnes)), ...hardest(), ...hardest(), ...hardest()];
  const missed = shuffled(batches, dice).reduce((sum, batch) => sum + learnFrom(batch, speed), 0);
  console.log(`Round ${round + 1} of ${rounds}: ${(missed / batches.length).toFixed(3)}`);
}

const highest = places.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
console.log(`The farthest lies at ${highest.toFixed(2)}.`);
/** Each sign with its place, from -127 to 127 in each dimension. */
const scale = 40;
const lines = signs.map((sign, i) => {
  const own = places.subarray(i * dimensions, (i + 1) * dimensions);
  const bytes = Int8Array.from(own, (value) => Math.max(-127, Math.min(127, Math.round(value * scale))));
  return `${sign} ${Buffer.from(bytes.buffer).toString('base64')}\n`;
});
writeFileSync('src/assistant/answers/likeness/learnt.txt', lines.join(''));
console.log(`${signs.length} signs tell something.`);
