/** A message that tells something and asks for something: both are answered, and then the talk goes on. */
import { isRecord } from '@/lib/device/storage';
import { bare, hasChinese } from '@/lib/text';
import { asksMeaning, explainLast, wantsPinyin } from '../asides';
import { aboutGrammar } from '../grammar';
import { aboutLanguage } from '../language';
import { frameOf } from '../language/pieces';
import { isLostIn, isSaid } from '../language/question';
import { correct, mendedLine } from '../mistakes';
import { hear } from '../reading/hear';
import { sentencesOf } from '../reading/sentences';
import { pointing } from '../reading/word-question';
import { isChatting, type Line, type Reply, type Talk } from '../talk';
import { answerAboutWord } from '../words/answer';
import { teachGroup } from '../words/groups';
import { proposed, rightOrNot } from './check';
import { inChineseToo } from './in-chinese';
import { respond } from './respond';
import { saidIn } from './said';

const announced =
  /^(?:我(?:有|可以|能|想)?.{0,8}问.{0,8}问题|(?:can|may|could) i ask|(?:je peux|puis-je).{0,12}question)/i;

/** Only the words themselves: the example would seem to be told. */
const wordAsked = (talk: Talk): Reply | undefined => {
  const reply = answerAboutWord(talk);
  const lines = reply?.lines.filter(([zh]) => /^(?:[«“].+是「|中文可?以?说|「[^」]+」(?:（|：))/.test(zh));
  return lines?.length ? { ...reply!, lines } : reply;
};
/** “Plants?” asks for no list of them. */
const group = (talk: Talk) =>
  /\s\S/.test(talk.heard.text.trim()) || talk.heard.zh ? teachGroup(talk) : undefined;
/** “I can’t read that. Can you say it in English?” */
const lastMeaning = (talk: Talk) => (asksMeaning(talk.heard.text) ? explainLast(talk) : undefined);
const requests = [lastMeaning, aboutGrammar, group, wordAsked];

/** What a sentence asks about the language, or whether it asks if one says it so. */
function answerTo(sentences: string[], i: number, talk: Talk): Line[] | undefined {
  const heard = hear(sentences[i]!, talk.language);
  const around = [sentences.slice(0, i), sentences.slice(i + 1)] as const;
  const way = proposed(heard.text, talk);
  return aboutLanguage({ ...talk, heard }, ...around) ?? (way ? rightOrNot([way], talk) : undefined);
}

type Answers = {
  lines: Line[];
  /** What the message tells beside it. */
  told: string;
  /** « Je suis belge. Comment on dit ça ? » wants what was told. */
  wantsIt: boolean;
  /** It asks for pinyin, which all lines get. */
  isNoted: boolean;
};

/** “What does 真好吃 mean, and how do I pronounce it?” asks twice. */
const joint =
  /[,;]? (?:and|et) (?=(?:how|what|why|where|when|which|is|does?|can|comment|pourquoi|quand|c['’]est quoi|ça|est-ce)(?!\p{L}))|(?<=\p{Script=Han}[…。，.\s]*)(?=(?:how|what|comment|c['’]est quoi)\s)|(?<=.{6}\p{L}),? (?=(?:c['’]est (?:bon|juste|correcte?|bien)|is (?:that|this|it) (?:right|correct|ok(?:ay)?))\s*[?.!]*$)|, (?=(?:c['’]est|is it) (?!quoi|ça)[^,?]{2,40}\?)/iu;

function mendedIn(text: string, talk: Talk, told: string): Line[] {
  const said = frameOf(text, talk).pieces.find((piece) => isSaid(piece) && hasChinese(piece.written));
  const mended = said && correct(said.zh);
  return mended && !told.includes(mended.text) ? [mendedLine(mended)] : [];
}

/** What a message asks for, sentence by sentence, and what it tells. */
export function answersIn(talk: Talk): Answers {
  const { memory, language } = talk;
  const sentences = sentencesOf(talk.heard.text).flatMap((one) => one.split(joint));
  const told: string[] = [];
  const lines: Line[] = [];
  let wantsIt = false;
  let isNoted = false;
  for (const [i, text] of sentences.entries()) {
    // What was answered just now is what “it” means next.
    const now = lines.length ? { ...talk, memory: { ...memory, aside: lines } } : talk;
    const answer = answerTo(sentences, i, now);
    // 小区是什么？我不懂。
    if (lines.length && isLostIn(text, talk)) continue;
    if (answer?.length) lines.push(...answer);
    else if (i > 0 && pointing.test(text)) wantsIt = true;
    else if (sentences.length > 1 && wantsPinyin({ text, zh: '', fromPinyin: false })) isNoted = true;
    else if (!announced.test(text)) {
      const one: Talk = {
        ...talk,
        heard: hear(text, language),
        memory: { ...memory, pending: memory.pending ?? { subject: 'chat', state: {} } },
      };
      let reply: Reply | undefined;
      for (const request of sentences.length > 1 ? requests : []) reply ??= request(one);
      if (reply) lines.push(...reply.lines);
      else told.push(text);
    }
  }
  // Beside French or English, too, a mistake is put right, once.
  const all = lines.map(([zh]) => zh).join();
  if (!talk.heard.zh) lines.push(...told.flatMap((text) => mendedIn(text, talk, all)));
  const isNew = ([zh]: Line, i: number) => lines.findIndex(([other]) => bare(other) === bare(zh)) === i;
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
  const reply = respond(talk, said, isRecord(state) ? state : undefined, { answered: lines.length > 0 });
  return { ...reply, lines: [...lines, ...reply.lines] };
}
