import { askedAs, guessing } from '@/questions/at-build/guesses';
import { itemFor, type PlacementBank } from '../item';

/** The questions of the placement test as learners see them, to be guessed at. */
export const placementTest = guessing((content) =>
  (JSON.parse(content) as PlacementBank).items.flatMap((item) =>
    (['fr', 'en'] as const).flatMap((locale) =>
      askedAs(`placement test for ${locale}`, itemFor(item, locale)),
    ),
  ),
);
