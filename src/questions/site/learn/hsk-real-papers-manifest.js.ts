/*
 * Makes a script that sets the list of papers, drawn from their records, as a global of the page.
 */
import { manifest, readPapers } from '@/questions/at-build/papers';

const { records } = await readPapers();
export default `window.KorvaPaperManifest = ${JSON.stringify({ papers: manifest(records) })};\n`;
