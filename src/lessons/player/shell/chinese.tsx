/** Chinese text with the words of the lesson marked in it, and possibly its pinyin above each character. */
import type { ComponentChildren } from 'preact';
import type { LessonWord } from '../../lesson';

const signs = /[，。？！、,.?!:;…”“」）(《》·]/g;
const closes = (sign: string) => /^[，。？！、；：,.?!:;…”」）》]+$/.test(sign);
const opens = (sign = '') => /^[“「（《]$/.test(sign);
/** Browsers break no line between a sign and the pinyin after it, unless told that they may. */
export const Sign = ({ of: sign }: { of: string }) => (
  <>
    {sign}
    {closes(sign) && !sign.endsWith('…') && <wbr />}
  </>
);
export const isHan = (sign: string) => /[\u3400-\u9fff\uf900-\ufaff]/.test(sign);

/** The text cut into lesson words of two or more characters, the longest first, single characters, and signs. */
function pieces(zh: string, words: ReadonlyMap<string, LessonWord>): [text: string, word?: LessonWord][] {
  const longest = Math.max(1, ...[...words.keys()].map((word) => word.length));
  const found: [string, LessonWord?][] = [];
  for (let at = 0; at < zh.length; ) {
    let length = Math.min(longest, zh.length - at);
    while (length > 1 && !words.has(zh.slice(at, at + length))) length--;
    const text = length > 1 ? zh.slice(at, at + length) : String.fromCodePoint(zh.codePointAt(at)!);
    const before = found.at(-1);
    // Signs that end something stay together.
    if (before && !before[1] && closes(before[0]) && closes(text)) before[0] += text;
    else found.push([text, length > 1 ? words.get(text) : undefined]);
    at += text.length;
  }
  return found;
}

/** The pinyin of each Chinese character; nothing when it doesn't fit the text. */
export function syllables(zh: string, pinyin: string): string[] | undefined {
  const found = pinyin
    .trim()
    .split(/\s+/)
    .map((piece) => piece.replace(signs, ''))
    .filter(Boolean);
  return found.length === [...zh].filter(isHan).length ? found : undefined;
}

const tip = ({ pinyin, fr }: LessonWord) =>
  [pinyin, fr.split(/[;；]/)[0]!.trim()].filter(Boolean).join(' · ') || undefined;

type Props = {
  of: string;
  words: ReadonlyMap<string, LessonWord>;
  /** One for each character. */
  pinyin?: string[];
  /** Where the whole line is a button, its words are only marked. */
  plain?: boolean;
};

export function Chinese({ of: zh, words, pinyin, plain }: Props) {
  let next = 0;
  const read = (text: string): ComponentChildren =>
    pinyin
      ? (closes(text) ? [text] : [...text]).map((sign, i) =>
          isHan(sign) ? (
            <ruby key={i}>
              {sign}
              <rt>{pinyin[next++]}</rt>
            </ruby>
          ) : (
            <Sign key={i} of={sign} />
          ),
        )
      : text;
  const marked = (text: string, word: LessonWord) =>
    plain ? (
      <mark class="lm-hl">{read(text)}</mark>
    ) : (
      <button type="button" class="lm-hl" data-word={word.hanzi} data-tip={tip(word)}>
        {read(text)}
      </button>
    );
  const all = pieces(zh, words);
  return (
    <>
      {all.map(([text, word], i) => {
        const [before, after = ''] = [all[i - 1]?.[0], all[i + 1]?.[0]];
        if (!word)
          return (all[i - 1]?.[1] && closes(text)) || (all[i + 1]?.[1] && opens(text)) ? null : read(text);
        // No line begins with the sign that ends a word, or ends with the one before it.
        return (
          <>
            <span class="lm-word">
              {opens(before) && before}
              {marked(text, word)}
              {closes(after) && after}
            </span>
            <wbr />
          </>
        );
      })}
    </>
  );
}
