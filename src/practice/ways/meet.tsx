/** A new word, shown before it is asked. */

import { Hanzi } from '@/ui/hanzi';
import { Sound } from '@/ui/sound';
import { partsOf } from '../run/reason';
import { say as text } from '../run/texts';
import { speak } from '../voice';
import type { AnswerWay } from './way';

/**
 * Shows the word from the item's analysis with its sound and meaning, and one sentence below it.
 * Nothing is asked, so it is complete at once and judged neither right nor wrong.
 */
export const meet: AnswerWay = {
  isInstant: false,
  isComplete: () => true,
  judge: () => null,
  View({ item }) {
    const word = partsOf(item.analysis.text);
    // Materials without a `text` add nothing, so this is the first one that has a text. Without
    // any it is undefined, and the second phrase is left out.
    const sentence = item.materials.flatMap((material) =>
      'text' in material ? partsOf(material.text) : [],
    )[0];
    return (
      <div class="pr-meet">
        <div class="phrase">
          <Hanzi class="hanzi-big" text={word.zh} pinyin={word.pinyin} />
          <Sound aria-label={text('listen', { text: word.zh })} onClick={() => speak(word.zh)} />
          <p class="meaning">{word.meaning}</p>
        </div>
        {sentence && (
          <div class="phrase">
            <Hanzi text={sentence.zh} pinyin={sentence.pinyin} />
            <Sound aria-label={text('listen', { text: sentence.zh })} onClick={() => speak(sentence.zh)} />
            <p class="meaning">{sentence.meaning}</p>
          </div>
        )}
      </div>
    );
  },
};
