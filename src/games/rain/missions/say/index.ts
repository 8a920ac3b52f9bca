import type { Mission } from '../mission';

/** The learner reads what falls aloud. */
export const say: Mission = {
  icon: '🎙️',
  skill: 'oral',
  usual: true,
  types: ['char', 'word', 'pinyin', 'sentence', 'grammar'],
  voice: true,
  manual: 'said',
};
