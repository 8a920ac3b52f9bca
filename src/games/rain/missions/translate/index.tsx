import { type Alike, readAlike } from '../../../shared/alike';
import { say } from '../../texts';
import { Choices, twoOf } from '../choices';
import type { Mission } from '../mission';
import { isOther } from './rules';

let alike: Alike | undefined;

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
    const word = item.word!;
    alike ??= readAlike();
    return (
      <Choices
        key={item.id}
        label={say('missions.translate.manual')}
        prompt={item.text}
        right={word.hanzi}
        wrong={twoOf(game.data.words, (other) => isOther(word, other, alike!) && other.hanzi)}
        onRight={() => game.run.settle(item, true)}
        onWrong={() => game.screen.play('bad')}
      />
    );
  },
};
