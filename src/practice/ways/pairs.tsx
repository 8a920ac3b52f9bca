/** Words and meanings side by side. Each pair is judged at once, and stays when it is right. */
import { isRecord } from '@/lib/device/storage';
import type { RawAnswer } from '@/questions/record';
import { Hanzi } from '@/ui/hanzi';
import type { AnswerWay } from './way';

type Pairs = Record<string, string>;

/** The found pairs by the key of their word; a word that was missed stands there behind a "!", too. */
const pairsOf = (answer: RawAnswer) => (isRecord(answer) ? (answer as Pairs) : {});
/** The pair that was just refused. */
const refused = '?';

/** What follows from touching one tile after another. */
export function touched(
  correct: Pairs,
  answer: RawAnswer,
  held: string | undefined,
  key: string,
): [answer: Pairs, held?: string] {
  const { [refused]: _, ...pairs } = pairsOf(answer);
  const isWord = (one: string) => Object.hasOwn(correct, one);
  if (!held || held === key || isWord(held) === isWord(key)) return [pairs, held === key ? undefined : key];
  const [word, meaning] = isWord(held) ? [held, key] : [key, held];
  if (correct[word] === meaning) return [{ ...pairs, [word]: meaning }];
  return [{ ...pairs, [`!${word}`]: meaning, [refused]: `${word} ${meaning}` }];
}

export const pairs: AnswerWay = {
  isInstant: true,
  isComplete: (answer, { options = [] }) => options.every(({ key }) => pairsOf(answer)[key]),
  judge: (answer) => !Object.keys(pairsOf(answer)).some((key) => key.startsWith('!')),
  missed: (answer, { options = [], words }) =>
    options.flatMap(({ key }, i) => (pairsOf(answer)[`!${key}`] ? words[i]! : [])),
  View({ item: { options = [], partners = [], correct }, answer, held, judged, set }) {
    const given = pairsOf(answer);
    const found = options.flatMap(({ key }) => given[key] ?? []);
    const bad = given[refused]?.split(' ') ?? [];
    const tile = ({ key, content }: { key: string; content: string }, isFound: boolean, isWord: boolean) => (
      <button
        key={key}
        type="button"
        class={`tile${isFound ? ' ok' : bad.includes(key) ? ' bad' : held === key ? ' on' : ''}`}
        aria-pressed={held === key}
        disabled={isFound || judged}
        onClick={() => set(...touched(correct as Pairs, answer, held, key))}
      >
        {isWord ? <Hanzi text={content} /> : content}
      </button>
    );
    return (
      <div class="pr-pairs">
        <div>{options.map((option) => tile(option, !!given[option.key], true))}</div>
        <div>{partners.map((partner) => tile(partner, found.includes(partner.key), false))}</div>
      </div>
    );
  },
};
