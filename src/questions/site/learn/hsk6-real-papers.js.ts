import { registryScript } from '@/questions/at-build/registry-script';
import { soundTexts, textFiles } from '@/questions/at-build/texts';
import { buildPapers } from '@/questions/hsk6/at-build/build';

export const reads = textFiles('hsk6');

export default registryScript(buildPapers(soundTexts('hsk6')), '  ');
