import { numbersInChinese } from '@/lib/numbers';
import { isChinese } from '../base/cut';
import { type Generator, meaningFor, stemFor } from './item';
import { type Example, explain } from './pool';
import type { Synonyms } from './synonyms';

/** Words that a sentence may have or lack. Whether it says yes or no is judged apart. */
const grammatical = new RegExp(
  `^(${[
    '的|了|着|过|地|得|吗|呢|吧|啊|呀|们|上|里|给|把|被|对|从|到|跟|和|与|在|是|有|要|会|能|请|来|很|最|太|真|也|都|就|还|再|又|才|却|只',
    '不|没|没有|别|不要|不用|我|你|您|他|她|它|我们|咱们|你们|他们|她们|它们|自己|这|那|这个|那个|这些|那些|几|一|一下|一点儿|一些|有点儿',
    '个|条|双|把|本|张|件|只|位|名|辆|座|种|场|首|部|棵|块|套|台|所|群|但|但是|可是|不过|所以|因为|虽然|而且|的话|时候|儿|请问|可以|不必|还是',
  ].join('|')})$`,
);

/** “Grandma” can be on either side. */
const grandparent = /^(爷爷|奶奶|外公|外婆|姥姥|姥爷)$/;

const numeral = /^[零〇一二两俩仨三四五六七八九十百千万亿半]+$/;

/** The words that carry the sense, each with those that say the same. Numbers stand in digits. */
export function tellingChinese({ zh, pieces }: Pick<Example, 'zh' | 'pieces'>, synonyms: Synonyms): string[] {
  const words = pieces.flatMap(({ text }, i) => {
    // 这家医院, 买点儿牛奶
    if (text === '家' && /^[这那哪每几一两]$/.test(pieces[i - 1]?.text ?? '')) return [];
    // 他们家有两个人
    if (text === '家' && /^[我你您他她]们?$/.test(pieces[i - 1]?.text ?? '') && pieces[i + 1]?.text === '有')
      return [];
    if (text === '人' && pieces[i - 1]?.text === '个') return [];
    if (text === '点' && pieces[i + 1]?.text === '儿') return [];
    if (!isChinese(text) || numeral.test(text) || grammatical.test(text) || grandparent.test(text)) return [];
    const own = text.replace(/(?<=..)儿$|(?<=^快)要$/, '');
    const others = synonyms.of(text).filter((other) => !other.includes(own));
    return [own, ...others].join('|');
  });
  const numbers = numbersInChinese(zh).flatMap(({ value }) => (value > 1 ? String(value) : []));
  return [...new Set([...words, ...numbers])];
}

export const translateForeignToCnInput: Generator = ({ examples, synonyms }) =>
  examples.flatMap((example) => {
    const keywords = tellingChinese(example, synonyms);
    // Of two, both would have to stand there, and a synonym would be refused.
    if (keywords.length < 3) return [];
    return (reader) => ({
      id: `${example.id}z`,
      type: 'translate_foreign_to_cn_input',
      rm: 'type_text',
      stem: stemFor(
        {
          all: '请把这句话翻译成中文：',
          fr: 'Traduisez cette phrase en chinois :',
          en: 'Translate this sentence into Chinese:',
        },
        reader,
      ),
      materials: [{ text: meaningFor(example, reader) }],
      correct: example.zh,
      grading: { mode: 'keywords', keywords, minHitRate: 0.6 },
      ...explain(example, reader),
    });
  });
