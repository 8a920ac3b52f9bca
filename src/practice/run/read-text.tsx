import { useState } from 'preact/hooks';
import type { DeviceKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import type { Parts } from '@/questions/explained';
import { Phrase } from './phrase';
import { say } from './texts';

/** Whether learners want pinyin above texts, "1" or "0". Until they say so, it is there for beginners alone. */
const pinyinKey = 'korva_text_pinyin' as DeviceKey;
const withPinyin = (level: number) => (readText(safeStore(), pinyinKey) || (level > 2 ? '0' : '1')) === '1';

type Props = {
  lines: Parts[];
  level: number;
  /** Whoever reads for himself first opens the meaning only if need be. */
  covered?: boolean;
};

/** A text to be read. */
export function ReadText({ lines, level, covered }: Props) {
  const [isShown, show] = useState(() => withPinyin(level));
  const flip = () => {
    writeText(safeStore(), pinyinKey, isShown ? '0' : '1');
    show(!isShown);
  };
  return (
    <>
      <button type="button" class="tab pr-pinyin" aria-pressed={isShown} onClick={flip}>
        {say('pinyin')}
      </button>
      {lines.map((line) => (
        <Phrase key={line.zh} of={isShown ? line : { ...line, pinyin: '' }} covered={covered} />
      ))}
    </>
  );
}
