/** A word cut into tiles, which the learner puts back in order. */
import { type Dice, shuffled } from '@/lib/chance';
import type { GameWord } from '../words';

export type Tile = {
  /** Tells tiles with the same character apart. */
  id: string;
  ch: string;
  /** Where it lies among the others. */
  home: number;
};
export type Puzzle = {
  /** The tiles show characters, or the letters of the pinyin. */
  kind: 'hz' | 'py';
  word: GameWord;
  target: string[];
  /** Still to be placed. */
  tiles: Tile[];
  placed: Tile[];
};

/** Of two readings, as in shéi/shuí, the first. */
export const lettersOf = (pinyin: string): string =>
  pinyin
    .split('/')[0]!
    .toLowerCase()
    .replace(/[^\p{L}]/gu, '');

const most = 10;
const join = (tiles: { ch: string }[]) => tiles.map(({ ch }) => ch).join('');
const sorted = (text: string) => [...text].sort().join('');

/** Short words are put together from their pinyin; the shortest, and those whose tiles are all alike, make no puzzle. */
function cut({ hanzi, pinyin }: GameWord): Pick<Puzzle, 'kind' | 'target'> | undefined {
  const characters = hanzi.match(/\p{Script=Han}/gu) ?? [];
  const letters = [...lettersOf(pinyin)];
  const [kind, target] = characters.length > 2 ? (['hz', characters] as const) : (['py', letters] as const);
  const isFit = target.length > 2 && target.length <= most && new Set(target).size > 1;
  return isFit ? { kind, target: [...target] } : undefined;
}

/**
 * No puzzle where the letters also spell another word: 都 dōu and 多 duō have the same tiles. `spelled` holds the letters of
 * all official words.
 */
export function makePuzzle(word: GameWord, spelled: readonly string[], dice?: Dice): Puzzle | undefined {
  const found = cut(word);
  if (!found) return;
  const { kind, target } = found;
  const whole = target.join('');
  const same = sorted(whole);
  const spells = (other: string) =>
    other.length === whole.length && other !== whole && sorted(other) === same;
  if (kind === 'py' && spelled.some(spells)) return;
  const mixed = shuffled(
    target.map((ch, place) => ({ id: `${word.key}:${place}`, ch })),
    dice,
  );
  // Turned on by one, tiles that lie in order don't any more.
  if (join(mixed) === whole) mixed.push(mixed.shift()!);
  return { kind, word, target, tiles: mixed.map((tile, home) => ({ ...tile, home })), placed: [] };
}

/** Moves a tile to the next free slot. */
export function place(puzzle: Puzzle, tile: Tile): void {
  puzzle.tiles = puzzle.tiles.filter((other) => other !== tile);
  puzzle.placed.push(tile);
}

/** Gives a tile back; those behind it move up. */
export function takeBack(puzzle: Puzzle, tile: Tile): void {
  puzzle.placed = puzzle.placed.filter((other) => other !== tile);
  puzzle.tiles.push(tile);
}

export const isSolved = ({ placed, target }: Puzzle): boolean => join(placed) === target.join('');
