import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Built } from './bundler.ts';
import { stampsSince } from './sources.ts';

/** What pages export: their view, and the folders that they read beside their imports. */
export type Module = { default?: unknown; reads?: string[] };

/** What is wrong with a module that throws; one that reads many files can name the problems of each. */
export function problemsOf(file: string, error: unknown): string[] {
  const { problems, message, stack } = error as Error & { problems?: string[] };
  const place = stack?.match(/\bsrc\/[^\s()]+:\d+(?=:)/)?.[0];
  return problems ?? [`${file}: ${message}${place ? ` (${place})` : ''}`];
}

/** Runs bundled modules, each again only when its code, an import or a file that it reads has changed. */
export function createRunner(root: string, work: string, report: (file: string, error: unknown) => void) {
  let kept = new Map<string, { path: string; stamp: string; module: Module }>();
  let round = 0;

  return async function run(built: Built[]): Promise<Map<string, Module>> {
    const stampFor = stampsSince(root, Date.now());
    const stamp = ({ reads = [] }: Module) => stampFor(reads);
    // Code runs once under its path. To read its files again, it moves to another folder with all that it imports.
    if ([...kept.values()].some((one) => one.stamp !== stamp(one.module))) round++;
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
      if (before?.path === output.path && before.stamp === stamp(before.module)) {
        now.set(file, before);
        return;
      }
      try {
        const module: Module = await import(pathToFileURL(pathOf(one)).href);
        now.set(file, { path: output.path, stamp: stamp(module), module });
      } catch (error) {
        report(file, error);
        round++;
      }
    };
    await Promise.all(built.map(runOne));
    if (built.length) kept = now;
    return new Map([...now].map(([file, { module }]) => [file, module]));
  };
}
