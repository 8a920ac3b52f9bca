/** Who does what: 我比他高 isn't 他比我高. */
import { exchanges } from './apart';
import { saidIn } from './keywords';
import { isPlain } from './plain-words';
import { type Language, type Said, wordsOf } from './said';
import { stemOf } from './stems';

/** The two sides of a comparison. */
const compared: Record<Language, RegExp> = {
  zh: /^(.*?)比(.*)/,
  fr: /^(.*?(?:plus|moins|aussi|autant|meilleure?s?|mieux|pire)(?: .*?)?) qu(?:e |’)(.*)/,
  en: /^(.*?) than (.*)/,
};

/** Whether a comparison is turned round. */
export function changesSides(answer: Said, given: Said[], keywords: string[]): boolean {
  const sidesOf = ({ text, language }: Said) => text.match(compared[language])?.slice(1) ?? [text];
  const [own, model] = [sidesOf(answer), sidesOf(given[1]!)];
  if (own.length < 2 || model.length < 2) return false;
  const says = (side = '') => saidIn({ ...answer, text: side });
  const isOnly = (keyword: string, here?: string, there?: string) =>
    says(here)(keyword) && !says(there)(keyword);
  const first = (one: Said): Said => ({ ...one, text: sidesOf(one)[0]! });
  const hasMoved = (from: 0 | 1, to: 0 | 1) =>
    keywords.some(
      (keyword) => isOnly(keyword, model[from], model[to]) && isOnly(keyword, own[to], own[from]),
    );
  return (hasMoved(0, 1) && hasMoved(1, 0)) || exchanges(first(answer), given.map(first));
}

const personOf = (text: string) =>
  text
    .replace(/咱/g, '我')
    .replace(/您/g, '你')
    .replace(/[她它]/g, '他');

/** The speaker, who is spoken to, and others, in the order in which a Chinese sentence names them. 你说的 belongs to what follows. */
function peopleIn(text: string): string {
  const people = personOf(text.replace(/其他|吉他|[我咱你您他她它]们?[^，。？！]{0,4}的/g, ''));
  return [...new Set(people.match(/[我你他]/g))].join('');
}

/** Whether people have changed places: 我请他, 他请我. In French and English their order says little. */
export function changesRoles(answer: Said, model: Said): boolean {
  const [own, right] = [peopleIn(answer.text), peopleIn(model.text)];
  return own.length === right.length && own !== right && [...own].every((one) => right.includes(one));
}

const ownersIn = ({ text }: Said) =>
  (text.match(/[我你您他她它咱]们?的(?=\p{Script=Han})/gu) ?? []).map((owner) => personOf(owner)[0]);

/** Mine or ours, yours, and those of others. */
const possessives: Record<'fr' | 'en', RegExp[]> = {
  fr: [
    /\b(?:mon|ma|mes|notre|nos) ([a-z]+)/g,
    /\b(?:ton|ta|tes|votre|vos) ([a-z]+)/g,
    /\b(?:son|sa|ses|leurs?) ([a-z]+)/g,
  ],
  en: [/\b(?:my|our) ([a-z]+)/g, /\byour ([a-z]+)/g, /\b(?:his|her|its|their) ([a-z]+)/g],
};

/** To whom each thing belongs. */
function owned({ text, language }: Said): Map<string, number> {
  if (language === 'zh') return new Map();
  const all = possessives[language].flatMap((words, owner) =>
    Array.from(text.matchAll(words), ([, thing = '']) => [stemOf(thing, language), owner] as const),
  );
  return new Map(all);
}

/** Whether something belongs to somebody else: 你的手机, 我的手机. */
export function changesOwners(answer: Said, model: Said): boolean {
  const [own, right] = [ownersIn(answer), ownersIn(model)];
  if (own.length && right.length) return !own.some((one) => right.includes(one));
  const things = owned(model);
  return [...owned(answer)].some(([thing, owner]) => things.has(thing) && things.get(thing) !== owner);
}

/** Who a sentence speaks of before its verbs: I or we, you, others. “On” may be anybody. */
const subjects: Record<'fr' | 'en', [RegExp, RegExp, RegExp]> = {
  fr: [/^(?:je|j)$/, /^(?:tu)$/, /^(?:il|elle|ils|elles)$/],
  en: [/^(?:i|we)$/, /^you$/, /^(?:he|she|they)$/],
};

const stemsIn = (one: Said) => {
  const { language } = one;
  return new Set(language === 'zh' ? [] : wordsOf(one).map((word) => stemOf(word, language)));
};

/** Whom each verb or thing of a sentence follows. */
function subjectsIn({ text, language }: Said): Map<string, number> {
  const found = new Map<string, number>();
  if (language === 'zh') return found;
  for (const clause of text.split(/[.,;:!?]| (?:et|mais|car|donc|que|qui|and|but|so|because|that|who) /)) {
    let subject = -1;
    for (const word of clause.match(/[a-z]+/g) ?? []) {
      const own = subjects[language].findIndex((one) => one.test(word));
      // Of “he asks if you…”, the first counts.
      if (own >= 0 && subject < 0) subject = own;
      else if (subject >= 0) found.set(stemOf(word, language), subject);
    }
  }
  return found;
}

/** Whether somebody else does what the model says: “je suis fatigué, monte” isn’t « tu es fatigué, je monte ». */
export function changesSubjects(answer: Said, model: Said): boolean {
  const [own, right] = [subjectsIn(answer), subjectsIn(model)];
  const tells = (word: string) => !isPlain(word, answer.language);
  const isOthers = ([word, subject]: [string, number]) =>
    tells(word) && right.has(word) && right.get(word) !== subject;
  if ([...own].some(isOthers)) return true;
  /** Whether the speaker does what others do in the other sentence: “je mange” for “grand-mère mange”. */
  const takes = (from: Map<string, number>, to: Map<string, number>, there: Said) =>
    [...from].some(
      ([word, subject]) => subject === 0 && tells(word) && !to.has(word) && stemsIn(there).has(word),
    );
  return takes(own, right, model) && takes(right, own, answer);
}
