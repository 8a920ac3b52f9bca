/** Pinyin as it is compared: no capitals, tones, blanks or signs; ü is v. */
import type { DrillItem, PinyinMap } from './item';

const toned = 'āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ';
const plain = 'aeiouv';

export const stripTone = (text: string): string =>
  text.replace(/[āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ]/g, (letter) => plain[toned.indexOf(letter) >> 2]!);

export const normPinyin = (text: string): string =>
  stripTone(text.normalize('NFC').toLowerCase())
    .replace(/ü/g, 'v')
    .replace(/[^a-z]/g, '');

/** Two Latin letters are enough to take an answer for pinyin. */
export const looksPinyin = (text: string): boolean => /[a-z].*[a-z]/is.test(text);

export function buildPinyinMap(items: readonly DrillItem[]): PinyinMap {
  const map: PinyinMap = {};
  for (const { type, sourceRef, correct } of items)
    if (type === 'write_pinyin_input' && sourceRef && correct && typeof correct === 'string')
      map[sourceRef] = correct;
  return map;
}

type Sourced = Pick<DrillItem, 'sourceRef'>;

export const pinyinOf = (item?: Sourced, map?: PinyinMap): string =>
  (item?.sourceRef && map && Object.hasOwn(map, item.sourceRef) && map[item.sourceRef]) || '';

/** Whether a dictation was written in pinyin, and rightly. */
export function pinyinMatch(item: Sourced | undefined, answer: string, map?: PinyinMap): boolean {
  const expected = pinyinOf(item, map);
  const given = normPinyin(answer);
  return !!expected && looksPinyin(answer) && !!given && given === normPinyin(expected);
}
