import { type Dice, shuffled } from '@/lib/chance';
import type { Alike } from '../../shared/alike';
import { type GameWord, meaningOf, type PairKind } from '../words';

/** A word has two cards: its characters, and its meaning or its pinyin. */
export type Tile = {
  id: string;
  pairId: string;
  kind: 'hz' | 'ans';
  word: GameWord;
  /** Face down. */
  down: boolean;
  done: boolean;
  /** Turned up or picked, and waiting for its partner. */
  selected: boolean;
  /** Shown as wrong. */
  bad: boolean;
};

/** Words for so many pairs at most, of which no two can be taken for each other. */
export function drawWords(
  words: readonly GameWord[],
  count: number,
  kind: PairKind,
  locale: string,
  alike: Alike,
  dice?: Dice,
): GameWord[] {
  const answerOf = (word: GameWord) => (kind === 'trans' ? meaningOf(word, locale) : word.pinyin);
  const drawn: GameWord[] = [];
  for (const word of shuffled(words, dice)) {
    if (drawn.length === count) break;
    const clashes = (other: GameWord) =>
      other.hanzi === word.hanzi ||
      answerOf(other) === answerOf(word) ||
      (kind === 'trans' && alike(other.hanzi, word.hanzi));
    if (word.hanzi && answerOf(word) && !drawn.some(clashes)) drawn.push(word);
  }
  return drawn;
}

export function makeTiles(words: readonly GameWord[], down: boolean, dice?: Dice): Tile[] {
  const tile = (word: GameWord, kind: Tile['kind'], id: string): Tile => ({
    id,
    pairId: word.key,
    kind,
    word,
    down,
    done: false,
    selected: false,
    bad: false,
  });
  return shuffled(
    words.flatMap((word, index) => [tile(word, 'hz', `h${index}`), tile(word, 'ans', `a${index}`)]),
    dice,
  );
}

/** What a tap on a card has done. */
export type Turn = 'closed' | 'open' | 'pair' | 'miss';

/** Turns a card, in memory mode its face as well. */
export function turn(tiles: Tile[], tile: Tile, hides: boolean): Turn {
  if (tile.selected) {
    Object.assign(tile, { selected: false, down: hides });
    return 'closed';
  }
  const open = tiles.find(({ selected, done }) => selected && !done);
  Object.assign(tile, { selected: true, down: false });
  if (!open) return 'open';
  const isPair = open.pairId === tile.pairId;
  for (const one of [open, tile])
    Object.assign(one, isPair ? { done: true, selected: false } : { bad: true });
  return isPair ? 'pair' : 'miss';
}

/** Lays every card that isn't found yet back as it was dealt. */
export function layBack(tiles: Tile[], hides: boolean): void {
  for (const tile of tiles) Object.assign(tile, { selected: false, bad: false, down: hides && !tile.done });
}
