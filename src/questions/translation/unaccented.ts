import { plain } from '@/lib/text';

/** A phone has no œ at hand, and not everybody looks for é. A grand-père is no père, with and without his hyphen. */
export const unaccented = (text: string) =>
  plain(text)
    .replace(/œ/g, 'oe')
    .replace(/grand[- ](?=[mp]ere|parent|pa|ma)/g, 'grand');
