/**
 * Which sentences can be translated in few ways: those whose things are plain to name, and belong to the level or stand just
 * below it. An answer in pinyin is known by one of these names.
 */
import { grouped } from '@/lib/grouped';
import { baseWords, type Word } from '@/syllabus/base';
import { isChinese } from '@/syllabus/base/cut';
import { rank } from '@/syllabus/base/official';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { type Example, sensesOf } from '@/syllabus/items/pool';
import { tellingWords } from '@/syllabus/items/telling-words';
import { withoutTones } from '@/syllabus/syllables';

/** `UnifiedGrader` finds that share of the keywords in an answer that this makes right, and at least one. */
type Key = { keywords: string[]; minHitRate: number };
type Language = 'fr' | 'en';

/** What has more names than any list knows, or is often said by a verb. */
const manyNames = new RegExp(
  `^(${[
    '爸爸|妈妈|爷爷|奶奶|外公|外婆|姥姥|姥爷|哥哥|弟弟|姐姐|妹妹|先生|太太|小姐|老师|同学|经理|孩子|子女|儿女|人|人们|大家',
    '时间|时候|年|天|日|月|小时|分钟|星期.?|周.|今天|明天|昨天|早上|上午|中午|下午|晚上|白天|现在|小时候|当时|过后|以[前后]|最近',
    '地方|[前后里上下外][面边]|旁边|门口|内部|车站|家|家园|家乡|大学|网上|网|领域',
    '事|事情|东西|问题|话|名字|生活|工作|学习|情况|条件|方法|用途|类型|种类|兴趣|多数|少数|数量|资料|外表|听觉|折扣',
    '好处|身体|人生|时期|心|图书|腰|设备|差别|文献|顺序|氛围|公众|饭|菜|琴|壶|体温|作家|作品|足球|邮件|快递|牌子|伤口|棕色|中国|中文|汉语',
  ].join('|')})$`,
);

/** ü is typed as v, or as u where nobody can mistake it. */
export const typed = (pinyin: string): string[] => {
  const plain = withoutTones(pinyin);
  return plain.includes('ü') ? [plain, plain.replace(/ü/g, 'v')] : [plain];
};

const mostOfIt = 0.6;

/** As much of a name as its short forms share: télé, ordi, photo. */
const beginning = 4;
const namesOf = (word: Word, language: Language): string[] =>
  sensesOf(word[language]).flatMap((sense) => {
    const [name, ...others] = tellingWords(sense, language);
    return name && !others.length ? name.slice(0, beginning) : [];
  });

export function translationKeys() {
  const sensesIn = ({ fr, en }: Word) => [...sensesOf(fr), ...sensesOf(en)];
  const words = baseWords();
  const byText = grouped(words, ({ text }) => [text]);
  const bySense = grouped(words, sensesIn);

  /** The nouns of a sentence that both its translations name as the word list does. */
  function nouns({ pieces, fr, en }: Example): Word[] {
    const told = { fr: tellingWords(fr, 'fr'), en: tellingWords(en, 'en') };
    return [...new Set(pieces.map(({ text }) => text))].flatMap((text) => {
      const [word, other] = byText.get(text) ?? [];
      if (!word || other || !/^名$/.test(word.classes) || manyNames.test(text)) return [];
      const isNamed = (['fr', 'en'] as const).every((language) =>
        namesOf(word, language).some((name) => told[language].some((one) => one.startsWith(name))),
      );
      return isNamed ? word : [];
    });
  }

  /** Whoever says most of it in the same words may call the things themselves otherwise. */
  function inPinyin(example: Example): Key[] {
    const own = nouns(example);
    const others = own
      .flatMap(sensesIn)
      .flatMap((sense) => bySense.get(sense) ?? [])
      .map(({ text }) => text);
    // The sounds of a single character stand in many other words.
    const names = [...own.map(({ text }) => text), ...others].filter((text) => text.length > 1);
    const sounds = (text: string) => typed(pinyinOf(text, rank(example.level)));
    const words = example.pieces.flatMap(({ text }) => (isChinese(text) ? text : []));
    return [
      { keywords: [...new Set(names.flatMap(sounds))], minHitRate: 0.001 },
      { keywords: words.flatMap((text) => sounds(text).at(-1)!), minHitRate: mostOfIt },
    ];
  }

  return {
    inPinyin,
    canBeAsked(example: Example): boolean {
      const found = nouns(example);
      const level = rank(example.level);
      return (
        found.some(({ text }) => text.length > 1) &&
        found.some((word) => rank(word.level) === level) &&
        found.every((word) => rank(word.level) >= level - 2)
      );
    },
  };
}
