import { manifest, paperFiles, readPapers } from '@/questions/at-build/papers';

/** Of the texts that papers share, it only matters which there are, so no line of them. */
export const reads = [...paperFiles, 'src/questions/written#(?!)'];

const { records } = await readPapers();
export default `window.KorvaPaperManifest = ${JSON.stringify({ papers: manifest(records) })};\n`;
