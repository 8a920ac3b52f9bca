/** Modules that the build makes from a name: `texts:learn.home`, `icon:lucide/search`. */

import { drawing } from './pictures.ts';
import { branch, type Texts } from './texts.ts';

export const virtual = /^(texts|icon):/;

export function virtualModule(id: string, texts: () => Texts): unknown {
  const path = id.replace(virtual, '');
  return id.startsWith('texts:') ? branch(texts(), path) : drawing(path);
}
