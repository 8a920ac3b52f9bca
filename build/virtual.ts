/**
 * Modules that the build makes from a name: `texts:learn.home`, `chinese:discover.cpd`, `icon:lucide/search`, `words:1`,
 * `count:grammar`, `keys:follows`.
 */

import { officialWords, table } from '../src/syllabus/base/official.ts';
import type { Keys } from './keys.ts';
import { drawing } from './pictures.ts';
import { branch, type Texts } from './texts.ts';

/**
 * Both tells that a name belongs here and cuts off its prefix with the colon:
 * `chinese:discover.cpd` leaves `discover.cpd`.
 */
export const virtual = /^(texts|chinese|icon|words|count|keys):/;

/**
 * Texts and keys come as functions, so that an icon or a count is made without loading either.
 */
export function virtualModule(
  id: string,
  { texts, keys }: { texts: () => Texts; keys: () => Keys },
): unknown {
  const path = id.replace(virtual, '');
  if (id.startsWith('texts:')) return branch(texts(), path);
  if (id.startsWith('keys:')) return keys()[path as keyof Keys];
  if (id.startsWith('chinese:')) return branch(texts(), path)['zh-CN'];
  if (id.startsWith('icon:')) return drawing(path);
  if (id.startsWith('count:')) return table(path).length;
  // What remains is `words:`; a level that no word has gives an empty list.
  return officialWords.filter(({ level }) => level === path).map(({ text }) => text);
}
