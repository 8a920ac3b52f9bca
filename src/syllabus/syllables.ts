/** Pinyin, letter by letter. */

/** Without its tones, sign for sign as long as before. */
export const withoutTones = (pinyin: string) =>
  pinyin
    .normalize('NFD')
    .replace(/[\u0300\u0301\u0304\u030c]/g, '')
    .normalize('NFC');

const initial = '(?:[zcs]h|[bpmfdtnlgkhjqxzcsryw])';
const final =
  '(?:iang|iong|uang|ang|eng|ing|ong|iao|ian|uai|uan|üan|ai|ei|ao|ou|an|en|in|un|ün|ia|ie|iu|ua|uo|ui|üe|ue|er|[aoeiuü]|ng|m)';
/** Inside a word, a syllable without a consonant follows an apostrophe, a hyphen or a blank. */
const syllable = `((?:[’ -]${initial}?|${initial})${final})`;
const patterns = new Map<string, RegExp>();

/** The piece of a word's pinyin that belongs to each of its characters: 玩儿 is "wán" and "r". */
export function syllablesOf(text: string, pinyin: string): string[] | undefined {
  const shape = [...text].map((sign, i) => (i && sign === '儿' ? 'r' : '.')).join('');
  let pattern = patterns.get(shape);
  if (!pattern) {
    const parts = [...shape].map((one, i) =>
      i === 0 ? `(${initial}?${final})` : one === 'r' ? '((?:[’ ]?e)?r)' : syllable,
    );
    patterns.set(shape, (pattern = new RegExp(`^${parts.join('')}$`, 'i')));
  }
  const found = withoutTones(pinyin).match(pattern);
  let at = 0;
  return found?.slice(1).map((part) => pinyin.slice(at, (at += part.length)).replace(/^[’ -]/, ''));
}
