/*
 * Joins the data, the kinds of question, speech and tones into one object around a single held
 * answer. `render` clears that answer and mounts a question, whose View reports each change
 * through `hold`; `judge`, `getAnswer` and `hasAnswer` read the same variable. They therefore
 * speak of the question rendered last, and the item given to them has to be that one.
 */
import { render as draw } from 'preact';
import { type Dice, shuffled } from '@/lib/chance';
import { type LevelData, type LevelMapItemRecord, type LevelTypeRecord, typeKeys } from '../level-data';
import type { Held } from './kind';
import { kindOf } from './kinds';
import { Question, spokenOf } from './question';
import { speech } from './speech';
import { tones, type Wave } from './tones';

export type LevelJudgeRecord = { right: boolean; detail: string };

/** Draws questions of the level map, shows one at a time, holds its answer and judges it. */
export type LevelEngine = {
  render(container: Element, item: LevelMapItemRecord): void;
  judge(item: LevelMapItemRecord): LevelJudgeRecord;
  /**
   * Without `types`, questions of every type are drawn. They come back as the bank's own objects,
   * not copies.
   */
  draw(village: number, count: number, types?: readonly string[]): LevelMapItemRecord[];
  reset(): void;
  getAnswer(): Held | null;
  hasAnswer(item: LevelMapItemRecord): boolean;
  speak(text: string): void;
  playTone(frequency: number, duration?: number, wave?: Wave, volume?: number): void;
  sndRight(): void;
  sndWrong(): void;
  sndClick(): void;
  typeName(key: string): LevelTypeRecord;
};

declare global {
  interface Window {
    LEVEL_DATA?: LevelData;
    LevelEngine?: LevelEngine;
  }
}

/** So long after it is shown, a question is read aloud. */
const breath = 300;

type Options = {
  data?(): LevelData | undefined;
  dice?: Dice;
  speak?(text: string): void;
  sounds?: ReturnType<typeof tones>;
};

/**
 * `data` is called anew at each use, so the engine can be made before the data is there; until
 * then types get a plain name and draws are empty.
 */
export function levelEngine({
  data = () => window.LEVEL_DATA,
  dice = Math.random,
  speak = speech(),
  sounds = tones(),
}: Options = {}): LevelEngine {
  let held: Held | null = null;

  const typeName = (key: string): LevelTypeRecord =>
    data()?.TYPES.find((type) => type.key === key) ?? { key, name: key, icon: '📌' };

  return {
    render(container, item) {
      // The old answer must go before the new question is shown, or it would be judged against the
      // wrong item.
      held = null;
      // Unmounting first makes the View start with fresh state. Otherwise Preact could keep the
      // component when two questions of one type follow each other, and the old choice would stay
      // marked.
      draw(null, container);
      // Removes whatever else stood in the container and was not drawn by Preact.
      container.replaceChildren();
      draw(
        <Question
          item={item}
          type={typeName(item.type)}
          color={data()?.TYPE_COLOR[item.type] ?? '#3B82F6'}
          hold={(answer) => (held = answer)}
          speak={speak}
          click={sounds.sndClick}
        />,
        container,
      );
      const text = spokenOf(item);
      if (text) setTimeout(speak, breath, text);
    },
    judge(item) {
      const kind = kindOf(item);
      const right = kind.isRight(held, item);
      const { wrong } = kind;
      // `wrong` is either a fixed text or built from the item, where the right answer has to be
      // named.
      return { right, detail: right ? kind.right : typeof wrong === 'string' ? wrong : wrong(item) };
    },
    draw(village, count, types = typeKeys) {
      const bank = data()?.BANK[village] ?? {};
      const pool = types.flatMap((type) => bank[type] ?? []);
      const drawn: LevelMapItemRecord[] = [];
      // Whole shuffled rounds are added until there are enough: with a pool of 3 and a count of 5,
      // two rounds give 6 and the slice keeps 5. The test of `pool.length` keeps an empty pool
      // from looping for ever.
      while (pool.length && drawn.length < count) drawn.push(...shuffled(pool, dice));
      return drawn.slice(0, Math.max(0, count));
    },
    // Forgets the held answer but leaves the page as it is; what is marked there stays until the
    // next `render`.
    reset() {
      held = null;
    },
    getAnswer: () => held,
    // Compared with null because 0 and false are real answers. A kind without `isAnswered` counts
    // whatever is held as an answer.
    hasAnswer: (item) => held !== null && (kindOf(item).isAnswered?.(held) ?? true),
    speak,
    ...sounds,
    typeName,
  };
}
