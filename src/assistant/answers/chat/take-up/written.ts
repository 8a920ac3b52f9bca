/** What was written for the words of a clause. */
import { markedWords } from '../../mistakes/kinds';
import type { Line } from '../../talk';
import { rarity } from '../find';
import { type About, type Clause, feels, leadsOn } from './clause';
import { type Entry, entries, type Written } from './lines';
import { fromYourSide } from './whole';

export type Found = { entry: Entry; clause: Clause; weight: number };

/** What was said last counts more, and so does what calls for a word of hers. */
const [later, nextSentence, moving] = [0.5, 2, 3];
/** As many words stand for one in the lists at most: 画 画儿. */
const longest = 3;

/** 去 after a question about sleep doesn't speak of it, nor 每天 after one about the rain. */
const little = /^(?:[去来是有在做看想要给到上下会能很不]|[每今明昨]天|天天|常常|有时候|早上|晚上|一起|现在)$/;

/** All words of a clause, and what they make together. */
function termsOf(words: string[]): Set<string> {
  const terms = new Set<string>();
  for (let start = 0; start < words.length; start++)
    for (let length = 1; length <= longest; length++) terms.add(words.slice(start, start + length).join(''));
  return terms;
}

/** What was written for words of a clause, the most telling first; an answer goes on speaking of what was asked. */
export function find(clauses: Clause[], asked: string): Found[] {
  const spokenOf = termsOf(markedWords(fromYourSide(asked)).map(({ text }) => text));
  const found = clauses.flatMap((clause, i) => {
    const terms = termsOf(clause.words);
    return [...terms].flatMap((term) =>
      (entries().get(term) ?? [])
        .filter(({ words }) => {
          const others = words.filter((word) => !terms.has(word));
          return !others.length || (others.length < 2 && !little.test(term) && spokenOf.has(others[0]!));
        })
        .map((entry) => ({
          entry,
          clause,
          weight:
            entry.words.reduce((sum, word) => sum + rarity(word) * (terms.has(word) ? 1 : 0.5), 0) +
            i * later +
            clause.sentence * nextSentence +
            (entry.says.some((one) => suits(one, entry, clause)) ? moving : 0) -
            (leadsOn.test(clause.text) || (clauses.length > 1 && feels.test(clause.text)) ? 2 * moving : 0),
        })),
    );
  });
  return found.sort((a, b) => b.weight - a.weight);
}

/** Whether what was written under a mark goes with what was told. */
export function suits({ mark: { who, how }, line }: Written, { words }: Entry, clause: Clause): boolean {
  const { about, time, isNot, isOfMany } = clause;
  if (isOfMany && about.who !== 'other' && /[他她它](?!们)/.test(line[0])) return false;
  // 不见 was written for just what it says.
  const isDenied = isNot && !words.some((word) => /[不没]/.test(word));
  if (how === '不' ? !isNot : isDenied) return false;
  if (how && how !== '不' && how !== time) return false;
  if (who === '都') return true;
  if (who === '他') return about.who === 'other' || (about.who === 'others' && !/\{/.test(line.join('')));
  return about.who === 'me';
}

const forms = {
  他: ['il', 'he', 'his', 'him'],
  她: ['elle', 'she', 'her', 'her'],
  它: ['il', 'it', 'its', 'it'],
  '': ['il', 'they', 'their', 'them'],
};
const plural: Record<string, string> = { does: 'do', is: 'are', has: 'have', was: 'were' };
const capital = (word: string) => word[0]!.toUpperCase() + word.slice(1);

/** Whoever may be a man or a woman is “they” in English. */
export function named([zh, fr, en]: Line, about: About): Line {
  const pronoun = (about.who === 'other' && about.pronoun) || '';
  const [il, he, his, him] = forms[pronoun] as [string, string, string, string];
  const english = pronoun
    ? en
    : en.replace(/\b(does|is|has|was)(?= \{he\})/gi, (verb) => {
        const many = plural[verb.toLowerCase()]!;
        return /^[A-Z]/.test(verb) ? capital(many) : many;
      });
  const own: Record<string, string> = { 他: pronoun || '他', il, he, his, him };
  const filled = (text: string) =>
    text.replace(/\{(.+?)\}/g, (_, word: string) => own[word] ?? capital(own[word.toLowerCase()]!));
  return [filled(zh), filled(fr), filled(english)];
}
