import { meaningLanguage, say } from '../../texts';
import { Choices, twoOf } from '../choices';
import type { Mission } from '../mission';

/** The learner reads a sentence aloud, then chooses what it means. */
export const readTranslate: Mission = {
  icon: '📖',
  skill: 'oral',
  usual: true,
  types: ['sentence', 'grammar'],
  slow: 2.2,
  voice: true,
  manual: 'said',
  // biome-ignore lint/suspicious/noThenProperty: the name is part of what other modules register
  then: 'choiceTrans',
  ask(item, game) {
    if (item.step !== 2) return null;
    const language = meaningLanguage();
    const right = item.sent!.translations![language]!;
    return (
      <Choices
        key={item.id}
        label={say('missions.readTranslate.step2')}
        prompt={item.text}
        right={right}
        wrong={twoOf(game.data.sentences, ({ translations }) => {
          const other = translations?.[language];
          return other !== right && other;
        })}
        onRight={() => game.run.settle(item, true)}
        onWrong={() => game.screen.play('bad')}
      />
    );
  },
};
