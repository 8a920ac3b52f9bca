import { isRecord } from '@/lib/storage';
import type { Grader } from './grader';

/** How texts are compared: without letter case, width, accents, blanks and punctuation. */
const plain = (text: unknown) =>
  String(text ?? '')
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[\p{M}\p{P}\p{S}\s]/gu, '');

const tones = ['\u0304', '\u0301', '\u030c', '\u0300'];

/** Pinyin by its letters and its tones, typed as marks or as numbers: `nǐ hǎo` and `ni3hao3` are the same. */
function pinyin(text: string): string {
  const marks = text
    .normalize('NFD')
    .toLowerCase()
    .replace(/u\u0308|u:|v/g, 'ü');
  const digits = [...marks].flatMap((sign) =>
    tones.includes(sign) ? [`${tones.indexOf(sign) + 1}`] : /[1-4]/.test(sign) ? [sign] : [],
  );
  return marks.replace(/[^a-zü]/g, '') + digits.join('');
}

/** Which keywords an answer is looked through for, and how many of them it must contain. */
export function keywordRule({ keywords, minHitRate = 1 }: { keywords?: unknown; minHitRate?: unknown }) {
  const wanted = [keywords ?? []].flat().map(plain).filter(Boolean);
  return { keywords: wanted, minHits: Math.max(1, Math.ceil(wanted.length * Number(minHitRate))) };
}

/**
 * A typed answer. The key is the expected text or a list of such texts, `{ pinyin }` with the same where the tones count,
 * or `{ keywords, minHitRate }` where a share of the keywords must stand in the answer.
 */
export const text: Grader = {
  grade(answer, key) {
    if (typeof answer !== 'string') return false;
    const given = plain(answer);
    if (!given) return false;
    if (isRecord(key) && key['pinyin'])
      return [key['pinyin']].flat().some((one) => one && pinyin(String(one)) === pinyin(answer));
    if (isRecord(key)) {
      const { keywords, minHits } = keywordRule(key);
      return keywords.filter((one) => given.includes(one)).length >= minHits;
    }
    return [key].flat().some((one) => plain(one) === given);
  },
};
