/** What questions give to somebody who knows no Chinese, and has a habit instead. */
import { characterReading, lexicon } from '@/syllabus/base/lexicon';
import { withoutTones } from '@/syllabus/syllables';

/** A question as a learner sees it. */
export type Asked = {
  /** Questions that look alike are judged together. */
  kind: string;
  options: string[];
  /** The places of those that are right. */
  right: number[];
  /** Its options come in another order each time, so that no place tells anything. */
  isMixed?: boolean;
};

/** How many questions of each kind there are, how many of them chance answers, and how many each habit. */
export type Guesses = Record<string, { count: number; chance: number; earned: Record<string, number> }>;

/** A text as somebody sees it who can't read it: how long it is, where it stands in a dictionary, and what kind of word it is. */
type Look = { length: number; place: number; kind: string | undefined };

const looks = new Map<string, Look>();
function lookOf(text: string): Look {
  let look = looks.get(text);
  if (look) return look;
  const word = lexicon.get(text);
  const [sign] = text.match(/\p{Script=Han}/u) ?? [];
  const reading = sign ? (word?.readings[0] ?? characterReading(sign)) : text;
  const letters = withoutTones(reading)
    .toLowerCase()
    .replace(/[^a-z]/g, '');
  const place = letters.charCodeAt(0) + (letters.charCodeAt(1) || 0) / 128;
  look = { length: text.length, place: place || 0, kind: word?.classes[0] };
  looks.set(text, look);
  return look;
}

const farthest = (looks: Look[], own: Look) =>
  Math.min(...looks.map((other) => (other === own ? 99 : Math.abs(own.place - other.place))));
const isOnly = (looks: Look[], { kind }: Look) => looks.filter((other) => other.kind === kind).length === 1;

/** What each habit looks for. It takes one of those that have most of it. */
const habits: [name: string, worth: (look: Look, place: number, all: Look[]) => number][] = [
  ['the first', (_, place) => -place],
  ['the second', (_, place) => Number(place === 1)],
  ['the third', (_, place) => Number(place === 2)],
  ['the last', (_, place) => place],
  ['the longest', ({ length }) => length],
  ['the shortest', ({ length }) => -length],
  ['the one that stands alone in the alphabet', (look, _, all) => farthest(all, look)],
  ['the only one of its word class', (look, _, all) => Number(isOnly(all, look))],
];
/** The first of them go by the place alone. */
const byPlace = 4;

export function guessesIn(questions: Iterable<Asked>): Guesses {
  const guesses: Guesses = {};
  for (const { kind, options, right, isMixed } of questions) {
    const all = (guesses[kind] ??= { count: 0, chance: 0, earned: {} });
    const chance = right.length / options.length;
    all.count++;
    all.chance += chance;
    const seen = options.map(lookOf);
    for (const [i, [habit, worth]] of habits.entries()) {
      let [most, taken, found] = [Number.NEGATIVE_INFINITY, 0, 0];
      for (const [place, look] of seen.entries()) {
        const own = isMixed && i < byPlace ? 0 : worth(look, place, seen);
        if (own > most) [most, taken, found] = [own, 0, 0];
        if (own < most) continue;
        taken++;
        if (right.includes(place)) found++;
      }
      all.earned[habit] = (all.earned[habit] ?? 0) + found / taken;
    }
  }
  return guesses;
}

/** How learners see the questions of a made file. */
type Reading = (content: string, address: string) => Asked[];

/** What a generator of questions exports for the build. */
export const guessing = (questionsOf: Reading) => (files: [address: string, content: Uint8Array][]) =>
  guessesIn(files.flatMap(([address, content]) => questionsOf(Buffer.from(content).toString(), address)));

type Shown = {
  responseMode: string;
  options?: readonly { key: string; content: string }[];
  correct?: unknown;
};

/** How a question of any source is guessed at. Of pieces to arrange, one guesses the first. */
export function askedAs(
  kind: string,
  { responseMode, options = [], correct }: Shown,
  isMixed?: boolean,
): Asked[] {
  const isOrder = responseMode === 'order';
  if (!isOrder && !/^(select_one|select_multi|true_false)$/.test(responseMode)) return [];
  const keys = [correct].flat().slice(0, isOrder ? 1 : undefined);
  const right = options.flatMap(({ key, content }, i) => (keys.includes(isOrder ? content : key) ? i : []));
  return [{ kind, options: options.map(({ content }) => content), right, isMixed }];
}
