import { manifest, readPapers } from '@/questions/build/papers';

export const reads = ['src/questions/papers'];

const { records } = await readPapers();
export default `window.KorvaPaperManifest = ${JSON.stringify({ papers: manifest(records) })};\n`;
