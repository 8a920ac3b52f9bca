/** What is looked at or listened to before questions follow: a new word, a story. */

import { partsOf } from '@/questions/explained';
import { Phrase } from '../run/phrase';
import { ReadText } from '../run/read-text';
import type { AnswerWay } from './way';

/**
 * Shared by both: with nothing to answer, they are complete from the start and give no verdict.
 */
const shown = { onlyShows: true, isComplete: () => true, judge: () => null };

/**
 * The word from the analysis comes first and big, then each material that has a text.
 */
export const meet: AnswerWay = {
  ...shown,
  View: ({ item }) => (
    <div class="pr-meet">
      <Phrase of={partsOf(item.analysis.text)} big />
      {item.materials.map((material) =>
        'text' in material ? <Phrase key={material.text} of={partsOf(material.text)} /> : null,
      )}
    </div>
  ),
};

export const read: AnswerWay = {
  ...shown,
  // A passage marked as `heard` leaves this box empty, so its lines can't be read here.
  View: ({ item }) => (
    <div class="pr-story">
      {item.passage && !item.passage.heard && (
        <ReadText lines={item.passage.lines} level={item.level} covered />
      )}
    </div>
  ),
};
