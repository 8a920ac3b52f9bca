/** Modules that the build makes from a name: `texts:learn.home`, `icon:lucide/search`, `words:1`, `count:grammar`. */

import { officialWords, table } from '../src/syllabus/at-build/official.ts';
import { drawing } from './pictures.ts';
import { branch, type Texts } from './texts.ts';

export const virtual = /^(texts|icon|words|count):/;

export function virtualModule(id: string, texts: () => Texts): unknown {
  const path = id.replace(virtual, '');
  if (id.startsWith('texts:')) return branch(texts(), path);
  if (id.startsWith('icon:')) return drawing(path);
  if (id.startsWith('count:')) return table(path).length;
  return officialWords.filter(({ level }) => level === path).map(({ text }) => text);
}
