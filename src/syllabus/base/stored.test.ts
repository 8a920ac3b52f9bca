import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { afterEach, expect, test } from 'vitest';
import { stored } from './stored';

const name = `test${process.pid}`;
const source = `.data/${name}.txt`;
const folder = '.data/made/pages';
const left = () => readdirSync(folder).filter((file) => file.includes(name));
afterEach(() => {
  rmSync(source);
  for (const file of left()) rmSync(`${folder}/${file}`);
});

test('a value is made anew when a file or the code has changed, and only then', () => {
  let made = 0;
  const get = (code: string) => stored(`file:///x/${code}.js`, name, [source], () => ({ made: ++made }));
  mkdirSync('.data', { recursive: true });
  writeFileSync(source, 'one');
  expect([get('a-ABCDEFGH'), get('a-ABCDEFGH')]).toEqual([{ made: 1 }, { made: 1 }]);
  writeFileSync(source, 'two');
  expect([get('a-ABCDEFGH'), get('a-ABCDEFGH')]).toEqual([{ made: 2 }, { made: 2 }]);
  expect([get('a-ABCDEFG2'), get('a-ABCDEFG2')]).toEqual([{ made: 3 }, { made: 3 }]);
  expect(left()).toHaveLength(1);
  // Code whose name doesn't tell its content.
  expect([get('a'), get('a')]).toEqual([{ made: 4 }, { made: 5 }]);
});
