/** Whether something is right that the learner has said or supposes. */
import { bare, hasChinese, plain } from '@/lib/text';
import { correct, noMistake } from '../mistakes';
import { markedWords } from '../mistakes/kinds';
import { familiar } from '../mistakes/known';
import { findChinese, findForeign } from '../reading/dictionary';
import { foreignOf, hear } from '../reading/hear';
import { inChinese } from '../reading/phrases';
import { isPinyin, readPinyin } from '../reading/pinyin';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import type { Line, Reply, Talk } from '../talk';
import { asks } from './said';

const asksIfRight =
  /^(?:我|这样)?(?:可以|能)(?:不能|不可以)?(?:这样)?说[「“"].+[」”"]吗?[？?]*$|[「“"'‘].+[」”"'’][，,]?(?:这个[词字]|这样|用)*得?(?:对吗|对不对)[？?]*$|^(?:(?:我|这|这样|这个|这句话?|句子|我的)*(?:句子|句话|中文)?(?:刚才)?(?:说|写|讲)?得?(?:对吗|对不对|对了吗|正确吗|行吗))[？?]*$/;
const asksAbroadIfRight =
  /^(?:and |et |but |mais )?(?:(?:is|was) (?:that|this|it|my \w+|what i (?:said|wrote)) (?:right|correct|ok(?:ay)?|good|fine|proper)|(?:right|correct|ok|juste|bon|correcte?)|did i (?:say|write|get) (?:it|that|this) (?:right|correctly|ok)|(?:est-ce que )?(?:c'est|est-ce|c'etait) (?:juste|correcte?|bon|bien|ca|ok|bien dit)(?: (?:comme ca|ca|en chinois|ou pas))?|c'est bien comme ca(?: [a-z]+){1,4}|c'est comme ca|like (?:that|this)|est-ce que c'est (?:juste|correcte?|bon|ca)|j'ai bon|(?:is|does) (?:that|this) (?:sound|look) (?:right|ok))\b[^a-z]*\?[^a-z]*$/;
/** “Was my ‘wo you mao’ wrong then?” */
const asksOfMine =
  /\b(?:was|is|est-ce que|était)\b[^?]*['‘"“«]\s*([^»”"]+?)\s*['’"”»] (?:wrong|right|ok|correcte?|juste|faux)\b|['"“«]\s*([^»”"]+?)\s*['"”»],? (?:c['’]est|is (?:that|it)) (?:juste|bon|correcte?|right|ok)\b/i;
/** “Can I say 我不要咖啡?” */
const asksAbroadToSay =
  /\b(?:can i say|could i say|is it ok to say|je peux dire|on peut dire|est-ce qu'on dit)\b.*\p{Script=Han}/iu;
const asksThat = (text: string) =>
  asksOfMine.test(text) ||
  asksAbroadToSay.test(text) ||
  asksIfRight.test(text) ||
  asksAbroadIfRight.test(plain(text).replace(/’/g, "'"));

/** « 三个面包 ? » in the middle of French asks whether one says it so. */
function proposed(text: string, talk: Talk): string | undefined {
  if (talk.heard.zh || !/(?<!\.\.|…)\s*[?？]\s*$/.test(text)) return undefined;
  const zh = hear(withoutNoise(text), talk.language).zh.replace(/[？?\s]+$/, '');
  return zh && !asks(zh, 'zh') ? zh : undefined;
}

const right: Line = ['对！', 'Oui, c’est juste !', 'Yes, that’s right!'];

/** « Wo shi France » is understood, and holds a word that isn't Chinese; a name may stay as it is. */
const isHalfForeign = (said: string, { heard, language }: Talk): boolean =>
  sentencesOf(heard.text)
    .filter(
      (one) =>
        hear(withoutNoise(one), language).zh.replace(/[？?\s]+$/, '') === said.replace(/[？?\s]+$/, ''),
    )
    .some((one) =>
      (withoutNoise(one).match(/[\p{Script=Latin}'’-]+/gu) ?? []).some(
        (word) => !isPinyin(word) && !said.includes(word),
      ),
    );

/** Whether a sentence is right, and how it should be. */
function check(said: string, talk: Talk): Line[] {
  const { memory, heard, language } = talk;
  const { last, aside, abroad = '' } = memory;
  const mended = correct(said);
  if (mended)
    return [
      [`可以说：${mended.text}`, '', ''],
      [mended.why[language], mended.why.fr, mended.why.en],
    ];
  if (isHalfForeign(said, talk)) return [[`可以说：${said}`, '', '']];
  // What she has said herself is right, and so is what the learner means by it.
  const hers = [...(last?.lines ?? []), ...(aside ?? [])].some(([zh]) => bare(zh).includes(bare(said)));
  const isMeant = [...sentencesOf(heard.text), ...sentencesOf(abroad)].some(
    (one) => !hasChinese(one) && bare(inChinese(one, language) ?? '') === bare(said),
  );
  // What is taught somewhere is surely right.
  return [hers || isMeant || familiar().isKnown(markedWords(said)) ? right : noMistake];
}

/** Of “I have 一个狗” the Chinese half. */
const chineseOf = (text: string, { language }: Talk) =>
  hear(withoutNoise(text), language).zh || (text.match(/\p{Script=Han}[\p{Script=Han}，]+/u)?.[0] ?? '');

/** The sentence that a message asks about: one in quotation marks, or the nearest one to `sentences[i]`. */
function toCheck(sentences: string[], i: number, talk: Talk): string | undefined {
  const text = sentences[i]!;
  if (!asksThat(text)) return proposed(text, talk);
  const before = sentences.slice(0, i).map((one) => chineseOf(one, talk));
  const after = sentences.slice(i + 1).map((one) => chineseOf(one, talk));
  const [, wrong, mine = wrong] = text.match(asksOfMine) ?? [];
  return (
    (mine && (chineseOf(mine, talk) || mine)) ??
    text.match(/[「“"'‘](.+)[」”"'’]/)?.[1] ??
    (asksAbroadToSay.test(text) ? text.match(/\p{Script=Han}[^?？]*/u)?.[0] : undefined) ??
    before.findLast(Boolean) ??
    after.find(Boolean) ??
    talk.memory.said?.at(-1)
  );
}

/** How it should be, where a message asks whether something is right. */
export function checked(sentences: string[], i: number, talk: Talk): Line[] | undefined {
  const said = toCheck(sentences, i, talk);
  return said ? check(said, talk) : undefined;
}

/** “奶酪 is cheese, right?” */
const supposed =
  /^[「“"«\s]*(\p{Script=Han}+)[」”"»\s]*(?:is|means?|c['’]est|veut dire|signifie)\s+(?:an? |the |une? |du |de la |les? |la )?[“"«\s]*([\p{Script=Latin}' -]+?)[”"»\s]*,?\s*(?:right|correct|isn['’]t it|yes|no|non|hein|n['’]est-ce pas|c['’]est (?:ça|juste))?\s*[?？]$/iu;
/** « Chien, c’est gou ? » */
const supposedAbroad =
  /^(?:so |donc |et |and )?[«“"]?\s*([\p{Script=Latin}' -]{2,20}?)\s*[»”"]?,? (?:c['’]est|is|means?)\s+[«“"]?\s*(\p{Script=Han}+|[a-zāáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜü ]{2,14}?)\s*[»”"]?,?\s*(?:right|correct|hein|non|yes)?\s*[?？]$/iu;
/** “Doesn’t nainai mean grandma?” */
const supposedToMean =
  /\b(?:doesn['’]t|does|isn['’]t)\s+["“]?([\p{L} ]{2,12}?)["”]?\s+mean\s+["“]?(?:an? |the )?([\p{Script=Latin}' -]+?)["”]?\s*[?？]/iu;
export function confirm({ heard: { text }, language }: Talk): Reply | undefined {
  const [, chinese = '', foreign = ''] = text.match(supposed) ?? text.match(supposedToMean) ?? [];
  const [, meant = foreign, said = chinese] = text.match(supposedAbroad) ?? [];
  const word = hasChinese(said) ? said : (readPinyin(said) ?? '');
  const [entry] = word ? findChinese(word) : [];
  if (!entry?.[language]) return undefined;
  const known = findForeign(meant, foreignOf(text, language));
  if (!chinese && !known.length) return undefined;
  const isRight = known.some((one) => one.text === word);
  return {
    lines: [
      isRight
        ? [`对，「${word}」（${entry.pinyin}）。`, right[1], right[2]]
        : [`「${word}」：${entry[language]}`, entry.fr, entry.en],
    ],
  };
}
