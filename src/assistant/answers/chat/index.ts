import { findChinese } from '../reading/dictionary';
import { dontKnow } from '../reading/short';
import { any, type Line, subject, type Talk, type Topic } from '../talk';
import { anyName, subjectNamed } from './named-subjects';
import { ask, greeting, keyOf, open, put, type State } from './next';
import { answer, isMurmur } from './respond';
import { subjectOf } from './subjects';

export { talkOn } from './next';

/** 不会 answers 她会说中文吗？ and says elsewhere that one is lost. */
const isLost = (said: string, { asked = '' }: State) =>
  dontKnow.test(said) && !(/^不会/.test(said) && asked.includes('会'));

const hear = (talk: Talk, state: State) =>
  talk.heard.zh && !isLost(talk.heard.zh, state) ? answer(talk, state) : undefined;

export const chat = subject<State>({ open: (talk) => answer(talk) ?? ask(talk), hear });

/** A single word, like 猫, that answers nothing: its card is more use than a puzzled face. */
export const isLoneWord = ({ heard: { zh } }: Talk) =>
  !isMurmur(zh) && zh.length <= 4 && !!findChinese(zh)[0]?.fr;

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
    const question = subjectOf(greeting).questions[0]!;
    const topic: Topic = { id: greeting };
    return seen.slice(-10).includes(keyOf(question, topic))
      ? ask(talk, [line])
      : put(question, topic, talk, [line]);
  },
  hear,
});

/** 我们聊聊天气吧 */
export const chosen = subject<State>({
  asked: new RegExp(`^(?:我们|我想|来|想)*(?:聊|谈|说说).{0,3}(?:${anyName})`),
  open(talk) {
    return open(subjectNamed(talk.heard.zh)!, talk, [['好！', 'D’accord !', 'All right!']]);
  },
  hear,
});
