/** What the teacher says to something that was told or asked, before she goes on. */
import { bare, hasChinese } from '@/lib/text';
import { factAbout, isPersonal, knowledge } from '../facts';
import { correct, mendedLine } from '../mistakes';
import { findChinese } from '../reading/dictionary';
import { any, type Line, type Memory, type Reply, type Talk, type Topic } from '../talk';
import { heardToo, lost, neverAsked, remarks, tellOfMyself, unknown } from './about-me';
import { subjectNamed } from './named-subjects';
import { ask, askName, askOn, gone, keyOf, put, questionFor, type State } from './next';
import { allQuestions, type Question, subjectOf } from './subjects';
import { tellsSomething, toneOf } from './tone';
import { aboutOnly, follow, isOfPeople, isSame, ownPart, topicsIn } from './topics';
import { parts, reaction } from './understand';

const help = (hint: string): Line => [`你可以说：${hint}`, '', ''];
const never: Line = ['没关系。', 'Ce n’est pas grave.', 'Never mind.'];
const youToo: Line = ['你呢？', 'Et toi ?', 'And you?'];
const listening: Line = [
  '我是AI，我喜欢听你说。',
  'Je suis une IA, je préfère t’écouter.',
  'I’m an AI, I’d rather listen to you.',
];

/** 嗯 and 好 answer a question with 吗 and no other. */
const murmur = /^(?:嗯|啊|哦|[哈呵]+|好的?|对|是的?|行|我?(?:明白|懂|知道)了)[。！]*$/;
const noted = /^我?(?:明白|懂|知道)了/;
export const isMurmur = (told: string): boolean => murmur.test(told);
const answersNothing = (told: string, { ask: [question] }: Question) =>
  isMurmur(told) && (noted.test(told) || !/吗|怎么样|不/.test(question));

const asks = ([zh]: Line) => zh.endsWith('？');
const questionOf = (state?: State): Question | undefined =>
  state?.asked ? allQuestions().find(({ ask }) => ask[0] === state.asked) : undefined;

/** Her question still waits, and isn't put again. */
const waitFor = ({ ask, hint }: Question, lines: Line[]): Reply<State> => ({
  lines,
  hint,
  state: { asked: ask[0], again: true },
});

/** All that was told needs no asking any more. */
const answeredIn = (told: string, topics: Topic[]): string[] =>
  topics.flatMap((topic) =>
    subjectOf(topic.id)
      .questions.filter((question) => question.told?.test(told) || question.told?.test(topic.heard ?? ''))
      .map((question) => keyOf(question, topic)),
  );

/** What she says to something that she hasn't asked about: a name, a country, a job. */
function unasked(told: string, topics: Topic[], { seen, name }: Memory) {
  const isTold = (topic: Topic) =>
    !!told && (topic === topics[0] || topic.id === 'name') && topic.heard?.endsWith(told);
  for (const topic of topics.filter(isTold))
    for (const question of subjectOf(topic.id).questions) {
      const isKnown = question.ask[0] === askName ? name : seen.includes(keyOf(question, topic));
      const found = !isKnown && question.told?.test(told) && reaction(question, aboutOnly(topic, told));
      if (found) return { ...found, question };
    }
  return undefined;
}

/** 她叫Lily: from then on she has a name. */
function withName(topic: Topic): Topic {
  const { heard = '', thing = '' } = topic;
  const own = heard.slice(heard.lastIndexOf(thing) >>> 0);
  const name = own.match(
    new RegExp(
      `^(?:${thing}|(?:${thing}|[^叫]*[，。！][他她])(?:的名字)?叫)\\s*(\\p{Lu}[\\p{Script=Latin} -]{1,15})`,
      'u',
    ),
  )?.[1];
  return name && !topic.name && isOfPeople(topic) ? { ...topic, name } : topic;
}

/** Whether it tells what one could ask about a topic. */
const isAbout = (told: string, topic?: Topic) =>
  !!topic && subjectOf(topic.id).questions.some((question) => question.told?.test(told));

/** What was understood: what the talk is about now, what one says to it, and all that is known from then on. */
function listen({ memory }: Talk, told: string, asked?: Question) {
  const before = memory.topics ?? [];
  const [was] = before;
  const hasMore = (topic: Topic) =>
    !!questionFor(topic, { ...memory, seen: [...memory.seen, ...answeredIn(told, [topic])] }, told);
  const [now, ...others] = told ? follow(told, before, hasMore, asked) : before;
  const answer = asked && told ? reaction(asked, was ? ownPart(was, told) : told) : undefined;
  // « Chicago » alone tells where somebody lives, too.
  const place =
    now?.id === 'home' && !now.thing && /住在哪/.test(asked?.ask[0] ?? '')
      ? answer?.caught || told
      : undefined;
  const topics = now
    ? [withName(place ? { ...now, thing: place.replace(/[。！.! ]+$/, '') } : now), ...others]
    : [];

  const heard = answer ? { ...answer, question: asked! } : unasked(told, topics, memory);
  const changes = !!now && !(was && isSame(now, was));
  return {
    topics,
    line: heard?.line,
    name: heard?.question.ask[0] === askName ? heard.caught : undefined,
    isClear: !!heard || changes || isAbout(told, now) || tellsSomething(told, asked),
    seen: [
      ...answeredIn(told, topics),
      // 我奶奶会一点儿 answers for her what was asked about somebody else.
      ...(asked && told && was
        ? [was, ...topics.filter((topic) => isOfPeople(topic) && topic.heard?.endsWith(told))].map((topic) =>
            keyOf(asked, topic),
          )
        : []),
    ],
  };
}

/** More than who somebody is, or how. */
const tellsMuch = (told: string) =>
  told.length > 5 && tellsSomething(told) && !/^(?:我叫|我是)[^，。！]+[。！]*$/.test(told);

/** Her own answer to what the learner has just told. */
function ownAnswer([topic]: Topic[], told: string, asked?: Question): Line {
  const questions = topic ? subjectOf(topic.id).questions : [];
  const same = asked?.own && (!topic || questions.includes(asked)) ? asked : undefined;
  return (same ?? questions.find(({ own, told: known }) => own && known?.test(told)))?.own ?? listening;
}

const pairsIn = (question: string): string[] =>
  [...question.replace(/[你您吗呢？?]|喜欢|觉得|什么/gu, ' ')]
    .map((sign, i, all) => sign + (all[i + 1] ?? ' '))
    .filter((pair) => !pair.includes(' '));
const withoutBack = (line: Line) =>
  line.map((part) => part.replace(/ ?(?:你呢？|Et toi ?\?|And you\?)$/, '')) as unknown as Line;

/** 龙很重要，对不对？ */
const tells = /[^，。！]{3,}[，,](?:对不对|对吗|是吗|是不是|是真的吗|真的吗)[？?]*$/;

/** What a question to her is about, if it wasn't talked about yet. */
function topicNamed(question: string, { topics = [] }: Memory): Topic | undefined {
  const id = /^[^，。]*你/.test(question) ? subjectNamed(question) : undefined;
  return id && !topics.some((one) => one.id === id && one.turns) ? { id } : undefined;
}

/** Answers what the learner has asked; `waiting` is her own question, which wasn't answered. */
function answerQuestions(
  talk: Talk,
  questions: string[],
  told: string,
  lines: Line[],
  waiting?: Question,
): Reply<State> {
  const { memory } = talk;
  const answers = questions.map((question) => {
    const fact = isPersonal(question) ? undefined : (factAbout(question) ?? knowledge(question, talk));
    const isOnOthers = /^(?!.*[你您我]).*中国/.test(question);
    const own = fact || isOnOthers ? { line: fact } : tellOfMyself(question, memory);
    return { ...own, line: own.line ?? factAbout(question) ?? (tells.test(question) ? heardToo : undefined) };
  });
  const known = answers.flatMap(({ line }) => (line ? [line] : []));
  const { back } = answers.at(-1)!;
  const line = known.at(-1) ?? (isPersonal(questions.at(-1)!) ? neverAsked : any(unknown, talk));
  // What she has said already may be answer enough.
  const all = [...new Set([...lines, ...(known.length || !lines.length ? [...known, line] : [])])];
  // 我喝咖啡。你喝咖啡吗？ needs no 你呢？
  const isTold = !!told && pairsIn(questions.at(-1)!).some((pair) => told.includes(pair));
  if (isTold && line[0].endsWith('你呢？'))
    return askOn(talk, [...all.slice(0, -1), withoutBack(line)], told, true);
  if (asks(line)) return { lines: all, state: { asked: back?.question.ask[0] } };
  // What she is asked, she likes to know of others, too.
  const isNew =
    back && back.question.level <= memory.level && !memory.seen.includes(keyOf(back.question, back.topic));
  if (isNew && !isTold) return { ...put(back.question, back.topic, talk), lines: [...all, youToo] };
  // 我们聊聊别的吧，你喜欢旅行吗？ leads to that.
  const [current] = memory.topics ?? [];
  const asked: Topic | undefined = topicNamed(questions.at(-1)!, memory);
  const next =
    asked &&
    (/聊|别的/.test(told + questions[0]) || !current || !questionFor(current, memory, told)) &&
    questionFor(asked, memory);
  if (next) return put(next, asked, talk, all);
  return waiting ? waitFor(waiting, all) : askOn(talk, all, told, known.length > 0);
}

/** Nobody hears twice how sorry she is. */
const toldOnce = ([zh]: Line) => `said:${zh}`;
const isMourned = (topic: Topic) => isOfPeople(topic) || topic.id === 'pet';

/** More than anybody tells in a talk. */
const keptInMind = 2000;

function respond(talk: Talk, said: string, state?: State): Reply<State> | undefined {
  const { told, questions, asksBack } = parts(said);
  const asked = questionOf(state);
  const onlyTells = !questions.length && !asksBack;

  const isNew = ([zh]: Line) => !talk.memory.last?.lines.some(([one]) => one === zh);
  const found = questions.length ? undefined : remarks.find(([pattern]) => pattern.test(told))?.[1];
  const remark = found && isNew(found) && !talk.memory.seen.includes(toldOnce(found)) ? found : undefined;
  const dead = /死了|去世|过世/.test(told)
    ? [...topicsIn(told), ...(talk.memory.topics ?? [])].find(isMourned)
    : undefined;
  if (remark && asks(remark))
    return { lines: [remark], state: {}, seen: [toldOnce(remark), ...(dead ? [gone(dead)] : [])] };
  if (asked && answersNothing(told, asked)) return ask(talk);

  const isShort = !!asked?.as && !!told && !asked.told?.test(told);
  const { topics, name, isClear, seen, ...heard } = listen(talk, isShort ? asked!.as + told : told, asked);
  // A single word that answers nothing is left to whoever explains words.
  if (asked && told && !isClear && onlyTells && !state?.again)
    return findChinese(told)[0]?.fr && told.length > 1
      ? undefined
      : waitFor(asked, [any(lost, talk), help(asked.hint)]);

  const line = remark ?? heard.line;
  const tone = () => (isClear || !state?.again ? toneOf(told, talk) : [never]);
  const lines = line ? [line] : told && !questions.length ? tone() : [];
  if (asksBack) lines.push(ownAnswer(topics, told, asked));

  const everTold = `${talk.memory.told ?? ''}${told}\n`.slice(-keptInMind);
  const memory = {
    ...talk.memory,
    topics,
    seen: [...talk.memory.seen, ...seen],
    told: everTold,
    ...(name && { name }),
  };
  const now: Talk = { ...talk, memory };
  const reply = questions.length
    ? answerQuestions(now, questions, told, lines, told || state?.again ? undefined : asked)
    : line && asks(lines.at(-1)!)
      ? // A question of her own is enough.
        { lines, state: {} }
      : ask(now, lines, told, !asked && !line && tellsMuch(told));
  return {
    ...reply,
    topics: reply.topics ?? topics,
    seen: [...seen, ...(reply.seen ?? [])],
    name,
    told: everTold,
  };
}

/** Whoever says after her what she has just put into Chinese. */
const likeThat: Line = ['对，就这样说。', 'Oui, c’est ça.', 'Yes, that’s it.'];

/** Mends what was said before she goes on with it. */
export function answer(talk: Talk, state?: State): Reply<State> | undefined {
  const { last } = talk.memory;
  const shown = last?.lines[0]?.[0].match(/^中文(?:可以)?说：(.+)（/)?.[1];
  if (shown && last!.lines.length > 1 && bare(shown) === bare(talk.heard.zh))
    return { lines: [likeThat, last!.lines.at(-1)!], hint: last!.hint, state };
  // What she has put into Chinese herself needs no mending.
  const { zh, text, fromPinyin } = talk.heard;
  const mended = fromPinyin || hasChinese(text) ? correct(zh) : undefined;
  const reply = respond(talk, mended?.text ?? zh, state);
  return mended && reply ? { ...reply, lines: [mendedLine(mended), ...reply.lines], why: mended.why } : reply;
}
