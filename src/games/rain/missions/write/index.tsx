/*
 * Turns a falling character into a drawing task: Pad loads the strokes, reports the quiz it
 * starts, and its callbacks settle the item or drop it.
 */
import { strokesOf } from '@/syllabus/strokes';
import { prefersStill } from '../../fall/effects';
import type { Mission } from '../mission';
import { Pad } from './pad';
import { padSize } from './size';

/** A character with more of them takes more time to fall. */
const usualStrokes = 5;

/** The learner draws the character that falls. */
export const write: Mission = {
  icon: '✍️',
  skill: 'write',
  usual: true,
  types: ['char'],
  slow: 1.35,
  manual: 'pad',
  filter: ({ hanzi }, { writeSet }) => writeSet.has(hanzi),
  ask: (item, { run, field, state }) => (
    <Pad
      key={item.id}
      character={item.text}
      size={padSize(field)}
      loadStrokes={() => strokesOf(item.text)}
      onQuiz={(quiz, strokes) => {
        // Strokes load late, so the quiz is kept only if this item is still the active one.
        if (state.act?.item === item) state.act.quiz = quiz;
        // Ten strokes double slow; three would give 0.6, which Math.max lifts to 1.
        item.slow *= Math.max(1, strokes / usualStrokes);
      }}
      onDone={() => setTimeout(() => run.settle(item, true), prefersStill() ? 0 : 250)}
      onNoStrokes={() => setTimeout(() => run.drop(item), 600)}
      onFailure={() => run.drop(item)}
    />
  ),
};
