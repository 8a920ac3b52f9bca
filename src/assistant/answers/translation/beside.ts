/** What a message in the middle of an exercise holds beside the answer, and what she says to it. */
import { simple } from '@/lib/text';
import { cut } from '@/syllabus/base/cut';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { unknown } from '../chat/answer';
import { respond } from '../chat/respond';
import { saidIn } from '../chat/said';
import { aboutGrammar, explainPoints } from '../grammar';
import { asksIfRight } from '../language/question';
import { correct } from '../mistakes';
import { findChinese } from '../reading/dictionary';
import { usesOf } from '../reading/grammar';
import { foreignOf, hear } from '../reading/hear';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import { wordQuestion } from '../reading/word-question';
import { type Heard, type Line, type Meaning, resembles, type Talk } from '../talk';
import { answerAboutWord } from '../words/answer';
import { teachGroup } from '../words/groups';
import { wishedStep } from './wishes';

/** 为什么不能说……？, “Can I say …?” */
const whyNot =
  /(?:为什么.*?不(?:能|可以|对)?|^.{0,4}(?:能|可以)(?:不能|不可以)?)(?:这么|这样)?(?:说|用|写)[「“"]?(\p{Script=Han}+)|\b(?:why|pourquoi|to say|(?:can|could) i (?:say|use)|(?:peut|puis|peux|pouvait)(?:[- ](?:on|je))? (?:dire|utiliser))\b[^\p{Script=Han}]*(\p{Script=Han}+)/iu;
/** “Can I say wo chi fan le?”, « Pourquoi y a pas de shi ? » */
const inPinyin =
  /\b(?:can i say|(?:peut|puis|peux)(?:[- ](?:on|je))? dire|why (?:no|not|isn't there)|pourquoi (?:pas|(?:il )?(?:n')?y a pas)(?: d[eu])?) ([^?]+)/i;
const asRight: Line = [
  '可以，这样说也对。',
  'Si, on peut aussi le dire ainsi.',
  'You can, that’s right, too.',
];

/** « Pourquoi pas 才 ? » is about a word, 为什么不能说“对身体不好”？ about what was said. */
function explainWhyNot(text: string, talk: Talk, why?: Meaning): Line[] {
  const found = text.match(whyNot);
  const said = found?.[1] ?? found?.[2] ?? hear(text.match(inPinyin)?.[1] ?? '').zh;
  if (!said) return [];
  const points = usesOf(said);
  if (points.length) return [[`「${said}」（${pinyinOf(said, 6)}）`, '', ''], ...explainPoints(points, talk)];
  const reason = correct(said)?.why ?? why;
  return [reason ? [reason[talk.language], reason.fr, reason.en] : asRight];
}

/** 我不懂才和就有什么不一样 names two words. */
const withoutLead = (all: string) => {
  // “What's 红色 again?”
  const text = all.replace(/ (?:again|déjà|deja)(?=[?. ]*$)/i, '');
  return /不一样|区别|不同/.test(text)
    ? text.replace(/^.{0,3}我.{0,2}不.{0,1}(?:懂|明白|知道|清楚)/, '')
    : text;
};

/** Of several words for “moving” she tells the one that the solution needs. */
function wordFor(text: string, model: string, { language }: Talk): Line[] {
  const asked = wordQuestion(text);
  if (asked?.about !== 'chinese') return [];
  const { word } = asked;
  const means = new RegExp(`(?:^|[^a-z])${simple(word).replace(/[^a-z' -]/g, '.')}(?![a-z])`);
  const entry = cut(model, 6)
    .flatMap((piece) => findChinese(piece.text)[0] ?? [])
    .find((one) => means.test(simple(one[foreignOf(word, language)])));
  const named = language === 'fr' ? `« ${word} »` : `“${word}”`;
  return entry ? [[`${named}是「${entry.text}」（${entry.pinyin}）。`, '', '']] : [];
}

const thanks = /^(?:merci|thanks?|thank you)\b/i;

function answerTo(
  { text, fromPinyin }: Heard,
  talk: Talk,
  model: string,
  mayBeAnswer: boolean,
  why?: Meaning,
): Line[] {
  const one: Talk = {
    ...talk,
    heard: hear(withoutLead(text), talk.language),
    memory: { ...talk.memory, pending: { subject: 'chat', state: {} } },
  };
  if (thanks.test(text)) return [['不客气！', 'De rien !', 'You’re welcome!']];
  const told = [...explainWhyNot(text, one, why), ...wordFor(text, model, talk)];
  if (told.length) return told;
  const known = aboutGrammar(one) ?? teachGroup(one) ?? answerAboutWord(one);
  if (known) return known.lines;
  if (mayBeAnswer || fromPinyin) return [];
  const asked = saidIn(text, talk.language).filter(({ asks }) => asks);
  const lines = asked.length ? respond(one, asked, {}).lines.slice(0, 1) : [];
  return lines.filter(([line]) => !unknown.some(([other]) => other === line));
}

/** « Je crois que c'est 我喝茶, pourquoi pas 在 ? », 他们的故事很……怎么说“moving”？ */
const joints =
  /(?<=…)(?=[^…。！？\s])|[,;:]\s+|\s+(?:mais|but|c'est|it's|it is)\s+|(?<=[\p{Script=Latin}][ :]*)(?=\p{Script=Han}{2})/iu;

/** “Why can't I say 我不喝茶晚上?” */
const asksAbout = /(?:\b(?:why|pourquoi|say|dire|dit)|说|用)[^,，]*$/i;

/** How many signs of the solution are there. */
const shared = (zh: string, model: string) => [...new Set(zh)].filter((sign) => model.includes(sign)).length;

/** The sentences of a message, where one that holds the answer among other words is cut in two. */
function sentencesIn({ heard, language }: Talk, model: string): Heard[] {
  const read = (text: string) => hear(withoutNoise(text.trim()), language);
  return sentencesOf(heard.text).flatMap((text) => {
    const whole = read(text);
    const part = text.split(joints).find((one) => resembles(read(one).zh, model));
    if (!part || part === text || asksAbout.test(text.slice(0, text.indexOf(part)))) return whole;
    // 我累了, 所以想睡觉 is one answer.
    if (!text.includes('…') && shared(read(part).zh, model) < shared(whole.zh, model)) return whole;
    const rest = text.replace(part, ' ').replace(/^[\s,;:]+/, '');
    return [read(part), ...(rest.trim() ? [read(rest)] : [])];
  });
}

type Parts = {
  /** The sentence that answers. */
  answer?: Heard;
  /** What is to be said to the rest. */
  told: Line[];
  /** By how many levels the next sentences should be harder, or easier. */
  step: number;
};

export function partsOf(talk: Talk, model: string, why?: Meaning): Parts {
  const { heard } = talk;
  const sentences = sentencesIn(talk, model);
  const [closest] = sentences
    .filter(({ zh }) => zh && resembles(zh, model))
    .sort((a, b) => shared(b.zh, model) - shared(a.zh, model));
  // Some are in two parts, like 谁有纸？我想写个电话号码。
  const isLong = sentences.length === 1 || !closest || /[。？].+/.test(model);
  if (isLong && resembles(heard.zh, model)) return { answer: heard, told: [], step: 0 };
  const rest = sentences.filter((one) => one !== closest);
  const step = rest.map(({ text }) => wishedStep(text)).find(Boolean) ?? 0;
  // Where a question is to be translated, another one may be meant for it.
  const mayBeAnswer = !closest && (model.endsWith('？') || step !== 0);
  const told = rest.flatMap((one) =>
    // « C'est juste ? » is answered by what she says to the answer.
    asksIfRight(one.text, talk) ? [] : answerTo(one, talk, model, mayBeAnswer, why),
  );
  // An example must not give the solution away.
  const lines = told.filter(
    ([line], i) => !line.includes(model) && told.findIndex(([other]) => other === line) === i,
  );
  // Whoever lacks a word goes on once it was told.
  const isOpen = lines.length > 0 && /(?:…|\.\.\.)\s*$/.test(closest?.text ?? '');
  return {
    answer: isOpen ? undefined : (closest ?? (heard.zh ? heard : undefined)),
    told: lines,
    step,
  };
}
