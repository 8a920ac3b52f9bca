import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { pathToFileURL } from 'node:url';
import { stampOfMeanings, textsOf } from '../src/syllabus/at-build/base.ts';
import { levels } from '../src/syllabus/at-build/official.ts';
import type { Built } from './bundler.ts';
import { createMakers, type Made, type Task } from './makers.ts';
import { sourceOf, stampOf } from './sources.ts';

type Result = { served: [address: string, file: string][]; written: number; problems: string[] };

/**
 * Runs the generators of `site/`, each again only when its code, an import or a file that it reads has changed. One that
 * exports `ofLevel` in place of a default makes its files level by level, and again only for levels whose words have changed.
 */
export function createGenerators(root: string, out: string) {
  const make = createMakers(out);
  const kept = new Map<string, { code: string; stamp: string; made: Made }>();
  const nameOf = ({ file, level }: Task) => `${file} ${level}`;

  function tasksOf({ file, output, exports }: Built): Task[] {
    if (!file) return [];
    const task = { file, address: sourceOf(file).address, code: pathToFileURL(output.path).href };
    return exports.includes('ofLevel') ? levels.map((level) => ({ ...task, level })) : [task];
  }

  return async function run(built: Built[]): Promise<Result> {
    const start = Date.now();
    for (const { output } of built) {
      if (existsSync(output.path)) continue;
      mkdirSync(dirname(output.path), { recursive: true });
      writeFileSync(output.path, output.contents);
    }
    const meanings = stampOfMeanings();
    const ofLevel = new Map(levels.map((level) => [level, meanings + stampOf(root, textsOf(level))]));
    const stampFor = ({ level }: Task, { reads = [] }: Made, since?: number) =>
      (level ? ofLevel.get(level) : '') + stampOf(root, reads, since);
    const isCurrent = (task: Task) => {
      const before = kept.get(nameOf(task));
      return before?.code === task.code && before.stamp === stampFor(task, before.made);
    };

    const result: Result = { served: [], written: 0, problems: [] };
    const runTask = async (task: Task) => {
      const made = await make(task);
      const stamp = made.problems.length ? 'to mend' : stampFor(task, made, start);
      kept.set(nameOf(task), { code: task.code, stamp, made });
      result.written += made.written;
      result.problems.push(...made.problems);
    };
    // The last levels have the most words, so they begin; otherwise the order is that of the addresses.
    const place = ({ level }: Task) => (level ? levels.indexOf(level) : -1);
    const tasks = built
      .flatMap(tasksOf)
      .sort((a, b) => place(b) - place(a) || (a.address < b.address ? -1 : 1));
    await Promise.all(tasks.filter((task) => !isCurrent(task)).map(runTask));
    for (const task of tasks)
      for (const address of kept.get(nameOf(task))!.made.addresses) result.served.push([address, task.file]);
    return result;
  };
}
