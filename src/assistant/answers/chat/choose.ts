/** Which of the replies that were found is given, if any. */
import { hasChinese, plain } from '@/lib/text';
import type { Line, Memory } from '../talk';
import type { Found } from './find';
import { nameIn, type Said } from './said';
import type { Exchange, Question } from './talks';

/** What hurts or worries counts more than all else that is told. */
const hurting =
  /病了|生病|疼|担心|害怕|难过|哭|死|去世(?!界)|不在了|离婚|分[手开]|丢了|偷|孤单|\b(?:sick|ill|died?|dead|passed away|scared|worried|sad|cry(?:ing)?|cried|lonely|divorced?|malades?|morte?s?|deced\w*|peur|inquiete?s?|tristes?|pleur\w*|divorce\w*)\b/i;
export const hurts = (text: string): boolean => hurting.test(plain(text));
const comforting = /难过|抱歉|伤心|不容易|心里|很疼|陪你|陪着你/;
export const comforts = ([zh]: Line): boolean => comforting.test(zh);

const people =
  /[他她]|儿子|女儿|孩子|妈|爸|爷|奶奶|哥|姐|弟|妹|先生|太太|丈夫|妻子|\b(?:son|daughter|kids?|mum|mom|dad|husband|wife|brother|sister|fils|fille|enfants?|mari|femme|m[eè]re|p[eè]re|fr[eè]re|s[oœ]e?ur)\b/i;

/** 祝它生日快乐 is said to no son, and whoever is going to marry needs no word about those who have gone. */
const suits = ({ to, reply: [zh] }: Exchange, said: Said): boolean =>
  !(zh.includes('它') && people.test(said.text)) &&
  !(typeof to === 'string' && /走了，|去世|难过|抱歉/.test(zh) && !hurts(said.text));

/** A reply that takes up a name needs one. */
function named({ reply, isChineseName }: Exchange, said: Said): Line | undefined {
  if (!reply[0].includes('{}')) return reply;
  const name = nameIn(said);
  // Whoever says “Gareth” has told no Chinese name.
  if (!name || (isChineseName && !hasChinese(name))) return undefined;
  return reply.map((part) => part.replaceAll('{}', name)) as unknown as Line;
}

/** How sure it has to be that a reply fits: to what is told, to what is told beside a question, and to that. */
export const enough = { told: 0.4, beside: 0.6, asked: 0.4 };
/** Nobody who isn't in danger is sent to a doctor. */
const urgent = 0.5;
const isUrgent = ({ reply }: Exchange) => /\b112\b/.test(reply[1]);
/** What was said lately is said again only where nothing else fits nearly as well. */
const saidAlready = 0.2;

export const keyOfReply = ({ reply }: Exchange): string => `said:${reply[0]}`;

export type Answer = { exchange: Exchange; line: Line; said: Said; sure: number };

/** The best one; what answers the question that waits counts also beside another question. */
export function choose(
  said: Said,
  found: Found[],
  { seen }: Memory,
  least: number,
  waiting?: Question,
): Answer | undefined {
  const fitting = found.flatMap(({ exchange, sure }): Answer[] => {
    const needed = isUrgent(exchange) ? urgent : exchange.to === waiting ? enough.told : least;
    const line = sure > needed && suits(exchange, said) ? named(exchange, said) : undefined;
    const isNew = !seen.includes(keyOfReply(exchange));
    return line ? [{ exchange, line, said, sure: sure - (isNew ? 0 : saidAlready) }] : [];
  });
  return fitting.sort((a, b) => b.sure - a.sure)[0];
}

export const best = (answers: Answer[]): Answer | undefined => answers.sort((a, b) => b.sure - a.sure)[0];
