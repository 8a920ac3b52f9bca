import { existsSync, readdirSync, statSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';

/** A file of a domain's `site/` folder, what the build does with it, and the address that it is served at. */
export type Source = { kind: 'page' | 'made' | 'script' | 'style' | 'copy'; file: string; address: string };

const rules: { kind: Source['kind']; ending: RegExp; served: string }[] = [
  { kind: 'page', ending: /\.page\.tsx$/, served: '.html' },
  // `list.json.ts` makes `list.json`.
  { kind: 'made', ending: /(?<=\.\w+)\.ts$/, served: '' },
  { kind: 'script', ending: /\.tsx?$/, served: '.js' },
  { kind: 'style', ending: /\.css$/, served: '.css' },
  { kind: 'copy', ending: /$/, served: '' },
];

/** Every file below a folder, or the file itself, by its path from the root. */
export function filesIn(root: string, path: string): string[] {
  const full = resolve(root, path);
  if (!existsSync(full)) return [];
  if (statSync(full).isFile()) return [path];
  return readdirSync(full, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => relative(root, join(entry.parentPath, entry.name)).replaceAll('\\', '/'))
    .sort();
}

/**
 * Differs as soon as one of the files has changed. Whoever may have read them already says since when: what was written
 * after that may have been missed.
 */
const stampOfFiles = (root: string, files: string[], since = Number.POSITIVE_INFINITY): string =>
  files
    .map((file) => {
      const { mtimeMs } = statSync(join(root, file));
      return `${mtimeMs > since ? 'again ' : ''}${file} ${mtimeMs}`;
    })
    .join();

/** The same for all files below some paths. */
export const stampOf = (root: string, paths: string[], since?: number): string =>
  stampOfFiles(
    root,
    paths.flatMap((path) => filesIn(root, path)),
    since,
  );

/** The same for all that is bundled. Modules read `.txt` by themselves. */
export const stampOfCode = (root: string): string =>
  stampOfFiles(
    root,
    ['src', 'build', 'backend/sdk', 'tsconfig.json', 'package-lock.json']
      .flatMap((path) => filesIn(root, path))
      .filter((file) => !file.endsWith('.txt')),
  );

export function sourceOf(file: string): Source {
  const path = file.replace(/^src\/[^/]+\/site\//, '');
  const { kind, ending, served } = rules.find((rule) => rule.ending.test(path))!;
  return { kind, file, address: path.replace(ending, served) };
}

export function findSources(root: string): Source[] {
  return readdirSync(join(root, 'src'))
    .flatMap((domain) => filesIn(root, `src/${domain}/site`))
    .filter((file) => !/\.(test|d)\.tsx?$/.test(file))
    .map(sourceOf);
}
