/** The grammar of the levels, found by a Chinese word like 了 or by what learners call it: “measure words”. */
import { once } from '@/lib/once';
import { simple } from '@/lib/text';
import { type GrammarPoint, readGrammar } from '@/syllabus/base';

/** What the names of the points say about kinds of words, and not about one word. */
const kinds =
  /：.*|动词|形容词|名词|数词|量词|数量|短语|处所|多少|字句|副词|介词|连词|助词|代词|[动语]气?态|宾语|补语|用|的问句/g;

/** 动态助词“了” is about 了, and 因为……所以…… about two words. */
const wordsOf = ({ name }: GrammarPoint): string[] => {
  const quoted = [...name.matchAll(/“([^”]+)”/g)].map(([, part]) => part!).join(' ');
  const told = quoted || (/……|A|\+/.test(name) ? name.replace(kinds, ' ') : '');
  // 没（有） is 没 or 没有.
  const both = `${told.replace(/（.*?）/g, '')} ${told.replace(/[（）]/g, '')}`;
  return [...new Set(both.match(/\p{Script=Han}+/gu))];
};

const points = once(() => {
  const all = readGrammar(() => undefined);
  const byWord = new Map<string, { point: GrammarPoint; words: number }[]>();
  for (const point of all) {
    const words = wordsOf(point);
    for (const word of words) byWord.set(word, [...(byWord.get(word) ?? []), { point, words: words.length }]);
  }
  return { byId: new Map(all.map((point) => [point.id.split('-').at(-1)!, point])), byWord };
});

/** What a word does in a sentence; two points for one like 了, which does two things. */
export function usesOf(word: string): GrammarPoint[] {
  const found = points().byWord.get(word.replace(/字句$/, '')) ?? [];
  const [first] = found.toSorted((a, b) => a.point.level.localeCompare(b.point.level) || a.words - b.words);
  return found
    .filter(({ point, words }) => words === first!.words && point.level === first!.point.level)
    .slice(0, 2)
    .map(({ point }) => point);
}

/** By what learners ask, in plain French and English or in Chinese. */
const topics: [RegExp, string[]][] = [
  [/measure words?|classifiers?|classificateurs?|specificatifs?|量词/, ['g029', 'g030']],
  [/\b(?:ask|make|form|poser?|faire|former?) (?:a |an |une |des |la )?questions?\b|疑问句/, ['g076', 'g077']],
  [/\bpast\b|\b(?:le|au) passe\b|过去时/, ['g050', 'g101']],
  [/\bfuture?\b|将来时/, ['g009', 'g106']],
  [/conjuga|conjugue|\btenses?\b|verb forms?|时态/, ['g071', 'g050']],
  [/word order|ordre des mots|语序/, ['g068']],
  [/\bplurals?\b|pluriel|复数/, ['g003']],
  [/\bpossess/, ['g049']],
  [/\bnegat|否定/, ['g042', 'g043']],
  [/\bcompar(?:isons?|atives?|atifs?|aisons?|e[rz]?)\b|比较句/, ['g103']],
  [/\bpassi(?:ve|f)\b|被动/, ['g202']],
  [/\badjecti(?:ves?|fs?)\b/, ['g072']],
  [/\btell(?:ing)? the time\b|\b(?:dire|lire) l'heure\b/, ['g099']],
];

/** The points that a question is about by name. */
export function grammarNamed(question: string): GrammarPoint[] {
  const asked = simple(question);
  const [, ids = []] = topics.find(([name]) => name.test(asked)) ?? [];
  return ids.flatMap((id) => points().byId.get(id) ?? []);
}

export const grammarOfLevel = (level: number): GrammarPoint[] =>
  [...points().byId.values()].filter((point) => Number.parseInt(point.level, 10) === level);
