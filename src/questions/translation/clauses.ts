/** What belongs together in a sentence: 爸爸做饭，妈妈看书 isn’t 妈妈做饭，爸爸看书. */
import { denies } from './denial';
import { isLight } from './light-words';
import type { Said } from './said';

const person = /^(?:i|me|you|je|moi|tu|toi|vous)$/;

/** Where something is denied. */
const denial = '≠';

/** The words of each clause. A few of them before a comma belong to what follows: “in the evening, he works”. */
function clausesOf({ text, language }: Said): string[][] {
  const clauses = text
    .split(/[，。！？；：,.!?;:“”«»]+|\b(?:et|mais|and|but)\b/)
    .map((clause) => [
      ...(language === 'zh'
        ? [...clause.replace(/\P{Script=Han}/gu, '')].map((sign, i, all) => sign + (all[i + 1] ?? ''))
        : (clause.match(/[a-z]+/g) ?? []).filter((word) => person.test(word) || !isLight(word, language))),
      ...(denies({ text: clause, language }) ? [denial] : []),
    ]);
  const joined: string[][] = [];
  let open: string[] = [];
  for (const clause of clauses) {
    open = [...open, ...clause];
    if (clause.length < 2) continue;
    joined.push(open);
    open = [];
  }
  return open.length ? [...joined, open] : joined;
}

/** Whether two clauses have exchanged some of their words. */
export function mixesClauses(answer: Said, model: Said): boolean {
  const [own, right] = [clausesOf(answer), clausesOf(model)];
  const isOnly = (word: string, all: string[][]) =>
    all.filter((clause) => clause.includes(word)).length === 1;
  const common = (a: string[], b: string[]) =>
    a.filter((word) => b.includes(word) && isOnly(word, own) && isOnly(word, right));
  return own.some((a, i) =>
    own.slice(i + 1).some((b) =>
      right.some((c, j) =>
        right.slice(j + 1).some((d) => {
          const stay = [common(a, c), common(b, d)];
          const areExchanged = common(a, d).length > 0 && common(b, c).length > 0;
          return areExchanged && (stay.every((words) => words.length) || stay.flat().includes(denial));
        }),
      ),
    ),
  );
}
