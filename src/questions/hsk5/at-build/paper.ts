/** The questions of a paper for HSK 5 in the form that pages read. */
import { localised } from '../../at-build/answering';
import { explained, type Item, itemsOf } from '../../at-build/items';
import { answersIn, scrambled } from '../../at-build/mixed';
import { type PartPlan, planOf, sectionsOf } from '../../at-build/plans';
import type { Block } from '../../at-build/written';
import { letter } from '../../in-words';
import { type PictureName, pictures } from '../../pictures';
import type { ExamQuestionRecord, MaterialItem, PaperFileRecord } from '../../record';
import { plan } from './plan';

type Layers = Pick<ExamQuestionRecord, 'interaction' | 'scoring'> & { items: MaterialItem[] };

const read = (text: string): MaterialItem => ({ kind: 'text', text });
const optionsOf = (texts: string[]) => texts.map((label, i) => ({ key: letter(i), value: letter(i), label }));

/**
 * A recording carries dialogue and question together in its label. In reading, the question is an
 * item of its own and is left out when empty, which later decides between one material and
 * several.
 */
function choice({ text, ask, answers }: Item, isHeard: boolean, n: number, paper: string): Layers {
  const { right, options } = answersIn(answers, n, paper);
  return {
    items: isHeard
      ? [{ kind: 'audio', src: '', label: `${text}\n${ask}` }]
      : [read(text), ...(ask ? [read(`★ ${ask}`)] : [])],
    interaction: { type: 'select_one', options: optionsOf(options) },
    scoring: {
      mode: 'single_choice',
      correct_answer_schema: { value: letter(options.indexOf(right)) },
    },
  };
}

/**
 * `answers` holds the parts in their right order, so the solution is the letter each one got after
 * scrambling. If x, y, z are shown as z, x, y, the order is B, C, A. Equal parts would share the
 * first letter found.
 */
function order({ answers }: Item, name: string): Layers {
  const shown = scrambled(answers, name);
  return {
    items: [read('请把词语排成一个句子。')],
    interaction: { type: 'order', options: optionsOf(shown) },
    scoring: {
      mode: 'order_match',
      correct_answer_schema: { order: answers.map((part) => letter(shown.indexOf(part))) },
    },
  };
}

/** Many texts are good, so a person marks them. */
function essay({ kind, text }: Item): Layers {
  // `text` is a picture's name only for that kind; otherwise it is a list of words parted by “ /
  // ”, and this name goes unused.
  const name = text as PictureName;
  return {
    items:
      kind === 'picture'
        ? [
            read('请结合这张图片写一篇80字左右的短文。'),
            { kind: 'image', src: `../images/learn/hsk1/${name}.jpg`, label: pictures[name]![0] },
          ]
        : [
            read(
              `请结合下列词语（要全部使用，顺序不分先后），写一篇80字左右的短文。\n${text.replaceAll(' / ', '、')}`,
            ),
          ],
    interaction: { type: 'writing' },
    scoring: { mode: 'manual' },
  };
}

/**
 * Joins two lists by position: the items from the blocks, and the parts of the paper. They have to
 * agree in order, and the parts must cover at least as many questions as there are items.
 */
function questionsOf(id: string, blocks: Block[], parts: PartPlan[]): ExamQuestionRecord[] {
  // This `plan` is the imported list of blocks, so block i must be of the kind that stands at i
  // there.
  const items = blocks.flatMap((block, i) => itemsOf(block, plan[i]!));
  // Repeats each part once for each of its questions. After a first part with a count of 20, index
  // 20 already gives the second part.
  const inOrder = parts.flatMap((part) => Array<PartPlan>(part.count).fill(part));
  return items.map((item, i) => {
    const { section, template } = inOrder[i]!;
    const number = i + 1;
    const questionId = `${id}_${section[0]}_${number}`;
    const isHeard = section === 'listening';
    const isFree = item.kind === 'use' || item.kind === 'picture';
    const { items, interaction, scoring } = isFree
      ? essay(item)
      : item.kind === 'words'
        ? order(item, questionId)
        : choice(item, isHeard, i, id);
    // Free tasks have no right option to explain, so their explanation shows a model text instead.
    return {
      id: questionId,
      title: { 'zh-CN': `HSK5 第${number}题`, en: `HSK 5 · Q${number}`, fr: `HSK 5 · Q${number}` },
      template: { name: template },
      content: { type: items.length > 1 ? 'multiple_materials' : isHeard ? 'audio' : 'text', items },
      interaction,
      scoring: { ...scoring, explanation: localised(isFree ? modelOf(item) : explained(item, isHeard)) },
      behavior: isHeard ? { audio_play_limit: 2 } : {},
    };
  });
}

const modelOf = ({ answers: [model] }: Item) => ({
  zh: `参考答案：${model}`,
  en: `For example: ${model}`,
  fr: `Par exemple : ${model}`,
});

/** `blocks` are those of a whole text, or of several. */
export function hsk5Paper(id: string, blocks: Block[]): PaperFileRecord {
  // Here `plan` is the plan of the paper with its header and parts, and hides the imported list of
  // blocks inside this function.
  const plan = planOf(id);
  const questions = questionsOf(id, blocks, plan.parts);
  // A list of its own that is used up: each call of splice takes the next ids away. Parts must
  // therefore be visited once and in order, while `questions` stays whole for the record below.
  const left = questions.map((question) => question.id);
  return {
    paper: { ...plan.header, sections: sectionsOf(plan, ({ count }) => left.splice(0, count)) },
    questions: Object.fromEntries(questions.map((question) => [question.id, question])),
  };
}
