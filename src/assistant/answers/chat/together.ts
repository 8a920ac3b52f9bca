/** A message that tells something and asks for something: both are answered, and then the talk goes on. */
import { isRecord } from '@/lib/device/storage';
import { asksMeaning, explainLast, wantsPinyin } from '../asides';
import { aboutGrammar } from '../grammar';
import { correct } from '../mistakes';
import { hear } from '../reading/hear';
import { sentencesOf } from '../reading/sentences';
import { pointing } from '../reading/word-question';
import { isChatting, type Line, type Reply, type Talk } from '../talk';
import { answerAboutWord } from '../words/answer';
import { teachGroup } from '../words/groups';
import { checked, confirm } from './check';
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
  for (const [i, text] of sentences.entries()) {
    const answer = checked(sentences, i, talk);
    if (answer) lines.push(...answer);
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
