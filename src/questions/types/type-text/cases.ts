/*
 * Typed answers, and how strictly each kind of key takes them. Texts forgive spaces, punctuation,
 * case and accents; pinyin may carry tone marks or numbers, but u doesn't pass for ü. Without a
 * usable key the answer is left pending, unless it holds nothing but blanks and punctuation.
 */
import type { Case } from '../cases';

const type = 'writing';

/**
 * Two keywords with a `minHitRate` of 0.5 need one hit, so 我每天 跑步 is enough, space and all.
 */
export default [
  {
    type,
    schema: { text: '你好！' },
    right: ['你好', ' 你 好。', '你好…～'],
    wrong: ['您好', '！'],
    reads: '你好！',
  },
  {
    type,
    schema: { value: ['l’été', 'un œuf'] },
    right: ["L'ete", 'l’Été.', 'un oeuf', 'Un Œuf', 'ｌ’ｅｔｅ'],
    wrong: ['été chaud', ['l’été']],
    reads: 'l’été',
  },
  {
    type,
    schema: { value: { pinyin: 'nǚ’ér' } },
    right: ['nǚ ér', 'nv3er2', 'nü3 er2', 'NU:3 ER2'],
    wrong: ['nüer', 'nu3er2', 'nü2er3', '女儿'],
    reads: 'nǚ’ér',
  },
  {
    type,
    schema: { value: { pinyin: 'nǚ’ér', tones: false } },
    right: ['nüer', 'nv er', 'nǚ’ér'],
    wrong: ['nuer', '女儿'],
    reads: 'nǚ’ér',
  },
  {
    type,
    schema: { value: { keywords: ['我每天跑步', '身体很好'], minHitRate: 0.5 } },
    right: ['我每天 跑步，很快。'],
    wrong: ['跑步'],
    reads: '我每天跑步 / 身体很好',
  },
  { type, schema: { keywords: ['他比我高'] }, right: ['他比我高。'], wrong: ['我比他高'], reads: '他比我高' },
  // Nobody but a person can mark these.
  { type, right: [], wrong: ['  ', '。'], pending: ['我的一天', '我'], reads: '' },
  { type, schema: { value: { keywords: [] } }, right: [], wrong: ['！'], pending: ['x'], reads: '' },
] satisfies Case[];
