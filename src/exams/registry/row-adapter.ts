/** Turns rows of the question bank into questions with the layers that exam questions have. */
import { type BankRow, rowText } from '@/questions/bank-row';

/**
 * The response mode goes to `interaction`, the scoring picks the form of the right answer, and the
 * template is passed on by name.
 */
type Kind = readonly [responseMode: string, scoring: string, template: string];

/**
 * `satisfies` checks the entries yet keeps the exact keys in the type of the exported TYPE_MAP.
 */
const types = {
  singleChoice: ['select_one', 'single_choice', 'read_cloze_pick'],
  multipleChoice: ['select_multi', 'multiple_choice', 'common_multi_select'],
  trueFalse: ['true_false', 'true_false', 'read_paraphrase_truefalse'],
  fillBlank: ['type_text', 'exact_match', 'read_cloze_input'],
  freeInput: ['type_text', 'exact_match', 'read_cloze_input'],
  translation: ['type_text', 'exact_match', 'translate_input'],
  matching: ['match', 'ordered_match', 'vocab_match'],
  sentenceOrder: ['order', 'order_match', 'grammar_sentence_order'],
} satisfies Record<string, Kind>;

/**
 * Looked up by presentation type; one that isn't listed counts as "reading".
 */
const skills: Record<string, string> = {
  vocabulary: 'vocabulary',
  character: 'vocabulary',
  grammar: 'grammar',
  sentence: 'reading',
  translation: 'translation',
  sentenceOrder: 'grammar',
};

/**
 * Keys come from row data, so inherited names such as "toString" must not match, and a key that is
 * no text finds nothing.
 */
const own = <Of>(table: Record<string, Of>, key: unknown): Of | undefined =>
  typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined;

/**
 * "a, b" gives "a" and "b"; empty text gives one empty piece, not an empty list.
 */
const pieces = (text: string) => text.split(',').map((piece) => piece.trim());

/** The right answer in the form that its way of scoring compares with. */
function schemaOf(scoring: string, answer: unknown) {
  // Missing answers, 0 and false all become empty text. A list is joined with commas by String, so
  // it splits again into the same pieces below.
  const text = String(answer || '');
  switch (scoring) {
    case 'single_choice':
      return { key: text };
    case 'multiple_choice':
      return { keys: pieces(text) };
    case 'true_false':
      // Only true or the exact text "true" is true; "True", "1" and a missing answer are false.
      return { value: text === 'true' };
    case 'order_match':
      return { order: pieces(text) };
    // Takes "exact_match" and also "ordered_match", whose text stays unsplit, commas included.
    default:
      return { text };
  }
}

/** The language of rows: "zh", "en" or "fr". */
function getLang(): string {
  // Where there is no `window`, naming it throws, and the language is then "zh", as it is when the
  // runtime is absent or fails.
  try {
    const runtime = window.KorvaI18n as { getLang?(): string } | undefined;
    return runtime?.getLang?.() || 'zh';
  } catch {
    return 'zh';
  }
}

/**
 * Converts one row, and throws if it is no object. An unknown question type is treated as single
 * choice. Options appear only if the row has some, because spreading `false` adds nothing.
 * Difficulty is doubled and kept within 1 to 5: 2 gives 4, 3 gives 5, and a missing one gives 2.
 */
function fromQ01(row: BankRow, lang?: string) {
  if (!row || typeof row !== 'object') throw new Error('Q01Adapter: raw question is required');
  const language = lang || getLang();
  const { level, presentation_type, question_type, options, tags, target_vocabulary } = row;
  const [responseMode, scoring, template] = own<Kind>(types, question_type) ?? types.singleChoice;
  return {
    id: String(row.id || `q01_${Date.now()}`),
    content: { type: 'text', items: [{ kind: 'text', text: rowText(row.prompt, language) }] },
    interaction: {
      type: responseMode,
      ...(Array.isArray(options) &&
        options.length > 0 && {
          options: options.map(({ id, text }) => ({
            key: String(id ?? ''),
            content: rowText(text, language),
          })),
        }),
    },
    template: { name: template, presentation_type, source_level: level },
    scoring: { mode: scoring, correct_answer_schema: schemaOf(scoring, row.correct_answer) },
    behavior: { show_explanation_after_answer: true, allow_retry: false, time_limit_sec: 0 },
    metadata: {
      skill: own(skills, presentation_type) ?? 'reading',
      difficulty: Math.min(5, Math.max(1, 2 * (Number(row.difficulty) || 1))),
      estimated_time: 30,
      source_type: 'practice',
      level,
      presentation_type,
      question_type,
      tags: Array.isArray(tags) ? tags : [],
      target_vocabulary: Array.isArray(target_vocabulary) ? target_vocabulary : [],
      explanation: rowText(row.explanation, language),
    },
  };
}

/** Leaves out rows that can't be converted. */
function fromArray(rows: BankRow[], lang?: string) {
  // Anything but a list gives an empty one, without a warning.
  if (!Array.isArray(rows)) return [];
  return rows.flatMap((row) => {
    try {
      // Wrapped in a list for flatMap, so that a failed row can give an empty list and vanish
      // while the others keep their order.
      return [fromQ01(row, lang)];
    } catch (error) {
      // The failed row may be null itself, hence the optional access to its id.
      console.warn('Q01Adapter: 跳过转换失败的题目', row?.id, (error as Error).message);
      return [];
    }
  });
}

/**
 * The freeze is shallow: the members can't be replaced, but the table behind TYPE_MAP is the very
 * one that conversion reads.
 */
export const rowAdapter = Object.freeze({ fromQ01, fromArray, getLang, TYPE_MAP: types });

declare global {
  interface Window {
    Q01Adapter?: typeof rowAdapter;
  }
}
