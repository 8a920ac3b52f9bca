/** What a message in the middle of an exercise holds beside the answer: a question, a remark, a refusal, a goodbye. */
import { plain } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { respond, unknown } from '../chat/respond';
import { saidIn } from '../chat/said';
import { aboutGrammar, explainPoints } from '../grammar';
import { correct } from '../mistakes';
import { usesOf } from '../reading/grammar';
import { hear } from '../reading/hear';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import { wordQuestion } from '../reading/word-question';
import { type Heard, type Line, type Meaning, resembles, type Talk } from '../talk';
import { answerAboutWord } from '../words/answer';

const simple = (text: string) => plain(text).replace(/[‘’]/g, "'");

const exercises = /^(?:translation|readAloud|words|newWords)$/;
export const inExercise = ({ memory: { pending } }: Talk): boolean => exercises.test(pending?.subject ?? '');

const givingUp =
  /\b(?:give up|dunno|no clue|not sure|sais (?:pas|rien|plus)|abandonne|donne ma langue|(?:an)?other (?:one|sentence)|(?:une )?autre (?:phrase|svp|stp))\b|答案|告诉我/;
/** Wants the solution, or another sentence. */
export const givesItUp = (text: string): boolean => givingUp.test(simple(text));

const refusal =
  /不(?:想|要|用)?再?(?:做|练|继续|玩)[^，。！]{0,6}(?:练习|翻译|题|句子|游戏|了)|不(?:想|要)(?:再)?(?:练习|翻译|说|练|用)|(?:说|聊|谈|做)(?:点儿?|些)?(?:别的|天儿?吧)|换.{0,2}话题/;
const foreignRefusal =
  /\b(?:stop|enough|no more|something else|autre chose|ca suffit|on arrete|j'?arrete|pas envie|plus envie|sleepy|(?:don'?t|do not) (?:want|feel like)|veux (?:pas|plus)|let'?s (?:just )?(?:chat|talk)|on peut (?:parler|discuter|bavarder))\b/;
const farewell = /再见|拜拜|晚安|[天次]见|我?(?:得|该|要)(?:走|去[^，。！]{1,6})了/;
const foreignFarewell =
  /^(?:ok(?:ay)?|right|well|bon|allez)?[, ]*(?:good ?)?night\b|\b(?:(?:good)?bye|see you|au revoir|a (?:bientot|demain|plus)|bonne (?:nuit|soiree)|zai ?jian|ciao|cheerio|gotta (?:go|run)|(?:must|have to|need to) (?:go|run|leave)|(?:dois|faut que) (?:y aller|j'y aille|partir|filer)|m'attend(?:ent)?|(?:bus|train|taxi|tea|dinner)(?:'s| is) (?:here|waiting|ready|coming))\b/;

const says = (inChinese: RegExp, abroad: RegExp) => (one: Heard) =>
  !wordQuestion(one.text) && ((one.zh && inChinese.test(one.zh)) || abroad.test(simple(one.text)));
export const refuses = says(refusal, foreignRefusal);
export const takesLeave = says(farewell, foreignFarewell);

/** “Plus facile !” */
const wantsEasier =
  /\b(?:easier|simpler|easy|simple|too (?:hard|difficult)|plus (?:facile|simple|court)|facile|trop (?:dure?|difficile))\b|太难|好难|很难|(?:简单|容易)(?:一?点儿?|的)/;
export const isTooHard = (text: string): boolean => wantsEasier.test(simple(text));

/** « C'est juste ? » is answered by what she says to the answer. */
const asksIfRight =
  /^[^\p{Script=Han}]{0,12}\b(?:is (?:that|this|it) (?:right|correct|ok)|(?:that|this) right|c'est (?:ca|juste|bon|correct)|j'ai bon)\b[^\p{Script=Han}]*$|^[^“「"]{0,6}(?:对吗|对不对|对了吗|正确吗)/u;
/** 为什么不能说……？, “Can I say …?” */
const whyNot =
  /(?:为什么.*?不(?:能|可以|对)?|^.{0,4}(?:能|可以)(?:不能|不可以)?)(?:这么|这样)?(?:说|用|写)[「“"]?(\p{Script=Han}+)|\b(?:why|pourquoi|to say|(?:can|could) i (?:say|use)|(?:peut|puis|peux|pouvait)(?:[- ](?:on|je))? (?:dire|utiliser))\b[^\p{Script=Han}]*(\p{Script=Han}+)/iu;
const asRight: Line = [
  '可以，这样说也对。',
  'Si, on peut aussi le dire ainsi.',
  'You can, that’s right, too.',
];

/** « Pourquoi pas 才 ? » is about a word, 为什么不能说“对身体不好”？ about what was said. */
function explainWhyNot(text: string, talk: Talk, why?: Meaning): Line[] {
  const found = text.match(whyNot);
  const said = found?.[1] ?? found?.[2];
  if (!said) return [];
  const points = usesOf(said);
  if (points.length) return [[`「${said}」（${pinyinOf(said, 6)}）`, '', ''], ...explainPoints(points, talk)];
  const reason = correct(said)?.why ?? why;
  return [reason ? [reason[talk.language], reason.fr, reason.en] : asRight];
}

/** 我不懂才和就有什么不一样 names two words. */
const withoutLead = (text: string) =>
  /不一样|区别|不同/.test(text) ? text.replace(/^.{0,3}我.{0,2}不.{0,1}(?:懂|明白|知道|清楚)/, '') : text;

const thanks = /^(?:merci|thanks?|thank you)\b/i;

function answerTo({ text, fromPinyin }: Heard, talk: Talk, mayBeAnswer: boolean, why?: Meaning): Line[] {
  const one: Talk = {
    ...talk,
    heard: hear(withoutLead(text), talk.language),
    memory: { ...talk.memory, pending: { subject: 'chat', state: {} } },
  };
  if (thanks.test(text)) return [['不客气！', 'De rien !', 'You’re welcome!']];
  const told = explainWhyNot(text, one, why);
  if (told.length) return told;
  const known = aboutGrammar(one) ?? answerAboutWord(one);
  if (known) return known.lines;
  if (mayBeAnswer || fromPinyin) return [];
  const asked = saidIn(text, talk.language).filter(({ asks }) => asks);
  const lines = asked.length ? respond(one, asked, {}).lines.slice(0, 1) : [];
  return lines.filter(([line]) => !unknown.some(([other]) => other === line));
}

/** « Je crois que c'est 我喝茶, pourquoi pas 在 ? », 他们的故事很……怎么说“moving”？ */
const joints =
  /(?<=…)(?=[^…。！？\s])|[,;:]\s+|\s+(?:mais|but|c'est|it's|it is)\s+|(?<=[\p{Script=Latin}][ :]*)(?=\p{Script=Han}{2})/iu;

/** The sentences of a message, where one that holds the answer among other words is cut in two. */
function sentencesIn({ heard, language }: Talk, model: string): Heard[] {
  const read = (text: string) => hear(withoutNoise(text.trim()), language);
  return sentencesOf(heard.text).flatMap((text) => {
    const whole = read(text);
    if (whole.zh && !/…+./.test(text)) return whole;
    const part = text.split(joints).find((one) => resembles(read(one).zh, model));
    const rest = part ? text.replace(part, ' ').replace(/^[\s,;:]+/, '') : '';
    return part ? [read(part), ...(rest.trim() ? [read(rest)] : [])] : whole;
  });
}

type Parts = {
  /** The sentence that answers. */
  answer?: Heard;
  /** What is to be said to the rest. */
  told: Line[];
  isHard: boolean;
};

export function partsOf(talk: Talk, model: string, why?: Meaning): Parts {
  const { heard } = talk;
  const sentences = sentencesIn(talk, model);
  const shared = ({ zh }: Heard) => [...new Set(zh)].filter((sign) => model.includes(sign)).length;
  const [closest] = sentences
    .filter(({ zh }) => zh && resembles(zh, model))
    .sort((a, b) => shared(b) - shared(a));
  // Some are in two parts, like 谁有纸？我想写个电话号码。
  const isLong = sentences.length === 1 || !closest || /[。？].+/.test(model);
  if (isLong && resembles(heard.zh, model)) return { answer: heard, told: [], isHard: false };
  const rest = sentences.filter((one) => one !== closest);
  const isHard = rest.some(({ text }) => isTooHard(text));
  // Where a question is to be translated, another one may be meant for it.
  const mayBeAnswer = !closest && (model.endsWith('？') || isHard);
  const told = rest.flatMap((one) =>
    asksIfRight.test(simple(one.text)) ? [] : answerTo(one, talk, mayBeAnswer, why),
  );
  // Whoever lacks a word goes on once it was told.
  const isOpen = told.length > 0 && /(?:…|\.\.\.)\s*$/.test(closest?.text ?? '');
  return {
    answer: isOpen ? undefined : (closest ?? (heard.zh ? heard : undefined)),
    told: told.filter(([line], i) => told.findIndex(([other]) => other === line) === i),
    isHard,
  };
}
