/*
 * Shows Chinese with its pinyin over each word, as wordsOf pairs them, or with the whole reading
 * in front where they don't fit.
 */
import { wordsOf } from './ruby-words';

type Props = { text: string; pinyin?: string; class?: string };

/** Chinese to be learned, each word below its pinyin when there is any. */
export function Hanzi({ text, pinyin, class: name }: Props) {
  // Without pinyin the text is one plain piece. Only undefined from wordsOf, as for “shéi / shuí”,
  // leads to the fallback.
  const words = pinyin ? wordsOf(text, pinyin) : [{ text }];
  return (
    <span class={name ? `hanzi ${name}` : 'hanzi'} lang="zh-CN">
      {words?.map((word) =>
        word.pinyin ? (
          <ruby>
            {word.text}
            <rt lang="zh-Latn">{word.pinyin}</rt>
          </ruby>
        ) : (
          word.text
        ),
      ) ?? (
        <>
          <span class="pinyin" lang="zh-Latn">
            {pinyin}
          </span>
          {text}
        </>
      )}
    </span>
  );
}
