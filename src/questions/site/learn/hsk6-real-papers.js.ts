/*
 * Builds the HSK 6 papers from the whole result of `soundTexts`, not just its `texts`, and makes
 * one script of them.
 */
import { registryScript } from '@/questions/at-build/registry-script';
import { soundTexts } from '@/questions/at-build/texts';
import { buildPapers } from '@/questions/hsk6/at-build/build';

export default registryScript(buildPapers(soundTexts('hsk6')), '  ');
