import { splitAnnotated } from './annotated';

/** A text of a paper; Chinese stands in its own face, with its pinyin above when it carries one. */
export function Chinese({ of }: { of: string }) {
  const { chinese, pinyin } = splitAnnotated(of);
  if (!/\p{Script=Han}/u.test(chinese)) return <span class="uqr-chinese">{of}</span>;
  return (
    <span class="uqr-chinese">
      {pinyin && <span class="pinyin">{pinyin}</span>}
      <span class="uqr-words">{chinese}</span>
    </span>
  );
}
