/** What a message says, as far as the teacher can follow it. */
import { hasChinese } from '@/lib/text';
import { cut, isChinese } from '@/syllabus/base/cut';
import { findChinese } from '../reading/dictionary';
import type { Line } from '../talk';
import { isNamed } from './named';
import type { Question } from './subjects';

/** 我不知道怎么写。 and 他在做饭呢 ask nothing. */
const isQuestion = (said: string): boolean => asksIt(said.replace(/[“「《][^”」》]*[”」》]/g, ''));
const asksIt = (text: string) =>
  /[？?]\s*$|吗\s*$|(?<![在还].*)呢\s*$/.test(text) ||
  (!/^[^你您]*[。！]\s*$/.test(text) &&
    /什么|谁|哪[儿里国个]|怎么|为什么|多少|几(?:[点岁个号]|$)/.test(text));

/** 我住在罗马。你去过罗马吗？ tells something and asks something; 我很好，你呢？ asks the same back. */
export function parts(message: string): { told: string; questions: string[]; asksBack: boolean } {
  const text = message.replace(
    /^(?:老师[，,]?)?(?:你好|您好|嗨|(?:老师|大家|早上|上午|下午|晚上)好)(?:[，,]?老师)?[，,。！! ]+(?=.)/,
    '',
  );
  const back = /[，。！,.! ]*(?:那)?你(?:觉得)?呢[？?]?\s*$/;
  if (back.test(text)) return { told: text.replace(back, ''), questions: [], asksBack: true };
  const sentences = text.match(/[^。！!？?]+[。！!？?]*/g) ?? [text];
  // 什么结婚？我不结婚！ wants no answer.
  const isAsked = (one: string) => isQuestion(one) && (one === sentences.at(-1) || /[你您]|中国/.test(one));
  const questions = sentences.filter(isAsked);
  if (!questions.length && !isQuestion(text)) return { told: text, questions: [], asksBack: false };
  // 我想去中国，你觉得好不好？ tells something, too.
  const toldIn = (one: string) => {
    const [, before = ''] = one.match(/^(.*我.*)，[^，]*你[^，]*$/su) ?? [];
    return !isAsked(one) ? one : before && !isQuestion(before) ? `${before}。` : '';
  };
  return {
    told: sentences.map(toldIn).join(''),
    questions: questions.length ? questions : [text],
    asksBack: false,
  };
}

/** 小明 is somebody. */
const nickname = /^[小老阿]\p{Script=Han}$/u;

/** 七点 is no name, and 大城市 no town. */
export const isOrdinary = (text: string) =>
  hasChinese(text) &&
  !nickname.test(text) &&
  !text.includes('中国') &&
  cut(text, 6).every(({ text, word }) => (isChinese(text) ? (word?.level ?? 0) > 0 : !/\p{L}/u.test(text)));

const asksForName = /叫什么|哪国|住在哪/;

/** 我不是老师 makes nobody a teacher. */
const isDenied = (text: string, { index = 0, 0: found }: RegExpMatchArray, { source }: RegExp) =>
  !/[不没]/.test(source) && /[不没][^，。！]*$/.test(text.slice(0, index) + found);

/** What the teacher says to an answer, and the word that she has caught in it. */
export function reaction({ ask, hear }: Question, text: string): { line: Line; caught: string } | undefined {
  for (const [pattern, line] of hear) {
    const found = text.match(pattern);
    if (!found || isDenied(text, found, pattern)) continue;
    const caught = (found[1] ?? found[2] ?? '').trim();
    if (line[0].includes('$1') && !isNamed(caught) && !nickname.test(caught)) continue;
    if (asksForName.test(ask[0]) && isOrdinary(caught || text)) continue;
    const [word] = caught ? findChinese(caught) : [];
    const names = [
      caught,
      ...[word?.fr, word?.en].map((meaning = '') => meaning.replace(/[,;(].*$/, '').trim() || caught),
    ];
    return { line: line.map((part, i) => part.replace('$1', names[i]!)) as unknown as Line, caught };
  }
  return undefined;
}
