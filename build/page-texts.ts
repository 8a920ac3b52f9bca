/** Finds the texts that a page needs from its first moment, so that none waits for a dictionary. */
import { locales } from '../src/lib/locale.ts';
import type { Texts } from './texts.ts';

/** The keys that a piece of code names, whole or by their beginning: `t('nav.home')`, `` t(`roles.${role}`) ``. */
function* keysIn(code: string, texts: Texts): Generator<string> {
  for (const [, name] of code.matchAll(/["'`]((?:[\w-]+\.)+[\w-]*)(?:\\?["'`]|\$\{)/g))
    if (texts.flat.fr.has(name!)) yield name!;
    else if (name!.endsWith('.')) yield* keysBelow(name!, texts);
}

function* keysBelow(beginning: string, texts: Texts): Generator<string> {
  for (const key of texts.flat.fr.keys()) if (key.startsWith(beginning)) yield key;
}

export function pageTextsOf(texts: Texts) {
  const known = new Map<string, string[]>();
  const keysOf = (code: string) => {
    const keys = known.get(code) ?? [...keysIn(code, texts)];
    known.set(code, keys);
    return keys;
  };

  /** The script that brings the texts of a page: those of its markup, of its scripts, and of the branches that it lists. */
  return function scriptFor(markup: string, scripts: string[], branches: string[]): string {
    const listed = branches.map((branch) => {
      const keys = [...keysBelow(`${branch}.`, texts)];
      if (!keys.length) throw new Error(`no texts under "${branch}"`);
      return keys;
    });
    const keys = new Set([...keysOf(markup), ...scripts.flatMap(keysOf), ...listed.flat()]);
    const entries = [...keys].sort().map((key) => [key, locales.map((code) => texts.flat[code].get(key))]);
    return `window.KorvaTexts=${JSON.stringify(Object.fromEntries(entries)).replaceAll('<', '\\u003c')}`;
  };
}
