/** Chinese text with the words of the lesson marked in it, and possibly its pinyin above each character. */
import type { ComponentChildren } from 'preact';
import type { LessonWord } from '../../lesson';

const signs = /[，。？！、,.?!:;…”“」）(《》·]/g;
const isHan = (sign: string) => /[\u3400-\u9fff\uf900-\ufaff]/.test(sign);

/** The text cut into lesson words of two or more characters, the longest first, and single characters. */
export function pieces(
  zh: string,
  words: ReadonlyMap<string, LessonWord>,
): [text: string, word?: LessonWord][] {
  const longest = Math.max(1, ...[...words.keys()].map((word) => word.length));
  const found: [string, LessonWord?][] = [];
  for (let at = 0; at < zh.length; ) {
    let length = Math.min(longest, zh.length - at);
    while (length > 1 && !words.has(zh.slice(at, at + length))) length--;
    const text = length > 1 ? zh.slice(at, at + length) : String.fromCodePoint(zh.codePointAt(at)!);
    found.push([text, length > 1 ? words.get(text) : undefined]);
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
      ? [...text].map((sign, i) =>
          isHan(sign) ? (
            <ruby key={i}>
              {sign}
              <rt>{pinyin[next++]}</rt>
            </ruby>
          ) : (
            sign
          ),
        )
      : text;
  return (
    <>
      {pieces(zh, words).map(([text, word], i) => {
        if (!word) return read(text);
        if (plain)
          return (
            <mark key={i} class="lm-hl">
              {read(text)}
            </mark>
          );
        return (
          <button key={i} type="button" class="lm-hl" data-word={word.hanzi} data-tip={tip(word)}>
            {read(text)}
          </button>
        );
      })}
    </>
  );
}
