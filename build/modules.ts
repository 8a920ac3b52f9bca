import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Built } from './bundler.ts';
import { areSame, type Held, noted, type Read } from './reads.ts';

/** What pages export: their view. */
export type Module = { default?: unknown };

/** What is wrong with a module that throws; one that reads many files can name the problems of each. */
export function problemsOf(file: string, error: unknown): string[] {
  const { problems, message, stack } = error as Error & { problems?: string[] };
  const place = stack?.match(/\bsrc\/[^\s()]+:\d+(?=:)/)?.[0];
  return problems ?? [`${file}: ${message}${place ? ` (${place})` : ''}`];
}

/** Runs bundled modules, each again when its code or an import has changed, and all when a file has that any of them reads. */
export function createRunner(work: string, report: (file: string, error: unknown) => void) {
  let kept = new Map<string, { path: string; module: Module }>();
  let round = 0;
  let all: Held = new Map();
  let asked: (() => Read)[] = [];

  /** Does something for a page, and notes what it reads. */
  function within<T>(make: () => T): T {
    const { value, reads } = noted(make, all);
    asked.push(reads);
    return value;
  }

  async function run(built: Built[]): Promise<Map<string, Module>> {
    if (!areSame(all) || !asked.every((reads) => areSame(reads().own))) {
      // Code runs once under its path. To read its files again, it moves to another folder with all that it imports.
      round++;
      kept.clear();
      all = new Map();
      asked = [];
    }
    const folder = join(work, `${round}`);
    const pathOf = ({ output }: Built) => join(folder, relative(join(work, '0'), output.path));
    for (const one of built) {
      if (existsSync(pathOf(one))) continue;
      mkdirSync(dirname(pathOf(one)), { recursive: true });
      writeFileSync(pathOf(one), one.output.contents);
    }

    const now: typeof kept = new Map();
    const runOne = async (one: Built) => {
      const { file, output } = one;
      if (!file) return;
      const before = kept.get(file);
      if (before?.path === output.path) {
        now.set(file, before);
        return;
      }
      try {
        const module: Module = await within(() => import(pathToFileURL(pathOf(one)).href));
        now.set(file, { path: output.path, module });
      } catch (error) {
        report(file, error);
        round++;
      }
    };
    await Promise.all(built.map(runOne));
    if (built.length) kept = now;
    return new Map([...now].map(([file, { module }]) => [file, module]));
  }

  return { run, within };
}
