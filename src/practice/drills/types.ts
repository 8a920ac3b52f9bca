import type { TextKey } from '@/lib/text-key';

/** The types of a drill, in the order of their cards. */
export const TYPE_META = {
  write_pinyin_input: 'learn.unit.typeWritePinyin',
  listen_dictation_input: 'learn.unit.typeDictation',
  vocab_pick: 'learn.unit.typeVocabPick',
  order_input: 'learn.unit.typeOrder',
  read_cloze_pick: 'learn.unit.typeCloze',
  translate_cn_to_foreign_input: 'learn.unit.typeCnToEn',
  translate_foreign_to_cn_input: 'learn.unit.typeEnToCn',
  common_multi_select: 'learn.unit.typeMulti',
} as const satisfies Record<string, TextKey>;

export type DrillType = keyof typeof TYPE_META;
export const drillTypes = Object.keys(TYPE_META) as DrillType[];

/** What the empty field asks for. */
export const placeholders: Partial<Record<string, TextKey>> = {
  write_pinyin_input: 'learn.unit.phPinyin',
  translate_cn_to_foreign_input: 'learn.unit.phEn',
  listen_dictation_input: 'learn.unit.phDictation',
};
