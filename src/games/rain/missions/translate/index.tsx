import { readAlike } from '../../../mini/alike';
import { say } from '../../texts';
import { Choices } from '../choices';
import type { Mission } from '../mission';
import { otherWords } from './others';

/** A meaning falls; the learner says or finds the Chinese word. */
export const translate: Mission = {
  icon: '🌐',
  types: ['trans'],
  slow: 1.25,
  voice: true,
  manual: 'choiceWord',
  ask: (item, game) => (
    <Choices
      key={item.id}
      label={say('missions.translate.manual')}
      prompt={item.text}
      right={item.word!.hanzi}
      others={otherWords(item.word!, game.data.words, readAlike())}
      onRight={() => game.run.settle(item, true)}
      onWrong={() => game.screen.play('bad')}
    />
  ),
};
