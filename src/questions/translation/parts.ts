/** What belongs together in a sentence: 爸爸做饭，妈妈看书 isn’t 妈妈做饭，爸爸看书, and 我比他高 isn’t 他比我高. */
import { denies } from './denial';
import { isLight } from './light-words';
import type { Language, Said } from './said';
import { ownStem, rootOf } from './synonyms';

/** Its words, or each two signs of Chinese that stand side by side. */
type Part = string[];

const clauseEnds = /[，。！？；：,.!?;:“”«»]+|\b(?:et|mais|and|but)\b/;
const comparisons: Record<Language, RegExp> = {
  zh: /比|没有|不如/,
  fr: /\b(?:que |qu’)/,
  en: /\bthan\b| as (?!.* as )/,
};

const person = /^(?:i|me|we|us|you|je|moi|nous|tu|toi|vous|here|ici|out)$/;
/** Stands among the words of a part that says something else in another place: what is denied, and what is compared. */
const fixed = '≠';

const wordsIn = (text: string, language: Language): Part =>
  language === 'zh'
    ? [...text.replace(/\P{Script=Han}/gu, '')].map((sign, i, all) => sign + (all[i + 1] ?? ''))
    : (text.match(/[a-z]+/g) ?? [])
        .filter((word) => person.test(word) || !isLight(word, language))
        .map((word) => rootOf(ownStem(word, language), language));

const clausesOf = ({ text, language }: Said): Part[] =>
  text
    .split(clauseEnds)
    .map((clause) => [...wordsIn(clause, language), ...(denies({ text: clause, language }) ? [fixed] : [])]);

const sidesOf = ({ text, language }: Said): Part[] => {
  const [one = '', other, ...more] = text.split(comparisons[language]);
  return other === undefined || more.length
    ? []
    : [[...wordsIn(one, language), fixed], wordsIn(other, language)];
};

/** Whether two parts have exchanged some of their words. Clauses as a whole may follow one another in any order. */
function mixes(own: Part[], right: Part[]): boolean {
  const isOnly = (word: string, all: Part[]) => all.filter((part) => part.includes(word)).length === 1;
  const common = (a: Part, b: Part) =>
    a.filter((word) => b.includes(word) && isOnly(word, own) && isOnly(word, right));
  return own.some((a, i) =>
    own.slice(i + 1).some((b) =>
      right.some((c, j) =>
        right.slice(j + 1).some((d) => {
          const stay = [common(a, c), common(b, d)];
          const moved = [common(a, d), common(b, c)];
          const haveAll = (parts: Part[]) => parts.every((words) => words.length);
          return haveAll(stay)
            ? haveAll(moved) || moved.flat().includes(fixed)
            : haveAll(moved) && stay.flat().includes(fixed);
        }),
      ),
    ),
  );
}

export const mixesParts = (answer: Said, model: Said): boolean =>
  [clausesOf, sidesOf].some((partsOf) => mixes(partsOf(answer), partsOf(model)));
