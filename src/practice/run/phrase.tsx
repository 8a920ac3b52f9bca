import { speak } from '@/lib/speech/chinese-voice';
import type { Parts } from '@/questions/explained';
import { Hanzi } from '@/ui/hanzi';
import { Mixed as ByLanguage } from '@/ui/mixed';
import { Sound } from '@/ui/sound';
import { say } from './texts';

/** A sentence about Chinese: its Chinese words stand out from the reader's language. */
export const Mixed = ({ text }: { text: string }) => (
  <p class="pr-mixed">
    <ByLanguage text={text} class="hanzi" />
  </p>
);

type PhraseProps = {
  of: Parts;
  big?: boolean;
  /** Whoever reads for himself first opens the meaning only if need be. */
  covered?: boolean;
};

/** Chinese with its pinyin, the voice that says it, and what it means. */
export const Phrase = ({ of: { zh, pinyin, meaning, audio }, big = false, covered = false }: PhraseProps) =>
  zh ? (
    <div class="phrase">
      <Hanzi class={big ? 'hanzi-big' : 'pr-right'} text={zh} pinyin={pinyin} />
      <Sound aria-label={say('listen', { text: zh })} onClick={() => speak(zh, { recording: audio })} />
      {meaning && !covered && <p class="meaning">{meaning}</p>}
      {meaning && covered && (
        <details class="meaning">
          <summary>{say('translation')}</summary>
          {meaning}
        </details>
      )}
    </div>
  ) : (
    <Mixed text={meaning} />
  );
