import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { afterEach, expect, test } from 'vitest';
import { linesOf, noted, remembered, textOf } from '../../../build/reads';
import { stored } from './stored';

const name = `test${process.pid}`;
const source = `.data/${name}.txt`;
const folder = '.data/made/pages';
const left = () => readdirSync(folder).filter((file) => file.includes(name));
afterEach(() => {
  rmSync(source);
  for (const file of left()) rmSync(`${folder}/${file}`);
});

function byAnother(file: string) {
  const text = remembered(textOf);
  noted(() => text(file));
  return text(file);
}

/** Ways to read a file, and whether they see that a line changed which begins with a letter. */
const ways: [string, (file: string) => unknown, boolean][] = [
  ['as Node does', (file) => readFileSync(file), true],
  ['by its text', textOf, true],
  ['by some of its lines', (file) => linesOf(file, '\\d'), false],
  ['by what another has remembered', byAnother, true],
];

test.each(ways)(
  'a value is made anew when a file has changed that it read %s, and only then',
  (_, read, sees) => {
    let made = 0;
    /** Like another build, which finds what is on the disk. */
    const get = (code: string) =>
      noted(() => stored(`file:///x/${code}.js`, name, () => ({ read: read(source), made: ++made }).made))
        .value;
    mkdirSync('.data', { recursive: true });
    writeFileSync(source, '1\none');
    expect([get('a-ABCDEFGH'), get('a-ABCDEFGH')]).toEqual([1, 1]);
    writeFileSync(source, '1\nother');
    expect([get('a-ABCDEFGH'), get('a-ABCDEFGH')]).toEqual(sees ? [2, 2] : [1, 1]);
    writeFileSync(source, '2\nother again');
    const last = get('a-ABCDEFGH');
    expect(get('a-ABCDEFG2')).toBe(last + 1);
    expect(left()).toHaveLength(1);
    // Code whose name doesn't tell its content.
    expect([get('a'), get('a')]).toEqual([last + 2, last + 3]);
  },
);
