import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let folder: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'recordings-'));
  vi.stubEnv('KORVA_RECORDINGS', folder);
  vi.resetModules();
  for (const name of ['爱', '长', '1']) writeFileSync(join(folder, `${name}.mp3`), name);
});
afterEach(() => {
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});

test('words are found by their file, texts by the list, and all have plain addresses', async () => {
  writeFileSync(join(folder, 'texts.tsv'), '1.mp3\t你好吗？ 我很好。\n');
  const { recordingOf, recordings, unrecorded } = await import('./recordings');
  const said = (text: string) => {
    const [, name = ''] = recordingOf(text)?.match(/^audio\/said\/(\w+)\.mp3$/) ?? [];
    return recordings()[name]?.toString();
  };
  // Speakers part by lines on a page, and by a blank in the list.
  expect(['爱', '你好吗？\n我很好。'].map(said)).toEqual(['爱', '1']);
  // 长 has two readings.
  expect(['长', '再见。'].map(said)).toEqual([undefined, undefined]);
  expect([...unrecorded]).toEqual(['长', '再见。']);
});

test('a list that names a missing file stops the build', async () => {
  writeFileSync(join(folder, 'texts.tsv'), '2.mp3\t再见。\n');
  await expect(import('./recordings')).rejects.toThrow('2.mp3');
});
