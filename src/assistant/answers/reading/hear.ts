import type { Locale } from '@/lib/locale';
import { bare, hasChinese, plain } from '@/lib/text';
import type { Foreign, Heard } from '../talk';
import { isCountry, isTown } from './countries';
import { findChinese, findForeign } from './dictionary';
import { readMixed } from './mixed';
import { isPinyin, readPinyin } from './pinyin';
import { sentencesOf } from './sentences';

/** Traditional characters that learners write, each with its simplified form. */
const pairs =
  '師师嗎吗們们說说話话學学國国來来會会個个這这時时間间對对請请謝谢見见還还沒没過过現现開开關关聽听讀读寫写書书貴贵買买賣卖錢钱點点兒儿歡欢愛爱媽妈爺爷貓猫車车飛飞機机電电腦脑視视歲岁幾几兩两麼么為为樣样氣气熱热漢汉語语練练習习難难後后邊边裡里裏里東东飯饭館馆雞鸡魚鱼麵面餃饺習习題题問问從从與与給给讓让應应該该覺觉無无業业長长當当經经濟济總总雖虽認认識识介介紹绍護护醫医藥药頭头體体運运動动場场銀银號号樓楼離离遠远進进';
const simplified = new Map((pairs.match(/../gu) ?? []).map((pair) => [pair[0]!, pair[1]!]));

const marks = {
  fr: /[àâçèêëîïôùûœ]|\b(?:je|tu|il|elle|nous|vous|est|les|des|une?|le|la|et|pas|que|qui|quoi|dans|pour|avec|mon|ma|bonjour|merci|oui|non|comment|veut|dire)\b|\b[cdjlmnst]['’]/gi,
  en: /\b(?:i|you|he|she|we|they|is|are|am|the|an?|and|not|what|who|how|in|for|with|my|your|hello|hi|thanks?|yes|no|do|does|can|to|of|it)\b/gi,
};

const isForeign = (text: string) =>
  Math.max(text.match(marks.fr)?.length ?? 0, plain(text).match(marks.en)?.length ?? 0) > 1;

/** “Quand utiliser 了 ?”, but not “wo xiang 喝茶” or “Tom 是我朋友”. */
function beginsAbroad(text: string): boolean {
  const words =
    text
      .match(/^[\p{Script=Latin}'’ :]+/u)?.[0]
      .trim()
      .split(/\s+/) ?? [];
  return words.length > 1 && !words.every((word) => isPinyin(word));
}

/** Foreign keyboards have other signs. */
const signs: Record<string, string> = { ',': '，', '!': '！', '?': '？', '.': '。', ':': '：' };

/** “Wo shi England” tells no name. */
const isFrom = (name: string) =>
  (['fr', 'en'] as const).some((one) => isCountry(findForeign(name, one)[0]?.text ?? ''));

export function hear(message: string, reader: Locale | 'zh' = 'en'): Heard {
  const text = message
    .replace(/(?<=\p{Script=Han}) ?([,!?]|[.:](?![.\d]))/gu, (_, sign: string) => signs[sign]!)
    .replace(/(?<=\p{Script=Latin}[!?.])(?=\p{Script=Han})/gu, ' ')
    // “Just my plants 🌱 I'm tired” is two sentences.
    .replace(/(?<=\p{L}) ?\p{Extended_Pictographic}+ ?(?=[\p{Lu}\p{Script=Han}])/gu, '. ')
    .replace(/\p{Extended_Pictographic}/gu, '')
    .replace(/(?<=\S)[,. ]+(?:(?:ha){2,}|(?:he){2,}|lol|mdr)[.! ]*$/i, '')
    .trim()
    // « Wo jiao Pierre, wo shi laoshi » names somebody in the middle.
    .replace(/\b(wo|ta) (?:jiao|shi) (\p{Lu}\p{Ll}+)(?=[,.] )/giu, (whole, who: string, name: string) =>
      /^\p{Lu}/u.test(name) && !isFrom(name) ? `${/wo/i.test(who) ? '我' : '她'}叫${name}` : whole,
    )
    // “I'm a cook. How do you say cook?”
    .replace(/^.*\ba cook\b.*$/isu, (whole) => whole.replace(/\bcook\b/gi, 'chef'))
    // Phones write it curly.
    .replace(/(\p{Script=Latin})’(?=\p{Script=Latin})/gu, "$1'")
    .replace(/\p{Script=Han}/gu, (sign) => simplified.get(sign) ?? sign);
  const asItIs = (zh: string): Heard => ({ text, zh, fromPinyin: false });
  if (/^(?:ok|okay)[.! ]*$/i.test(text)) return asItIs('好');
  // A number is one in any language.
  if (/^\d{1,4}[.! ]*$/.test(text)) return asItIs(text);
  // A question about a Chinese word isn't Chinese itself.
  // 我住在Liège has an accent, and is Chinese.
  const withoutNames = text.replace(
    /(?<=\p{Script=Han} ?)\p{Lu}[\p{Script=Latin}'-]*|\p{Lu}[\p{Script=Latin}'-]*(?= ?\p{Script=Han})/gu,
    '',
  );
  if (hasChinese(text) && (isForeign(withoutNames) || beginsAbroad(text))) return asItIs('');
  // 我很累。Is that right? is in two languages.
  const isAbroad = (one: string) =>
    !hasChinese(one) && (isForeign(one) || /(?:\p{L}+\P{L}+){3}/u.test(one)) && readPinyin(one) === undefined;
  if (hasChinese(text) && sentencesOf(text).some(isAbroad)) return asItIs('');
  // “Wo shi Léa” names somebody, and isn't 我是了啊.
  const [, before = '', name = ''] =
    text.match(/^(.*\b(?:shi|jiao|zai|qu)) (\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?)[.! ]*$/u) ?? [];
  const known = name && (readPinyin(name) ?? '');
  const told = name && !isTown(known) && !findChinese(known).length && readPinyin(before);
  if (told) return { text, zh: told + name, fromPinyin: true };
  // « Qing shuo zhongwen, ça veut dire… » is French.
  // Without accents, since Maëlle has no « ma ».
  const isTold = !hasChinese(text) && isForeign(plain(text));
  const read = (isTold ? undefined : readMixed(text, foreignOf(text, reader))) ?? readPinyin(text);
  if (read === undefined) return asItIs(hasChinese(text) ? text : '');
  return { text, zh: read, fromPinyin: bare(read) !== bare(text) };
}

/** These could be pinyin, too. */
const alsoFrench = /\b(?:de|du|au|ce|sur|combien|veux|peux)\b/gi;

/** The language of a text that isn't Chinese; where it doesn't tell, the reader's own. */
export function foreignOf(text: string, reader: Locale | 'zh'): Foreign {
  const french = (text.match(marks.fr)?.length ?? 0) + (text.match(alsoFrench)?.length ?? 0);
  const english = plain(text).match(marks.en)?.length ?? 0;
  // A single word may be one in both.
  const own = reader === 'fr' ? 'fr' : 'en';
  if (Math.abs(french - english) < 2) return own;
  return french > english ? 'fr' : 'en';
}
