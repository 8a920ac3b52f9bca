/** Puts French and English sentences into Chinese; nothing where a part of them stays unknown. */
import type { Foreign } from '../talk';
import { statement, tell } from './joined';
import { order } from './order';
import { asking, question, turned } from './question';
import { longest, read, type Text } from './words';

const isAsked = /(?:什么|谁|哪儿?)(?!都)|几(?!乎|天|年|次|分钟|个[星月小晚])|多[少大远高长久]|怎么/;
const isTold = /知道|告诉|问|说|明白/;
/** What comes of words that were read in another way than they were meant. */
const odd =
  /能不再|能还好|没能|去房子|要都|@|^谢谢.*是|^待$|是\p{Lu}\p{L}+(?:[ie]an|ese|ish|aise?|oise?|ien|ienne)$/u;

/** “Can I have the bill” is always asked. */
const asksPolitely = (said: string, words: string): boolean =>
  /^(?:tu|vous) (?:peux|pouvez|pourrais|pourriez) (?:me|nous|repeter|redire|parler|ecrire|ralentir|expliquer|corriger|traduire|attendre) /.test(
    `${words} `,
  ) ||
  (/s'il (?:te|vous) pla|\b(?:svp|stp|please)\b/i.test(said) &&
    /^(?:je|on|tu|vous) (?:peux|peut|pouvez|pourrais|pourrait|pourriez) /.test(words));

/** 你累吗？ and 有叉子吗？ have less in them than 你很累 and 有一把叉子. */
function askedFor(told: string): string {
  const simple = told.replace(/有一(?![些点起样])./, '有').replace('或者', '还是');
  return isAsked.test(simple) || told.includes('或者')
    ? `${simple}？`
    : `${simple.replace(/^([^，]{1,10}?)很(?!多)/, '$1')}吗？`;
}

/** “I want to eat noodles tomorrow” is 我明天想吃面条. */
export function sentence(message: string, language: Foreign): string | undefined {
  // “She’s called Emma” names her.
  const said = message.replace(/\b(he|she|it)['’]s called (?=\p{Lu})/giu, '$1 is called ');
  const { words, text } = read(said, language, tell);
  if (!words.length || words.length > longest || /[:;]\s/.test(said)) return undefined;
  const all = words.join(' ');
  const asks = /\?\s*$/.test(said) || asksPolitely(said, all);
  // “When I was little” asks nothing.
  const mayTell = !asking.test(all) || (!asks && /^(?:when|quand) /.test(all));
  const told = mayTell ? statement(words, text) : undefined;
  if (told && odd.test(told)) return undefined;
  // « Tu fais quoi » needs no sign to ask.
  // “You can stay with us” allows it.
  const allowed = language === 'en' ? told?.replace(/(^|，)你能/, '$1你可以') : told;
  if (told && !asks && !/^能再?给/.test(told))
    return `${allowed}${isAsked.test(told) && !isTold.test(told) ? '？' : '。'}`;
  if (told) return askedFor(told);
  const asked: Text = { ...text, asks: true, known: new Map() };
  const other = turned(words, asked);
  const turnedBack = other && statement(other, asked);
  if (turnedBack && !asks) return `${turnedBack}${isAsked.test(turnedBack) ? '？' : '。'}`;
  const answer = turnedBack ?? question(words, asked) ?? statement(words, asked);
  if (answer) return askedFor(answer);
  const wanted = asks ? undefined : order(words, asked);
  return wanted && `${wanted}。`;
}
