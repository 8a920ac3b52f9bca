import { put } from './output.ts';
import type { Texts } from './texts.ts';

/** Tells the compiler every key of the texts. The entries of a list are named by any number. */
export function writeTextKeys(root: string, texts: Texts): void {
  const types = [...texts.flat.fr.keys()].map((key) => `\`${key.replace(/\.\d+/g, `.\${number}`)}\``);
  const union = [...new Set(types)].join('\n  | ');
  put(root, '.data/types/text-key.ts', `export type TextKey =\n  | ${union};\n`);
}
