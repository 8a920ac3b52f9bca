/** What tells an answer to somebody who hasn't understood the question. */
import { type Entry, inChinese } from './entry';

/** Characters that say little about what a sentence is about. */
const common =
  /[的了吗呢吧啊是在有没不很也都还再我你您他她它们这那哪个一儿子边什么怎谁几多少]|\P{Script=Han}/gu;

/** The characters that only the right answer shares with the question. */
export function repeated(question: string, right: string, choices: string[]): string[] {
  const asked = new Set(question.replace(common, ''));
  const shared = (choice: string) => [...new Set(choice)].filter((sign) => asked.has(sign));
  const others = choices.filter((choice) => choice !== right).map((choice) => shared(choice).length);
  return shared(right).length > Math.max(...others) ? shared(right) : [];
}

/** Where texts are long, single characters come again by chance: the words that only the right answer shares with the question. */
export function repeatedWords(question: string, right: string, wrong: string[]): string[] {
  const pairsIn = (text: string) =>
    [...text.slice(1)]
      .map((sign, i) => text[i] + sign)
      .filter((pair) => pair.replace(common, '').length === 2);
  const told = new Set(pairsIn(question));
  const shared = (choice: string) => pairsIn(choice).filter((pair) => told.has(pair));
  return wrong.some((choice) => shared(choice).length) ? [] : shared(right);
}

/** What sets options apart: 两 and 五 of 两个小时 and 五个小时. */
function apart(options: string[]): string[] {
  const first = options[0]!;
  let start = 0;
  let end = 0;
  while (options.every((option) => option.length > start && option[start] === first[start])) start++;
  while (options.every((option) => option.length > start + end && option.at(-1 - end) === first.at(-1 - end)))
    end++;
  return options.map((option) => option.slice(start, option.length - end));
}

type Place = { at: number; line: number; clause: number };

/** Where the options are heard before the question; nothing for those that aren't. */
function heard({ say, answer, wrong }: Entry) {
  const text = [say ?? []].flat().slice(0, -1).join('\n');
  const place = (at: number): Place => ({
    at,
    line: text.slice(0, at).split('\n').length,
    clause: text.slice(0, at).split(/[，。？！；：\n]+/).length,
  });
  const options = [answer ?? [], wrong ?? []].flat().map(inChinese);
  const cores = apart(options);
  const [right, ...others] = options.map((option, i) => {
    const at = Math.max(text.lastIndexOf(option), cores[i] ? text.lastIndexOf(cores[i]) : -1);
    return at < 0 ? undefined : place(at);
  });
  return { right, others: others.filter((other) => !!other), end: place(text.length - 1) };
}

function isHeardLast(entry: Entry): boolean {
  const { right, others, end } = heard(entry);
  if (!right) return false;
  return others.length ? others.every(({ at }) => at < right.at) : right.clause === end.clause;
}

function isContrast(entry: Entry): boolean {
  const { right, others } = heard(entry);
  return others.some(({ line, clause }) => line === right?.line && clause !== right.clause);
}

function standsOut({ answer, wrong }: Entry): boolean {
  const [right, ...others] = [answer ?? [], wrong ?? []].flat().map((words) => inChinese(words).length);
  return right! > Math.max(...others) || right! < Math.min(...others);
}

const habits: [has: (entry: Entry) => boolean, problem: string][] = [
  [
    isHeardLast,
    'the right answer is what one hears last; let another option follow it, or ask for what has to be worked out',
  ],
  [
    isContrast,
    'one hears “A does this, B does that”; ask for a single fact, a reason, a place to infer or a sum',
  ],
  [standsOut, 'the right answer is the longest or the shortest; make a wrong one as long'],
];

/** What five questions in a row may do twice, and not more often. */
export function habitsOf(entries: Entry[]): string[] {
  const problems: string[] = [];
  for (let start = 0; start < entries.length; start += 5) {
    const five = entries.slice(start, start + 5);
    const most = Math.max(1, Math.floor((five.length * 2) / 5));
    for (const [has, problem] of habits) {
      const found = five.flatMap((entry, i) => (entry.wrong && has(entry) ? start + i + 1 : []));
      if (found.length > most)
        problems.push(`in questions ${found.join(', ')} ${problem} (${most} of ${five.length} may be so)`);
    }
  }
  return problems;
}
