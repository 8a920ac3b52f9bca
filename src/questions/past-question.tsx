import { currentLocale } from '@/i18n/t';
import type { AskedRecord } from '@/learner/wrong-answers';
import type {} from '@/speech/voice/service';
import { Hanzi } from '@/ui/hanzi';
import { Sound } from '@/ui/sound';
import { Chinese } from './chinese';
import { pictureLabel, seenIn } from './in-words';
import type { AudioItem, ImageItem, MaterialItem } from './record';
import { say } from './texts';

type Props = {
  id?: string;
  /** Missing in records of earlier releases, which keep the text alone. */
  asked?: AskedRecord;
  text: string;
  /** It is being asked again, so nothing may help yet. */
  isOpen?: boolean;
};

/** A question that was answered before: the task, then the Chinese and the pictures to work on. */
export function PastQuestion({ id, asked, text, isOpen = false }: Props) {
  return (
    <div id={id} class="past-question">
      {asked ? (
        <>
          <p class="soft small">{asked.title}</p>
          {asked.items.map((item, i) => (
            <Material key={i} item={item} isOpen={isOpen} />
          ))}
        </>
      ) : (
        <p>{text}</p>
      )}
    </div>
  );
}

function Material({ item, isOpen }: { item: MaterialItem; isOpen: boolean }) {
  if (item.kind === 'image') return <Picture of={item} isOpen={isOpen} />;
  const meaning = !isOpen && item.meaning?.[currentLocale()];
  return (
    <>
      {item.kind === 'audio' ? (
        <Heard of={item} isOpen={isOpen} />
      ) : (
        item.text.split('\n').map((line, i) => (
          <p key={i}>
            <Chinese of={line} />
          </p>
        ))
      )}
      {meaning && <p class="meaning">{meaning}</p>}
    </>
  );
}

/** What was spoken can be heard again, and read. */
function Heard({ of: { label, pinyin = '' }, isOpen }: { of: AudioItem; isOpen: boolean }) {
  const readings = isOpen ? [] : pinyin.split('\n');
  const speak = () => window.KorvaVoiceService?.speak(label, { lang: 'zh-CN', rate: 0.85 });
  return (
    <div class="phrase">
      <div>
        {label.split('\n').map((line, i) => (
          <p key={i}>
            <Hanzi text={line} pinyin={readings[i]} />
          </p>
        ))}
      </div>
      <Sound aria-label={say('listen')} onClick={speak} />
    </div>
  );
}

function Picture({ of, isOpen }: { of: ImageItem; isOpen: boolean }) {
  const { key } = pictureLabel(of);
  return (
    <figure>
      {key && <figcaption>{key}</figcaption>}
      <PastPicture of={of} isOpen={isOpen} />
    </figure>
  );
}

/** Described in Chinese only once nothing is asked any more. */
export function PastPicture({ of, isOpen }: { of: ImageItem; isOpen: boolean }) {
  const seen = seenIn(of, currentLocale());
  const isChinese = !seen && !isOpen;
  return (
    <img
      src={of.src}
      alt={seen || (isOpen ? say('picture') : pictureLabel(of).shows)}
      lang={isChinese ? 'zh-CN' : undefined}
      width="480"
      height="360"
    />
  );
}
