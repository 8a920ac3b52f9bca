/** Who does what: 我比他高 isn't 他比我高. */
import { exchanges } from './apart';
import { hasKeyword } from './keywords';
import type { Language, Said } from './said';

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
  const isOnly = (keyword: string, here = '', there = '') =>
    hasKeyword(here, keyword) && !hasKeyword(there, keyword);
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
