import type { Mission } from '../mission';

/** The learner hears a word and finds it among those that fall. */
export const listen: Mission = {
  icon: '🎧',
  types: ['char', 'word', 'sentence'],
  slow: 1.45,
  listen: true,
};
