/** Tones and syllables, as hints for speaking. */
import { guideHanzi } from './said';

const vowels = 'aeiouüāáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ';
const syllable = new RegExp(`[bpmfdtnlgkhjqxrzcsyw]*[${vowels}]+(?:(?:ng|n|r)(?![${vowels}]))?`, 'gi');
const marks = ['\u0304', '\u0301', '\u030c', '\u0300'];
const signs = ['¯', '´', 'ˇ', 'ˋ', '·'];

/** Each syllable with its tone, 1 to 5, and the sign for it. */
export const guideTonePairs = (pinyin: string): { tone: number; sym: string; syl: string }[] =>
  (pinyin.match(syllable) ?? []).map((syl) => {
    const marked = marks.findIndex((mark) => syl.normalize('NFD').includes(mark));
    const place = marked < 0 ? 4 : marked;
    return { tone: place + 1, sym: signs[place]!, syl };
  });

export const guideSyllables = (text: string): number => guideHanzi(text).length;

/** How many groups of about four syllables a text is said in. */
export const guideGroups = (syllables: number): number => Math.ceil(syllables / 4);

export const guideBlockHint = (syllables: number): string =>
  syllables > 8
    ? `Dis-le en ${guideGroups(syllables)} groupes de sens, avec une petite pause entre eux.`
    : 'Dis-le d’un seul souffle.';
