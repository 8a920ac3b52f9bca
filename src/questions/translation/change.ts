/** Single changes that bring an answer nearer to a right sentence. */
import { commonFrom } from '@/lib/common-from';
import { doubtsAbout, type Joints } from './joints';

export type Change = {
  /**
   * `喝茶~晚上`: they stand the other way round, `^我~晚上` where a sentence begins with them and goes on; `+是 很高兴`: one too many,
   * and what follows; `-的 书`: lacking; `不>没 有`: exchanged.
   */
  name: string;
  /** The answer after it, and how much of that looks wrong. */
  text: string;
  doubts: number;
};

type Named = Omit<Change, 'doubts'>;

/** What only one of two sentences has between two places where they are alike. */
type Gap = { at: number; own: string; right: string };

function gapsBetween(answer: string, way: string): Gap[] {
  const [own, right] = [[...answer], [...way]];
  const common = commonFrom(own, right);
  const gaps: Gap[] = [{ at: 0, own: '', right: '' }];
  for (let i = 0, j = 0; i < own.length || j < right.length; ) {
    const gap = gaps.at(-1)!;
    if (i < own.length && own[i] === right[j]) {
      gaps.push({ at: ++i, own: '', right: '' });
      j++;
    } else if (j === right.length || (i < own.length && common[i + 1]![j]! >= common[i]![j + 1]!))
      gap.own += own[i++];
    else gap.right += right[j++];
  }
  return gaps.filter(({ own, right }) => own || right);
}

/** What has moved from one gap to another, as two parts that stand the other way round. */
function exchange(text: string, from: Gap, to: Gap): Named[] {
  const word = from.own.includes(to.right) ? to.right : to.right.includes(from.own) ? from.own : '';
  if (!word) return [];
  const start = from.at + from.own.indexOf(word);
  const [a, b, c] = start < to.at ? [start, start + word.length, to.at] : [to.at, start, start + word.length];
  const [first, second] = [text.slice(a, b), text.slice(b, c)];
  const opens = !a && c < text.length ? '^' : '';
  return [{ name: `${opens}${first}~${second}`, text: text.slice(0, a) + second + first + text.slice(c) }];
}

function* changesTowards(text: string, gaps: Gap[]): Generator<Named> {
  for (const gap of gaps) {
    const { at, own, right } = gap;
    const moves = gaps.flatMap((other) => (other === gap ? [] : exchange(text, gap, other)));
    yield* moves;
    if (moves.length) continue;
    const rest = text.slice(at + own.length);
    const name = own && right ? `${own}>${right}` : own ? `+${own}` : `-${right}`;
    yield { name: `${name} ${rest}`, text: text.slice(0, at) + right + rest };
  }
}

const bare = (text: string) => text.replace(/[^\p{L}\p{N}]/gu, '');
const sizeOf = (gaps: Gap[]) => gaps.reduce((sum, { own, right }) => sum + own.length + right.length, 0);

/** So many of the right sentences are looked at. */
const closest = 4;

/** A word that would help, too, may only hide that others stand in the wrong place. */
const isLacking = ({ name }: Named) => name.startsWith('-');

/** What makes an answer sound better, the best first. */
export function changesFor(answer: string, right: string[], joints: Joints): Change[] {
  const text = bare(answer);
  const doubts = doubtsAbout(text, joints);
  return [...new Set(right.map(bare))]
    .map((way) => gapsBetween(text, way))
    .sort((a, b) => sizeOf(a) - sizeOf(b))
    .slice(0, closest)
    .flatMap((gaps) => [...changesTowards(text, gaps)])
    .map((change) => ({ ...change, doubts: doubtsAbout(change.text, joints) }))
    .filter((change) => change.doubts < doubts)
    .sort((a, b) => a.doubts - b.doubts || Number(isLacking(a)) - Number(isLacking(b)));
}
