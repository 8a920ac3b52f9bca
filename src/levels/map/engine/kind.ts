import type { ComponentChild } from 'preact';
import type { LevelMapItemRecord, TypeKey } from '../level-data';

export type ItemOf<Type extends TypeKey> = Extract<LevelMapItemRecord, { type: Type }>;

/** What the learner has chosen or written so far: a place, several places, pieces, a text, or a judgement. */
export type Held = number | number[] | string[] | string | boolean;

export type Kind<Item, Answer extends Held> = {
  /** `hold` keeps the answer; `click` is the sound of a tap. */
  View(props: { item: Item; hold(answer: Answer): void; click(): void }): ComponentChild;
  isRight(held: Answer | null, item: Item): boolean;
  isAnswered?(held: Answer): boolean;
  /** What is said after a right and after a wrong answer. */
  right: string;
  wrong: string | ((item: Item) => string);
};
