/*
 * Supplies the wording of the exam screens. The French texts give the shape that the other
 * languages are checked against, and lookups are built once over the whole set and over its
 * notice, guide and task branches. Two functions choose words for a question, one by its template
 * name and one by its interaction type.
 */
import common from 'texts:learn.common';
import texts from 'texts:learn.examTest';
import { phrases } from '@/i18n/phrases';
import type { Locale } from '@/lib/locale';
import type {} from '@/questions/components';
import type { ExamQuestionRecord } from '@/questions/record';
import type fr from '../texts/fr.json';

type Texts = (typeof fr)['learn']['examTest'];
const all: Record<Locale, Texts> = texts;
/**
 * Cuts the same branch out of each of the three languages, so that its keys can be looked up
 * without their parent.
 */
const branch = <K extends 'notice' | 'guide' | 'task'>(name: K) =>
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
};

/**
 * Stays inside the module, because taskOf must first check that the French branch has the name as
 * a key of its own.
 */
const sayTask = branch('task');

/** What a question asks one to do, where its kind has words for it. */
export const taskOf = ({ template: { name } }: ExamQuestionRecord) =>
  Object.hasOwn(all.fr.task, name) ? sayTask(name as keyof Texts['task']) : '';

/** How a question is answered: in the words of exams, else by the name of its type. */
export function typeLabel(question: ExamQuestionRecord): string {
  const { type } = question.interaction;
  // A type that the table lacks takes its name from window.QE, and shows as the raw type where
  // that gives none.
  return types[type] ? say(types[type] as 'typeFill') : (window.QE?.typeName(question) ?? type);
}
