/** Whether an answer is right. Typed answers are read as their type asks; all others are compared with the key. */
import { isDictated } from '@/questions/dictation';
import { accept, judge } from '@/questions/rule';
import { isTranslation } from '@/questions/translation/judge';
import { unaccented } from '@/questions/translation/unaccented';
import type {} from './assist';
import type { DrillItem } from './item';
import { normPinyin } from './pinyin';

/** A key, a list of keys or pieces, or a typed text. */
export type Answer = string | string[];

/** The same elements the same number of times, in any order. */
function setEqual(a: unknown, b: unknown): boolean {
  if (!Array.isArray(a) || !Array.isArray(b) || a.length !== b.length) return false;
  const rest = [...b];
  return a.every((one) => {
    const place = rest.indexOf(one);
    if (place >= 0) rest.splice(place, 1);
    return place >= 0;
  });
}

const isTyped = ({ rm }: DrillItem) => !['select_one', 'select_multi', 'order'].includes(rm);

export function exactMatch(item: DrillItem, answer: string, assist = window.KorvAssist): boolean {
  const correct = String(item.correct ?? '');
  switch (item.type) {
    case 'write_pinyin_input': {
      const given = normPinyin(answer);
      return !!given && given === normPinyin(correct);
    }
    case 'listen_dictation_input':
      return isDictated(answer, correct) || !!assist?.pinyinMatch(item, answer, window.KORV_PY);
    default:
      // Neither a full stop nor the shape of an apostrophe makes an answer wrong.
      return judge(accept([correct], 'text'), answer) === true;
  }
}

/** Drills of others have words in place of ways to say a sentence. */
type Keywords = { keywords?: string[]; minHitRate?: number };
const usualShare = 0.7;

function hasKeywords({ keywords = [], minHitRate }: Keywords, answer: string): boolean {
  const plain = (text: string) =>
    unaccented(text.normalize('NFKC')).replace(/(\p{Script=Han})\s+(?=\p{Script=Han})/gu, '$1');
  const found = keywords.filter((keyword) => plain(answer).includes(plain(keyword)));
  return found.length > 0 && found.length / keywords.length >= (minHitRate || usualShare);
}

function gradeTyped(item: DrillItem, answer: Answer): boolean {
  const mode: string = item.grading?.mode ?? 'exact';
  if (mode === 'exact') return exactMatch(item, String(answer));
  if (mode === 'keywords')
    return item.grading!.ways
      ? isTranslation(item, String(answer))
      : hasKeywords(item.grading as Keywords, String(answer));
  if (mode === 'order_match') return JSON.stringify(answer) === JSON.stringify(item.correct ?? []);
  return mode === 'set_match' && setEqual(answer, item.correct ?? []);
}

export function grade(item: DrillItem, answer: Answer): boolean {
  if (isTyped(item)) return gradeTyped(item, answer);
  if (item.rm === 'select_one') return answer === item.correct;
  if (item.rm === 'select_multi') return setEqual(answer, item.correct ?? []);
  return JSON.stringify(answer) === JSON.stringify(item.correct);
}

const keyContent = ({ options }: DrillItem, key: string): string =>
  options?.find((option) => option.key === key)?.content ?? key;

/** The right answer as one reads it. */
export function correctText(item: DrillItem): string {
  const right = [item.correct ?? []].flat().map(String);
  if (item.rm === 'order') return right.join('');
  return right.map((one) => (isTyped(item) ? one : keyContent(item, one))).join('、');
}
