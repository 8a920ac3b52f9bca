import { lookupLines } from '@/syllabus/at-build/lookup';
import { levels } from '@/syllabus/base/official';

const first = levels.slice(0, -1);
const last = levels.slice(-1);

const file = (...of: Parameters<typeof lookupLines>) => ({ lines: lookupLines(...of) });

/** What the search finds, for French readers and for all others. The last band is half of all words, and a file of its own. */
export default {
  fr: file('fr', first),
  en: file('en', first),
  'fr-79': file('fr', last),
  'en-79': file('en', last),
};
