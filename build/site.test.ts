/*
 * Runs the real site build on small projects written to temporary folders, and checks the files
 * and problems that come out. `sound` is a project that builds without problems; `project` writes
 * it, lays a test's changes over it and hands back the build with ways to write sources and read
 * results. One test keeps a single build alive through a chain of changes, so its steps depend on
 * their order. Another runs two builds in turn over one folder, and the table near the end spoils
 * the sound project in one way per row. Folders collect in a shared list that is emptied after
 * each test.
 */
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { createBuild } from './site.ts';

/**
 * Both kinds of placeholder occur, `{{n}}` and `{n}`. The French has a straight apostrophe and a
 * plain space before the exclamation mark, which the build is expected to turn into ’ and a
 * no-break space.
 */
const texts = {
  fr: `{"a":{"b":"Bonjour {{n}}","c":"C'est {n} !"}}`,
  en: `{"a":{"b":"Hello {{n}}","c":"It's {n}!"}}`,
  zh: '{"a":{"b":"你好 {{n}}","c":"是{n}！"}}',
};
/**
 * Gives the source of a page module, not markup. Its `lang="en"` decides that marked elements are
 * filled with the English texts.
 */
const page = (body: string) => `export default () => <html lang="en"><body>${body}</body></html>;`;
/**
 * Paths and contents of the files. Between them they cover a script that imports texts, one from a
 * nested folder, one carried inside a page, and data files made per entry or per level. The
 * `performance.now()` in some of them makes the content differ whenever their code runs again, so
 * a needless run shows up in `written`.
 */
const sound: Record<string, string> = {
  'tsconfig.json': '{"compilerOptions":{"jsx":"react-jsx","jsxImportSource":"preact"}}',
  'src/one/texts/fr.json': texts.fr,
  'src/one/texts/en.json': texts.en,
  'src/one/texts/zh-CN.json': texts.zh,
  'src/one/places/texts.json':
    '{"places":{"list":[{"fr":"Pékin","en":"Beijing","zh-CN":"北京"}],"sea":{"fr":"Mer","en":"Sea","zh-CN":"海"},"sky":{"fr":"Ciel","en":"Sky","zh-CN":"天"}}}',
  'src/one/site/js/a.ts': 'import words from "texts:a"; document.title = words.fr.b;',
  'src/one/kind/site/js/b.ts': 'export const Shared = { n: 1 };',
  'src/one/site/index.page.tsx': page(
    '<p data-i18n="a.b" /><script src="/js/a.js" /><script data-inline="src/one/in.ts" />',
  ),
  'src/one/in.ts': 'document.title = "</script>";',
  'src/one/site/js/c.ts': 't("places.sea"); for (const i of [0]) t("places.list." + i);',
  'src/one/site/places.page.tsx': page(
    '<p data-i18n="a.b" /><script data-texts="" /><script src="/js/c.js" />',
  ),
  'src/two/site/items/[id].json.ts': 'export { default } from "../../list";',
  'src/two/list.ts':
    'import { textOf } from "READS"; export default JSON.parse(textOf(ROOT + "/src/two/data/list.json"));',
  'src/two/data/list.json': '{"first":{"n":1},"second":{"n":2}}',
  'src/two/site/hsk[level].json.ts':
    'import { textOf } from "READS"; export const ofLevel = (level) => ({ [level]: { level, text: level === "1" && textOf(ROOT + "/src/two/words/1.txt"), made: performance.now() } });',
  'src/two/site/meanings.json.ts':
    'import { linesOf } from "READS"; export default [linesOf(ROOT + "/src/two/words/1.txt", "\\\\d"), performance.now()];',
  'src/two/words/1.txt': '1 word\nSentence',
};

/**
 * An absolute path, because the modules that import it lie in a temporary folder.
 */
const reads = join(import.meta.dirname, 'reads.ts');
const folders: string[] = [];
afterEach(() => {
  // `splice(0)` empties the list while handing over its folders, so the next test starts with
  // none.
  for (const folder of folders.splice(0)) rmSync(folder, { recursive: true, force: true });
});

function project(changes: Record<string, string | undefined> = {}) {
  // Inside the project, where packages are found.
  mkdirSync('.data', { recursive: true });
  const root = mkdtempSync(join(process.cwd(), '.data', 'fixture-'));
  folders.push(root);
  // Only the first `ROOT` and the first `READS` in a text are replaced, so a file can use each of
  // them once. `ROOT` becomes a quoted string, ready to be joined with a path; `READS` is put in
  // bare, inside the quotes already there.
  const write = (files: Record<string, string | undefined>) => {
    for (const [file, text] of Object.entries(files)) {
      mkdirSync(dirname(join(root, file)), { recursive: true });
      // Undefined deletes the file, which has to exist: without `force`, a mistyped path throws.
      if (text === undefined) rmSync(join(root, file));
      else
        writeFileSync(join(root, file), text.replace('ROOT', JSON.stringify(root)).replace('READS', reads));
    }
  };
  write(sound);
  write(changes);
  const out = join(root, 'out');
  // Every call makes a new build over the same sources and clears `out`. Builds of one process
  // share a working folder named by its id, so dispose of one before opening the next. The fixed
  // release makes addresses such as `js/a.js?v=r1` predictable.
  const open = () => createBuild({ root, out, release: 'r1' });
  return {
    write,
    open,
    ...open(),
    // Throws when the file is missing, which the tests use to show that an address is gone.
    read: (address: string) => readFileSync(join(out, address), 'utf8'),
  };
}

test('serves what stands in the domains, and rebuilds only what a change touches', async () => {
  const { build, dispose, read, write } = project();
  expect((await build()).problems).toEqual([]);
  expect(read('index.html')).toContain('<p data-i18n="a.b">Hello {{n}}</p>');
  expect(read('index.html')).toContain('src="js/a.js?v=r1"');
  expect(read('index.html')).toContain('document.title = "<\\/script>"');
  expect(read('js/a.js')).toContain('Bonjour');
  // An exported name has to become a constant of the page, so the bundle's result is taken apart
  // at the top level.
  expect(read('js/b.js')).toMatch(/^const \{ Shared \} = /);
  expect(JSON.parse(read('items/second.json'))).toEqual({ n: 2 });
  // Only the level is compared, as `made` holds a time that can't be foreseen.
  expect(JSON.parse(read('hsk7-9.json'))).toMatchObject({ level: '7-9' });

  // A page brings along what it marks and what its scripts look up; nobody fetches the texts of one area.
  expect(JSON.parse(read('locales/fr.json'))).toEqual({
    a: { b: 'Bonjour {{n}}', c: 'C’est {n}\u00a0!' },
  });
  // Each list is in the order French, English, Chinese. `a.b` comes from the mark in the page,
  // `places.sea` from the call in its script, and `places.list.0` from the key that the script
  // puts together from `places.list.` and a number. `places.sky` is named nowhere and must stay
  // out.
  expect(JSON.parse(read('places.html').match(/KorvaTexts=(.*?)<\/script>/)![1]!)).toEqual({
    'a.b': ['Bonjour {{n}}', 'Hello {{n}}', '你好 {{n}}'],
    'places.list.0': ['Pékin', 'Beijing', '北京'],
    'places.sea': ['Mer', 'Sea', '海'],
  });

  write({ 'src/one/kind/site/js/b.ts': 'export const Shared = { n: 2 };' });
  expect(await build()).toMatchObject({ problems: [], written: 1 });
  write({ 'src/two/data/list.json': '{"first":{"n":1},"third":{"n":3}}' });
  // `first` is unchanged, so the one file written is `items/third.json`; `items/second.json` is
  // removed, which doesn't count.
  expect(await build()).toMatchObject({ problems: [], written: 1 });
  expect(read('items/third.json')).toBe('{"n":3}');
  expect(() => read('items/second.json')).toThrow();
  // Another sentence concerns its level, another meaning also what reads meanings alone.
  write({ 'src/two/words/1.txt': '1 word\nOther sentence' });
  // The one file is `hsk1.json`, whose level reads the whole text. `meanings.json` asks for lines
  // with a digit, and those are the same.
  expect(await build()).toMatchObject({ problems: [], written: 1 });
  write({ 'src/two/words/1.txt': '1 other word\nOther sentence' });
  // Now the line `1 other word` differs, so `hsk1.json` and `meanings.json` are both made anew.
  expect(await build()).toMatchObject({ problems: [], written: 2 });
  // No page names this script, so its loss is no problem. That matters, as the build clears away
  // old files only when it has found nothing wrong.
  write({ 'src/one/kind/site/js/b.ts': undefined });
  await build();
  expect(() => read('js/b.js')).toThrow();
  await dispose();
});

// The tip is read with plain `readFileSync` through an imported module, so the change is in
// neither the code nor a read made through `reads.ts`. The second build must still not reuse what
// the first one made.
test('a later release has no text of an earlier one', async () => {
  const tip = (text: string) => ({ 'src/two/tip.txt': text });
  const { write, open, read, ...first } = project({
    'src/two/site/tip-[level].json.ts':
      'import { tip } from "../tip"; export const ofLevel = (level) => ({ [level]: { level, tip } });',
    'src/two/site/tip.json.ts': 'export { tip as default } from "../tip";',
    'src/two/tip.ts':
      'import { readFileSync } from "node:fs"; export const tip = readFileSync(ROOT + "/src/two/tip.txt", "utf8");',
    ...tip('old'),
  });
  await first.build();
  await first.dispose();
  // Changed while no build is open, as between two releases.
  write(tip('new'));
  const { build, dispose } = open();
  await build();
  await dispose();
  // A text exported as it is lands in the file without quotes, whereas an object is written as
  // JSON.
  expect([read('tip.json'), JSON.parse(read('tip-1.json'))]).toEqual(['new', { level: '1', tip: 'new' }]);
});

/**
 * Each row has the name of the case, the changes to the sound project and a pattern for the
 * message. A change may cause further problems: the row without `a.b` in its English file looks
 * for the complaint about `a.c` alone.
 */
const wrong: [string, Record<string, string | undefined>, RegExp][] = [
  ['a text missing in one language', { 'src/one/texts/en.json': '{}' }, /en\.json: "a\.b" has no en/],
  ['other placeholders', { 'src/one/texts/en.json': '{"a":{"b":"Hello"}}' }, /"a\.b" has other placeholders/],
  [
    'a name in braces missing',
    { 'src/one/texts/en.json': '{"a":{"c":"It"}}' },
    /"a\.c" has other placeholders/,
  ],
  [
    'a key of two domains',
    { 'src/two/texts/fr.json': '{"a":{"b":"x {{n}}"}}' },
    /"a\.b" belongs to src\/one/,
  ],
  [
    'an unknown key in a page',
    { 'src/one/site/p.page.tsx': page('<p data-i18n="a.x" />') },
    /no text for "a\.x"/,
  ],
  [
    'a script that is not there',
    { 'src/one/site/js/a.ts': undefined },
    /names \/js\/a\.js, which nobody serves/,
  ],
  ['a dead link', { 'src/one/site/p.page.tsx': page('<a href="gone.html">x</a>') }, /names \/gone\.html/],
  ['two files for one address', { 'src/two/site/index.page.tsx': page('') }, /already serves \/index\.html/],
  [
    'a made file in the place of another',
    { 'src/one/site/items/first.json': '{}' },
    /already serves \/items\/first/,
  ],
  [
    'a script that stops older phones',
    { 'src/one/site/js/a.ts': 'console.log(/(?<!a)b/.test(name));' },
    /src\/one\/site\/js\/a\.ts: looks behind/,
  ],
  [
    'a stored record that two domains declare',
    {
      'src/one/a.ts': "export const a = 'kept' as LearnerKey<'later'>;",
      'src/two/b.ts': "export const b = 'kept' as DeviceKey;",
    },
    /src\/two\/b\.ts: src\/one\/a\.ts already declares "kept"/,
  ],
  [
    'a stored record without an owner',
    { 'src/one/a.ts': "export const a = 'kept' as Key;" },
    /src\/one\/a\.ts: say whose/,
  ],
  ['a script that does not compile', { 'src/one/site/js/a.ts': 'let = ;' }, /src\/one\/site\/js\/a\.ts:1: /],
];

// Problems come back as a list even when a script doesn't compile, so `build` must not throw here.
// They are joined so that the pattern may match any of them.
test.each(wrong)('refuses %s and names the file', async (_, changes, message) => {
  const { build, dispose } = project(changes);
  const { problems } = await build();
  expect(problems.join('\n')).toMatch(message);
  await dispose();
});
