import { join, relative } from 'node:path';
import * as esbuild from 'esbuild';
import type { Keys } from './keys.ts';
import type { Texts } from './texts.ts';
import { virtual, virtualModule } from './virtual.ts';

type Project = {
  root: string;
  work: string;
  settings: object;
  texts: () => Texts;
  keys: () => Keys;
  /** Differs as soon as any code has changed. */
  stamp: () => string;
};
export type Built = {
  /** Missing for what several modules share. */
  file: string | undefined;
  /** The names that it exports. */
  exports: string[];
  /** The files that it imports. */
  imports: string[];
  output: esbuild.OutputFile;
};

type Group = { entries: string; context: esbuild.BuildContext; stamp?: string; built: Built[] };

/** Keeps what esbuild knows about each group of files, so that a change costs little, and one of mere texts nothing. */
export function createBundler(project: Project, report: (problem: string) => void) {
  const { root, work, settings } = project;
  const groups = new Map<string, Group>();

  const virtualPlugin: esbuild.Plugin = {
    name: 'virtual',
    setup(build) {
      build.onResolve({ filter: virtual }, ({ path }) => ({ path, namespace: 'virtual' }));
      build.onLoad({ filter: /.*/, namespace: 'virtual' }, ({ path }) => {
        try {
          return { contents: JSON.stringify(virtualModule(path, project)), loader: 'json' };
        } catch (error) {
          return { errors: [{ text: (error as Error).message }] };
        }
      });
    },
  };

  /** Bundles files, each for itself; answers nothing when one of them has a fault. */
  async function bundle(
    group: string,
    files: string[],
    { define, ...options }: esbuild.BuildOptions,
  ): Promise<Built[]> {
    const entries = files.join();
    const stamp = project.stamp();
    let kept = groups.get(group);
    if (kept?.entries !== entries) {
      await kept?.context.dispose();
      const context = await esbuild.context({
        absWorkingDir: root,
        tsconfig: join(root, 'tsconfig.json'),
        entryPoints: files.map((file) => ({ in: file, out: file })),
        outdir: join(work, '0'),
        bundle: true,
        write: false,
        metafile: true,
        logLevel: 'silent',
        jsx: 'automatic',
        jsxImportSource: 'preact',
        define: {
          __SETTINGS__: JSON.stringify(settings),
          'process.env.NODE_ENV': '"production"',
          ...define,
        },
        plugins: [virtualPlugin],
        ...options,
      });
      kept = { entries, context, built: [] };
      groups.set(group, kept);
    }
    if (kept.stamp === stamp) return kept.built;
    try {
      const { outputFiles = [], metafile } = await kept.context.rebuild();
      kept.built = outputFiles.map((output) => {
        const path = relative(root, output.path).replaceAll('\\', '/');
        // What a module imports only when it needs it has an entry too.
        const { entryPoint = '', exports = [], imports = [] } = metafile?.outputs[path] ?? {};
        return {
          file: files.includes(entryPoint) ? entryPoint : undefined,
          exports,
          imports: imports.flatMap(({ path, kind, external }) =>
            kind === 'import-statement' && !external ? join(root, path) : [],
          ),
          output,
        };
      });
      kept.stamp = stamp;
      return kept.built;
    } catch (error) {
      for (const { location, text } of (error as esbuild.BuildFailure).errors)
        report(`${location ? `${location.file}:${location.line}` : group}: ${text}`);
      return [];
    }
  }

  async function dispose() {
    for (const { context } of groups.values()) await context.dispose();
  }

  return { bundle, dispose };
}
