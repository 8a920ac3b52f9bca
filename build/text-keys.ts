import { put } from './output.ts';
import type { Texts } from './texts.ts';

/** The entries of a list are named by any number. */
const typeOf = (key: string) => `\`${key.replace(/\.\d+/g, `.\${number}`)}\``;

/** Tells the compiler every key of the texts, and what is to be filled in. */
export function writeTextKeys(root: string, texts: Texts): void {
  const keys = new Set<string>();
  const values = new Map<string, Set<string>>();
  for (const [key, text] of texts.flat.fr) {
    const type = typeOf(key);
    keys.add(type);
    const names = [...text.matchAll(/\{(\w+)\}/g)].map(([, name]) => `'${name}'`);
    if (names.length) values.set(type, new Set([...(values.get(type) ?? []), ...names]));
  }
  const filled = [...values].map(([type, names]) => `  [key: ${type}]: ${[...names].join(' | ')};`);
  put(
    root,
    '.data/types/text-key.ts',
    `export type TextKey =\n  | ${[...keys].join('\n  | ')};\nexport interface TextValues {\n${filled.join('\n').replaceAll(/\[key: `([^$`]*)`\]/g, "'$1'")}\n}\n`,
  );
}
