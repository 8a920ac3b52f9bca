/** A wrong answer as the error book keeps it. */
import { currentLocale } from '@/i18n/t';
import { mended } from '@/learner/wrong-answers';
import { isRecord } from '@/lib/device/storage';
import { partsOf } from '@/questions/explained';
import { answerInWords } from '@/questions/grader';
import type { MaterialItem, RawAnswer } from '@/questions/record';
import { isMode, type ResponseMode } from '@/questions/types';
import type { Item } from './item';
import { questionOf } from './ways/question';

/** Where the error book lists a question. */
const category = (type: string) =>
  type.startsWith('listen')
    ? 'listening'
    : /^(vocab|common_multi|pairs)/.test(type)
      ? 'vocab'
      : /order|error|grammar/.test(type)
        ? 'grammar'
        : type.startsWith('read')
          ? 'reading'
          : 'practice';

/**
 * An rm that isMode does not accept gives an empty string, so such an item still yields an entry,
 * only without words for the answer. The rm of the item is set last and wins over a responseMode
 * from questionOf.
 */
const inWords = (item: Item, answer: RawAnswer): string =>
  isMode(item.rm)
    ? answerInWords({ ...questionOf(item), responseMode: item.rm as ResponseMode }, answer)
    : '';

/** Pairs as one reads them: the two halves side by side. */
const pairsInWords = ({ options = [], partners = [] }: Item, pairs: Record<string, unknown>): string =>
  options
    .flatMap(({ key, content }) => {
      // A key without a partner finds nothing here and its pair is dropped, so a half-finished
      // answer lists just the pairs that were made.
      const partner = partners.find((one) => one.key === pairs[key]);
      return partner ? `${content} ${partner.content}` : [];
    })
    .join(' · ');

/** The right answer as one reads it. */
function rightOf(item: Item): string {
  // The order of the cases matters: the faulty-sentence type has options too, and further down it
  // would be kept as the bare faulty option.
  const { correct, options, rm, type, analysis } = item;
  // Nobody should learn the faulty sentence.
  if (type === 'read_find_error_pick') return mended(inWords(item, correct), partsOf(analysis.text).zh);
  if (isRecord(correct)) return pairsInWords(item, correct);
  // A single value and a list of accepted ones go the same way: both '二' and ['二', '两'] give '二'.
  // A list must hold at least one entry.
  if (!options) return String([correct].flat()[0]);
  // Words in order are joined without spaces, which needs `correct` to be a list here.
  return rm === 'order' ? (correct as string[]).join('') : inWords(item, correct);
}

/** What was read, heard and seen, for the error book to show it again. */
function askedItems({ materials, options = [], analysis }: Item): MaterialItem[] {
  const { zh, pinyin, meaning } = partsOf(analysis.text);
  return [
    ...materials.map((material): MaterialItem => {
      if ('image' in material) return { kind: 'image', src: material.image, label: zh };
      if ('text' in material) return { kind: 'text', text: material.text };
      // Pinyin and meaning belong to the analysed sentence, so they are added only when the spoken
      // text is exactly that sentence. Otherwise false is spread, which adds nothing.
      const isExplained = material.say === zh;
      return {
        kind: 'audio',
        src: '',
        label: material.say,
        ...(isExplained && { pinyin, meaning: { [currentLocale()]: meaning } }),
      };
    }),
    // Pictures to choose from go by their letters.
    ...options.flatMap(({ key, image }): MaterialItem[] =>
      image ? [{ kind: 'image', src: image, label: `${key}: ` }] : [],
    ),
  ];
}

/**
 * Turns an item and the learner's answer into an entry with no points out of one. The snapshot
 * holds `correct` only for single choice and true/false; the readable form is in correct_answer.
 * Level 3 becomes 'hsk3', while 7 becomes 'hsk79'.
 */
export function mistake(item: Item, answer: RawAnswer) {
  const { id, type, stem, materials, options = [], correct, level, analysis, why } = item;
  const cat = category(type);
  const isChoice = item.rm === 'select_one' || item.rm === 'true_false';
  // Pairs explain themselves.
  const explanation = isRecord(correct) ? '' : [analysis.text, why].filter(Boolean).join('\n');
  // An answer that is a record holds pairs and is spelled out like the right pairs, so that the
  // two can be compared.
  const given = isRecord(answer) ? pairsInWords(item, answer) : inWords(item, answer);
  return {
    qid: id,
    question_snapshot: {
      qid: id,
      type,
      scene: 'practice',
      cat,
      stem,
      // What stands in these brackets can be heard again.
      materials: materials.flatMap((material) =>
        'text' in material
          ? { text: material.text }
          : 'say' in material
            ? { text: `「${material.say}」` }
            : [],
      ),
      options: options.map(({ content }) => content),
      correct: isChoice ? correct : '',
      level: `hsk${level === 7 ? '79' : level}`,
      series: 'practice',
      analysis: explanation,
      asked: {
        locale: currentLocale(),
        title: stem,
        section: cat === 'listening' ? 'listening' : cat === 'practice' ? 'writing' : 'reading',
        items: askedItems(item),
      },
    },
    user_answer: given,
    correct_answer: rightOf(item),
    score: 0,
    max_score: 1,
    analysis: explanation,
  };
}
