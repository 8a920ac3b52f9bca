/** What belongs together in a sentence: 爸爸做饭，妈妈看书 isn't 妈妈做饭，爸爸看书. */
import { denies } from './denial';
import { saidIn } from './keywords';
import type { Said } from './said';

const clausesOf = ({ text, language }: Said): Said[] =>
  text
    .split(/[，。！？；：,.!?;:“”«»]+|\b(?:et|mais|and|but)\b/)
    .filter((clause) => clause.trim())
    .map((clause) => ({ text: clause, language }));

type Place = { model: number; answer: number };

/** Whether an answer has the right words, but each in the clause of the other, or denies one in the place of another. */
export function mixesClauses(answer: Said, model: Said, keywords: string[]): boolean {
  const clauses = { model: clausesOf(model), answer: clausesOf(answer) };
  if (clauses.model.length < 2 || clauses.answer.length < 2) return false;
  /** The only clause that has a word. */
  const placeOf = (keyword: string, all: ReturnType<typeof saidIn>[]) => {
    const found = all.flatMap((says, i) => (says(keyword) ? i : []));
    return found.length === 1 ? found[0]! : -1;
  };
  const says = {
    model: clauses.model.map((one) => saidIn(one)),
    answer: clauses.answer.map((one) => saidIn(one)),
  };
  const places = keywords
    .map(
      (keyword): Place => ({
        model: placeOf(keyword, says.model),
        answer: placeOf(keyword, says.answer),
      }),
    )
    .filter((place) => place.model >= 0 && place.answer >= 0);

  const isDenied = { model: clauses.model.map(denies), answer: clauses.answer.map(denies) };
  const turned = places
    .filter((place) => isDenied.model[place.model] !== isDenied.answer[place.answer])
    .map((place) => isDenied.answer[place.answer]);
  if (new Set(turned).size === 2) return true;

  return places.some((a) =>
    places.some(
      (b) =>
        a.model === b.model &&
        a.answer !== b.answer &&
        places.some(
          (c) =>
            c.model !== a.model &&
            c.answer === a.answer &&
            b.answer === c.model &&
            a.model === a.answer &&
            // 又便宜又好看 is 又好看又便宜.
            places.some((d) => d.model === c.model && d.answer === c.model),
        ),
    ),
  );
}
