import type { Mission } from '../mission';

/** Every sentence that falls is to be read aloud. */
export const readAll: Mission = {
  icon: '📣',
  skill: 'oral',
  usual: false,
  types: ['sentence', 'grammar'],
  slow: 1.6,
  voice: true,
  manual: 'tap',
  all: true,
};
