/**
 * The short games against the clock share one frame: top bar, settings, clock, points, records, sounds, languages, the end.
 *
 * A game is a folder beside this file, and a line in `../hub/catalogue.ts`. `pictures` shows what stands there: the row of
 * settings, the card for the hub, the `MiniGame` that deals, paints and settles its board, the page and its script under
 * `site/`, and the texts. One that is named like a text of `../texts/mini.json` takes that one's place. The types of a game name
 * the branch of its texts, `MiniGame<Board, Word, 'pictures'>`, and the compiler then asks for each that it uses.
 */
import type { ComponentChild } from 'preact';
import type { Locale } from '@/lib/locale';
import type { TextBelow } from '@/lib/text-key';
import type { GameResultRecord } from '../save/contract';
import type { Alike } from '../shared/alike';
import type { GameLevel } from '../shared/level';
import type { EndReason, Prefs, Round } from './rules';
import type { sounds } from './sounds';
import type { GameWord, Library } from './words';

/** The names of a game's texts: those below `games.<Own>`, and those of the frame. */
export type TextName<Own extends string> = TextBelow<`games.${Own}`> | TextBelow<'games.mini'>;
export type GameSettings<Own extends string = string> = {
  /** Its page, and the name under which results are kept. */
  id: string;
  /** Names what is stored: `korv_cartes_prefs_v1`. */
  key: string;
  /** Begins the ids and classes of its board: `cpBody`, `cp-audio`. */
  prefix: string;
  /** Every name of a mode, in addresses too, with the mode that it stands for. The first is the usual one. */
  modes?: Record<
    string,
    TextName<Own> extends infer Name ? (Name extends `modes.${infer Mode}` ? Mode : never) : never
  >;
  /** In seconds. */
  lengths: readonly number[];
  usual: number;
  /** The clock turns red when no more seconds than this are left. */
  warning: number;
  /** The ids of the figures that present the level, with the counts that they show. */
  figures: { [name in TextName<Own>]?: string };
  /** Plays with the official lists, without translations and recordings. */
  listsOnly?: boolean;
  /** Answers have sounds, or only the end has one. */
  sounds: 'all' | 'end';
  /** Except after "Play again", a round waits behind a window until the learner starts it. */
  ready?: boolean;
};

/** What a game plays with at one level. */
export type Material<Word, Own extends string = string> = {
  words: Word[];
  /** What the figures show and the source tells: of words, and of those with a translation and a recording. */
  counts: 'src' extends TextBelow<`games.${Own}`>
    ? Record<string, number>
    : Record<'w' | 'tr' | 'au', number>;
  alike?: Alike;
};

export type GameData<Word> = Required<Material<Word>> & {
  /** Loading has ended, well or not. */
  ready: boolean;
  error: boolean;
  level: GameLevel;
  /** What the buttons of the levels count: the official words, unless the game says otherwise. */
  levelCounts: Record<string, number>;
  src: { title?: string; publisher?: string; published?: string };
};

type Texts = { [key: string]: string | Texts };
export type GameTexts = Record<Locale, Texts>;

export interface MiniGame<
  Board extends object,
  Word extends GameWord = GameWord,
  Own extends string = string,
> {
  settings: GameSettings<Own>;
  texts: GameTexts;
  material(library: Library, level: GameLevel): Material<Word, Own>;
  /** A new board. Before the words have arrived there are none. */
  deal(play: Play<Board, Word, Own>): Board;
  paint(play: Play<Board, Word, Own>): ComponentChild;
  /** What becomes of the board when the round is over. */
  settle?(play: Play<Board, Word, Own>): void;
  /** Points for what is left of the time. */
  bonus?(reason: EndReason, secondsLeft: number): number;
  /** The heading of the end, where it isn't that time is up. */
  endTitle?(play: Play<Board, Word, Own>, reason: EndReason): string | undefined;
  /** Whether the board can be played; a game that waits to be started says so before. */
  isPlayable?(play: Play<Board, Word, Own>): boolean;
  /** Called with every tick of the clock. Whatever else burns down can be measured by the time that is left on it. */
  tick?(play: Play<Board, Word, Own>): void;
  /** What a finished round tells besides its score. */
  report?(play: Play<Board, Word, Own>): Partial<GameResultRecord>;
  /** How much a level has to play with, where that isn't its words. */
  sizeOf?(library: Library, level: GameLevel): number;
  /** The name of the place where it is played. */
  stage?(play: Play<Board, Word, Own>): string;
}

/** What the frame does for a game. */
export interface Play<Board extends object, Word extends GameWord = GameWord, Own extends string = string> {
  readonly data: GameData<Word>;
  readonly prefs: Prefs;
  /** The round, and the game's own board in it. */
  readonly state: Round & Board;
  /** A text of the game or of the frame; `modes.pairs` leads into a group. */
  t(key: TextName<Own>, values?: Record<string, unknown>): string;
  locale(): Locale;
  /** A number as the reader groups its digits. */
  number(value: number): string;
  /** The learner prefers little motion. */
  isCalm(): boolean;
  /** The learner plays: the clock starts, unless it runs already. */
  arm(): void;
  /** A right answer. The text tells of it; its points rise over the element. */
  hit(word: Word, text: TextName<Own>, over?: Element | null, base?: number): void;
  /** Without a word it costs the row, but is no wrong answer. */
  miss(word: Word | undefined, text: TextName<Own>): void;
  /** Refuses answers for a while; then things go on, unless the round has ended. */
  pause(milliseconds: number, then: () => void): void;
  finish(reason: EndReason): void;
  sound(name: keyof typeof sounds): void;
  /** Paints everything anew. */
  draw(): void;
  speak(word: Word): void;
  hush(): void;
  /** The key of the word that is being spoken. */
  speaking: string;
}

/** What the parts of the frame know of a game. They ask for texts of their own, for its title, and for its modes. */
export type Framed = Pick<Play<object>, 'data' | 'prefs' | 'state' | 'locale' | 'number'> & {
  t(key: TextName<'mini'> | 'docTitle' | `modes.${string}`, values?: Record<string, unknown>): string;
};
