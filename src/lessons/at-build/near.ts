/** Words that tempt whoever looks for the one that is missing in a sentence, and that are surely wrong there. */
import type { Sentence, Word } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { lexicon } from '@/syllabus/base/lexicon';
import { rank } from '@/syllabus/base/official';
import { says } from '../player/questions/rivals';

/** Classes whose words stand in the same places of a sentence, first as near as can be, then roughly. */
const kinds = [
  ['名', '代', '数', '动', '形', '副', '介', '连', '助', '量'],
  ['名代数', '动形', '副', '介连', '助', '量'],
  ['名代数', '动形', '副介连助量叹前后'],
];

/** 半 is 数、（副）: what stands in brackets is rare. */
const classesOf = (word: string) =>
  (
    lexicon
      .get(word)
      ?.classes.replace(/（.*?）/g, '')
      .split('、') ?? []
  ).filter(Boolean);

export type Told = Omit<Sentence, 'id' | 'place'>;
type Asked = {
  sentence: Told;
  /** What is missing. */
  key: string;
  /** All that the point of grammar is about. */
  keys: string[];
  /** Those of the lesson. */
  words: readonly Word[];
  same(a: string, b: string): boolean;
};

export function nearIn({ sentence, key, keys, words, same }: Asked): string[] {
  const classes = classesOf(key);
  const isWrong = ({ text, fr, en }: Word) =>
    !text.includes(key) &&
    !key.includes(text) &&
    !sentence.zh.includes(text) &&
    !same(text, key) &&
    // 你去不？ is said, too, and 五点吧 of what one guesses.
    !(text === '不' && key === '吗') &&
    !(text === '吧' && key === '了') &&
    // Many things are counted in several ways; a point about this tells them apart.
    (!classes.includes('量') || !classesOf(text).includes('量') || keys.includes(text)) &&
    !says(sentence.fr, fr) &&
    !says(sentence.en, en);

  const ofLength = words.filter(({ text }) => text !== key && text.length === key.length);
  const wrong = (ofLength.length < 3 ? words : ofLength).filter(isWrong).map(({ text }) => text);
  const alike = kinds.map((groups) => {
    const own = groups.filter((group) => classes.some((one) => group.includes(one))).join('');
    return wrong.filter((text) => classesOf(text).some((one) => own.includes(one)));
  });
  return alike.find(({ length }) => length > 1) ?? alike.find(({ length }) => length) ?? [];
}

/** 哪个 and 这些 are words, and yet 哪 and 这 stand in them by themselves. */
const pointing = /^[这那哪每几]$/;

/** Whether a word stands in a sentence by itself each time, and never in a longer one: 问 doesn’t in 问问题. */
export function standsAlone(key: string, { source, zh, level }: Told): boolean {
  const pieces = cut(source, rank(level)).map(({ text }) => text);
  const whole = new RegExp(`(?<=^| )${[...key].join(' ?')}(?= |$)`, 'g');
  return pointing.test(key) || pieces.join(' ').match(whole)?.length === zh.split(key).length - 1;
}
