import { Hanzi } from '@/ui/hanzi';
import { splitAnnotated } from './annotated';

/** A text of a paper. Chinese stands in its own face, below its pinyin when it carries one. */
export function Chinese({ of }: { of: string }) {
  if (!/\p{Script=Han}/u.test(of)) return <span class="uqr-text">{of}</span>;
  const { chinese, pinyin } = splitAnnotated(of);
  return <Hanzi class="uqr-words" text={chinese} pinyin={pinyin} />;
}
