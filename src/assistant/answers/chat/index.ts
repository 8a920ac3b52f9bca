import { hasChinese } from '@/lib/text';
import { placeOf } from '../likeness';
import { correct, mendedLine } from '../mistakes';
import { findChinese } from '../reading/dictionary';
import { dontKnow, foreignDontKnow } from '../reading/short';
import { any, type Line, type Reply, subject, type Talk } from '../talk';
import { askName, opener, waitingFor } from './next';
import { respond, type State } from './respond';
import { saidIn } from './said';
import { questionNamed } from './talks';

/** Puts a question, after some words. */
const put = (question: Line, lines: Line[] = []): Reply<State> => ({
  ...waitingFor(question),
  lines: [...lines, question],
});

/** Mends what was said before she goes on with it. */
function answer(talk: Talk, state?: State): Reply<State> {
  const { heard } = talk;
  const mended = heard.zh && (heard.fromPinyin || hasChinese(heard.text)) ? correct(heard.zh) : undefined;
  const said = saidIn(mended?.text ?? heard.text, talk.language);
  const reply = respond(talk, said, state, { isMended: !!mended });
  return mended ? { ...reply, lines: [mendedLine(mended), ...reply.lines], why: mended.why } : reply;
}

/** Whoever doesn't follow gets the question explained. */
const isLost = ({ heard: { zh, text } }: Talk) =>
  zh
    ? dontKnow.test(zh) && !/知道|不会|忘|记得/.test(zh)
    : foreignDontKnow.test(text) && !/know|sais|idea|idée/i.test(text);

const hear = (talk: Talk, state: State) => (isLost(talk) ? undefined : answer(talk, state));
export const chat = subject<State>({ open: (talk) => answer(talk), hear });

/** A single word, like 猫, that answers nothing: its card is more use than a puzzled face. */
export const isLoneWord = ({ heard: { zh } }: Talk) =>
  zh.length > 1 && zh.length <= 4 && !!findChinese(zh)[0]?.fr;

const greetings: Line[] = [
  ['你好！', 'Bonjour !', 'Hello!'],
  ['你好，很高兴见到你！', 'Bonjour, contente de te voir !', 'Hello, nice to see you!'],
  ['嗨，你来了！', 'Salut, te voilà !', 'Hi, there you are!'],
];

/** 你好 alone opens a talk anew. */
export const hello = subject<State>({
  asked:
    /^(?:你好|您好|嗨|哈喽|早上好|晚上好|下午好|大家好|好久不见|老师好|老师，?你好|你好，?老师)(?:啊|呀)?[！。!~～]*$/,
  open(talk) {
    const { name, seen } = talk.memory;
    const line: Line = name
      ? [`${name}，你好！`, `Bonjour, ${name} !`, `Hello, ${name}!`]
      : any(greetings, talk);
    const { ask } = questionNamed(name ? '你今天怎么样？' : askName)!;
    return seen.slice(-10).includes(`chat:${ask[0]}`) ? talkOn(talk, [line]) : put(ask, [line]);
  },
  hear,
});

/** 我们聊聊天气吧 */
export const chosen = subject<State>({
  asked: /^(?:我们|我想|来|想)*(?:聊|谈|说说)[聊谈]?(?!天[儿吧。！]|别的).{1,6}[吧。！]*$/,
  open: (talk) => talkOn(talk, [['好！', 'D’accord !', 'All right!']]),
  hear,
});

/** Back to the talk after something else, or on to what was named. */
export function talkOn(talk: Talk, lines: Line[] = []): Reply<State> {
  const { zh, text } = talk.heard;
  return put(opener(talk.memory, placeOf(zh || text, zh ? 'zh' : talk.language)), lines);
}
