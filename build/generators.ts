import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { pathToFileURL } from 'node:url';
import { levels } from '../src/syllabus/base/official.ts';
import type { Built } from './bundler.ts';
import { givenAway } from './guesses.ts';
import { createMakers, type Made, type Task } from './makers.ts';
import { hashOf } from './reads.ts';
import { sourceOf } from './sources.ts';

type Result = { served: [address: string, file: string][]; written: number; problems: string[] };

const domainOf = (file: string) => file.split('/')[1]!;

/** One that makes its files level by level has a task for each. */
function tasksOf({ file, output, exports, imports }: Built): Task[] {
  if (!file) return [];
  const codeAt = (path: string) => pathToFileURL(path).href;
  const task = {
    file,
    address: sourceOf(file).address,
    code: codeAt(output.path),
    imports: imports.map(codeAt),
  };
  if (!exports.includes('ofLevel')) return [{ ...task, shares: domainOf(file) }];
  return levels.map((level) => ({ ...task, level, shares: level }));
}

/** These take the words of all levels, all papers, or every question of a level. */
const long = [
  'learn/placement-bank-v1.json',
  'data/hsk/syllabus.json',
  'learn/exam-papers-hsk1-hsk2.js',
  'data/practice/[reader]/items-[pack].json',
  'learn/hsk[level]-questions-lite.json',
];

/** What takes longest begins: the last levels, which have the most words, and the long ones of each. */
function inOrder(a: Task, b: Task): number {
  const place = ({ level }: Task) => (level ? levels.indexOf(level) : -1);
  const isLong = ({ address }: Task) => Number(long.includes(address));
  return place(b) - place(a) || isLong(b) - isLong(a) || (a.address < b.address ? -1 : 1);
}

/**
 * Runs the generators of `site/`, each again only when its code, an import or a file that it has read has changed. One that
 * exports `ofLevel` in place of a default makes its files level by level. One that makes questions exports how well they are
 * guessed, as `guessesAt`.
 */
export function createGenerators(out: string, work: string) {
  const make = createMakers(out, work);
  const kept = new Map<string, { code: string; made: Made }>();
  const nameOf = ({ file, level }: Task) => `${file} ${level}`;

  return async function run(built: Built[]): Promise<Result> {
    /** Many have read the same. */
    const hashes = new Map<string, string>();
    const isSame = ([name, hash]: [string, string]) => {
      const own = hashes.get(name) ?? hashOf(name);
      hashes.set(name, own);
      return own === hash;
    };
    for (const { output } of built) {
      if (existsSync(output.path)) continue;
      mkdirSync(dirname(output.path), { recursive: true });
      writeFileSync(output.path, output.contents);
    }
    const tasks = built.flatMap(tasksOf).sort(inOrder);
    const isCurrent = (task: Task) => {
      const before = kept.get(nameOf(task));
      if (before?.code !== task.code || before.made.problems.length) return false;
      const { own, all } = before.made.reads;
      return [...own, ...all].every(isSame);
    };

    const result: Result = { served: [], written: 0, problems: [] };
    const runTask = async (task: Task) => {
      const made = await make(task);
      kept.set(nameOf(task), { code: task.code, made });
      result.written += made.written;
      result.problems.push(...made.problems);
    };
    await Promise.all(tasks.filter((task) => !isCurrent(task)).map(runTask));
    for (const task of tasks)
      for (const address of kept.get(nameOf(task))!.made.addresses) result.served.push([address, task.file]);
    result.problems.push(...givenAway(tasks.map((task) => kept.get(nameOf(task))!.made.guesses)));
    return result;
  };
}
