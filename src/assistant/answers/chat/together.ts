/** A message that tells something and asks for something: both are answered, and then the talk goes on. */
import { isRecord } from '@/lib/device/storage';
import { bare, hasChinese, plain } from '@/lib/text';
import { asksMeaning, explainLast, wantsPinyin } from '../asides';
import { aboutGrammar } from '../grammar';
import { correct, noMistake } from '../mistakes';
import { markedWords } from '../mistakes/kinds';
import { familiar } from '../mistakes/known';
import { findChinese, findForeign } from '../reading/dictionary';
import { foreignOf, hear } from '../reading/hear';
import { inChinese } from '../reading/phrases';
import { isPinyin, readPinyin } from '../reading/pinyin';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import { pointing } from '../reading/word-question';
import { isChatting, type Line, type Reply, type Talk } from '../talk';
import { answerAboutWord } from '../words/answer';
import { teachGroup } from '../words/groups';
import { inChineseToo } from './in-chinese';
import { respond } from './respond';
import { asks, saidIn } from './said';

const asksIfRight =
  /^(?:我|这样)?(?:可以|能)(?:不能|不可以)?(?:这样)?说[「“"].+[」”"]吗?[？?]*$|[「“"'‘].+[」”"'’][，,]?(?:这个[词字]|这样|用)*得?(?:对吗|对不对)[？?]*$|^(?:(?:我|这|这样|这个|这句话?|句子|我的)*(?:句子|句话|中文)?(?:刚才)?(?:说|写|讲)?得?(?:对吗|对不对|对了吗|正确吗|行吗))[？?]*$/;
const asksAbroadIfRight =
  /^(?:and |et |but |mais )?(?:(?:is|was) (?:that|this|it|my \w+|what i (?:said|wrote)) (?:right|correct|ok(?:ay)?|good|fine|proper)|(?:right|correct|ok|juste|bon|correcte?)|did i (?:say|write|get) (?:it|that|this) (?:right|correctly|ok)|(?:est-ce que )?(?:c'est|est-ce|c'etait) (?:juste|correcte?|bon|bien|ca|ok|bien dit)(?: (?:comme ca|ca|en chinois|ou pas))?|c'est bien comme ca(?: [a-z]+){1,4}|c'est comme ca|like (?:that|this)|est-ce que c'est (?:juste|correcte?|bon|ca)|j'ai bon|(?:is|does) (?:that|this) (?:sound|look) (?:right|ok))\b[^a-z]*\?[^a-z]*$/;
/** “Can I say 我不要咖啡?” */
const asksAbroadToSay =
  /\b(?:can i say|could i say|is it ok to say|je peux dire|on peut dire|est-ce qu'on dit)\b.*\p{Script=Han}/iu;
const asksThat = (text: string) =>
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

const announced =
  /^(?:我(?:有|可以|能|想)?.{0,8}问.{0,8}问题|(?:can|may|could) i ask|(?:je peux|puis-je).{0,12}question)/i;

/** Only the words themselves: the example would seem to be told. */
const wordAsked = (talk: Talk): Reply | undefined => {
  const reply = answerAboutWord(talk);
  const lines = reply?.lines.filter(([zh]) => /^(?:[«“].+是「|中文可?以?说|「[^」]+」(?:（|：))/.test(zh));
  return lines?.length ? { ...reply!, lines } : reply;
};
/** “奶酪 is cheese, right?” */
const supposed =
  /^[「“"«\s]*(\p{Script=Han}+)[」”"»\s]*(?:is|means?|c['’]est|veut dire|signifie)\s+(?:an? |the |une? |du |de la |les? |la )?[“"«\s]*([\p{Script=Latin}' -]+?)[”"»\s]*,?\s*(?:right|correct|isn['’]t it|yes|no|non|hein|n['’]est-ce pas|c['’]est (?:ça|juste))?\s*[?？]$/iu;
/** « Chien, c’est gou ? » */
const supposedAbroad =
  /^(?:so |donc |et |and )?[«“"]?\s*([\p{Script=Latin}' -]{2,20}?)\s*[»”"]?,? (?:c['’]est|is|means?)\s+[«“"]?\s*(\p{Script=Han}+|[a-zāáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜü ]{2,14}?)\s*[»”"]?,?\s*(?:right|correct|hein|non|yes)?\s*[?？]$/iu;
function confirm({ heard: { text }, language }: Talk): Reply | undefined {
  const [, chinese = '', foreign = ''] = text.match(supposed) ?? [];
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
/** “Plants?” asks for no list of them. */
const group = (talk: Talk) =>
  /\s\S/.test(talk.heard.text.trim()) || talk.heard.zh ? teachGroup(talk) : undefined;
/** “I can’t read that. Can you say it in English?” */
const lastMeaning = (talk: Talk) => (asksMeaning(talk.heard.text) ? explainLast(talk) : undefined);
const requests = [lastMeaning, confirm, aboutGrammar, group, wordAsked];

type Answers = {
  lines: Line[];
  /** What the message tells beside it. */
  told: string;
  /** « Je suis belge. Comment on dit ça ? » wants what was told. */
  wantsIt: boolean;
  /** It asks for pinyin, which all lines get. */
  isNoted: boolean;
};

/** What a message asks for, sentence by sentence, and what it tells. */
export function answersIn(talk: Talk): Answers {
  const { memory, language } = talk;
  const sentences = sentencesOf(talk.heard.text);
  const told: string[] = [];
  const lines: Line[] = [];
  let wantsIt = false;
  let isNoted = false;
  const chineseOf = (text: string) => hear(withoutNoise(text), language).zh;
  for (const [i, text] of sentences.entries()) {
    const toCheck = asksThat(text)
      ? (text.match(/[「“"'‘](.+)[」”"'’]/)?.[1] ??
        (asksAbroadToSay.test(text) ? text.match(/\p{Script=Han}[^?？]*/u)?.[0] : undefined) ??
        sentences.slice(0, i).map(chineseOf).findLast(Boolean) ??
        sentences
          .slice(i + 1)
          .map(chineseOf)
          .find(Boolean) ??
        memory.said?.at(-1))
      : proposed(text, talk);
    if (toCheck) lines.push(...check(toCheck, talk));
    else if (i > 0 && pointing.test(text)) wantsIt = true;
    else if (sentences.length > 1 && wantsPinyin({ text, zh: '', fromPinyin: false })) isNoted = true;
    else if (!announced.test(text)) {
      const one: Talk = {
        ...talk,
        heard: hear(text, language),
        memory: { ...memory, pending: memory.pending ?? { subject: 'chat', state: {} } },
      };
      let reply: Reply | undefined;
      for (const request of sentences.length > 1 ? requests : [confirm]) reply ??= request(one);
      if (reply) lines.push(...reply.lines);
      else told.push(text);
    }
  }
  const isNew = ([zh]: Line, i: number) => lines.findIndex(([other]) => other === zh) === i;
  return { lines: lines.filter(isNew), told: told.join(' '), wantsIt, isNoted };
}

/** Both are answered: what was asked for, and what was told. */
export function answerTogether(talk: Talk): Reply | undefined {
  if (!isChatting(talk)) return undefined;
  const { lines, told, wantsIt, isNoted } = answersIn(talk);
  const shown =
    (wantsIt || isNoted) && told ? inChineseToo(saidIn(told, talk.language), talk.language) : undefined;
  if (shown) lines.unshift(shown);
  if (!lines.length && !(isNoted && told)) return undefined;
  if (!told) return { lines, aside: true };
  const state = talk.memory.pending?.state;
  const said = saidIn(told, talk.language).map((one) =>
    one.language === 'zh' ? { ...one, text: correct(one.text)?.text ?? one.text } : one,
  );
  const reply = respond(talk, said, isRecord(state) ? state : undefined, lines.length > 0);
  return { ...reply, lines: [...lines, ...reply.lines] };
}
