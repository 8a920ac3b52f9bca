/** What holds for the texts of all levels, as a program sees it. */
import type { Block, Written } from './written';

export type Tell = (line: number, problem: string) => void;
/** What is wrong with a question. `false` stands for what is right. */
export type Faults = (string | false | undefined)[];

/** For each block, how many questions it has and what holds for one of them. */
export type Rules = [count: number | undefined, faultsOf: (question: Written) => Faults][];

export const lengthFault = (what: string, text: string, least: number, most: number) =>
  (text.length < least || text.length > most) &&
  `${what} “${text}” has ${text.length} characters instead of ${least} to ${most}`;

/** Four answers, of which none stands out. */
export function answerFaults(answers: string[]): Faults {
  const lengths = answers.map((answer) => answer.length);
  return [
    (answers.length !== 4 || new Set(answers).size !== 4) && 'needs four different answers',
    Math.max(...lengths) - Math.min(...lengths) > 2 && 'has answers that differ by more than two characters',
  ];
}

export function checkBlocks(blocks: Block[], rules: Rules, tell: Tell): void {
  if (blocks.length !== rules.length)
    tell(blocks.at(-1)?.line ?? 1, `the text has ${blocks.length} blocks instead of ${rules.length}`);
  for (const [i, { line, questions }] of blocks.entries()) {
    const [count, faultsOf] = rules[i] ?? [undefined, () => []];
    if (count && questions.length !== count)
      tell(line, `the block has ${questions.length} questions instead of ${count}`);
    for (const question of questions)
      for (const fault of faultsOf(question)) if (fault) tell(question.line, fault);
  }
}

/** The questions of a block by the text that they are about. */
export const byText = ({ questions }: Block) =>
  questions.reduce<Written[][]>((groups, question) => {
    const group = groups.at(-1);
    if (group && group[0]!.text === question.text) group.push(question);
    else groups.push([question]);
    return groups;
  }, []);
