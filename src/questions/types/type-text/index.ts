import { isRecord } from '@/lib/device/storage';
import { accept } from '../../rule';
import type { QuestionType } from '../type';
import { Writing } from './view';

const list = (value: unknown): unknown[] => [value ?? []].flat();

/**
 * A typed answer. The key is the expected text or a list of such texts; `{ pinyin }` with the same, where the tones count
 * unless `tones` is false; or `{ keywords, minHitRate }` where a share of the keywords must stand in the answer. Without a
 * key, a person marks it.
 */
export const typeText: QuestionType<string> = {
  name: { fr: 'Écrire', en: 'Writing', 'zh-CN': '书写题' },
  task: { fr: 'Votre réponse', en: 'Your answer', 'zh-CN': '你的答案' },
  showsTask: false,
  fromPaper({ scoring }) {
    const schema = scoring?.correct_answer_schema;
    if (isRecord(schema?.value)) return { correct: schema.value };
    return { correct: schema?.keywords ? schema : (schema?.text ?? schema?.value) };
  },
  rule({ correct }) {
    const { pinyin, tones, keywords, minHitRate = 1 } = isRecord(correct) ? correct : {};
    const rule = pinyin
      ? accept(list(pinyin), tones === false ? 'syllables' : 'pinyin')
      : accept(list(keywords ?? (isRecord(correct) ? [] : correct)), 'text');
    if (!rule.accepted.length) return undefined;
    return keywords
      ? { ...rule, hits: Math.max(1, Math.ceil(rule.accepted.length * Number(minHitRate))) }
      : rule;
  },
  model({ correct }) {
    if (!isRecord(correct)) return list(correct).map(String)[0];
    return correct['keywords']
      ? list(correct['keywords']).join(' / ')
      : list(correct['pinyin']).map(String)[0];
  },
  restore: (kept) => (typeof kept === 'string' ? kept : undefined),
  inWords: (text) => text,
  View: Writing,
};
