/*
 * Lets the learner answer a falling meaning by picking among Chinese words. The right one settles
 * the item as a hit, while a wrong one only plays a sound.
 */
import { say } from '../../texts';
import { Choices, twoOf } from '../choices';
import type { Mission } from '../mission';
import { isOther } from './rules';

/** A meaning falls; the learner says or finds the Chinese word. */
export const translate: Mission = {
  icon: '🌐',
  skill: 'oral',
  usual: true,
  types: ['trans'],
  slow: 1.25,
  voice: true,
  manual: 'choiceWord',
  ask(item, game) {
    // Takes for granted that the item carries a word; one without it would throw at word.hanzi.
    const word = item.word!;
    return (
      <Choices
        key={item.id}
        label={say('missions.translate.manual')}
        prompt={item.text}
        right={word.hanzi}
        wrong={twoOf(game.data.words, (other) => isOther(word, other, game.data.alike) && other.hanzi)}
        onRight={() => game.run.settle(item, true)}
        onWrong={() => game.screen.play('bad')}
      />
    );
  },
};
