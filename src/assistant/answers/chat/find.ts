/** Which written reply fits what somebody has said. */
import type { Language } from '@/lib/locale';
import { once } from '@/lib/once';
import { dimensions, likeness, type Place, placeOfSigns, placeOfWord } from '../likeness';
import { isWord, signsOf } from '../likeness/signs';
import type { Said } from './said';
import { type Exchange, type Question, talks } from './talks';

const languages: Language[] = ['zh', 'fr', 'en'];

type Written = { exchange: number; text: string; language: Language; asks: boolean };

const known = once(() => {
  const { exchanges } = talks();
  const written = exchanges.flatMap(({ to, messages }, exchange) =>
    messages.flatMap((message) =>
      languages.map((language): Written => {
        const text = message[language];
        return { exchange, text, language, asks: to === 'asked' || /[？?]$/.test(text) };
      }),
    ),
  );
  /** The words that an exchange speaks of, and in how many each stands. */
  const words = exchanges.map(() => new Set<string>());
  const often = new Map<string, number>();
  const read = (exchange: number, text: string, language: Language) => {
    const signs = signsOf(text, language);
    for (const sign of signs)
      if (isWord(sign) && !words[exchange]!.has(sign)) {
        words[exchange]!.add(sign);
        often.set(sign, (often.get(sign) ?? 0) + 1);
      }
    return signs;
  };
  // In one row they are gone through in a fifth of the time.
  const size = dimensions();
  const places = new Float32Array(written.length * size);
  for (const [i, { exchange, text, language }] of written.entries())
    placeOfSigns(read(exchange, text, language), places.subarray(i * size, (i + 1) * size));
  for (const [i, { reply }] of exchanges.entries())
    for (const [j, language] of languages.entries()) read(i, reply[j]!, language);
  return { exchanges, written, places, words, often };
});

type Word = { sign: string; place?: Place; weight: number };

/** How much of some words the others say, too, in whatever way. */
function covered(some: Word[], others: Word[]): number {
  let sum = 0;
  let whole = 0;
  for (const { sign, place, weight } of some) {
    const likenesses = others.map((other) =>
      other.sign === sign ? 1 : place && other.place ? likeness(place, other.place) : 0,
    );
    sum += weight * Math.max(0, ...likenesses);
    whole += weight;
  }
  return whole && sum / whole;
}

/**
 * How much each thing tells for a reply, as some 12,000 told that learners had judged: how like the messages are that it was
 * written for, and how many of them; how far it is from the nearest one; whether it answers the question that waits; and how many
 * words of the nearest message, of the reply and of what was said have nothing like them on the other side.
 */
const weights = {
  whatever: -3.2,
  alike: 2.9,
  behind: 1.5,
  awaited: 1.5,
  short: -1,
  message: 1.3,
  reply: 3.4,
  missing: -0.7,
};
/** A question is rarely meant as an answer. */
const otherKind = -0.3;
/** What answers the question that waits is likelier meant so, and what answers another one isn't. */
const [answers, answersOther] = [0.25, -0.1];
/** All others are never the right one. */
const most = 60;

export type Found = {
  exchange: Exchange;
  /** How like the nearest message is. */
  alike: number;
  /** How sure it is that the reply fits, from 0 to 1. */
  sure: number;
};

/** Of each exchange: its message that is most like what was said, and how like it all of them are together. */
type Nearest = { alike: number; at: number; all: number };

function nearestOf(said: Said, place: Place): Nearest[] {
  const { exchanges, written, places } = known();
  const size = dimensions();
  const nearest = exchanges.map((): Nearest => ({ alike: -1, at: 0, all: 0 }));
  for (const [i, { exchange, asks }] of written.entries()) {
    let alike = asks === said.asks ? 0 : otherKind;
    for (let d = 0, at = i * size; d < size; d++, at++) alike += place[d]! * places[at]!;
    const one = nearest[exchange]!;
    if (alike > one.alike) [one.alike, one.at] = [alike, i];
    if (alike > 0.5) one.all += (alike - 0.5) ** 2;
  }
  return nearest;
}

function wordsOf(signs: Iterable<string>): Word[] {
  const { exchanges, often } = known();
  return [...signs].filter(isWord).map((sign) => ({
    sign,
    place: placeOfWord(sign),
    weight: Math.log(exchanges.length / (often.get(sign) ?? 0.5)),
  }));
}

/** How much of what was said an exchange doesn't speak of. */
function missingIn(speaksOf: Set<string>, own: Word[]): number {
  let [missing, whole] = [0, 0];
  for (const { sign, weight } of own) {
    whole += weight ** 2;
    if (!speaksOf.has(sign)) missing += weight ** 2;
  }
  return whole && missing / whole;
}

/** The best first. */
export function find(said: Said, waiting?: Question): Found[] {
  const { exchanges, written, words } = known();
  const signs = signsOf(said.text, said.language);
  const own = wordsOf(signs);
  const nearest = nearestOf(said, placeOfSigns(signs));
  const near = exchanges
    .map((exchange, i) => {
      const fit = typeof exchange.to === 'string' ? 0 : exchange.to === waiting ? answers : answersOther;
      return { exchange, i, rank: nearest[i]!.alike + fit };
    })
    .sort((a, b) => b.rank - a.rank)
    .slice(0, most);
  return near
    .map(({ exchange, i, rank }): Found => {
      const { alike, at, all } = nearest[i]!;
      const { text, language } = written[at]!;
      const reply = exchange.reply[languages.indexOf(said.language)]!;
      const odds =
        weights.whatever +
        weights.alike * Math.sqrt(all / Math.sqrt(exchange.messages.length)) +
        weights.behind * (rank - near[0]!.rank) +
        (exchange.to === waiting ? weights.awaited * alike : 0) +
        weights.short * (1 - Math.min(1, signs.size / 12)) +
        weights.message * covered(wordsOf(signsOf(text, language)), own) +
        weights.reply * covered(wordsOf(signsOf(reply, said.language)), own) +
        weights.missing * missingIn(words[i]!, own);
      return { exchange, alike, sure: 1 / (1 + Math.exp(-odds)) };
    })
    .sort((a, b) => b.sure - a.sure);
}

/** How much a word tells, as one that few say; some are only parts of longer ones there. */
export const rarity = (word: string): number => {
  const { exchanges, often } = known();
  return Math.log(exchanges.length / (often.get(word) ?? 5));
};
