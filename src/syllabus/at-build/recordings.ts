/** Words spoken by a person, where whoever runs the service has put recordings: one `<word>.mp3` each in `KORVA_RECORDINGS`. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { lexicon } from '../base/lexicon';
import { officialWords } from '../base/official';

const folder = process.env['KORVA_RECORDINGS'] ?? '';
if (folder && !existsSync(folder)) throw new Error(`KORVA_RECORDINGS names ${folder}, which is not there`);

export const recordingFiles = folder ? [folder] : [];

const there = new Set(folder ? readdirSync(folder) : []);

/** A recording says one of the readings of a word like 长, and nobody knows which: there the device speaks. */
const recorded = new Set(
  officialWords
    .map(({ text }) => text)
    .filter((text) => there.has(`${text}.mp3`) && lexicon.get(text)?.readings.length === 1),
);

/** The path of a word's recording, from the root of the site. */
export const recordingOf = (text: string): string | undefined =>
  recorded.has(text) ? `audio/words/${text}.mp3` : undefined;

/** Every recording by its word. */
export const recordings = (): Record<string, Uint8Array> =>
  Object.fromEntries([...recorded].map((text) => [text, readFileSync(join(folder, `${text}.mp3`))]));
