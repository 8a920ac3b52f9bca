/** What the teacher tells about grammar, each time with a sentence that shows it. */
import type { GrammarPoint } from '@/syllabus/base';
import { correct } from './mistakes';
import { grammarNamed, grammarOfLevel } from './reading/grammar';
import { fresh, type Line, openQuestion, type Reply, type Talk } from './talk';

/** “Right after the verb: the action is completed”, and 我买了三本书。 */
export function explainPoints(points: GrammarPoint[], { language }: Talk): Line[] {
  return points.flatMap((point): Line[] => {
    const [shortest] = point.sentences.toSorted((a, b) => a.zh.length - b.zh.length);
    return [
      [point[language], point.fr, point.en],
      ...(shortest ? [[`比如：${shortest.zh}`, shortest.fr, shortest.en] as const] : []),
    ];
  });
}

const asks =
  /[?？]|\b(?:how|what|when|why|explain|rules?|grammar|comment|quand|pourquoi|quoi|expliquez?|regles?|grammaire)\b|什么|怎么|语法|讲|解释/i;
const told = (talk: Talk, lines: Line[]): Reply => ({
  lines: [...lines, ...openQuestion(talk)],
  aside: true,
});

const whatever = /语法|\bgramm(?:ar|aire)\b/i;

/** A question about grammar by its name, or about a sentence that isn't right. */
export function aboutGrammar(talk: Talk): Reply | undefined {
  const { text, zh } = talk.heard;
  if (!asks.test(text)) return undefined;
  const why = zh
    ? undefined
    : text.match(/\p{Script=Han}+/gu)?.flatMap((said) => correct(said)?.why ?? [])[0];
  if (why) return told(talk, [[why[talk.language], why.fr, why.en]]);
  const named = grammarNamed(text);
  if (named.length) return told(talk, explainPoints(named, talk));
  if (!whatever.test(text)) return undefined;
  const point = fresh(grammarOfLevel(talk.memory.level), talk);
  return { ...told(talk, explainPoints([point], talk)), seen: [point.id] };
}
