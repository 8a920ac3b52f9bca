/** Reads the texts of `src/questions/written/`; the README there tells how they are written. */
import { filesBelow } from '../../../build/reads.ts';

export const folder = 'src/questions/written';

/** The texts of a level, like `hsk2-1`, in their order. */
export const textsOf = (level: string | number): string[] =>
  filesBelow(folder)
    .flatMap((file) => file.match(/([^/]+-\d+)\.(ts|txt)$/)?.[1] ?? [])
    .filter((name) => name.startsWith(`hsk${level}-`))
    .sort();

/** Whether a level has papers that share its texts. With fewer than five, they would be too much alike. */
export const isWritten = (level: string | number) =>
  /^[235]$/.test(String(level)) && textsOf(level).length >= 5;

/** A question, its answers with the right one first. `text` is what it is about, `line` where it stands. */
export type Written = { text: string; fields: string[]; line: number };
export type Block = {
  title: string;
  line: number;
  questions: Written[];
  /** Words that fit no gap. */
  more: string[];
};

const fieldsOf = (line: string) => line.split('|').map((field) => field.trim());

export function readWritten(source: string): Block[] {
  const blocks: Block[] = [];
  for (const [i, written] of source.split('\n').entries()) {
    const line = i + 1;
    const sign = written.slice(0, 2);
    const rest = written.slice(2);
    if (!written.trim()) continue;
    if (sign === '# ') {
      blocks.push({ title: rest.trim(), line, questions: [], more: [] });
      continue;
    }
    const block = blocks.at(-1);
    if (!block) throw new Error(`“${written}” stands before the first line that begins with #`);
    if (sign === '+ ') block.more = fieldsOf(rest);
    else if (sign === '? ') {
      // The line above was no question itself, but what this one is about.
      const about = block.questions.at(-1);
      const text = about?.text ?? '';
      if (about && !about.fields.length) block.questions.pop();
      block.questions.push({ text, fields: fieldsOf(rest), line });
    } else {
      const [text = '', ...fields] = fieldsOf(written);
      block.questions.push({ text, fields, line });
    }
  }
  return blocks;
}
