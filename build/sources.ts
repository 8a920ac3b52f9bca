import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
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

/** Differs as soon as one of these files has changed. */
export const stampOf = (root: string, files: string[]): string =>
  files.map((file) => `${file} ${statSync(join(root, file)).mtimeMs}`).join();

/** Differs as soon as anything has changed that esbuild bundles. `.txt` files are read by the modules themselves. */
export const stampOfCode = (root: string): string =>
  stampOf(
    root,
    ['src', 'build', 'backend/sdk', 'tsconfig.json', 'package-lock.json']
      .flatMap((path) => filesIn(root, path))
      .filter((file) => !file.endsWith('.txt')),
  );

/** The code of all domains, by the names of its files. */
export const codeIn = (root: string): Map<string, string> =>
  new Map(
    filesIn(root, 'src')
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => [file, readFileSync(join(root, file), 'utf8')]),
  );

export function sourceOf(file: string): Source {
  const path = file.replace(/^src\/.+?\/site\//, '');
  const { kind, ending, served } = rules.find((rule) => rule.ending.test(path))!;
  return { kind, file, address: path.replace(ending, served) };
}

export function findSources(root: string): Source[] {
  return filesIn(root, 'src')
    .filter((file) => file.includes('/site/') && !/\.(test|d)\.tsx?$/.test(file))
    .map(sourceOf);
}
