/*
 * Pins down how codes are looked up in the table, above all those that are official and engine
 * codes at once. `toEngineCodes` looks among the official codes first, `toOfficialCode` among the
 * engine codes. An unknown code comes back from the one and gives null from the other.
 */
import { expect, test } from 'vitest';
import { questionTypes as table } from './table';

test.each([
  ['listen_text_tf', ['listen_passage_pick']],
  ['vocab_pick', ['common_multi_select', 'vocab_pick']],
  ['common_multi_select', ['common_multi_select', 'vocab_pick']],
  ['listen_long_pick', ['listen_long_pick', 'listen_long_passage']],
  ['unheard_of', ['unheard_of']],
  ['', []],
])('%s stands for the engine codes %j', (code, codes) => {
  expect(table.toEngineCodes(code)).toEqual(codes);
});

test.each([
  ['shadow_word', 'speak_word'],
  ['common_multi_select', 'vocab_pick'],
  ['grammar_pick', 'grammar_pick'],
  ['unheard_of', null],
])('the official code of %s is %s', (code, official) => {
  expect(table.toOfficialCode(code)).toBe(official);
});

test('codes keep to their own list, and every engine code belongs to one type', () => {
  expect(table.byOfficialCode('listen_passage_pick')).toBeNull();
  expect(table.byEngineCode('listen_text_tf')).toBeNull();
  // Numbers run from 1 to 24, so both lie just outside; the extra type has none.
  expect([table.byNo(0), table.byNo(25)]).toEqual([null, null]);
  expect(table.byEngineCode('grammar_pick')).toBe(table.byOfficialCode('grammar_pick'));
  // 24 types give 26 codes, as two of them have two each; the extra one comes last and makes 27.
  const codes = table.allEngineCodes();
  expect([codes.length, new Set(codes).size, codes[0], codes[26]]).toEqual([
    27,
    27,
    'translate_foreign_to_cn_input',
    'grammar_pick',
  ]);
  // The first two name the same type, so its codes come once, in the order of its row.
  expect(table.expandToEngineCodes(['vocab_pick', 'common_multi_select', 'speak_word'])).toEqual([
    'common_multi_select',
    'vocab_pick',
    'shadow_word',
  ]);
});
