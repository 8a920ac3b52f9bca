/**
 * What makes an answer right, as data. Pages judge by it, and the server by the same data (`exam_judgement`): what is read here
 * is read alike there.
 */
import { isRecord } from '@/lib/device/storage';
import type { RawAnswer } from './record';

/** Blanks, punctuation, signs and accents; `exam_reading` has the same. */
const signs =
  '\\u0001-\\u002f\\u003a-\\u0040\\u005b-\\u0060\\u007b-\\u00bf\\u00d7\\u00f7\\u02b0-\\u036f\\u2000-\\u2bff\\u3000-\\u3004\\u3008-\\u3020\\u3030\\u30fb\\ufe00-\\ufe0f';
const unread = new RegExp(`[${signs}]`, 'g');
const tones = '\u0304\u0301\u030c\u0300';
const toneless = new RegExp(`[^1-4${tones}]`, 'g');
const syllables = (text: string) => text.replace(/u\u0308|u:|v/g, 'ü').replace(/[^a-zü]/g, '');

/** Ways to read a typed answer, once it has no capitals, no wide letters and its accents stand by themselves. */
const readings = {
  text: (text: string) => text.replace(unread, ''),
  /** Pinyin in which the tones count, typed as marks or as numbers: `nǐ hǎo` and `ni3hao3` are the same. */
  pinyin: (text: string) =>
    syllables(text) + text.replace(toneless, '').replace(/\D/g, (mark) => `${tones.indexOf(mark) + 1}`),
  /** Pinyin in which they don't. */
  syllables,
};

type Reading = keyof typeof readings | 'set';

export type Rule = {
  /** How an answer is read before it is compared; without it, it counts as it is. A set is a list in any order. */
  reading?: Reading;
  /** Every answer that is right, read in this way. */
  accepted: RawAnswer[];
  /** For typed answers: so many of the accepted ones must stand in the answer, and other words may. */
  hits?: number;
};

function read(answer: RawAnswer, reading?: Reading): RawAnswer {
  if (!reading) return answer;
  if (reading === 'set') return Array.isArray(answer) ? [...new Set(answer)].sort() : null;
  if (typeof answer !== 'string') return null;
  const plain = answer.normalize('NFKD').toLowerCase().replace(/œ/g, 'oe').replace(/æ/g, 'ae');
  return readings[reading](plain);
}

/** A record has no order. */
const inOrder = (answer: RawAnswer) =>
  JSON.stringify(isRecord(answer) ? Object.entries(answer).sort() : answer);

const isEmpty = (answer: RawAnswer) =>
  answer === undefined || ['null', '""', '[]', '[""]'].includes(inOrder(answer));

/** The rule by which these answers are right. Empty ones never are. */
export function accept(answers: unknown[], reading?: Reading): Rule {
  const accepted = answers.map((answer) => read(answer as RawAnswer, reading));
  return { reading, accepted: accepted.filter((answer) => !isEmpty(answer)) };
}

/** Whether an answer is right. Null: only a person can tell, and there is something to read. */
export function judge(rule: Rule | undefined, answer: RawAnswer): boolean | null {
  if (!rule) return read(answer, 'text') ? null : false;
  const { reading, accepted, hits } = rule;
  const given = read(answer, reading);
  if (hits) return accepted.filter((one) => String(given ?? '').includes(String(one))).length >= hits;
  return accepted.some((one) => inOrder(one) === inOrder(given));
}
