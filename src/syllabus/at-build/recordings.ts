/**
 * Chinese spoken by a person, where whoever runs the service has put recordings into the folder `KORVA_RECORDINGS`: one
 * `<word>.mp3` for each word, and any text in a file that `texts.tsv` there names: file name, tab, text.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { bytesOf } from '../../../build/reads.ts';
import { lexicon } from '../base/lexicon';
import { officialWords } from '../base/official';

const list = 'texts.tsv';

/** Lines and blanks part a text for the eye alone. */
const keyOf = (text: string) => text.replace(/\s/g, '');

/** The words and the texts that a folder has, each with the name of its file. */
export function recordedIn(folder: string) {
  const there = new Set(readdirSync(folder));
  // A recording says one of the readings of a word like 长, and nobody knows which: there the device speaks.
  const words = officialWords.flatMap(({ text }) =>
    there.has(`${text}.mp3`) && lexicon.get(text)?.readings.length === 1
      ? [[text, `${text}.mp3`] as const]
      : [],
  );
  const lines = there.has(list) ? readFileSync(join(folder, list), 'utf8').split('\n') : [];
  const texts = lines.flatMap((line) => {
    const [name = '', text = ''] = line.trim().split('\t');
    if (!name) return [];
    if (!text || !there.has(name))
      throw new Error(`${list} of KORVA_RECORDINGS: no text or no file for “${line}”`);
    return [[keyOf(text), name] as const];
  });
  return { words, texts };
}

const folder = process.env['KORVA_RECORDINGS'] ?? '';
if (folder && !existsSync(folder)) throw new Error(`KORVA_RECORDINGS names ${folder}, which is not there`);

const { words, texts } = folder ? recordedIn(folder) : { words: [], texts: [] };
const recorded = new Map([...words, ...texts]);

/** Whether more than words can be heard where a device has no voice. */
export const areTextsRecorded = texts.length > 0;

const hashOf = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 16);

/** Lessons take a file only when its name is plain, so none has its text in it. */
export const nameOf = (text: string) => hashOf(keyOf(text));

/** Differs as soon as something else is recorded. */
export const recordingStamp = hashOf([...recorded.keys()].join('\n'));

/** Texts that were asked for in vain. */
export const unrecorded = new Set<string>();

/** The path of the recording of a word or a text, from the root of the site. */
export function recordingOf(text: string): string | undefined {
  if (recorded.has(keyOf(text))) return `audio/said/${nameOf(text)}.mp3`;
  unrecorded.add(text.replace(/\s+/g, ' '));
  return undefined;
}

/** Every recording by its name on the site. */
export const recordings = (): Record<string, Uint8Array> =>
  Object.fromEntries([...recorded].map(([text, name]) => [nameOf(text), bytesOf(join(folder, name))]));
