/** Who does what: 我比他高 isn't 他比我高. */
import { exchanges } from './apart';
import { saidIn } from './keywords';
import { isPlain } from './plain-words';
import type { Language, Said } from './said';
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

/** The speaker, who is spoken to, and others, in the order in which a Chinese sentence names them. 你说的 belongs to what follows. */
function peopleIn(text: string): string {
  const people = text
    .replace(/其他|吉他|[我咱你您他她它]们?[^，。？！]{0,4}的/g, '')
    .replace(/咱/g, '我')
    .replace(/您/g, '你')
    .replace(/[她它]/g, '他');
  return [...new Set(people.match(/[我你他]/g))].join('');
}

/** Whether people have changed places: 我请他, 他请我. In French and English their order says little. */
export function changesRoles(answer: Said, model: Said): boolean {
  const [own, right] = [peopleIn(answer.text), peopleIn(model.text)];
  return own.length === right.length && own !== right && [...own].every((one) => right.includes(one));
}

/** Who a sentence speaks of before its verbs: I or we, you, others. “On” may be anybody. */
const subjects: Record<'fr' | 'en', [RegExp, RegExp, RegExp]> = {
  fr: [/^(?:je|j)$/, /^(?:tu)$/, /^(?:il|elle|ils|elles)$/],
  en: [/^(?:i|we)$/, /^you$/, /^(?:he|she|they)$/],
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
  const right = subjectsIn(model);
  return [...subjectsIn(answer)].some(
    ([word, subject]) => !isPlain(word, answer.language) && right.has(word) && right.get(word) !== subject,
  );
}
