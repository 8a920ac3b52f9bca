/** What a translation of a sentence has to say, thing by thing, each with all the words that would do. */
import { exchanges, haveSamePeople } from '@/questions/translation/apart';
import { denies } from '@/questions/translation/denial';
import type { Meant } from '@/questions/translation/judge';
import { type Language, numbersOf, said } from '@/questions/translation/said';
import type { Foreign } from '@/questions/translation/stems';
import type { Example } from './pool';
import type { Renderings } from './renderings';

type Sentence = Pick<Example, 'zh' | 'fr' | 'en' | 'pieces'> & { level: number | string };

/** Of one thing, a word would be enough, whatever stands beside it. */
const fewest = 2;

/** “My younger brother” is one person, and so is “I”. */
const person =
  /(?:[我你您他她它咱]们?的?)?(?:爸爸|妈妈|父亲|母亲|父母|爷爷|奶奶|外公|外婆|哥哥|弟弟|姐姐|妹妹|儿子|女儿|孩子|丈夫|妻子|爱人|太太|叔叔|阿姨|邻居|老师|医生|大夫|经理|老板|同学|学生|朋友|客人|司机|护士|警察|先生|小姐|校长|教授)|[我你您他她它咱]们?/g;

/** What hangs on the order of two things, or can be counted in two ways: 先洗手再吃饭, 半个小时 and 三十分钟, 一月 and January. */
const twofold = /半|比|没有.{1,6}那么|先|然后|一边|差|还是|[一二三四五六七八九十]月/;

/** Whether nothing in a sentence could change places with something else. From HSK 5 on, few have but one clause. */
function isPlainly({ zh, level }: Pick<Sentence, 'zh' | 'level'>): boolean {
  const clauses = zh.split(/[，。！？；：、]/).filter(Boolean).length;
  return (
    clauses <= (Number.parseInt(`${level}`, 10) < 5 ? 1 : 2) &&
    (zh.match(person) ?? []).length < 2 &&
    numbersOf(said(zh)).length < 2 &&
    !twofold.test(zh)
  );
}

/**
 * Whether a translation can be told from a wrong one: the sentence is plain, its own translation is literal, and each of its
 * words is known with all that could stand in its place.
 */
export function canBeJudged(sentence: Sentence, language: Foreign, renderings: Renderings): boolean {
  if (!isPlainly(sentence)) return false;
  const { things, free } = renderings.thingsIn(sentence, language);
  const [chinese, foreign] = [said(sentence.zh), said(sentence[language], language)];
  return (
    !free.zh.length &&
    free.foreign.length < 2 &&
    things.length + numbersOf(foreign).length >= fewest &&
    denies(chinese) === denies(foreign) &&
    haveSamePeople(chinese, foreign) &&
    !exchanges(chinese, [foreign]) &&
    !exchanges(foreign, [chinese])
  );
}

const meant = (sentence: Sentence, from: Foreign, to: Language, renderings: Renderings): Meant => ({
  keywords: renderings.thingsIn(sentence, from).things.map((thing) => {
    const expressions = thing.renderings.flatMap((one) => one[to]).map((parts) => parts.join('+'));
    return [...new Set(expressions)].join('|');
  }),
  isWhole: true,
});

export const meantInForeign = (sentence: Sentence, language: Foreign, renderings: Renderings): Meant =>
  meant(sentence, language, language, renderings);
export const meantInChinese = (sentence: Sentence, asked: Foreign, renderings: Renderings): Meant =>
  meant(sentence, asked, 'zh', renderings);
