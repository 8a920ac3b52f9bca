/** Single icons and pictures of the installed sets, so that a page carries only those it shows. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

export type Drawing = { body: string; size: number };

const require = createRequire(import.meta.url);
const sets = new Map<string, { width?: number; icons: Record<string, { body: string }> }>();

/** `lucide/search` or `fluent-emoji-flat/red-apple`. */
export function drawing(path: string): Drawing {
  const [set = '', name = ''] = path.split('/');
  if (!sets.has(set))
    sets.set(set, JSON.parse(readFileSync(require.resolve(`@iconify-json/${set}/icons.json`), 'utf8')));
  const { width = 16, icons } = sets.get(set)!;
  const icon = icons[name];
  if (!icon) throw new Error(`no picture "${name}" in the set ${set}`);
  return { body: icon.body, size: width };
}
