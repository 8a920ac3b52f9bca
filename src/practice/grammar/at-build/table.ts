/** The table of grammar points, and the official groups of the band 7–9. */
import type { GrammarPoint as CataloguePoint } from '@/exams/catalogue/catalogue';
import { type GrammarPoint, readGrammar } from '@/syllabus/base';
import { type Level, levels, rank, table } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { meaningFor } from '@/syllabus/items/item';
import { grammarQuestions } from '../../at-build/grammar';
import type { GrammarPracticeItem, TablePoint } from '../data';
import { grammarBank } from '../fill-in/bank';

const quiet = () => undefined;
/**
 * The columns after the number (category, name, item and content), by the number of the row. A
 * point finds its own through `row`.
 */
const rows = new Map(table('grammar').map(([, n, ...row]) => [Number(n), row]));

/**
 * Pairs of the sentence and its pinyin, read at the rank of the point's own level, so points of
 * several levels can be mixed.
 */
const sentencesOf = (points: GrammarPoint[]): [string, string][] =>
  points.flatMap(({ level, sentences }) =>
    sentences.map(({ source, zh }): [string, string] => [zh, pinyinOf(source, rank(level))]),
  );

function categoryOf([category = '', name = '', item = '']: string[]): string {
  // The order of these tests matters: a 补语 in the name or item gives 'bu' whatever the category
  // says. What matches no test ends as 'ju'.
  if (/补语/.test(name + item)) return 'bu';
  if (/话语标记|语段/.test(category + item)) return 'kou';
  if (/语素|词类/.test(category)) return 'ci';
  return /句子的类型/.test(category) ? 'xing' : 'ju';
}

/** Gap sentences that people wrote for a point. */
const written = (name: string): GrammarPracticeItem[] =>
  Object.values(grammarBank)
    .filter((point) => point.name.endsWith(` ${name}`))
    .flatMap(({ questions }) =>
      questions.map(({ text, options, answer }) => ({
        q: text,
        opts: options,
        ans: answer,
        analysis: text.replace('__', answer),
      })),
    );

/** The items that the practice runner asks about the sentences of points, by the ids of the sentences. */
const made = (level: Level): Record<string, GrammarPracticeItem> =>
  Object.fromEntries(
    grammarQuestions(level).map(({ zh: { sourceRef, materials, options = [], correct, analysis } }) => {
      // The answer is the text of the right option, not its key, to agree with the items from the
      // bank. It is undefined if no option has that key. A material without text leaves an empty
      // line in the question.
      const item = {
        q: materials.map((material) => ('text' in material ? material.text : '')).join('\n'),
        opts: options.map(({ content }) => content),
        ans: options.find(({ key }) => key === correct)?.content,
        analysis: analysis.text,
      };
      // If two questions come from the same sentence, the later one is kept.
      return [sourceRef, item];
    }),
  );

export function grammarTable(): Record<string, TablePoint[]> {
  const points = readGrammar(quiet);
  return Object.fromEntries(
    levels.map((level) => {
      // Related points are sought in this list alone, so they are of the same level.
      const own = points.filter((point) => point.level === level);
      const items = made(level);
      // '7-9' becomes 'hsk79', the key for which normalisedTable has a label.
      return [
        `hsk${level.replace('-', '')}`,
        own.map((point): TablePoint => {
          // Each point's row must be in the grammar table, as categoryOf would throw on undefined.
          const { name, row, sentences } = point;
          // Practice begins with the bank's items, whose names end in a space and this name, and
          // goes on with those made from the point's sentences. A sentence without a question adds
          // nothing. Related points share the row, and the point itself is left out.
          return {
            name,
            cat: categoryOf(rows.get(row)!),
            // Where a point is a formula, its name is the formula.
            structure: /[+…]/.test(name) ? name : '',
            rule: meaningFor(point, 'all'),
            examples: sentencesOf([point]),
            practice: [...written(name), ...sentences.flatMap(({ id }) => items[id] ?? [])],
            rel: own.filter((other) => other.row === row && other !== point).map((other) => other.name),
          };
        }),
      ];
    }),
  );
}

export function hsk7Index(): CataloguePoint[] {
  // Points of all levels are read and then matched by row. `n` is turned into a number for that,
  // because `===` would not match text with a number. A row without points gets an empty list of
  // examples.
  const points = readGrammar(quiet);
  return table('grammar')
    .filter(([level]) => level === '7-9')
    .map(([, n, category = '', name = '', item = '', content = '']) => ({
      name: [item || name || category, content].join('：'),
      s: content,
      exs: sentencesOf(points.filter(({ row }) => row === Number(n))),
    }));
}
