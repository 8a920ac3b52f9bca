import { correct, mendedLine } from '../mistakes';
import { findChinese } from '../reading/dictionary';
import { dontKnow } from '../reading/short';
import { any, type Line, type Reply, subject, type Talk } from '../talk';
import { aboutMe, remarks, unknown } from './about-me';
import { echo } from './echo';
import { type Question, questions } from './questions';

/** The question that was asked: `again` for the second time, or `more` to know more about the answer to it. */
type State = { id: string; again?: boolean; more?: boolean };

const first = 'mood';
const idOf = ({ id }: Question) => `chat:${id}`;
const find = (id: string) => questions.find((question) => question.id === id);

/** The question that follows, or the next one of the learner's level that hasn't come up for the longest time. */
function nextQuestion({ memory }: Talk, after?: Question): Question {
  const seenAt = (question: Question) => memory.seen.lastIndexOf(idOf(question));
  // How somebody is, one asks when they come.
  const fits = ({ id, level }: Question) => id !== first && level <= memory.level;
  const isNew = (question: Question) =>
    fits(question) && seenAt(question) < 0 && !(question.id === 'name' && memory.name);
  const last = memory.seen.findLast((id) => id.startsWith('chat:'))?.slice('chat:'.length);
  let following = find((after ?? find(last ?? ''))?.next ?? 'name');
  for (let i = 0; i < questions.length && following; i++) {
    if (isNew(following)) return following;
    following = find(following.next ?? first);
  }
  const suitable = questions.filter((one) => fits(one) && one.id !== after?.id && one.id !== 'name');
  return suitable.sort((a, b) => seenAt(a) - seenAt(b))[0]!;
}

const put = (question: Question, lines: Line[]): Reply<State> => ({
  lines: [...lines, question.ask],
  hint: question.hint,
  state: { id: question.id },
  seen: [idOf(question)],
});

export const ask = (talk: Talk, after?: Question, lines: Line[] = []): Reply<State> =>
  put(nextQuestion(talk, after), lines);

/** Back to the talk after something else; whoever hasn't talked yet is asked something light. */
export const talkOn = (talk: Talk): Reply<State> =>
  talk.memory.seen.some((id) => id.startsWith('chat:')) ? ask(talk) : put(find('food')!, []);

/** What the teacher says to an answer, where she can follow it. */
function reaction({ hear }: Question, text: string): { line: Line; caught: string } | undefined {
  for (const [pattern, line] of hear) {
    const found = text.match(pattern);
    if (!found) continue;
    const caught = (found[1] ?? found[2] ?? '').trim();
    return { line: line.map((part) => part.replace('$1', caught)) as unknown as Line, caught };
  }
  return undefined;
}

const isQuestion = (text: string) =>
  /[？?]\s*$|[吗呢]\s*$/.test(text) || /什么|谁|哪[儿里国个]|怎么|为什么|多少|几[点岁个号]/.test(text);

/** The answer, and what is asked back: 我很好，你呢？ */
function parts(text: string) {
  const back = /[，。！,.! ]*(?:那)?你呢[？?]?\s*$/;
  return { said: text.replace(back, ''), asksBack: back.test(text) };
}

const lost: Line[] = [
  ['这个我还听不懂。', 'Ça, je ne le comprends pas encore.', 'I can’t follow that yet.'],
  ['对不起，我没听懂。', 'Désolée, je n’ai pas compris.', 'Sorry, I didn’t understand.'],
];

const goOn: Line = ['没关系。', 'Ce n’est pas grave.', 'Never mind.'];

function answerQuestion(talk: Talk, said: string, asked?: Question): Reply<State> {
  const [, line, question] = aboutMe.find(([pattern]) => pattern.test(said)) ?? [];
  if (!line) return ask(talk, asked, [any(unknown, talk)]);
  // A question in return is enough.
  if (question !== undefined)
    return { lines: [line], state: question ? { id: question } : { id: asked?.id ?? first, more: true } };
  return ask(talk, asked, [line]);
}

/** 嗯 and 好 answer a question with 吗 and no other. */
const murmur = /^(?:嗯|啊|哦|哈+|好的?|对|是的?|行)[。！]*$/;

function answer(talk: Talk, state?: State): Reply<State> {
  const asked = state && find(state.id);
  const { said: heard, asksBack } = parts(talk.heard.zh);
  const mended = correct(heard);
  const said = mended?.text ?? heard;
  const correction = mended ? [mendedLine(mended)] : [];
  const why = mended?.why;

  if (!asksBack && isQuestion(said)) {
    const reply = answerQuestion(talk, said, asked);
    return { ...reply, lines: [...correction, ...reply.lines], why };
  }
  const remark = remarks.find(([pattern]) => pattern.test(said))?.[1];
  if (remark) return ask(talk, asked, [remark]);
  if (asked && murmur.test(said) && !/吗/.test(asked.ask[0]) && !state.more)
    return { ...put(asked, []), lines: [asked.ask, [`你可以说：${asked.hint}`, '', '']] };

  // Somebody may answer what was asked, or talk about something else.
  const topics = questions.filter(({ about }) => about?.test(said));
  const other = topics.find(({ id }) => id !== asked?.id);
  const answered = asked && !state.more ? reaction(asked, said) : undefined;
  const follows = !!answered || (!!asked && !state.more && !other);
  const understood = answered ?? (other && reaction(other, said));
  const about = follows ? asked! : (other ?? asked);
  const line = understood ? understood.line : echo(said, talk.dice);
  const name = about?.id === 'name' && understood ? understood.caught : undefined;

  if (!line && asked && said && !asksBack && !state.more && !state.again) {
    const help: Line = [`你可以说：${asked.hint}`, '', ''];
    return {
      lines: [...correction, any(lost, talk), help],
      hint: asked.hint,
      state: { id: asked.id, again: true },
      why,
    };
  }

  const own = asksBack ? [(about ?? questions[0]!).own] : [];
  const unclear = !said || line || state?.more ? [] : [state?.again ? goOn : any(lost, talk)];
  const lines = [...correction, ...(line ? [line] : unclear), ...own];
  const seen = [...new Set([...topics, ...(about ? [about] : [])])]
    .filter((one) => one !== other || understood)
    .map(idOf);
  if (!own.length && line && /？$/.test(line[0]))
    return { lines, state: { id: about!.id, more: true }, seen, name, why };

  const memory = { ...talk.memory, seen: [...talk.memory.seen, ...seen], ...(name && { name }) };
  // What somebody brings up is worth a question of its own.
  const isNew = other && !understood && !memory.seen.includes(idOf(other)) && other.level <= memory.level;
  const reply = isNew ? put(other, lines) : ask({ ...talk, memory }, about, lines);
  return { ...reply, seen: [...seen, ...reply.seen!], name, why };
}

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
  [/周末|爱好/, 'sunday'],
  [/节日|春节/, 'festival'],
];

/** 我们聊聊天气吧 */
export const chosen = subject<State>({
  asked:
    /^(?:我们|我想|来|想)*(?:聊|谈|说说).{0,3}(?:吃|菜|美食|旅[行游]|天气|家|工作|学习|运动|音乐|歌|电影|周末|爱好|节日|中国)/,
  open({ heard }) {
    const [, id] = topics.find(([name]) => name.test(heard.zh)) ?? [];
    return put(find(id ?? 'food')!, [['好！', 'D’accord !', 'All right!']]);
  },
  hear: (talk, state) => hear(talk, state),
});

const greetings: Line[] = [
  ['你好！', 'Bonjour !', 'Hello!'],
  ['你好，很高兴见到你！', 'Bonjour, contente de te voir !', 'Hello, nice to see you!'],
  ['嗨，你来了！', 'Salut, te voilà !', 'Hi, there you are!'],
];

/** A single word, like 猫, that answers nothing: its card is more use than a puzzled face. */
export const isLoneWord = ({ heard: { zh }, memory: { pending } }: Talk) =>
  !pending && !murmur.test(zh) && zh.length <= 4 && !!findChinese(zh)[0]?.fr;

const hear = (talk: Talk, state: State) =>
  talk.heard.zh && !dontKnow.test(talk.heard.zh) ? answer(talk, state) : undefined;

export const chat = subject<State>({ open: (talk) => answer(talk), hear });

/** 你好 alone opens a talk anew. */
export const hello = subject<State>({
  asked:
    /^(?:你好|您好|嗨|哈喽|早上好|晚上好|下午好|大家好|好久不见|老师好|老师，?你好|你好，?老师)(?:啊|呀)?[！。!~～]*$/,
  open(talk) {
    const { name, seen } = talk.memory;
    const line: Line = name
      ? [`${name}，你好！`, `Bonjour, ${name} !`, `Hello, ${name}!`]
      : any(greetings, talk);
    const mood = find(first)!;
    return seen.slice(-10).includes(idOf(mood)) ? ask(talk, undefined, [line]) : put(mood, [line]);
  },
  hear,
});
