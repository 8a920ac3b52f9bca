/** Questions about words, in the three languages: what one means, how it is said, read or used. */
import { readPinyin } from './pinyin';

export type WordQuestion =
  /** A Chinese word or sentence, whose meaning, sound or use is asked. */
  | { about: 'meaning' | 'sound' | 'use'; word: string }
  /** Two Chinese words that seem alike. */
  | { about: 'difference'; word: string; other: string }
  /** Something foreign to be said in Chinese. */
  | { about: 'chinese'; word: string };

const quotes = /^[\s「『“”"'«‹‘’]+|[\s」』“”"'»›‘’?？。.!！,，:：]+$/g;
const clean = (text: string) => text.replace(quotes, '').replace(quotes, '');

const han = /\p{Script=Han}/u;

type Form = [about: WordQuestion['about'], pattern: RegExp];
const forms: Form[] = [
  ['difference', /^(.+?)(?:和|跟|与)(.+?)(?:有)?(?:什么|啥)?(?:的)?(?:不同|区别|不一样|差别)/u],
  ['difference', /(?:difference|différence) (?:between|entre) (.+?) (?:and|et) (.+)$/i],
  ['meaning', /^(?:请问[，,]?)?(.+?)(?:是|有)?(?:什么|啥)意思/u],
  ['meaning', /^什么(?:是|叫)(.+)$/u],
  ['meaning', /^(?:请)?(?:翻译|解释)(?:一下)?[：:，,]?\s*(.+)$/u],
  [
    'meaning',
    /(?:what (?:does|do|is the meaning of|’?'?s the meaning of)|meaning of) (.+?)(?: mean| in english)?[?. ]*$/i,
  ],
  [
    'meaning',
    /(?:que (?:veut dire|signifie)|qu['’]est-ce que (?:veut dire|signifie)|sens de|c['’]est quoi) (.+?)[?. ]*$/i,
  ],
  ['meaning', /que ([^a-z]+?) (?:veut dire|signifie)/i],
  ['meaning', /^(.+?),? (?:ça veut dire quoi|what does it mean)[?. ]*$/i],
  [
    'meaning',
    /(?:ça veut dire quoi|what does it mean|traduction|translation|traduis(?:ez)?|translate|expliquez?(?:[- ]moi)?|explain)[: ]+(?:the word |le mot |de |of )?[«“" ]*(\p{Script=Han}[^a-z]*)/iu,
  ],
  ['use', /怎么用(.+)$/u],
  ['use', /^(?:请问[，,]?)?(.+?)(?:这个词)?(?:应该)?怎么用/u],
  ['use', /(?:how (?:do (?:i|you)|to) use|comment (?:utiliser|employer|utilise-t-on)) (.+?)[?. ]*$/i],
  ['sound', /^(?:请问[，,]?)?(.+?)(?:这个[字词])?(?:应该)?怎么[读念]/u],
  [
    'sound',
    /(?:how (?:do (?:i|you)|to) pronounce|comment (?:prononcer|prononce-t-on|se prononce)) (.+?)[?. ]*$/i,
  ],
  ['chinese', /^(?:请问[，,]?)?(.+?)(?:用|的)?(?:中文|汉语|普通话)?怎么(?:说|写|讲)/u],
  [
    'chinese',
    /(?:how (?:do|would|can|should) (?:you|i|we) (?:say|write)|how to say|what(?:’|')?s the (?:chinese )?word for|what is the (?:chinese )?word for|translate) (.+?)(?: (?:in|into|to) (?:chinese|mandarin))?(?: for me| please)?[?. ]*$/i,
  ],
  [
    'chinese',
    /(?:comment (?:dit-on|dit on|on dit|dire|je dis|se dit|écrit-on|écrire|traduire)|traduis(?:ez)?|traduction de) (.+?)(?: en (?:chinois|mandarin))?[?. ]*$/i,
  ],
  ['chinese', /^(?:what is|what’s|what's) (.+?) in (?:chinese|mandarin)[?. ]*$/i],
  ['chinese', /^(.+?) en chinois[?. ]*$/i],
  ['chinese', /^(.+?) in (?:chinese|mandarin)[?. ]*$/i],
];

/** A Chinese word that was written in characters or in pinyin. */
const chineseOf = (text: string) => (han.test(text) ? text : (readPinyin(text) ?? ''));

export function wordQuestion(text: string): WordQuestion | undefined {
  for (const [about, pattern] of forms) {
    const found = text.trim().match(pattern);
    if (!found) continue;
    const word = clean(found[1]!);
    if (!word) continue;
    if (about === 'chinese') return han.test(word) ? { about: 'sound', word } : { about, word };
    const chinese = chineseOf(word);
    // Whoever asks what “apple” means wants the Chinese for it.
    if (!chinese) {
      if (about !== 'meaning' || /^(?:it|this|that|ça|cela|ceci)$/i.test(word)) continue;
      return { about: 'chinese', word };
    }
    if (about !== 'difference') return { about, word: chinese };
    const other = chineseOf(clean(found[2]!));
    if (other) return { about, word: chinese, other };
  }
  return undefined;
}
