/** Mends what no rule names: of all that a learner may have meant, the sentence that is by far more usual than what was said. */
import type { Meaning } from '../talk';
import type { Familiar } from './familiar';
import { type Marked, markedWords } from './kinds';
import { type Mended, undo } from './slips';

/**
 * How much a slip counts beyond what the sentences say, since some are far commoner than others. These numbers, and those in
 * `certainty`, were fitted to 1,700 broken answers of learners and 12,000 good sentences.
 */
const common = new Map(
  `
2.8 二>两 -吗
2.5 place$
2.2 owner$
2.1 part$
1.8 是>很
1.7 time$ -和
1.5 +个 company:为$ -很
1.4 place 没>不 +上 degree$
1.3 +了 quality$
1.2 -在 company:对$ -是:v
1.1 subject degree
1.0 part -是
0.9 不>别 +的 -个 company:跟$ adverb:快$
0.8 +得 verb$
0.7 +是 有>很
0.6 quality的 在>有 从>离
0.5 +给 对>给
0.4 知道>认识 -的 看>看见 -们 adverb:在$
0.3 说>告诉 -了:v
0.2 object$ 的>得 也>和 告诉>说
0.1 quality adverb:在 -们:v
-0.1 是>在 adverb:再 company:和$ time
-0.2 adverb:都 没有>不 岁>年 number$ adverb:才 个>次 subject$
-0.3 -了 number 和>也 在>是 owner 问>请 在>离
-0.4 穿>戴 verb +在 看>见 小时>点 adverb:就 adverb:不 adverb:没 -为:v adverb:也$
-0.5 +里 时候>时间 到>给 adverb:马上 又>再
-0.6 adverb:多 adverb:不$ +跟 地>得
-0.7 +有 是>有 -真
-0.8 想>要 对>跟 wish$
-0.9 ending$ adverb:又 adverb:还
-1.0 +就 -岁 见>看 adverb:也
-1.1 才>就 就>才
-1.2 着>了 了>过 -为了:v
-1.3 看见>看 上>里 -有 得>的 -twice
-1.4 +很 次>个
-1.6 +会 有>在 -更 太>很
-1.7 里>上
`
    .trim()
    .split('\n')
    .flatMap((line) => {
      const [odds, ...slips] = line.split(' ');
      return slips.map((slip): [string, number] => [slip, Number(odds)]);
    }),
);

const reasons: Record<string, Meaning> = {
  place: {
    fr: 'Où l’on fait quelque chose vient avant le verbe.',
    en: 'Where one does something comes before the verb.',
  },
  time: {
    fr: 'Le moment vient avant le verbe, au début ou après le sujet.',
    en: 'The time comes before the verb, at the beginning or after the subject.',
  },
  company: {
    fr: 'Avec qui, pour qui et comment viennent avant le verbe.',
    en: 'With whom, for whom and how come before the verb.',
  },
  than: { fr: 'On dit A 比 B + adjectif.', en: 'One says A 比 B + adjective.' },
  subject: {
    fr: 'Qui fait quelque chose vient avant ce mot.',
    en: 'Who does something comes before this word.',
  },
  quality: {
    fr: 'Ce qui décrit une chose vient avant elle.',
    en: 'What describes a thing comes before it.',
  },
  owner: { fr: 'À qui est la chose vient avant elle.', en: 'Whose a thing is comes before it.' },
  part: {
    fr: 'On nomme la chose, puis l’endroit : 桌子上.',
    en: 'The thing comes first, then where: 桌子上.',
  },
  lasting: {
    fr: 'La durée suit le verbe, avant l’objet.',
    en: 'How long follows the verb, before the object.',
  },
};

/** 的>得 puts one word for another, +个 adds one, -是 leaves one out; other slips are of order. */
export function reasonFor(slip: string): Meaning {
  const [, wrong, right] = slip.match(/^(.+)>(.+)$/) ?? [];
  if (wrong)
    return { fr: `Ici, on dit ${right}, pas ${wrong}.`, en: `Here one says ${right}, not ${wrong}.` };
  const word = slip.slice(1).replace(':v', '');
  if (slip.startsWith('+')) return { fr: `Il manque ${word}.`, en: `${word} is missing.` };
  if (slip === '-twice') return { fr: 'Une fois suffit.', en: 'Once is enough.' };
  if (slip.startsWith('-')) return { fr: `Ici, ${word} est de trop.`, en: `There’s no ${word} here.` };
  return (
    reasons[slip.match(/^[a-z]+/)?.[0] ?? ''] ?? {
      fr: 'Ces mots vont dans un autre ordre.',
      en: 'These words go in another order.',
    }
  );
}

/** Above 0 it’s likelier a mistake than not. Where there was one already, another is no surprise. */
const enough = { first: 0, further: -0.6 };

const kinds = new Map<string, string>();
function kindOf(text: string): string {
  const kind = kinds.get(text) ?? markedWords(text)[0]!.kind;
  kinds.set(text, kind);
  return kind;
}

export type Likelier = Mended & { certainty: number };

export function likelier(sentence: Marked[], familiar: Familiar, isBroken = false): Likelier | undefined {
  // A word or two may stand for anything.
  if (sentence.filter(({ kind }) => kind !== '.').length < 3) return undefined;
  const now = familiar.rate(sentence);
  const length = sentence.length;
  let best: Likelier | undefined;
  for (const mended of undo(sentence, kindOf)) {
    const { words, kinds } = familiar.rate(mended.sentence);
    if (words < now.words + 1) continue;
    const certainty =
      0.18 * (words - now.words) +
      0.23 * (kinds - now.kinds) +
      (common.get(mended.kind) ?? 0) -
      0.11 * length -
      0.33 * (now.kinds / (length + 1) + 3) -
      3.01;
    if (certainty > (best?.certainty ?? enough[isBroken ? 'further' : 'first']))
      best = { ...mended, certainty };
  }
  return best;
}
