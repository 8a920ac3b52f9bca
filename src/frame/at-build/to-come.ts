import { toCome } from '../../../build/to-come';
import { levels, rank } from '../../syllabus/at-build/official';
import { writtenWords } from '../../syllabus/at-build/written';

/** The pages whose links say that they are still to come: those that aren't there, and drills of levels without words. */
export const markedAsToCome = (): string[] => [
  ...toCome,
  ...levels
    .filter((level) => !writtenWords(level).length)
    .map((level) => `learn/hsk${rank(level)}-unit.html`),
];
