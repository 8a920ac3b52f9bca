/** What she says to a question. */
import { plain } from '@/lib/text';
import { knowledge } from '../knowledge';
import { isWord, signsOf } from '../likeness/signs';
import type { Line, Talk } from '../talk';
import { type Answer, best, choose, enough } from './choose';
import { type Found, find } from './find';
import { notMine, ofHerself } from './herself';
import { asks, isLittle, type Said } from './said';
import type { Question } from './talks';

export const unknown: Line[] = [
  ['这个我不太清楚。', 'Ça, je ne sais pas trop.', 'I’m not too sure about that.'],
  ['对不起，这个我不知道。', 'Désolée, ça, je ne le sais pas.', 'Sorry, I don’t know that one.'],
];

/** 你呢？ asks what she has asked. */
export const asksBack = /^(?:那|，)*你(?:觉得)?呢[？?]?$|^(?:et|and) (?:toi|you|vous)\s*\?+$|^n[iǐ] ne\b/i;
/** 我喜欢土豆，你呢？ wants to know whether she likes them, too. */
const likes = /(?:^|[，。！])我(?:也|很|最)*喜欢([^，。！]+)[。！]?$/;
type Asked = Said & { isBack?: true };
export const askedIn = (said: Said[], waiting: string): Asked[] =>
  said.flatMap((one, i) => {
    if (!one.asks) return [];
    // « Et toi, 你吃什么 ? »
    const chinese = one.language === 'zh' ? undefined : one.text.match(/\p{Script=Han}{3,}[^.!]*[？?]/u)?.[0];
    if (chinese) return { text: chinese, language: 'zh', asks: true };
    const liked = said[i - 1]?.text.match(likes)?.[1];
    const meant = liked ? `你喜欢${liked}吗？` : waiting;
    return asksBack.test(one.text) && meant ? { text: meant, language: 'zh', asks: true, isBack: true } : one;
  });

/** 我想去西安，你觉得怎么样？ asks about all of it. */
const opinion = /(?:^|，)你(?:觉得|看|说)(?:怎么样|呢|好不好|好吗|行吗|行不行|可以吗)[？?]?$/;
/** 我们打算去两个星期，你建议我们去哪些城市？ asks in its last clause. */
function withClause(asked: Said): Said[] {
  const clause = asked.text.match(/[,，;；]\s*([^,，;；]+)$/)?.[1];
  const alone = { ...asked, text: clause ?? '' };
  if (!clause || opinion.test(clause) || isLittle(alone) || !asks(clause, asked.language)) return [asked];
  return clause.length * 2 < asked.text.length ? [alone] : [asked, alone];
}

/** “How old is what? The films?” shows that her question made no sense. */
export const misheard: Line = [
  '对不起，是我没听懂。',
  'Pardon, c’est moi qui ai mal compris.',
  'Sorry, I misunderstood you.',
];
const asksWhat = /什么|哪|谁|\b(?:what|who|where|which|quoi|qui|ou|quels?|quelles?)\b/;
/** These stand in many questions. */
const common = /like|love|aim|ador|prefer|喜欢|最|一般|usual|general/;
export function doubts({ text, language }: Said, { memory }: Talk): boolean {
  const [zh = '', fr = '', en = ''] = memory.last?.lines.at(-1) ?? [];
  if (!/？$/.test(zh) || !asksWhat.test(plain(text)) || text.length > 50) return false;
  const wordsIn = (one: string) =>
    [...signsOf(one, language)].filter((sign) => isWord(sign) && !common.test(sign));
  const hers = new Set(wordsIn({ zh, fr, en }[language]));
  const own = wordsIn(text);
  const taken = own.filter((sign) => hers.has(sign) && sign.length > (language === 'zh' ? 0 : 4));
  return taken.length > 0 && own.length < 7 && !/你|\b(?:you|tu|toi)\b/i.test(text);
}

/** Whoever has told it already isn't asked back. */
export const withoutAskingBack = ([zh, fr, en]: Line): Line => {
  const answer = zh.replace(/(?:那)?你呢？$/, '');
  const rest = (text: string) => text.replace(/ ?[^.!?…:]*(?<= |^)(?:toi|you)\b[^.!?…]*\?$/i, '');
  return answer && answer !== zh ? [answer, rest(fr), rest(en)] : [zh, fr, en];
};

/** A written answer that is so sure says more than what she says of herself. */
const surelyFits = 0.7;

/** What she says to a question, and the written exchange that it comes from. */
export type Answered = { line?: Line; from?: Answer };
export function answerTo(asked: Asked, talk: Talk, waiting?: Question): Answered {
  // 老师，你会做蛋糕吗？ and 老师喜欢吃什么？ ask her.
  const text = asked.text.replace(/^(?:岚溪)?老师[，,]?(?:你|(?=喜欢|会|有|去|吃|喝|住|做|想))/, '你');
  const one = { ...asked, text };
  // 你觉得我是哪国人？ answers her question, 你是哪国人？ doesn’t.
  const mayFit = ({ exchange }: Found) => !one.isBack || exchange.to === 'asked';
  const findFor = (asked: Said, least: number) =>
    choose(asked, find(asked, waiting).filter(mayFit), talk.memory, least);
  const written = best(withClause(one).flatMap((part) => findFor(part, enough.asked) ?? []));
  if (written && written.sure > surelyFits) return { line: written.line, from: written };
  const own = ofHerself(one) ?? (one.isBack && !written ? notMine : undefined);
  if (own) return { line: own };
  // “Any tips?” is about what she has just asked.
  const answer = written ?? findFor(withContext(one, talk), enough.beside);
  return { line: answer?.line ?? knowledge(one, talk), from: answer };
}

function withContext(one: Said, { memory }: Talk): Said {
  const [zh = '', fr = '', en = ''] = memory.last?.lines.at(-1) ?? [];
  return { ...one, text: `${{ zh, fr, en }[one.language]} ${one.text}` };
}
