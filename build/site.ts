/**
 * Turns `src/<domain>/site/` into the static site: what stands there is served at that address.
 * Everything is kept between two runs, so that a change rebuilds only what it touches.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import * as esbuild from 'esbuild';
import { defaults, type Settings } from '../src/lib/settings.ts';
import { checkPage } from './check.ts';
import { renderPage } from './render.ts';
import { loadTexts, type Texts } from './texts.ts';
import { toCome as listed } from './to-come.ts';
import { virtual, virtualModule } from './virtual.ts';

export type BuildOptions = {
  root?: string;
  out: string;
  minify?: boolean;
  release?: string;
  toCome?: readonly string[];
};
export type BuildResult = { problems: string[]; written: number; milliseconds: number };

/** What a generator in `site/` exports: the value of the file, and the folders it reads beside its imports. */
type Generator = { default: unknown; reads?: string[] };

const byKind = [
  { kind: 'page', ending: '.page.tsx', to: '.html' },
  { kind: 'made', ending: '.js.ts', to: '.js' },
  { kind: 'made', ending: '.json.ts', to: '.json' },
  { kind: 'made', ending: '.svg.ts', to: '.svg' },
  { kind: 'made', ending: '.png.ts', to: '.png' },
  { kind: 'made', ending: '.webp.ts', to: '.webp' },
  { kind: 'made', ending: '.jpg.ts', to: '.jpg' },
  { kind: 'made', ending: '.css.ts', to: '.css' },
  { kind: 'made', ending: '.webmanifest.ts', to: '.webmanifest' },
  { kind: 'script', ending: '.ts', to: '.js' },
  { kind: 'script', ending: '.tsx', to: '.js' },
  { kind: 'style', ending: '.css', to: '.css' },
] as const;

type Source = { kind: (typeof byKind)[number]['kind'] | 'copy'; file: string; address: string };

/** Every file below a folder, or the file itself, by its path from the root. */
function filesIn(root: string, path: string): string[] {
  const full = join(root, path);
  if (!existsSync(full)) return [];
  if (statSync(full).isFile()) return [path];
  return readdirSync(full, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => relative(root, join(entry.parentPath, entry.name)).replaceAll('\\', '/'))
    .sort();
}

/** Finds every source and the address it is served at. */
function sources(root: string): Source[] {
  return readdirSync(join(root, 'src'))
    .flatMap((domain) => filesIn(root, `src/${domain}/site`))
    .filter((file) => !file.endsWith('.test.ts') && !file.endsWith('.d.ts'))
    .map((file) => {
      const path = file.replace(/^src\/[^/]+\/site\//, '');
      const rule = byKind.find((r) => path.endsWith(r.ending));
      return rule
        ? { kind: rule.kind, file, address: path.slice(0, -rule.ending.length) + rule.to }
        : { kind: 'copy', file, address: path };
    });
}

export function settingsFrom(env: NodeJS.ProcessEnv, release: string): Settings {
  const out: Record<string, string> = { ...defaults, release };
  for (const name of Object.keys(defaults)) {
    const value = env[`KORVA_${name.replace(/[A-Z]/g, (c) => `_${c}`).toUpperCase()}`];
    if (value !== undefined && name !== 'release') out[name] = value;
  }
  return out as Settings;
}

export function createBuild({
  root = process.cwd(),
  out,
  minify = false,
  release,
  toCome = listed,
}: BuildOptions) {
  const value = release ?? createHash('sha256').update(String(Date.now())).digest('hex').slice(0, 8);
  const settings = settingsFrom(process.env, value);
  const work = resolve(root, '.data', `build-${process.pid}`);
  const define = { __SETTINGS__: JSON.stringify(settings), 'process.env.NODE_ENV': '"production"' };

  let texts: Texts = loadTexts(root);
  let addresses = new Map<string, Source>();
  const written = new Map<string, string>();
  const modules = new Map<string, { stamp: string; value: Generator }>();
  const contexts = new Map<string, { entries: string; context: esbuild.BuildContext }>();
  let problems: string[] = [];
  let count = 0;

  const virtualPlugin: esbuild.Plugin = {
    name: 'virtual',
    setup(build) {
      build.onResolve({ filter: virtual }, (args) => ({ path: args.path, namespace: 'virtual' }));
      build.onLoad({ filter: /.*/, namespace: 'virtual' }, (args) => {
        try {
          return { contents: JSON.stringify(virtualModule(args.path, () => texts)), loader: 'json' };
        } catch (error) {
          return { errors: [{ text: (error as Error).message }] };
        }
      });
    },
  };

  const shared: esbuild.BuildOptions = {
    absWorkingDir: root,
    bundle: true,
    write: false,
    metafile: true,
    logLevel: 'silent',
    jsx: 'automatic',
    jsxImportSource: 'preact',
    define,
    plugins: [virtualPlugin],
    tsconfig: join(root, 'tsconfig.json'),
  };

  /** Keeps one esbuild context for each group of entries, and replaces it when a file comes or goes. */
  async function bundle(
    group: string,
    entryPoints: { in: string; out: string }[],
    options: esbuild.BuildOptions,
  ) {
    if (!entryPoints.length) return { files: [], meta: undefined };
    const entries = JSON.stringify(entryPoints);
    let kept = contexts.get(group);
    if (kept?.entries !== entries) {
      await kept?.context.dispose();
      kept = { entries, context: await esbuild.context({ ...shared, ...options, entryPoints }) };
      contexts.set(group, kept);
    }
    try {
      const result = await kept.context.rebuild();
      return { files: result.outputFiles ?? [], meta: result.metafile };
    } catch (error) {
      const failure = error as esbuild.BuildFailure;
      for (const e of failure.errors ?? [{ text: String(error), location: null }])
        problems.push(`${e.location ? `${e.location.file}:${e.location.line}: ` : `${group}: `}${e.text}`);
      return { files: [], meta: undefined };
    }
  }

  function put(address: string, content: string | Uint8Array) {
    const hash = createHash('sha1').update(content).digest('hex');
    if (written.get(address) === hash) return;
    const file = join(out, address);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, content);
    written.set(address, hash);
    count++;
  }

  /**
   * A script becomes one closed function. What it exports becomes a top-level constant of the page, for the few names
   * that other scripts read as constants and not as members of the window.
   */
  async function scripts(group: string, list: Source[]) {
    const exported = new Map(
      list.map(({ file }) => [
        file,
        [...readFileSync(join(root, file), 'utf8').matchAll(/^export const (\w+)/gm)].map((m) => m[1]!),
      ]),
    );
    const built = await Promise.all(
      [true, false].map(async (named) => {
        const part = list.filter((s) => !!exported.get(s.file)!.length === named);
        const { files } = await bundle(
          `${group}${named ? ' with constants' : ''}`,
          part.map((s) => ({ in: s.file, out: s.address.slice(0, -3) })),
          {
            outdir: '/',
            format: 'iife',
            ...(named && { globalName: '__exported' }),
            target: 'es2020',
            platform: 'browser',
            minify,
            charset: 'utf8',
          },
        );
        const bySource = new Map(part.map((s) => [`/${s.address}`, s]));
        return files.flatMap((file) => {
          const source = bySource.get(file.path.replaceAll('\\', '/'));
          if (!source) return [];
          const names = exported.get(source.file)!.join(', ');
          return [{ source, text: file.text.replace(/\bvar __exported\s*=/, `const { ${names} } =`) }];
        });
      }),
    );
    return built.flat();
  }

  /** Loads page and generator modules, each again only when it or something it imports has changed. */
  async function run(list: Source[]) {
    const { files, meta } = await bundle(
      'pages',
      list.map((s) => ({ in: s.file, out: s.file })),
      {
        outdir: work,
        format: 'esm',
        platform: 'node',
        target: 'node20',
        splitting: true,
        packages: 'external',
        entryNames: '[dir]/[name]-[hash]',
        chunkNames: 'chunks/[name]-[hash]',
      },
    );
    for (const file of files) {
      if (existsSync(file.path)) continue;
      mkdirSync(dirname(file.path), { recursive: true });
      writeFileSync(file.path, file.contents);
    }
    const outputs = new Map(
      Object.entries(meta?.outputs ?? {}).flatMap(([path, o]) =>
        o.entryPoint ? [[o.entryPoint, resolve(root, path)]] : [],
      ),
    );
    const loaded: { source: Source; module: Generator; fresh: boolean }[] = [];
    for (const source of list) {
      const path = outputs.get(source.file);
      if (!path) continue;
      const kept = modules.get(source.file);
      const stampOf = (reads: string[] = []) =>
        path +
        reads
          .flatMap((f) => filesIn(root, f))
          .map((f) => f + statSync(join(root, f)).mtimeMs)
          .join();
      if (kept && kept.stamp === stampOf(kept.value.reads)) {
        loaded.push({ source, module: kept.value, fresh: false });
        continue;
      }
      try {
        const value = (await import(`${pathToFileURL(path).href}?${kept ? Date.now() : ''}`)) as Generator;
        modules.set(source.file, { stamp: stampOf(value.reads), value });
        loaded.push({ source, module: value, fresh: true });
      } catch (error) {
        const told = (error as { problems?: string[] }).problems;
        problems.push(
          ...(told ?? [`${source.file}: ${(error as Error).stack?.split('\n').slice(0, 3).join(' ')}`]),
        );
      }
    }
    return loaded;
  }

  async function build(): Promise<BuildResult> {
    const start = performance.now();
    problems = [];
    count = 0;
    texts = loadTexts(root);
    problems.push(...texts.problems);

    addresses = new Map();
    for (const source of sources(root)) {
      const other = addresses.get(source.address);
      if (other)
        problems.push(`${source.file}: ${other.file} already serves /${source.address}; rename one of them`);
      else addresses.set(source.address, source);
    }
    const all = [...addresses.values()];
    const of = (...kinds: Source['kind'][]) => all.filter((s) => kinds.includes(s.kind));

    for (const source of of('copy')) put(source.address, readFileSync(join(root, source.file)));
    for (const code of Object.keys(texts.trees) as (keyof Texts['trees'])[])
      put(`locales/${code}.json`, JSON.stringify(texts.trees[code]));

    const [built, styles, loaded] = await Promise.all([
      scripts('scripts', of('script')),
      bundle(
        'styles',
        of('style').map((s) => ({ in: s.file, out: s.address.slice(0, -4) })),
        {
          outdir: '/',
          minify,
          external: ['/images/*', '/icons/*', 'data:*', '../images/*', '../icons/*'],
          target: 'es2020',
        },
      ),
      run(of('page', 'made')),
    ]);
    for (const { source, text } of built) put(source.address, text);
    for (const file of styles.files) put(relative('/', file.path), file.contents);

    // Generated files first: pages may link to them.
    const served = new Set([
      ...addresses.keys(),
      ...Object.keys(texts.trees).map((code) => `locales/${code}.json`),
    ]);
    for (const { source, module } of loaded) {
      if (source.kind !== 'made') continue;
      const many = source.address.match(/\[\w+\]/)?.[0];
      const entries: [string, unknown][] = many
        ? Object.entries(module.default as object)
        : [['', module.default]];
      for (const [id, content] of entries) {
        const address = many ? source.address.replace(many, () => id) : source.address;
        const text =
          typeof content === 'string' || content instanceof Uint8Array ? content : JSON.stringify(content);
        served.add(address);
        put(address, text);
      }
    }

    const pages = loaded.filter((l) => l.source.kind === 'page');
    const rendered = pages.flatMap(({ source, module }) => {
      try {
        return [{ source, page: renderPage(module.default, source.address, texts, settings) }];
      } catch (error) {
        problems.push(`${source.file}: ${(error as Error).stack?.split('\n').slice(0, 2).join(' ')}`);
        return [];
      }
    });
    // Scripts that a page carries inside itself, at the spot where it names them.
    const inline = new Map<string, string>();
    const wanted = [...new Set(rendered.flatMap((r) => r.page.inline))].sort();
    const missing = wanted.filter((file) => !existsSync(join(root, file)));
    const found = wanted.filter((file) => !missing.includes(file));
    for (const { source, text } of await scripts(
      'inline',
      found.map((file) => ({ kind: 'script' as const, file, address: `${file}.js` })),
    ))
      inline.set(source.file, text);

    for (const { source, page } of rendered) {
      const html = page.finish((file) => inline.get(file) ?? '');
      for (const file of page.inline.filter((f) => missing.includes(f)))
        problems.push(`${source.file}: the inline script ${file} is not there`);
      problems.push(...checkPage(source.file, source.address, html, texts, served, toCome));
      put(source.address, html);
    }
    for (const address of toCome)
      if (served.has(address)) problems.push(`build/to-come.ts: /${address} has come; take it off the list`);

    for (const address of written.keys()) {
      if (served.has(address)) continue;
      rmSync(join(out, address), { force: true });
      written.delete(address);
    }
    return { problems, written: count, milliseconds: Math.round(performance.now() - start) };
  }

  async function dispose() {
    for (const { context } of contexts.values()) await context.dispose();
    contexts.clear();
    rmSync(work, { recursive: true, force: true });
  }

  return { build, dispose, settings };
}
