/**
 * Compares what was heard with a target sentence and gives a score from 0 to 100 with a tip. Both
 * texts first lose punctuation, spaces and capitals through `norm`; if either is then empty, a
 * fixed score comes back without `rate`, `hit` and `total`.
 */
export type PronunciationScoreRecord = {
  score: number;
  tips: string;
  rate?: number;
  hit?: number;
  total?: number;
};

const norm = (text: string) => text.replace(/[，。！？、；：,.!?;:'"“”‘’\s]/g, '').toLowerCase();

/** From this score on. */
const tips: [number, string][] = [
  [90, '🎉 非常标准！声调、节奏都很到位，继续保持！'],
  [70, '👍 说得很不错！个别字音再读饱满一点就更好了。'],
  [40, '💪 基本意思表达出来了，建议先放慢语速，一个字一个字读清楚。'],
  [0, '🌱 刚开始有点吃力很正常！先跟读示范，注意每个字的声调，多试几次一定行。'],
];

/** How much of a sentence was heard, character by character; their order doesn't matter. */
export function scorePronunciation(target: string, heard: string): PronunciationScoreRecord {
  const wanted = norm(target ?? '').split('');
  const spoken = norm(heard ?? '').split('');
  if (!wanted.length) return { score: 0, tips: '没有识别到内容，请再试一次。' };
  if (!spoken.length) return { score: 10, tips: '没有听清你说的话，可以再试一次，尽量大声、清晰。' };
  const hit = wanted.filter((sign) => {
    const at = spoken.indexOf(sign);
    // A heard character counts once: for 谢谢你 heard as 谢你, 2 of 3 are hit, which gives 67 and the
    // tip from 40 on.
    if (at >= 0) spoken.splice(at, 1);
    return at >= 0;
  }).length;
  const rate = hit / wanted.length;
  const score = Math.round(rate * 100);
  // The rows must run from high to low and end at 0; that is why `find` has a result for every
  // score.
  return { score, tips: tips.find(([from]) => score >= from)![1], rate, hit, total: wanted.length };
}
