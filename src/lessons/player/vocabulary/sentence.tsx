/** A Chinese sentence below its pinyin, with its meaning and the button that says it. */
import type { ComponentChildren } from 'preact';
import { Chinese, isHan, syllables } from '../shell/chinese';

type Props = {
  zh: string;
  py: string;
  meaning: string;
  source?: string;
  sound: ComponentChildren;
  /** A word to point out in it. */
  word?: string;
};

const noWords = new Map();

export function Sentence({ zh, py, meaning, source, sound, word }: Props) {
  const pinyin = syllables(zh, py);
  const at = word ? zh.indexOf(word) : -1;
  const parts = at < 0 ? [zh] : [zh.slice(0, at), word!, zh.slice(at + word!.length)];
  let read = 0;
  return (
    <div class="phrase">
      {!pinyin && py && <p class="pinyin lm-py">{py}</p>}
      <p class="hanzi" lang="zh-CN">
        {parts.map((part, i) => {
          const count = [...part].filter(isHan).length;
          const text = <Chinese of={part} words={noWords} pinyin={pinyin?.slice(read, (read += count))} />;
          return i === 1 ? <mark key={i}>{text}</mark> : text;
        })}
      </p>
      {sound}
      {meaning && <p class="meaning">{meaning}</p>}
      {source && <p class="meaning small">{source}</p>}
    </div>
  );
}
