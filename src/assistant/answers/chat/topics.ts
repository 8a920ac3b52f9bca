/** What a message is about, and what the talk goes on with. */
import { cut } from '@/syllabus/base/cut';
import type { Topic } from '../talk';
import { type Question, subjectOf, subjects } from './subjects';
import { reaction } from './understand';

/** 运动 after 游泳 is the same topic, and one sister isn't the other. */
export const isSame = (a: Topic, b: Topic): boolean =>
  a.id === b.id && (!a.thing || !b.thing || a.thing === b.thing);

/** Whether it is about people, each of whom is a topic. */
export const isOfPeople = ({ id }: Topic): boolean => subjectOf(id).things.size > 0;

/** A name, a day or that something has happened says least about what somebody would like to talk about. */
const slight = new Set(['name', 'event', 'weekend', 'day']);
const isSlight = ({ id }: Topic) => slight.has(id);

const others =
  '(?:[男女]?朋友|同事|同学|邻居|室友|父母|妈妈?|爸爸?|哥哥?|姐姐?|弟弟?|妹妹?|儿子|女儿|孙子|孙女|丈夫|老公|太太|妻子|老婆|爷爷|奶奶|外婆|姥姥|外公|姥爷|爱人|孩子)';
const subjectsOfClauses = new RegExp(
  `(?<![和跟给]我?们?的?)(?:[他她它]们?|(?<=^|[，。！？])\\p{Lu}\\p{Script=Latin}+|(?:我们?的?)?${others})|我们?`,
  'gu',
);
/** Whose a thing is that comes up there: 我哥哥结婚了，他有一个女儿 tells nothing of the learner's own. */
const isLearners = (before: string): boolean =>
  /^我们?$/.test(before.match(subjectsOfClauses)?.at(-1) ?? '我');

/** Somebody else's wedding is worth a talk, too. */
const anybodys = new Set(['name', 'wedding']);
function isOwn(id: string, text: string, { index, 0: found }: RegExpExecArray): boolean {
  const before = text.slice(0, index);
  if (/不是$/.test(before)) return false;
  if (anybodys.has(id)) return true;
  if (isOfPeople({ id })) return !found.startsWith('有') || isLearners(before);
  return isLearners(
    id === 'pet' || id === 'children' ? before + found.replace(/[^我].*/u, '') : before + found,
  );
}

/** Everything that a text speaks about, what comes first in it at the front. */
export const topicsIn = (text: string): Topic[] =>
  subjects()
    .flatMap(({ id, about }) =>
      [...text.matchAll(about)]
        .filter((found) => isOwn(id, text, found))
        .map(({ index, 1: one, 2: other }) => ({
          at: index,
          topic: { id, thing: one ?? other, heard: text } as Topic,
        })),
    )
    .sort((a, b) => Number(isSlight(a.topic)) - Number(isSlight(b.topic)) || a.at - b.at)
    .map(({ topic }) => topic)
    .filter((one, i, all) => all.findIndex((other) => isSame(one, other)) === i);

/** 我是法国人，我丈夫是中国人 tells where two people are from. */
export function ownPart(topic: Topic, told: string): string {
  if (isOfPeople(topic)) return told;
  const clauses = told.match(/[^，。！]+[，。！ ]*/g) ?? [];
  const isOfPerson = (clause: string) => topicsIn(clause).some(isOfPeople);
  return clauses.filter((one) => !isOfPerson(one)).join('') || told;
}

/** What a message says about a topic, without what it tells of others. */
export function aboutOnly(topic: Topic, told: string): string {
  const sentences = told.match(/[^。！!]+[。！! ]*/g) ?? [];
  return ownPart(
    topic,
    sentences.filter((one) => topicsIn(one).some((it) => isSame(it, topic))).join('') || told,
  );
}

/** Somebody else is spoken of, until the learner says 我 again. */
const isOfOthers = (text: string, topic: Topic) =>
  (isOfPeople(topic) || topic.id === 'pet' || topic.id === 'children') &&
  !/(?:^|[，。！])(?:那|可是|但是|因为|所以|今天|明天|昨天|周末)?我(?!的?(?:妈|爸|哥|姐|弟|妹|儿子|女儿)|们的?孩子)/.test(
    text,
  );

/** Whoever is asked 你做什么菜？ and says 我做饺子 has answered, whatever else that brings up. */
function repeatsVerb({ ask: [question] }: Question, told: string): boolean {
  const verbs = cut(question, 6).filter(({ word }) => word?.classes.startsWith('动'));
  const clauses = told
    .split(/[，。！、]/)
    .map((one) => one.replace(/^(?:我们?|你们?|[他她它]们?|[很不没有还也都会])+/, ''));
  return verbs.some(({ text }) => clauses.some((clause) => clause.startsWith(text)));
}

/** 男朋友 holds 朋友. */
const endOf = ({ at, thing }: { at: number; thing: string }) => at + thing.length;

/** Who 他 or 她 is, when somebody was only mentioned: 我跟我的邻居一起跑步。他很快。 */
function meantBy(told: string, [current, ...others]: Topic[]): Topic[] {
  const pet = /^它/.test(told) && others.find(({ id }) => id === 'pet');
  // « Elle a trois ans » may be said of a dog.
  if (current?.id === 'pet') return [];
  if (pet) return [{ ...pet, heard: told }];
  // 我和我男朋友住。他是护士。
  const before = told.match(/^(.*[。！])[他她](?!们)/su)?.[1];
  if ((!before && !/^[他她](?!们)/.test(told)) || !current || isOfPeople(current)) return [];
  const people = subjects().flatMap(({ id, things }) => [...things.keys()].map((thing) => ({ id, thing })));
  for (const { heard = '' } of before ? [{ heard: before }] : [current, ...others]) {
    const [last] = people
      .map((one) => ({ ...one, at: heard.lastIndexOf(one.thing) }))
      .filter(({ at }) => at >= 0 && !/[他她]们?有[^，。！]*$/.test(heard.slice(0, at)))
      .sort((one, other) => endOf(other) - endOf(one) || other.thing.length - one.thing.length);
    if (last) return [{ id: last.id, thing: last.thing, heard: before ? told : heard.slice(last.at) + told }];
  }
  return [];
}

/** 我和我儿子住。他十二岁。 was said about the home, and tells of the son. */
function toldBefore(person: string, topics: Topic[]): string {
  const { heard = '' } = topics.find((topic) => topic.heard?.includes(person)) ?? {};
  return heard.slice(heard.lastIndexOf(person) >>> 0);
}

/** What the talk is about after a message: its topic first, and then what else was mentioned, the latest first. */
export function follow(
  told: string,
  before: Topic[],
  hasMore: (topic: Topic) => boolean,
  asked?: Question,
): Topic[] {
  // 我没有孩子: then that's no topic any more.
  const topics = before.filter(({ id }) => !subjectOf(id).none?.test(told));
  const [current] = topics;
  const named = [...meantBy(told, topics), ...topicsIn(told)].map((one): Topic => {
    const known = topics.find((topic) => isSame(topic, one));
    const heard = known || !isOfPeople(one) ? one.heard : toldBefore(one.thing!, topics) + one.heard;
    return { ...known, ...one, heard, thing: one.thing ?? known?.thing };
  });
  const others = named.filter((one) => !current || !isSame(one, current));
  if (!current) return others;

  const last = told.match(/[^。！!]+[。！! ]*$/)?.[0] ?? told;
  const isLatest = (one: Topic) => topicsIn(last).some((topic) => isSame(topic, one));
  const isAnswer =
    !!asked &&
    !asked.follow &&
    (!!reaction(asked, last) || !!asked.told?.test(last) || repeatsVerb(asked, last));
  const stays = isAnswer || isOfOthers(last, current);
  const fresh = others.filter((one) => !one.turns && hasMore(one));
  const person = meantBy(told, topics)[0];
  const leads = person
    ? fresh.find((one) => isSame(one, person))
    : stays
      ? undefined
      : (/^它/.test(last) && fresh.find(({ id }) => id === 'pet')) ||
        (fresh.find(isLatest) ?? fresh[0] ?? others.find(isLatest));
  const first = leads ?? { ...current, heard: `${current.heard ?? ''}${told}`.slice(-200) };
  // What others like needs no question to the learner.
  const mentioned = isOfOthers(last, current)
    ? others.filter((one) => isOfPeople(one) || one.id === 'children')
    : others;
  const rest = [...mentioned, ...topics].filter((one) => !isSame(one, first));
  return [first, ...rest.filter((one, i) => rest.findIndex((other) => isSame(one, other)) === i)];
}
