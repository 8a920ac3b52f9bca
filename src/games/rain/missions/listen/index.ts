import type { Mission } from '../mission';

/** The learner hears a word and finds it among those that fall. */
export const listen: Mission = {
  icon: '🎧',
  skill: 'listen',
  usual: true,
  types: ['char', 'word', 'sentence'],
  slow: 1.45,
  listen: true,
};
