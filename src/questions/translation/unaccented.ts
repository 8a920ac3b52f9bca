// The build reads words by this, and it knows no “@”.
import { plain } from '../../lib/text.ts';

/** A phone has no œ at hand, and not everybody looks for é. A grand-père is no père. */
export const unaccented = (text: string) =>
  plain(text.replace(/maïs/gi, 'corn'))
    .replace(/œ/g, 'oe')
    .replace(/grand-/g, 'grand');
