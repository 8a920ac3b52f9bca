import common from 'texts:learn.common';
import texts from 'texts:learn.examTest';
import { phrases } from '@/i18n/phrases';
import type { Locale } from '@/lib/locale';
import type fr from '../texts/fr.json';

type Texts = (typeof fr)['learn']['examTest'];
const all: Record<Locale, Texts> = texts;
const branch = <K extends 'notice' | 'guide'>(name: K) =>
  phrases<Texts[K]>({ fr: all.fr[name], en: all.en[name], 'zh-CN': all['zh-CN'][name] });

export const say = phrases(all);
export const sayNotice = branch('notice');
export const sayGuide = branch('guide');
export const sayCommon = phrases<Record<'answerCard' | 'submit', string>>(common);

const types: Record<string, keyof Texts> = {
  true_false: 'typeTrueFalse',
  multiple_choice: 'typeChoice',
  fill_blank: 'typeFill',
  fill_blank_choice: 'typeFillChoice',
  ordering: 'typeOrdering',
  text_input: 'typeTextInput',
  reading_comprehension: 'typeReading',
  audio_true_false: 'typeAudioTF',
  audio_choice: 'typeAudioChoice',
  short_answer: 'typeShortAnswer',
  essay: 'typeEssay',
  picture_description: 'typePicture',
  select_one: 'type_select_one',
  match: 'type_match',
  writing: 'type_writing',
};

/** How a question is answered; a type without a name of its own shows as it is. */
export const typeLabel = (type: string) => (types[type] ? say(types[type] as 'typeFill') : type);
