import { meaningLanguage, say } from '../../texts';
import { Choices } from '../choices';
import type { Mission } from '../mission';

/** The learner reads a sentence aloud, then chooses what it means. */
export const readTranslate: Mission = {
  icon: '📖',
  types: ['sentence', 'grammar'],
  slow: 2.2,
  voice: true,
  manual: 'said',
  // biome-ignore lint/suspicious/noThenProperty: the name is part of what other modules register
  then: 'choiceTrans',
  ask(item, game) {
    if (item.step !== 2) return null;
    const language = meaningLanguage();
    return (
      <Choices
        key={item.id}
        label={say('missions.readTranslate.step2')}
        prompt={item.text}
        right={item.sent!.translations![language]!}
        others={game.data.sentences.flatMap(({ translations }) => translations?.[language] ?? [])}
        onRight={() => game.run.settle(item, true)}
        onWrong={() => game.screen.play('bad')}
      />
    );
  },
};
