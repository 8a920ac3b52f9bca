/**
 * Finds points of grammar in the texts of lessons by the pattern that learners are shown: « verbe + 了 + objet ». Chinese stands
 * for itself, the French names of parts for words of their class, and any other French for whatever stands between them. A
 * pattern that begins or ends with such another word can't be found: « verbe + résultat ».
 */
import { cut, isChinese, type Piece } from '@/syllabus/base/cut';
import { surnames } from '@/syllabus/base/lexicon';

const word = (classes: string) => `[^:;]+:[^;]*[${classes}][^;]*;`;
const anything = '(?:[^:;]+:[^;]+;)*?';
/** 不, 也 and 都 may stand before any verb. */
const adverbs = `(?:${word('副')})*?`;
const thing = `(?:${word('名代数量形的姓')})*?${word('名代')}${adverbs}`;
const clauseEnds = '(?=[^:;]+:;|$)';

const parts: Record<string, string> = {
  verbe: adverbs + word('动'),
  adjectif: word('形'),
  nombre: word('数'),
  phrase: anything,
  '，': '，:;',
  spécificatif: word('量'),
  description: `${word('名代形')}(?:的:[^;]+;)?`,
};
for (const name of 'heure minutes mois durée quantité'.split(' ')) parts[name] = word('数');
for (const name of 'nom sujet objet personne lieu chose moment boisson véhicule direction A B'.split(' '))
  parts[name] = thing;

/** However it was cut: 点半 is 点 and 半. */
const literal = (text: string) => `${[...text].join('(?::[^;]*;)?')}:[^;]*;`;

const pieces = /\p{Script=Han}+|\p{Script=Latin}+|[…，]/gu;
const partsOf = (term: string) =>
  (term.match(pieces) ?? [])
    .map((one) => (isChinese(one) ? literal(one) : (parts[one] ?? anything)))
    .join('');
const isVague = (term: string) =>
  (term.match(/\p{Script=Latin}+/gu) ?? []).some((one) => !parts[one]) && !/\p{Script=Han}/u.test(term);

/** « 真 + adjectif, 太 + adjectif + 了 » are two, while « 年, 天 ou 岁 » is one part of a pattern. */
function formOf(pattern: string): string | undefined {
  const terms = pattern.split(/ \+ |(?<=，)/);
  // Before a word of its own, any subject will do, and much may stand between.
  const subject = /\p{Script=Han}/u.test(pattern) ? terms[0]!.match(/^(sujet|phrase)/)?.[0] : undefined;
  const own = [terms[0]!.slice(subject?.length ?? 0), ...terms.slice(1)].filter(Boolean);
  if (isVague(own[0]!) || isVague(own.at(-1)!)) return undefined;
  const form = own.map((term) => `(?:${term.split('/').map(partsOf).join('|')})`).join('');
  if (!form.replaceAll(anything, '').replace(/[(?:)|，;]/g, '')) return undefined;
  return subject === 'phrase' && /\p{Script=Han}[？]?$/u.test(pattern) ? form + clauseEnds : form;
}

/** Tells where a pattern stands in a text, as places in the text that `tagged` makes of it. */
export function finder(pattern: string): (text: string) => [start: number, end: number][] {
  const lists = pattern.replace(/[^\s,]+(?:, [^\s,]+)* ou [^\s,]+/g, (list) => list.replace(/, | ou /g, '/'));
  const forms = lists.split(', ').flatMap((one) => formOf(one) ?? []);
  if (!forms.length) return () => [];
  const all = new RegExp(`(?<=^|;)(?:${forms.join('|')})`, 'g');
  return (text) => [...text.matchAll(all)].map(({ 0: { length }, index }) => [index, index + length]);
}

/** Phrases like 下雨 stand without a class in the official list. */
function classesOf({ text, word }: Piece): string {
  if (!isChinese(text)) return '';
  if (surnames.has(text)) return '姓';
  // As verbs, these are rare.
  if ('着了得地的'.includes(text)) return '助';
  return word?.classes.replace(/（.*?）/g, '') || (word ? '动' : '名');
}

/** Each word with its classes, and signs without: 我:代;喝:动;茶:名;。:; */
export const tagged = (source: string, level: number) =>
  cut(source, level)
    .map((piece) => `${piece.text}:${classesOf(piece)};`)
    .join('');
