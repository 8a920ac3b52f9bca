import { createHash, type Hash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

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

/** Every file below a folder, or the file itself, by its path from the root. `a/b*` are those of `a` that begin with b. */
export function filesIn(root: string, path: string): string[] {
  if (path.endsWith('*'))
    return filesIn(root, dirname(path)).filter((file) => file.startsWith(path.slice(0, -1)));
  const full = resolve(root, path);
  if (!existsSync(full)) return [];
  if (statSync(full).isFile()) return [path];
  return readdirSync(full, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => relative(root, join(entry.parentPath, entry.name)).replaceAll('\\', '/'))
    .sort();
}

/**
 * Differs as soon as one of these files has changed. Whoever may have read them already says since when: what was written
 * after that may have been missed.
 */
const stampOfFiles = (root: string, files: string[], since = Number.POSITIVE_INFINITY): string =>
  files
    .map((file) => {
      const { mtimeMs } = statSync(join(root, file));
      return `${mtimeMs > since ? 'again ' : ''}${file} ${mtimeMs}`;
    })
    .join();

/**
 * Adds to a hash what stands in all files below a path. Behind it may stand how the lines begin that matter:
 * `src/syllabus/words#\d`.
 */
export function hashContent(hash: Hash, root: string, named: string): void {
  const [path = '', beginning] = named.split(/#(.*)/);
  for (const file of filesIn(root, path)) {
    const content = readFileSync(join(root, file));
    hash.update(file);
    if (!beginning) hash.update(content);
    else
      for (const [line] of content.toString().matchAll(new RegExp(`^${beginning}.*\n?`, 'gm')))
        hash.update(line);
  }
}

/** Differs as soon as a file below one of the paths has changed. Where only some lines matter, others may. */
export const stampOf = (root: string, paths: string[], since?: number): string =>
  paths
    .map((named) => {
      const [path = '', beginning] = named.split(/#(.*)/);
      const stamp = stampOfFiles(root, filesIn(root, path), since);
      if (!beginning) return stamp;
      const hash = createHash('sha1');
      hashContent(hash, root, named);
      return `${stamp.includes('again ') ? 'again ' : ''}${hash.digest('hex')}`;
    })
    .join();

/** The stamps of what generators read, as it was when a build began. Many read the same. */
export function stampsSince(root: string, start: number): (paths: string[]) => string {
  const known = new Map<string, string>();
  const stampFor = (path: string) => {
    const stamp = known.get(path) ?? stampOf(root, [path], start);
    known.set(path, stamp);
    return stamp;
  };
  return (paths) => paths.map(stampFor).join();
}

/** Differs as soon as anything has changed that esbuild bundles. `.txt` files are read by the modules themselves. */
export const stampOfCode = (root: string): string =>
  stampOfFiles(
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
