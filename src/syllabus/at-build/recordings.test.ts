import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { nameOf, recordedIn } from './recordings';

const folder = mkdtempSync(join(tmpdir(), 'recordings-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('words are found by their file, and texts by the list', () => {
  for (const name of ['爱', '长', '1']) writeFileSync(join(folder, `${name}.mp3`), '');
  writeFileSync(join(folder, 'texts.tsv'), '1.mp3\t你好吗？ 我很好。\n');
  // 长 has two readings.
  expect(recordedIn(folder)).toEqual({ words: [['爱', '爱.mp3']], texts: [['你好吗？我很好。', '1.mp3']] });
  // Speakers part by lines on a page, and by a blank in the list.
  expect(nameOf('你好吗？\n我很好。')).toBe(nameOf('你好吗？ 我很好。'));

  writeFileSync(join(folder, 'texts.tsv'), '2.mp3\t再见。\n');
  expect(() => recordedIn(folder)).toThrow('2.mp3');
});
