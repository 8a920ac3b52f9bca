import { correct, mendedLine } from '../mistakes';
import { findChinese } from '../reading/dictionary';
import { dontKnow } from '../reading/short';
import { any, type Line, type Reply, subject, type Talk } from '../talk';
import { lost, remarks, tellOfMyself, unknown } from './about-me';
import { askFurther, tellsSomething } from './further';
import { ask, find, greetingQuestion, idOf, put, type State } from './next';
import type { Question } from './questions';
import { parts, understand } from './understand';

export { talkOn } from './next';

/** Nothing that could have a mistake in it is said back. */
const understood: Line[] = [
  ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.'],
  ['嗯，我明白。', 'Oui, je comprends.', 'Yes, I understand.'],
  ['哦，这样啊。', 'Ah, c’est donc ça.', 'Oh, is that so.'],
];
const never: Line = ['没关系。', 'Ce n’est pas grave.', 'Never mind.'];
const help = (hint: string): Line => [`你可以说：${hint}`, '', ''];

/** 嗯 and 好 answer a question with 吗 and no other. */
const murmur = /^(?:嗯|啊|哦|[哈呵]+|好的?|对|是的?|行|我?(?:明白|懂|知道)了)[。！]*$/;
const noted = /^我?(?:明白|懂|知道)了/;

/** A single word that answers nothing is left to whoever explains words. */
const puzzled = (talk: Talk, asked: Question, told: string): Reply<State> | undefined =>
  findChinese(told)[0]?.fr
    ? undefined
    : {
        lines: [any(lost, talk), asked.ask, help(asked.hint)],
        hint: asked.hint,
        state: { id: asked.id, again: true },
      };

const byTheWay = ['对了，', ' Au fait :', ' By the way:'];

/** Says so when the next question has nothing to do with what was told. */
function changeSubject(reply: Reply<State>, isAbrupt: boolean): Reply<State> {
  const said = reply.lines.at(-2);
  if (!isAbrupt || !said) return reply;
  const leading = said.map((part, i) => part + byTheWay[i]) as unknown as Line;
  return { ...reply, lines: [...reply.lines.slice(0, -2), leading, reply.lines.at(-1)!] };
}

function respond(talk: Talk, said: string, state?: State): Reply<State> | undefined {
  const last = find(state?.id);
  /** What still waits for its answer; after a question about the answer anything goes. */
  const { told, question, asksBack } = parts(said);
  // Whoever says 但是 goes on with what was said before.
  const asked = state?.more || /^(?:但是|可是|不过|还有)/.test(told) ? undefined : last;

  const remark = !question && remarks.find(([pattern]) => pattern.test(told))?.[1];
  if (remark)
    return remark[0].endsWith('？')
      ? { lines: [remark], state: { id: greetingQuestion, more: true } }
      : ask(talk, last, [remark]);
  if (asked && murmur.test(told) && (noted.test(told) || !/吗|怎么样/.test(asked.ask[0])))
    return { ...put(asked), lines: [asked.ask, help(asked.hint)] };

  const { line, next: named, about = last, raised, known, name } = understand(told, asked);
  const tells = !line && tellsSomething(told);
  if (asked && told && !line && !tells && !raised && !question && !asksBack && !state?.again)
    return puzzled(talk, asked, told);

  const lines: Line[] = [];
  if (line) lines.push(line);
  else if (told && !question)
    lines.push(
      state?.more || raised || tells ? any(understood, talk) : state?.again ? never : any(lost, talk),
    );
  if (asksBack) lines.push((about ?? find(greetingQuestion)!).own);
  const [reply = any(unknown, talk), next] = question ? tellOfMyself(question, talk.memory) : [];
  if (question) lines.push(reply);
  const more =
    !question &&
    !named &&
    !line?.[0].endsWith('？') &&
    tellsSomething(told) &&
    askFurther(told, talk.memory, !!line);
  if (more) lines.push(more);

  const seen = known.map(idOf);
  // A question of her own is enough.
  if (lines.at(-1)?.[0].endsWith('？')) {
    const waits = next ? { id: next } : { id: about?.id ?? greetingQuestion, more: true };
    return { lines, state: waits, seen: more ? [...seen, more[0]] : seen, name };
  }
  const follows = find(named);
  if (follows && !question) return { ...put(follows, lines), seen: [...seen, idOf(follows)], name };
  const memory = { ...talk.memory, seen: [...talk.memory.seen, ...seen], ...(name && { name }) };
  const isNew = raised && !memory.seen.includes(idOf(raised)) && raised.level <= memory.level;
  const following = isNew
    ? put(raised, lines)
    : changeSubject(ask({ ...talk, memory }, about, lines), !line && tells);
  return { ...following, seen: [...seen, ...following.seen!], name };
}

/** Mends what was said before she goes on with it. */
function answer(talk: Talk, state?: State): Reply<State> | undefined {
  const mended = correct(talk.heard.zh);
  const reply = respond(talk, mended?.text ?? talk.heard.zh, state);
  return mended && reply ? { ...reply, lines: [mendedLine(mended), ...reply.lines], why: mended.why } : reply;
}

const hear = (talk: Talk, state: State) =>
  talk.heard.zh && !dontKnow.test(talk.heard.zh) ? answer(talk, state) : undefined;

export const chat = subject<State>({ open: (talk) => answer(talk) ?? ask(talk), hear });

/** A single word, like 猫, that answers nothing: its card is more use than a puzzled face. */
export const isLoneWord = ({ heard: { zh } }: Talk) =>
  !murmur.test(zh) && zh.length <= 4 && !!findChinese(zh)[0]?.fr;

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
    const question = find(greetingQuestion)!;
    return seen.slice(-10).includes(idOf(question)) ? ask(talk, undefined, [line]) : put(question, [line]);
  },
  hear,
});

/** What learners call the things to talk about. */
const topics: [RegExp, string][] = [
  [/吃|菜|美食/, 'food'],
  [/旅[行游]|中国/, 'china'],
  [/天气|季节/, 'weather'],
  [/家/, 'family'],
  [/工作|学习|学校/, 'work'],
  [/运动|足球|篮球/, 'sport'],
  [/音乐|歌/, 'music'],
  [/电影/, 'film'],
  [/中文|汉语|汉字/, 'chinese'],
  [/爱好|兴趣/, 'hobby'],
  [/周末/, 'sunday'],
  [/节日|春节/, 'festival'],
];
const names = topics.map(([name]) => name.source).join('|');

/** 我们聊聊天气吧 */
export const chosen = subject<State>({
  asked: new RegExp(`^(?:我们|我想|来|想)*(?:聊|谈|说说).{0,3}(?:${names})`),
  open({ heard }) {
    const [, id] = topics.find(([name]) => name.test(heard.zh))!;
    return put(find(id)!, [['好！', 'D’accord !', 'All right!']]);
  },
  hear,
});
