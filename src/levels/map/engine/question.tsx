/*
 * Draws the frame that all types of question share: badge, category, passage, question text,
 * speaker button and an empty status line. The part that takes the answer comes from the View of
 * the item's kind, which gets `hold` and `click` passed through unchanged.
 */
import type { LevelMapItemRecord, LevelTypeRecord } from '../level-data';
import type { Held } from './kind';
import { kindOf } from './kinds';

type Props = {
  item: LevelMapItemRecord;
  type: LevelTypeRecord;
  color: string;
  hold(answer: Held): void;
  speak(text: string): void;
  click(): void;
};

/** What is read aloud. */
export const spokenOf = (item: LevelMapItemRecord): string => ('speak' in item && item.speak) || '';

/**
 * A dictation keeps its speaker button even without a text to speak; the button then falls back to
 * the sentence and after that to the question.
 */
export function Question({ item, type, color, hold, speak, click }: Props) {
  const { View } = kindOf(item);
  const q = ('q' in item && item.q) || '';
  const sentence = ('sentence' in item && item.sentence) || '';
  return (
    <>
      <div class="le-q-head" lang="zh-CN">
        <span class="le-type-badge" style={{ background: color }}>
          {type.icon} {type.name}
        </span>
        <span class="le-q-cat">{item.cat}</span>
      </div>
      {item.type === 'read' && item.passage && (
        <p class="le-passage" lang="zh-CN">
          {item.passage}
        </p>
      )}
      <p class="le-q-text" lang="zh-CN">
        {(spokenOf(item) || item.type === 'dictation') && (
          <button
            type="button"
            id="leSpeakBtn"
            class="le-speak"
            title="朗读"
            aria-label="朗读"
            onClick={() => speak(spokenOf(item) || sentence || q)}
          >
            🔊
          </button>
        )}
        {q}
      </p>
      <View item={item} hold={hold} click={click} />
      <p id="leStatus" class="le-status" lang="zh-CN" />
    </>
  );
}
