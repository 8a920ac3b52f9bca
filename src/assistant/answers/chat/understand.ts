/** What a message says, as far as the teacher can follow it. */
import { hasChinese } from '@/lib/text';
import { cut, isChinese } from '@/syllabus/base/cut';
import type { Line } from '../talk';
import { isNamed } from './named';
import { type Question, questions } from './questions';

/** 我不知道怎么写。 and 他在做饭呢 ask nothing. */
const isQuestion = (text: string) =>
  /[？?]\s*$|吗\s*$|(?<![在还].*)呢\s*$/.test(text) ||
  (!/^[^你您]*[。！]\s*$/.test(text) &&
    /什么|谁|哪[儿里国个]|怎么|为什么|多少|几(?:[点岁个号]|$)/.test(text));

/** 我住在罗马。你去过罗马吗？ tells something and asks something; 我很好，你呢？ asks the same back. */
export function parts(message: string) {
  const text = message.replace(/^(?:老师[，,]?)?(?:你好|您好|嗨)(?:[，,]?老师)?[，,。！! ]+(?=.)/, '');
  const back = /[，。！,.! ]*(?:那)?你呢[？?]?\s*$/;
  if (back.test(text)) return { told: text.replace(back, ''), question: '', asksBack: true };
  if (!isQuestion(text)) return { told: text, question: '', asksBack: false };
  const sentences = text.match(/[^。！!？?]+[。！!？?]*/g) ?? [text];
  const question = sentences.findLast(isQuestion) ?? text;
  return { told: sentences.filter((one) => !isQuestion(one)).join(''), question, asksBack: false };
}

/** What the teacher says to an answer, and the word that she has caught in it. */
type Reaction = { line: Line; caught: string; word: string; next?: string };
function reaction({ hear }: Question, text: string): Reaction | undefined {
  for (const [pattern, line, next] of hear) {
    const found = text.match(pattern);
    if (!found) continue;
    const caught = (found[1] ?? found[2] ?? '').trim();
    if (line[0].includes('$1') && !isNamed(caught)) continue;
    return {
      line: line.map((part) => part.replace('$1', caught)) as unknown as Line,
      caught,
      word: found[0],
      next,
    };
  }
  return undefined;
}

/** 七点 is no name, and 大城市 no town. */
const isOrdinary = (text: string) =>
  hasChinese(text) &&
  !text.includes('中国') &&
  cut(text, 6).every(({ text, word }) => (isChinese(text) ? (word?.level ?? 0) > 0 : !/\p{L}/u.test(text)));

export type Understood = {
  line?: Line;
  /** What to ask now. */
  next?: string;
  /** The question that the message answers. */
  about?: Question;
  /** Something that was brought up and is worth a question of its own. */
  raised?: Question;
  /** All questions that need no asking any more. */
  known: Question[];
  name?: string;
};

const anywhere = /^(?:喜欢|会|有|是|想|做|能|爱|因为|好|听|.{0,4}(?:小时|分钟))$/;
const thingsIn = (text: string) =>
  cut(text, 6).flatMap(({ text: one, word }) =>
    one.length > 1 && /[名动]/.test(word?.classes ?? '') && !anywhere.test(one) ? one : [],
  );

/** Whether a message names things, and none that the question is about. */
function isElsewhere(told: string, { ask, hint, about }: Question): boolean {
  const things = thingsIn(told);
  const asked = thingsIn(ask[0] + hint);
  return things.length > 0 && !about?.test(told) && !things.some((thing) => asked.includes(thing));
}

/** Somebody may answer what was asked, or talk about something else. */
export function understand(told: string, asked: Question | undefined): Understood {
  const topics = questions.filter(({ about }) => about?.test(told));
  const other = topics.find((topic) => topic !== asked);
  const named = asked && /^(?:name|country|city)$/.test(asked.id);
  const fits = asked && !(named && isOrdinary(told)) ? reaction(asked, told) : undefined;
  // Whoever tells of something else isn't heard as if it answered, for a word that anything holds.
  const strays = !!other && !asked?.about?.test(told);
  const answered =
    fits && anywhere.test(fits.word) && (strays || isElsewhere(told, asked!)) ? undefined : fits;
  const about = answered || !other ? asked : other;
  const heard = answered ?? (other && reaction(other, told));
  return {
    line: heard?.line,
    next: heard?.next,
    about,
    raised: heard ? undefined : other,
    known: [...new Set([...topics, ...(about ? [about] : [])])].filter((one) => heard || one !== other),
    name: about?.id === 'name' ? heard?.caught : undefined,
  };
}
