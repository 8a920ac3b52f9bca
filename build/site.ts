/**
 * Turns `src/<domain>/site/` into the static site: what stands there is served at that address.
 * Everything is kept between two runs, so that a change rebuilds only what it touches.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { BuildOptions as BundleOptions } from 'esbuild';
import { locales } from '../src/lib/locale.ts';
import { defaults, type Settings } from '../src/lib/settings.ts';
import { createBundler } from './bundler.ts';
import { faultsOf, linksOf } from './check.ts';
import { createGenerators } from './generators.ts';
import { type Keys, loadKeys } from './keys.ts';
import { createRunner, type Module, problemsOf } from './modules.ts';
import { put as write } from './output.ts';
import { pageTextsOf } from './page-texts.ts';
import { type RenderedPage, renderPage, wayUp } from './render.ts';
import { codeIn, findSources, type Source, stampOfCode } from './sources.ts';
import { writeTextKeys } from './text-keys.ts';
import { loadTexts, type Texts } from './texts.ts';

export type BuildOptions = { root?: string; out: string; minify?: boolean; release?: string };
export type BuildResult = { problems: string[]; written: number; milliseconds: number };

/** How modules are bundled that run while the site is built. */
const forNode: BundleOptions = {
  format: 'esm',
  platform: 'node',
  target: 'node20',
  splitting: true,
  sourcemap: 'inline',
  sourcesContent: false,
  packages: 'external',
  entryNames: '[dir]/[name]-[hash]',
  chunkNames: 'chunks/[name]-[hash]',
};

const ofKind = (sources: Source[], ...kinds: Source['kind'][]) =>
  sources.filter(({ kind }) => kinds.includes(kind));
const filesOf = (sources: Source[]) => sources.map(({ file }) => file);

/** A style whose pictures are found from the address at which it stands. */
const styleFrom = (style: string, address: string) =>
  style.replace(/url\((["']?)\/(?!\/)/g, `url($1${wayUp(address)}`);

/** Each setting from its environment variable: `envId` from `KORVA_ENV_ID`. */
function settingsFrom(env: NodeJS.ProcessEnv, release: string): Settings {
  const settings: Settings = { ...defaults, release };
  for (const name of Object.keys(defaults) as (keyof Settings)[])
    settings[name] = env[`KORVA_${name.replace(/[A-Z]/g, '_$&').toUpperCase()}`] ?? settings[name];
  return settings;
}

export function createBuild({
  root = process.cwd(),
  out,
  minify = false,
  release = Date.now().toString(36),
}: BuildOptions) {
  const settings = settingsFrom(process.env, release);
  /** Our own scripts in whose place this deployment names others. */
  const replaced = (['sdkUrl', 'videoSdkUrl'] as const)
    .filter((name) => settings[name] !== defaults[name])
    .map((name) => defaults[name].slice(1));
  /** What generators make stays on the disk for the next release, so they don't know this one. */
  const lasting = {
    __SETTINGS__: JSON.stringify({ ...settings, release: '' }),
    'process.env.KORVA_RECORDINGS': JSON.stringify(process.env['KORVA_RECORDINGS'] ?? ''),
  };
  const work = resolve(root, '.data', `build-${process.pid}`);
  let texts = loadTexts(root);
  let keys: Keys;
  let code = '';
  let problems: string[] = [];

  const report = (file: string, error: unknown) => problems.push(...problemsOf(file, error));
  const attempt = (file: string, work: () => void) => {
    try {
      work();
    } catch (error) {
      report(file, error);
    }
  };

  const { bundle, dispose } = createBundler(
    { root, work, settings, texts: () => texts, keys: () => keys, stamp: () => code },
    (problem) => problems.push(problem),
  );

  rmSync(out, { recursive: true, force: true });
  /** The addresses that the last build served. */
  let standing: string[] = [];
  let written = 0;
  const put = (address: string, content: string | Uint8Array) => {
    if (write(out, address, content)) written++;
  };

  const runGenerators = createGenerators(out, work);
  const { run: runPages, within } = createRunner(work, report);

  /** What a view has made is good until its module or a text changes. */
  const views = new Map<string, { module: Module; texts: Texts; page: RenderedPage }>();
  function render({ file, address }: Source, module: Module): RenderedPage {
    const before = views.get(file);
    if (before?.module === module && before.texts === texts) return before.page;
    const page = within(() => renderPage(module.default, address, texts, settings));
    views.set(file, { module, texts, page });
    return page;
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
      if (/\(\?<[=!]/.test(output.text))
        problems.push(
          `${file}: looks behind in a regular expression; Safari before 16.4 runs no such script`,
        );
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
    sheets: Map<string, string>,
  ): Promise<[Source, html: string][]> {
    const textsFor = pageTextsOf(texts);
    const rendered: [Source, RenderedPage][] = [];
    for (const source of list) {
      const module = modules.get(source.file);
      if (module) attempt(source.file, () => rendered.push([source, render(source, module)]));
    }
    // Scripts that a page carries inside itself, at the spot where it names them.
    const inline = [...new Set(rendered.flatMap(([, page]) => page.inline))].sort();
    const codeOf = await scripts(
      'inline',
      inline.filter((file) => existsSync(join(root, file))),
    );
    const finished: [Source, html: string][] = [];
    for (const [source, page] of rendered) {
      const { file, address } = source;
      attempt(file, () => {
        for (const script of page.inline)
          if (!existsSync(join(root, script))) problems.push(`${file}: names ${script}, which is not there`);
        const sheet = (name: string) => {
          const style = sheets.get(name.slice(1));
          if (style === undefined) throw new Error(`names ${name}, which is not there`);
          return styleFrom(style, address);
        };
        const html = page.finish({ inline: (script) => codeOf.get(script) ?? '', served, sheet, textsFor });
        put(address, html);
        finished.push([source, html]);
      });
    }
    return finished;
  }

  /** Pages with their scripts and styles, and all that is served as it stands. */
  async function pagesAndFiles(sources: Source[], owners: Map<string, string>) {
    const addressOf = new Map(sources.map(({ file, address }) => [file, address]));
    const bundled = Promise.all([
      scripts('scripts', filesOf(ofKind(sources, 'script'))),
      bundle('styles', filesOf(ofKind(sources, 'style')), {
        minify,
        target: 'es2020',
        external: ['*.jpg', '*.png', '*.svg', '*.webp'],
      }),
      bundle('pages', filesOf(ofKind(sources, 'page')), forNode).then(runPages),
    ]);
    for (const { file, address } of ofKind(sources, 'copy')) put(address, readFileSync(join(root, file)));
    for (const code of locales) put(`locales/${code}.json`, JSON.stringify(texts.dictionaries[code]));
    const [codeOf, styles, modules] = await bundled;
    for (const [file, code] of codeOf) put(addressOf.get(file)!, code);
    const sheets = new Map(styles.map(({ file, output }) => [addressOf.get(file!)!, output.text]));
    for (const [address, style] of sheets) put(address, styleFrom(style, address));
    const scriptAt = (address: string) => codeOf.get(owners.get(address) ?? '') ?? '';
    return pages(ofKind(sources, 'page'), modules, scriptAt, sheets);
  }

  async function build(): Promise<BuildResult> {
    const start = performance.now();
    written = 0;
    texts = loadTexts(root, texts);
    writeTextKeys(root, texts);
    const stamp = stampOfCode(root);
    if (stamp !== code) keys = loadKeys(codeIn(root));
    code = stamp;
    problems = [...texts.problems, ...keys.problems];

    /** The file behind each address. */
    const owners = new Map<string, string>();
    const claim = (address: string, file: string) => {
      const owner = owners.get(address);
      if (owner) problems.push(`${file}: ${owner} already serves /${address}; rename one of them`);
      else owners.set(address, file);
    };
    const sources = findSources(root).filter(({ address }) => !replaced.includes(address));
    for (const { file, address } of ofKind(sources, 'page', 'script', 'style', 'copy')) claim(address, file);
    for (const code of locales) claim(`locales/${code}.json`, 'the build');

    // Generators take longest, so everything else is done beside them.
    const [made, finished] = await Promise.all([
      bundle('generators', filesOf(ofKind(sources, 'made')), { ...forNode, define: lasting }).then(
        runGenerators,
      ),
      pagesAndFiles(sources, owners),
    ]);
    for (const [address, file] of made.served) claim(address, file);
    written += made.written;
    problems.push(...made.problems);

    // Last, when it is known what the pages may name.
    const isServed = (address: string) => owners.has(address);
    for (const [{ file, address }, html] of finished) {
      const links = linksOf(html, address);
      for (const fault of faultsOf(html, links, texts, isServed)) problems.push(`${file}: ${fault}`);
    }

    // What the sources no longer have leaves the site, unless it is missing because something is wrong.
    if (!problems.length) {
      for (const address of standing) if (!owners.has(address)) rmSync(join(out, address), { force: true });
      standing = [...owners.keys()];
    }
    return { problems, written, milliseconds: Math.round(performance.now() - start) };
  }

  return {
    build,
    async dispose() {
      await dispose();
      rmSync(work, { recursive: true, force: true });
    },
  };
}
