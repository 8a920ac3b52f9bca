/** The official question types, and the engine codes by which questions know them. */
import type { TextBelow } from '@/lib/text-key';

/** Each has its name in `../texts/types.json`. */
type Code = TextBelow<'practice.types'>;

export type PageGroup = 'listening' | 'reading' | 'writing' | 'speaking' | 'extra';

export type QuestionTypeRecord = {
  /** The official number. */
  no: number | null;
  name: string;
  center: string;
  /** Where the training centre lists the type; independent of `center`. */
  pageGroup: PageGroup;
  officialCode: Code | null;
  /** Further official codes of the same type. */
  officialAliases?: string[];
  engineCodes: string[];
  extraCode?: Code;
  note?: string;
};

const centers = {
  grammar: '词汇语法',
  reading: '阅读',
  listening: '听力',
  writing: '写作',
  speaking: '口语',
};

type Row = [
  officialCode: Code,
  name: string,
  center: keyof typeof centers,
  pageGroup: PageGroup,
  ...engineCodes: string[],
];

/** In the order of their numbers. Where no engine code stands, it is the official one. */
const rows: Row[] = [
  ['translate_foreign_to_cn_input', '外译中', 'grammar', 'writing'],
  ['read_comprehension_pick', '阅读理解', 'reading', 'reading'],
  ['listen_dictation_input', '听写', 'listening', 'listening'],
  ['translate_cn_to_foreign_input', '中译外', 'writing', 'writing'],
  ['listen_text_tf', '听短文判断', 'listening', 'listening', 'listen_passage_pick'],
  ['vocab_pick', '多选', 'grammar', 'reading', 'common_multi_select', 'vocab_pick'],
  ['speak_word', '跟读（词）', 'speaking', 'speaking', 'shadow_word'],
  ['find_error_pick', '找错句', 'grammar', 'reading', 'read_find_error_pick'],
  ['speak_sentence', '跟读（句）', 'speaking', 'speaking', 'shadow_sentence'],
  ['correct_error_input', '改错句', 'grammar', 'reading', 'read_error_correct_input'],
  ['listen_long_multi', '听长文多题', 'listening', 'listening', 'listen_long_pick', 'listen_long_passage'],
  ['open_answer_input', '开放回答', 'writing', 'speaking', 'open_response'],
  ['listen_dialogue_pick', '听对话选答', 'listening', 'listening', 'listen_dialog_pick'],
  ['order_input', '排序', 'grammar', 'reading'],
  ['pair_match', '配对', 'reading', 'reading', 'read_matching'],
  ['summary_input', '短文/摘要', 'writing', 'reading', 'read_summary_pick'],
  ['sentence_build_input', '组句成文', 'writing', 'reading', 'write_sentence_guided'],
  ['read_cloze_pick', '完形填空', 'reading', 'reading'],
  ['oral_answer', '口头回答', 'speaking', 'speaking', 'oral_response'],
  ['listen_pick_image', '听音选图', 'listening', 'listening', 'listen_image_pick'],
  ['write_hanzi_input', '写汉字', 'writing', 'writing'],
  ['picture_speak', '看图说话', 'speaking', 'speaking'],
  ['write_pinyin_input', '写拼音', 'grammar', 'writing'],
  ['picture_write_sentence', '看图写句', 'writing', 'writing', 'write_picture_essay'],
];

const TYPES = rows.map(
  ([officialCode, name, center, pageGroup, ...engineCodes], i): QuestionTypeRecord => ({
    no: i + 1,
    name,
    center: centers[center],
    pageGroup,
    officialCode,
    // The standard writes this type both ways.
    ...(officialCode === 'vocab_pick' && { officialAliases: ['common_multi_select'] }),
    engineCodes: engineCodes.length ? engineCodes : [officialCode],
  }),
);

const EXTRA: QuestionTypeRecord[] = [
  {
    no: null,
    name: '语法选择',
    center: '补充练习',
    pageGroup: 'extra',
    officialCode: null,
    extraCode: 'grammar_pick',
    engineCodes: ['grammar_pick'],
    note: '补充练习，不属于 CONTENT_STANDARD §5.2 的 24 类',
  },
];

const all = [...TYPES, ...EXTRA];
const index = (keysOf: (row: QuestionTypeRecord) => (string | null | undefined)[]) =>
  new Map(all.flatMap((row) => keysOf(row).flatMap((key) => (key ? [[key, row] as const] : []))));

const byOfficial = index((row) => [row.officialCode, ...(row.officialAliases ?? []), row.extraCode]);
const byEngine = index((row) => row.engineCodes);

function toEngineCodes(code?: string | null): string[] {
  const row = byOfficial.get(code ?? '') ?? byEngine.get(code ?? '');
  // A type that isn't listed is passed on rather than lost.
  return row ? [...row.engineCodes] : code ? [code] : [];
}

export const questionTypes = Object.freeze({
  source: 'CONTENT_STANDARD_v1.md §5',
  TYPES,
  EXTRA,
  /** Not a type: sets that are drawn from all of them. */
  MIXED_TRAINING: {
    isQuestionType: false,
    name: '混合训练',
    note: '组卷引擎，从 24 类动态抽题；「25 类」= 24 类 + 混合训练引擎（CONTENT_STANDARD §5.3）',
  },
  byNo: (no: number) => TYPES.find((row) => row.no === no) ?? null,
  byOfficialCode: (code: string) => byOfficial.get(code) ?? null,
  byEngineCode: (code: string) => byEngine.get(code) ?? null,
  /** Every engine code of the type that an official or engine code names. */
  toEngineCodes,
  toOfficialCode(engineCode: string): string | null {
    const row = byEngine.get(engineCode) ?? byOfficial.get(engineCode);
    return row?.officialCode ?? row?.extraCode ?? null;
  },
  expandToEngineCodes: (codes?: readonly string[] | null) => [
    ...new Set((codes ?? []).flatMap(toEngineCodes)),
  ],
  allEngineCodes: () => all.flatMap((row) => row.engineCodes),
});

declare global {
  interface Window {
    KORVA_QUESTION_TYPES?: typeof questionTypes;
  }
}
