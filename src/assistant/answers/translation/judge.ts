/** Compares a learner's translation with the model answer. */
import { once } from '@/lib/once';
import { bare } from '@/lib/text';
import { createJudge } from '@/questions/translation/judge';
import { cut } from '@/syllabus/base/cut';
import { everydayWords } from '@/syllabus/base/everyday';
import { meantInChinese } from '@/syllabus/items/meant';
import { createRenderings } from '@/syllabus/items/renderings';
import { correct } from '../mistakes';
import type { Foreign } from '../talk';
import type { Model } from './sentences';

export type Verdict =
  /** The same words, but for what sounds alike or can be left out. */
  | { kind: 'same' }
  /** The sense is there, said in another way, perhaps without a word. */
  | { kind: 'near'; missing: string[] }
  | { kind: 'mended'; text: string }
  | { kind: 'other'; missing: string[] };

const alike = (text: string) =>
  bare(text)
    .replace(/您/g, '你')
    .replace(/[她它]/g, '他')
    .replace(/儿(?!子|童)/g, '');

const prepared = once(() => ({
  renderings: createRenderings(),
  judge: createJudge({ fr: [], en: [], zh: everydayWords('zh') }),
}));

/** `asked` is the language in which the learner was given the sentence. */
export function judge(answer: string, sentence: Omit<Model, 'id'>, asked: Foreign): Verdict {
  const { zh, level } = sentence;
  if (alike(answer) === alike(zh)) return { kind: 'same' };
  const mended = correct(answer);
  if (mended && alike(mended.text) === alike(zh)) return { kind: 'mended', text: zh };
  const { renderings, judge } = prepared();
  const grading = meantInChinese({ ...sentence, pieces: cut(zh, level) }, asked, renderings);
  const verdict = judge({ materials: [{ text: sentence[asked] }], correct: zh, grading }, answer);
  const missing = verdict.missing.map((keyword) => keyword.split('|')[0]!);
  if (!verdict.isRight) return { kind: 'other', missing };
  return mended ? { kind: 'mended', text: mended.text } : { kind: 'near', missing };
}
