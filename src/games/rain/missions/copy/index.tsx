/*
 * Describes the mission and gives the panel its form. A right copy settles the item; a wrong one
 * only plays a sound, so the learner can try again.
 */
import type { Mission } from '../mission';
import { CopyForm } from './form';

/** The learner types the sentence that falls. */
export const copy: Mission = {
  icon: '⌨️',
  skill: 'write',
  usual: true,
  types: ['sentence', 'grammar'],
  slow: 2.4,
  manual: 'copy',
  ask: (item, game) => (
    <CopyForm
      key={item.id}
      sentence={item.text}
      pinyin={item.sent?.pinyin}
      onRight={() => game.run.settle(item, true)}
      onWrong={() => game.screen.play('bad')}
    />
  ),
};
