import { manifest, readPapers } from '@/questions/at-build/papers';

export const reads = ['src/questions/papers'];

const { records } = await readPapers();
export default `window.KorvaPaperManifest = ${JSON.stringify({ papers: manifest(records) })};\n`;
