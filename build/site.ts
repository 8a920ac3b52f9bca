/**
 * Turns `src/<domain>/site/` into the static site: what stands there is served at that address.
 * Everything is kept between two runs, so that a change rebuilds only what it touches.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { locales } from '../src/lib/locale.ts';
import { defaults, type Settings } from '../src/lib/settings.ts';
import { createBundler } from './bundler.ts';
import { faultsOf } from './check.ts';
import { createRunner, type Module } from './modules.ts';
import { pageTextsOf } from './page-texts.ts';
import { type RenderedPage, renderPage, wayUp } from './render.ts';
import { findSources, type Source } from './sources.ts';
import { loadTexts } from './texts.ts';

export type BuildOptions = { root?: string; out: string; minify?: boolean; release?: string };
export type BuildResult = { problems: string[]; written: number; milliseconds: number };

/** Addresses that pages may name before anybody serves them. */
const toComeFile = 'build/to-come.ts';

/** Each setting from its environment variable: `envId` from `KORVA_ENV_ID`. */
function settingsFrom(env: NodeJS.ProcessEnv, release: string): Settings {
  const settings: Settings = { ...defaults, release };
  for (const name of Object.keys(defaults) as (keyof Settings)[])
    settings[name] = env[`KORVA_${name.replace(/[A-Z]/g, '_$&').toUpperCase()}`] ?? settings[name];
  return settings;
}

/** A generator of several files has a place in its address for the name of each: `[id]`. */
const several = /\[\w+\]/;

/** The files that a generator makes of its value. */
function filesOf(address: string, value: unknown): [address: string, content: string | Uint8Array][] {
  if (value === undefined) throw new Error('a generator exports the value of its file as default');
  if (several.test(address))
    return Object.entries(value as object).flatMap(([id, one]) => filesOf(address.replace(several, id), one));
  const content = typeof value === 'string' || value instanceof Uint8Array ? value : JSON.stringify(value);
  return [[address, content]];
}

export function createBuild({
  root = process.cwd(),
  out,
  minify = false,
  release = Date.now().toString(36),
}: BuildOptions) {
  const settings = settingsFrom(process.env, release);
  const work = resolve(root, '.data', `build-${process.pid}`);
  let texts = loadTexts(root);
  let problems: string[] = [];

  /** What a module throws; one that reads many files can name the problems of each. */
  function report(file: string, error: unknown): void {
    const { problems: own, message, stack } = error as Error & { problems?: string[] };
    const place = stack?.match(/\bsrc\/[^\s()]+:\d+(?=:)/)?.[0];
    problems.push(...(own ?? [`${file}: ${message}${place ? ` (${place})` : ''}`]));
  }
  const attempt = (file: string, work: () => void) => {
    try {
      work();
    } catch (error) {
      report(file, error);
    }
  };

  const { bundle, dispose } = createBundler({ root, work, settings, texts: () => texts }, (problem) =>
    problems.push(problem),
  );
  const run = createRunner(root, work, report);

  /** The hash of what stands at each address of the site. */
  const written = new Map<string, string>();
  let count = 0;
  rmSync(out, { recursive: true, force: true });

  function put(address: string, content: string | Uint8Array): void {
    const hash = createHash('sha1').update(content).digest('hex');
    if (written.get(address) === hash) return;
    const file = join(out, address);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, content);
    written.set(address, hash);
    count++;
  }

  /** What generators and views have made is good until their module or a text changes. */
  const made = new Map<string, { of: unknown[]; result: unknown }>();
  function keep<T>(file: string, of: unknown[], make: () => T): T {
    const before = made.get(file);
    if (before?.of.every((part, i) => part === of[i])) return before.result as T;
    const result = make();
    made.set(file, { of, result });
    return result;
  }

  /**
   * A script becomes one closed function. What it exports becomes a top-level constant of the page, for the few names
   * that other scripts read as constants and not as members of the window.
   */
  async function scripts(group: string, files: string[]): Promise<Map<string, string>> {
    const built = await bundle(group, files, {
      format: 'iife',
      globalName: '__exported',
      target: 'es2020',
      minify,
      charset: 'utf8',
    });
    const codeOf = new Map<string, string>();
    for (const { file, output } of built) {
      const source = readFileSync(join(root, file!), 'utf8');
      const names = [...source.matchAll(/^export const (\w+)/gm)].map((found) => found[1]);
      const start = names.length ? `const { ${names.join(', ')} } = ` : '';
      codeOf.set(file!, output.text.replace(/\bvar __exported\s*=\s*/, start));
    }
    return codeOf;
  }

  async function pages(
    list: Source[],
    modules: Map<string, Module>,
    served: (address: string) => string,
    isServed: (address: string) => boolean,
  ): Promise<void> {
    const textsFor = pageTextsOf(texts);
    const rendered: [Source, RenderedPage][] = [];
    for (const source of list) {
      const module = modules.get(source.file);
      if (module)
        attempt(source.file, () =>
          rendered.push([
            source,
            keep(source.file, [module, texts], () =>
              renderPage(module.default, source.address, texts, settings),
            ),
          ]),
        );
    }
    // Scripts that a page carries inside itself, at the spot where it names them.
    const inline = [...new Set(rendered.flatMap(([, page]) => page.inline))].sort();
    const codeOf = await scripts(
      'inline',
      inline.filter((file) => existsSync(join(root, file))),
    );
    for (const [{ file, address }, page] of rendered)
      attempt(file, () => {
        for (const script of page.inline)
          if (!existsSync(join(root, script))) problems.push(`${file}: names ${script}, which is not there`);
        const html = page.finish({ inline: (script) => codeOf.get(script) ?? '', served, textsFor });
        for (const fault of faultsOf(html, address, texts, isServed)) problems.push(`${file}: ${fault}`);
        put(address, html);
      });
  }

  async function build(): Promise<BuildResult> {
    const start = performance.now();
    count = 0;
    texts = loadTexts(root, texts);
    problems = [...texts.problems];

    /** The file behind each address. */
    const owners = new Map<string, string>();
    const claim = (address: string, file: string) => {
      const owner = owners.get(address);
      if (owner) problems.push(`${file}: ${owner} already serves /${address}; rename one of them`);
      else owners.set(address, file);
    };
    const sources = findSources(root);
    const of = (...kinds: Source['kind'][]) => sources.filter(({ kind }) => kinds.includes(kind));
    const addressOf = new Map(sources.map(({ file, address }) => [file, address]));
    for (const { file, address } of of('page', 'script', 'style', 'copy')) claim(address, file);

    for (const { file, address } of of('copy')) put(address, readFileSync(join(root, file)));
    for (const code of locales) {
      claim(`locales/${code}.json`, 'the build');
      put(`locales/${code}.json`, JSON.stringify(texts.dictionaries[code]));
    }

    const names = (list: Source[]) => list.map(({ file }) => file);
    const [codeOf, styles, modules] = await Promise.all([
      scripts('scripts', names(of('script'))),
      bundle('styles', names(of('style')), {
        minify,
        target: 'es2020',
        external: ['*.jpg', '*.png', '*.svg', '*.webp'],
      }),
      bundle('pages', [...names(of('page', 'made')), toComeFile], {
        format: 'esm',
        platform: 'node',
        target: 'node20',
        splitting: true,
        sourcemap: 'inline',
        sourcesContent: false,
        packages: 'external',
        entryNames: '[dir]/[name]-[hash]',
        chunkNames: 'chunks/[name]-[hash]',
      }).then(run),
    ]);
    for (const [file, code] of codeOf) put(addressOf.get(file)!, code);
    for (const { file, output } of styles) {
      const address = addressOf.get(file!)!;
      put(address, output.text.replace(/url\((["']?)\/(?!\/)/g, `url($1${wayUp(address)}`));
    }
    for (const { file, address } of of('made')) {
      const module = modules.get(file);
      if (module)
        attempt(file, () => {
          const addresses = keep(file, [module], () =>
            filesOf(address, module.default).map(([own, content]) => {
              put(own, content);
              return own;
            }),
          );
          for (const own of addresses) claim(own, file);
        });
    }

    // Last, when it is known what the pages may name.
    const toCome = modules.get(toComeFile)?.toCome ?? [];
    for (const address of toCome)
      if (owners.has(address)) problems.push(`${toComeFile}: /${address} has come; take it off the list`);
    const served = (address: string) => codeOf.get(owners.get(address) ?? '') ?? '';
    await pages(of('page'), modules, served, (address) => owners.has(address) || toCome.includes(address));

    // What the sources no longer have leaves the site, unless it is missing because something is wrong.
    for (const address of problems.length ? [] : written.keys()) {
      if (owners.has(address)) continue;
      rmSync(join(out, address), { force: true });
      written.delete(address);
    }
    return { problems, written: count, milliseconds: Math.round(performance.now() - start) };
  }

  return {
    build,
    async dispose() {
      await dispose();
      rmSync(work, { recursive: true, force: true });
    },
  };
}
