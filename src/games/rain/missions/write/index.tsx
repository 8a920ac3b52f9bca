import { strokesOf } from '@/syllabus/strokes';
import { prefersStill } from '../../fall/effects';
import type { Mission } from '../mission';
import { Pad } from './pad';
import { padSize } from './size';

/** The learner draws the character that falls. */
export const write: Mission = {
  icon: '✍️',
  types: ['char'],
  slow: 1.35,
  manual: 'pad',
  ask: (item, { run, field, state }) => (
    <Pad
      key={item.id}
      character={item.text}
      size={padSize(field)}
      strokes={strokesOf(item.text)}
      onQuiz={(quiz) => {
        if (state.act?.item === item) state.act.quiz = quiz;
      }}
      onDone={() => setTimeout(() => run.settle(item, true), prefersStill() ? 0 : 250)}
      onNoStrokes={() => setTimeout(() => run.drop(item), 600)}
      onFailure={() => run.drop(item)}
    />
  ),
};
