import { bare } from '@/lib/text';
import { factAbout } from '../facts';
import { correct, mendedLine } from '../mistakes';
import { findChinese } from '../reading/dictionary';
import { dontKnow } from '../reading/short';
import { any, type Line, type Memory, type Reply, subject, type Talk, type Topic } from '../talk';
import { lost, remarks, tellOfMyself, unknown } from './about-me';
import { ask, greeting, isSame, keyOf, open, put, questionFor, type State } from './next';
import { allQuestions, type Question, subjectOf } from './subjects';
import { tellsSomething, toneOf } from './tone';
import { aboutOnly, follow, ownPart, parts, reaction } from './understand';

export { talkOn } from './next';

const help = (hint: string): Line => [`你可以说：${hint}`, '', ''];
const never: Line = ['没关系。', 'Ce n’est pas grave.', 'Never mind.'];
const listening: Line = [
  '我是AI，我喜欢听你说。',
  'Je suis une IA, je préfère t’écouter.',
  'I’m an AI, I’d rather listen to you.',
];

/** 嗯 and 好 answer a question with 吗 and no other. */
const murmur = /^(?:嗯|啊|哦|[哈呵]+|好的?|对|是的?|行|我?(?:明白|懂|知道)了)[。！]*$/;
const noted = /^我?(?:明白|懂|知道)了/;

const questionOf = (state?: State): Question | undefined =>
  state?.asked ? allQuestions().find(({ ask }) => ask[0] === state.asked) : undefined;

/** Asks once more what wasn't answered, and shows how one could. */
const repeat = (talk: Talk, asked: Question, lines: Line[]): Reply<State> => ({
  lines: [...lines, talk.memory.last?.lines.at(-1) ?? asked.ask, help(asked.hint)],
  hint: asked.hint,
  state: { asked: asked.ask[0], again: true },
});

/** All that was told needs no asking any more. */
const answeredIn = (told: string, topics: Topic[]): string[] =>
  topics.flatMap((topic) =>
    subjectOf(topic.id)
      .questions.filter((question) => question.told?.test(told) || question.told?.test(topic.heard ?? ''))
      .map((question) => keyOf(question, topic)),
  );

const askName = '你叫什么名字？';

/** What she says to something that she hasn't asked about: a name, a country, a job. */
function unasked(told: string, topics: Topic[], { seen, name }: Memory) {
  const [first] = topics;
  const isTold = (topic: Topic) => (topic === first || topic.id === 'name') && topic.heard?.endsWith(told);
  for (const topic of told ? topics.filter(isTold) : [])
    for (const question of subjectOf(topic.id).questions) {
      const isKnown = question.ask[0] === askName ? name : seen.includes(keyOf(question, topic));
      if (isKnown || !question.told?.test(told)) continue;
      const found = reaction(question, aboutOnly(topic, told));
      if (found) return { ...found, question };
    }
  return undefined;
}

/** 她叫Lily: from then on she has a name. */
const nameIn = (told: string) => told.match(/(?<!我)[叫是]\s*(\p{Lu}[\p{Script=Latin} -]{1,15})/u)?.[1];

/** Her own answer to what the learner has just told. */
const ownOf = (topic: Topic | undefined, told: string, asked?: Question): Line | undefined =>
  asked?.own && (!topic || subjectOf(topic.id).questions.includes(asked))
    ? asked.own
    : topic && subjectOf(topic.id).questions.find((one) => one.own && one.told?.test(told))?.own;

function respond(talk: Talk, said: string, state?: State): Reply<State> | undefined {
  const { told, question, before: questions, asksBack } = parts(said);
  const asked = questionOf(state);
  const before = talk.memory.topics ?? [];

  const remark = !question && remarks.find(([pattern]) => pattern.test(told))?.[1];
  if (remark && /？$/.test(remark[0])) return { lines: [remark], state: {} };
  if (asked && murmur.test(told) && (noted.test(told) || !/吗|怎么样|不/.test(asked.ask[0])))
    return repeat(talk, asked, []);

  const heard = asked && told ? reaction(asked, before[0] ? ownPart(before[0], told) : told) : undefined;
  const hasMore = (topic: Topic) => {
    const { memory } = talk;
    return !!questionFor(topic, { ...memory, seen: [...memory.seen, ...answeredIn(told, [topic])] }, told);
  };
  const [first, ...others] = told ? follow(told, before, hasMore, asked) : before;
  const isNewName = first?.thing && first.thing !== '猫' && !first.name && nameIn(first.heard ?? told);
  const topics = first ? [isNewName ? { ...first, name: isNewName } : first, ...others] : [];
  const changes = !!first && (!before[0] || !isSame(first, before[0]));
  const other = heard ? undefined : unasked(told, topics, talk.memory);
  const line = remark || (heard?.line ?? other?.line);
  const name = (heard ? asked : other?.question)?.ask[0] === askName ? (heard ?? other)!.caught : undefined;

  const isClear = !!line || changes || !!asked?.told?.test(told) || tellsSomething(told, asked);
  if (asked && told && !isClear && !question && !asksBack && !state?.again)
    return findChinese(told)[0]?.fr && told.length > 1 ? undefined : repeat(talk, asked, [any(lost, talk)]);

  const seen = [
    ...answeredIn(told, topics.slice(0, 1 + others.length)),
    ...(asked && told && before[0] ? [keyOf(asked, before[0])] : []),
  ];
  const memory = { ...talk.memory, topics, seen: [...talk.memory.seen, ...seen], ...(name && { name }) };
  const now: Talk = { ...talk, memory };

  const lines: Line[] = [];
  if (line) lines.push(line);
  else if (told && !question) lines.push(...(isClear || !state?.again ? toneOf(told, talk) : [never]));
  if (asksBack) lines.push(ownOf(topics[0], told, asked) ?? listening);
  const finish = (reply: Reply<State>): Reply<State> => ({
    ...reply,
    topics: reply.topics ?? topics,
    seen: [...seen, ...(reply.seen ?? [])],
    name,
  });
  if (question) {
    const { line: own = factAbout(question) ?? any(unknown, talk), back } = tellOfMyself(question, memory);
    for (const one of questions) {
      const { line: first } = tellOfMyself(one, memory);
      if (first) lines.push(first);
    }
    lines.push(own);
    if (own[0].endsWith('？')) return finish({ lines, state: { asked: back?.question.ask[0] } });
    // What she is asked, she likes to know of others, too.
    if (
      back &&
      !memory.seen.includes(keyOf(back.question, back.topic)) &&
      back.question.level <= memory.level
    ) {
      const reply = put(back.question, back.topic, now, lines);
      return finish({ ...reply, lines: [...lines, ['你呢？', 'Et toi ?', 'And you?']] });
    }
    // The question before still waits.
    if (asked && !told && !state?.again)
      return finish({
        lines: [...lines, talk.memory.last?.lines.at(-1) ?? asked.ask],
        hint: asked.hint,
        state: { ...state, again: true },
      });
  }
  if (lines.at(-1)?.[0].endsWith('？') && !question) return finish({ lines, state: {} });
  return finish(ask(now, lines, told));
}

/** Whoever says after her what she has just put into Chinese. */
const likeThat: Line = ['对，就这样说。', 'Oui, c’est ça.', 'Yes, that’s it.'];

/** Mends what was said before she goes on with it. */
function answer(talk: Talk, state?: State): Reply<State> | undefined {
  const { last } = talk.memory;
  const shown = last?.lines[0]?.[0].match(/^中文(?:可以)?说：(.+)（/)?.[1];
  const isRepeated = !!shown && bare(shown) === bare(talk.heard.zh);
  if (isRepeated && last!.lines.length > 1)
    return { lines: [likeThat, last!.lines.at(-1)!], hint: last!.hint, state };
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
    const question = subjectOf(greeting).questions[0]!;
    const topic: Topic = { id: greeting };
    return seen.slice(-10).includes(keyOf(question, topic))
      ? ask(talk, [line])
      : put(question, topic, talk, [line]);
  },
  hear,
});

/** What learners call the things to talk about. */
const topics: [RegExp, string][] = [
  [/吃|菜|美食/, 'food'],
  [/旅[行游]|中国/, 'china'],
  [/天气|季节/, 'weather'],
  [/家/, 'family'],
  [/学习|学校/, 'study'],
  [/工作/, 'work'],
  [/运动|足球|篮球/, 'sport'],
  [/音乐|歌/, 'music'],
  [/电影/, 'film'],
  [/书/, 'book'],
  [/中文|汉语|汉字/, 'chinese'],
  [/爱好|兴趣/, 'hobby'],
  [/周末/, 'weekend'],
  [/节日|春节/, 'festival'],
];
const names = topics.map(([name]) => name.source).join('|');

/** 我们聊聊天气吧 */
export const chosen = subject<State>({
  asked: new RegExp(`^(?:我们|我想|来|想)*(?:聊|谈|说说).{0,3}(?:${names})`),
  open(talk) {
    const [, id] = topics.find(([name]) => name.test(talk.heard.zh))!;
    return open(id, talk, [['好！', 'D’accord !', 'All right!']]);
  },
  hear,
});
