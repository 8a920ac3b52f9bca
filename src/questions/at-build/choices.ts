/** What the questions of a part let one choose from: their own wrong answers, or those of all that stand together. */
import type { Words } from '../paper-format';
import type { PictureName } from '../pictures';
import type { Entry } from './entry';
import { mixed } from './mixed';

/** So many questions share their pictures or answers. */
const together = 5;

export type Choices = { pictures: PictureName[]; answers: Words[] };

/** `name` makes the order, and `number` is that of the part in its section. Gives the choices of the question at a place. */
export function choicesIn(
  entries: Entry[],
  name: string,
  number: number,
  report: (problem: string) => void,
): (place: number, questionId: string) => Choices {
  function shared<T>(rightOf: (entry: Entry) => T | undefined, hasOwn: (entry: Entry) => unknown): T[][] {
    return Array.from({ length: Math.ceil(entries.length / together) }, (_, group) => {
      const ofGroup = entries.slice(group * together, (group + 1) * together);
      const rights = ofGroup.filter((entry) => !hasOwn(entry)).flatMap((entry) => rightOf(entry) ?? []);
      if (new Set(rights.map((right) => JSON.stringify(right))).size < rights.length)
        report('two questions have the same answer; they share their answers, so each must differ');
      return mixed(rights, name);
    });
  }
  const pictures = shared(
    ({ fits, picture }) => (fits === undefined ? picture : undefined),
    ({ others }) => others,
  );
  const answers = shared(
    ({ answer }) => answer,
    ({ wrong }) => wrong,
  );
  const order = mixed([...entries.keys()], name);

  return (place, questionId) => {
    const { picture, others, answer, wrong } = entries[place]!;
    // The right answer takes each place in turn, in mixed order.
    const own = <T>(right: T, wrongs: T[]) =>
      mixed(wrongs, questionId).toSpliced((order[place]! + number) % (wrongs.length + 1), 0, right);
    const group = Math.floor(place / together);
    return {
      pictures: picture && others ? own(picture, others) : pictures[group]!,
      answers: answer !== undefined && wrong ? own(answer, wrong) : answers[group]!,
    };
  };
}
