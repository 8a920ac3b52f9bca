/** Which question comes next: the one place that decides it. */
import type { Line, Memory, Reply, Talk, Topic } from '../talk';
import { isNamed } from './named';
import { type Question, subjectOf, subjects } from './subjects';
import { isSame } from './topics';
import { isOrdinary } from './understand';

/** The question that waits for its answer, `again` for the second time; none after one about the answer itself. */
export type State = { asked?: string; again?: boolean };

export const greeting = 'mood';
export const askName = '你叫什么名字？';
/** Whoever hasn't talked yet is asked something light. */
const light = 'food';
/** With these one gets to know somebody, and needs no word to come to them. */
const acquainting = new Set(['mood', 'name', 'home', 'family', 'anything']);
const everyday = new Set(['food', 'drink', 'day', 'weather', 'shopping', 'study', 'music']);
/** Nobody wants to hear more about one thing. */
const enough = 5;

/** What was asked about one sister wasn't asked about the other; all else is asked once. */
export const keyOf = ({ ask }: Question, { thing }: Topic): string =>
  `chat:${ask[0].replace('$1', thing ?? '')}`;

/** Somebody who has died. */
export const gone = ({ id, thing }: Topic): string => `gone:${id} ${thing}`;

/** How the teacher speaks of what a topic is about: 你妹妹, or by the name that she has heard. */
function thingOf({ id, thing, name }: Topic): Line | undefined {
  const known = subjectOf(id).things.get(thing ?? '');
  return known && name ? [name, name, name] : known;
}

/** Puts in what the learner has told: whom it is about, and for `[home/你那儿]` the town where they live. */
const townOf = ({ thing = '' }: Topic) =>
  thing.match(/^\p{Script=Latin}[\p{Script=Latin} -]+/u)?.[0] ??
  (isNamed(thing) || (thing && !isOrdinary(thing)) ? thing : undefined);
const fill = (line: Line, topic: Topic, { topics = [] }: Memory): Line => {
  const thing = thingOf(topic);
  return line.map((part, i) =>
    part
      .replace('$1', () => thing?.[i] ?? topic.thing ?? '')
      .replace(
        /\[(\w+)\/(.+?)\]/,
        (_, id, otherwise) => topics.filter((one) => one.id === id && one.thing).map(townOf)[0] ?? otherwise,
      ),
  ) as unknown as Line;
};

/** What one can still ask about a topic, in its order; first what the last words lead to. */
export function questionFor(
  topic: Topic,
  { seen, level, name, topics = [], told: everTold = '' }: Memory,
  told = '',
): Question | undefined {
  if ((topic.turns ?? 0) >= enough || seen.includes(gone(topic))) return undefined;
  // Nobody at HSK 4 wants to be asked about breakfast.
  const lowest = everyday.has(topic.id) ? Math.min(2, level - 2) : 1;
  // Whoever has talked about a brother isn’t asked whether there is one.
  const mentioned = topics.flatMap(({ thing }) => thing ?? []).join('、');
  const open = subjectOf(topic.id).questions.filter(
    (question) =>
      question.level <= level &&
      question.level >= lowest &&
      !seen.includes(keyOf(question, topic)) &&
      !(name && question.ask[0] === askName) &&
      !(topic.thing === undefined && question.told?.test(mentioned)) &&
      !question.ever?.test(everTold) &&
      !question.unless?.test(topic.heard ?? '') &&
      (!question.for || question.for.test(topic.thing ?? '')),
  );
  return (
    open.find(({ after }) => after?.test(told)) ??
    open.find(({ after }) => !after || after.test(topic.heard ?? ''))
  );
}

const ways: Line[] = [
  ['说说$1吧。', 'Parlons un peu de cela : $1.', 'Let’s talk about $1.'],
  ['那说说$1吧。', 'Et maintenant : $1.', 'So tell me about $1.'],
];
/** In the middle of a talk. */
const toKnow: Line = ['我想多认识你。', 'J’aimerais mieux te connaître.', 'I’d like to know you better.'];
const wayBack: Line = ['你刚才说到$1。', 'Tu as évoqué $1.', 'You mentioned $1.'];

/** Once something was talked about, and not only who somebody is. */
const isLate = ({ topics = [] }: Memory) => topics.some(({ turns = 0 }) => turns > 1);

export const comesBack = ({ lines }: Reply): boolean => lines.some(([zh]) => zh.startsWith('你刚才说到'));

/** A word that leads to another topic, so that nobody wonders how it came up. */
function leadTo(topic: Topic, isBack: boolean, { memory }: Talk): Line[] {
  const { named } = subjectOf(topic.id);
  if (topic.id === 'name' && isLate(memory)) return [toKnow];
  if (!named || (!isBack && acquainting.has(topic.id))) return [];
  const name = fill(named, topic, memory);
  const way = isBack ? wayBack : ways[memory.seen.length % ways.length]!;
  return [way.map((part, i) => part.replace('$1', name[i]!)) as unknown as Line];
}

/** Puts a question, and has its topic in front of the others. */
export function put(question: Question, topic: Topic, talk: Talk, lines: Line[] = []): Reply<State> {
  const topics = talk.memory.topics ?? [];
  const now: Topic = { ...topic, turns: (topic.turns ?? 0) + 1 };
  return {
    lines: [...lines, fill(question.ask, topic, talk.memory)],
    hint: question.hint,
    state: { asked: question.ask[0] },
    seen: [keyOf(question, topic)],
    topics: [now, ...topics.filter((one) => !isSame(one, topic))],
  };
}

/** What was mentioned and never talked about. */
function leftOpen(talk: Talk, lines: Line[], told: string): Reply<State> | undefined {
  for (const topic of talk.memory.topics?.slice(1) ?? []) {
    const question = (topic.turns ?? 0) < 2 && questionFor(topic, talk.memory, topic.heard);
    const way = topic.heard === told ? [] : leadTo(topic, true, talk);
    if (question) return put(question, topic, talk, [...lines, ...way]);
  }
  return undefined;
}

/** Something new, what lies near at first; but one likes to know whom one talks to. */
function startNew(talk: Talk, lines: Line[]): Reply<State> | undefined {
  const { name, topics = [], told = '' } = talk.memory;
  const isKnown = (id: string) => topics.some((topic) => topic.id === id);
  const next = topics[0] && (name || isKnown('name')) ? subjectOf(topics[0].id).next : 'name';
  for (const { id, mentioned, none } of [subjectOf(next), ...subjects()]) {
    if (mentioned || id === greeting || isKnown(id) || none?.test(told)) continue;
    const question = questionFor({ id }, talk.memory);
    if (question && !question.after)
      return put(question, { id }, talk, [...lines, ...leadTo({ id }, false, talk)]);
  }
  return undefined;
}

/** So little tells nothing that one could ask more about. */
const little = 5;
/** What comes up in about twenty turns: questions that fit anything may come again in the next talk. */
const oneTalk = 60;
/** After such news nobody wants to hear of something else. */
const strongNews = /哭|死|去世|过世|离婚|分手|结婚了|怀孕|住院|出生了|考上|找到工作/;

/** Stays with what was just said: by a question of its topic, or by one that fits anything. */
function stay(
  talk: Talk,
  lines: Line[],
  told: string,
  answers?: 'known' | 'unknown',
): Reply<State> | undefined {
  const { memory } = talk;
  const [current] = memory.topics ?? [];
  const more = current && questionFor(current, memory, told);
  if (more) return put(more, current, talk, lines);
  if (!current || !isLate(memory)) return undefined;
  const id = answers === 'known' ? 'answered' : !answers && told.length > little ? 'further' : undefined;
  const lately = { ...memory, seen: memory.seen.slice(-oneTalk) };
  const further = id && questionFor({ id, heard: told }, lately, told);
  if (further) return put(further, current, talk, lines);
  return lines.length && (answers || strongNews.test(told)) ? { lines, state: {} } : undefined;
}

/** After her answer to a question she doesn't come back to something else. */
export const askOn = (talk: Talk, lines: Line[], told: string, isKnown: boolean): Reply<State> =>
  stay(talk, lines, told, isKnown ? 'known' : 'unknown') ?? ask(talk, lines, told);

/** Stays with the topic while there is something to ask, then comes back to what was told before, and then goes on. */
export function ask(talk: Talk, lines: Line[] = [], told = '', isUnasked = false): Reply<State> {
  const more = stay(talk, lines, told);
  if (more) return more;
  // Whoever begins with something that no subject knows has something to tell.
  const anything: Topic = { id: 'anything', heard: told };
  const further = isUnasked && !talk.memory.topics?.length && questionFor(anything, talk.memory, told);
  if (further) return put(further, anything, talk, lines);
  return leftOpen(talk, lines, told) ?? startNew(talk, lines) ?? askAgain(talk, lines);
}

/** When all has been asked, what was asked longest ago comes again. */
function askAgain(talk: Talk, lines: Line[]): Reply<State> {
  const { seen, level } = talk.memory;
  const [first] = subjects()
    .filter(({ id, mentioned }) => !acquainting.has(id) && !mentioned)
    .flatMap(({ id, questions }) =>
      questions
        .filter((one) => !one.after && one.level <= level)
        .map((question) => ({ question, topic: { id } })),
    )
    .sort(
      (a, b) => seen.lastIndexOf(keyOf(a.question, a.topic)) - seen.lastIndexOf(keyOf(b.question, b.topic)),
    );
  return put(first!.question, first!.topic, talk, lines);
}

/** Opens a topic that somebody has asked for. */
export function open(id: string, talk: Talk, lines: Line[]): Reply<State> {
  const topic: Topic = { id };
  return put(questionFor(topic, talk.memory) ?? subjectOf(id).questions[0]!, topic, talk, lines);
}

/** Back to the talk after something else. */
export function talkOn(talk: Talk): Reply<State> {
  const [current] = talk.memory.topics ?? [];
  if (!current) return open(light, talk, []);
  return ask(talk, questionFor(current, talk.memory) ? leadTo(current, true, talk) : []);
}
