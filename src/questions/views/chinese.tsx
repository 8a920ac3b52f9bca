import { splitAnnotated } from '../annotated';

/** A text of a paper, with its pinyin above when it carries one. */
export function Chinese({ of }: { of: string }) {
  const { chinese, pinyin } = splitAnnotated(of);
  return (
    <span class="uqr-chinese">
      {pinyin && <span class="pinyin">{pinyin}</span>}
      <span class="uqr-words">{chinese}</span>
    </span>
  );
}
