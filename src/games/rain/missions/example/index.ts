import { comparable } from '@/lib/speech/match';
import type { Mission } from '../mission';

/** The learner says a sentence with the word that falls. Only a recogniser can tell whether it has the word. */
export const example: Mission = {
  icon: '💬',
  skill: 'oral',
  usual: false,
  types: ['word'],
  slow: 2,
  voice: true,
  needsVoice: true,
  off: true,
  check(item, heard, final) {
    const [sentence, word] = [comparable(heard), comparable(item.text)];
    return final && sentence.includes(word) && [...sentence].length >= [...word].length + 2;
  },
};
