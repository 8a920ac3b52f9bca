import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isRecord } from '../src/lib/device/storage.ts';
import { french } from '../src/lib/french.ts';
import { type Locale, locales } from '../src/lib/locale.ts';
import { filesIn, stampOf } from './sources.ts';

/** A dictionary: nested records whose leaves are texts. */
export type Tree = { [key: string]: string | Tree };

export type Texts = {
  /** All texts, as they stand below their keys. */
  trees: Record<Locale, Tree>;
  /** Those that every page fetches. */
  dictionaries: Record<Locale, Tree>;
  flat: Record<Locale, Map<string, string>>;
  problems: string[];
  stamp: string;
};

/** The parts of a group or of a list by name; lists number themselves. */
function* partsOf(value: unknown, path: string): Generator<[path: string, part: unknown]> {
  if (typeof value !== 'object' || value === null)
    throw new Error(`"${path}" is neither a text nor a group of texts`);
  for (const [name, part] of Object.entries(value)) yield [path ? `${path}.${name}` : name, part];
}

function* textsOf(tree: unknown, path = ''): Generator<[key: string, text: string]> {
  for (const [key, part] of partsOf(tree, path))
    if (typeof part === 'string') yield [key, part];
    else yield* textsOf(part, key);
}

/** Texts whose languages stand side by side: `{"fr": "Oui", "en": "Yes", "zh-CN": "是"}`. */
function* sideBySide(tree: unknown, path = ''): Generator<[key: string, text: string, code: Locale]> {
  for (const [key, part] of partsOf(tree, path))
    if (isRecord(part) && locales.some((code) => typeof part[code] === 'string'))
      for (const code of locales) yield [key, part[code] as string, code];
    else yield* sideBySide(part, key);
}

/** Sets apostrophes and the blanks of French signs; people type them as they stand on a keyboard. */
function typeset(text: string, code: Locale): string {
  const curly = text.replace(/(?<=\p{L})'(?=\p{L})/gu, '’');
  return code === 'fr' ? french(curly) : curly;
}

function plant(tree: Tree, key: string, text: string): void {
  const names = key.split('.');
  const last = names.pop()!;
  let at = tree;
  for (const name of names) at = (at[name] ??= {}) as Tree;
  at[last] = text;
}

/**
 * Merges the texts of all domains and checks that every language has every key, once, with the same placeholders. Texts in
 * `fr.json`, `en.json` and `zh-CN.json` go into the dictionaries. Those in any other file, with their languages side by side,
 * belong to the pages that name them, and to no other.
 */
export function loadTexts(root: string, before?: Texts): Texts {
  const files = filesIn(root, 'src').filter((file) => /\/texts(\/[^/]+)?\.json$/.test(file));
  const stamp = stampOf(root, files);
  if (before?.stamp === stamp) return before;
  const problems: string[] = [];
  /** The file of each key; dictionaries of one domain count as one. */
  const owners = new Map<string, string>();
  const empty = () => ({ fr: {}, en: {}, 'zh-CN': {} });
  const trees: Texts['trees'] = empty();
  const dictionaries: Texts['dictionaries'] = empty();
  const flat: Texts['flat'] = { fr: new Map(), en: new Map(), 'zh-CN': new Map() };

  for (const file of files) {
    const language = locales.find((code) => file.endsWith(`/${code}.json`));
    const owner = language ? file.replace(/[^/]+$/, '') : file;
    const add = (code: Locale, key: string, text: string | undefined) => {
      const other = owners.get(key) ?? owner;
      if (other !== owner) problems.push(`${file}: "${key}" belongs to ${other}; remove one of the two`);
      owners.set(key, owner);
      if (text === undefined) return;
      const set = typeset(text, code);
      flat[code].set(key, set);
      plant(trees[code], key, set);
      if (language) plant(dictionaries[code], key, set);
    };
    try {
      const content: unknown = JSON.parse(readFileSync(join(root, file), 'utf8'));
      if (language) for (const [key, text] of textsOf(content)) add(language, key, text);
      else for (const [key, text, code] of sideBySide(content)) add(code, key, text);
    } catch (error) {
      problems.push(`${file}: ${(error as Error).message}`);
    }
  }

  const holes = (text: string) => [...new Set(text.match(/\{\{\w+\}\}|\{\w+\}/g))].sort().join(' ');
  for (const [key, owner] of owners) {
    const first = locales.map((code) => flat[code].get(key)).find((text) => text !== undefined)!;
    for (const code of locales) {
      const text = flat[code].get(key);
      const file = owner.endsWith('/') ? `${owner}${code}.json` : owner;
      if (text === undefined) problems.push(`${file}: "${key}" has no ${code}; the other languages have it`);
      else if (holes(text) !== holes(first))
        problems.push(`${file}: "${key}" has other placeholders in ${code} than in the other languages`);
    }
  }
  return { trees, dictionaries, flat, problems, stamp };
}

/** One branch of the dictionaries in all languages, for scripts that need their texts before the dictionaries arrive. */
export function branch(texts: Texts, path: string): Record<string, unknown> {
  const of = (code: Locale) =>
    path
      .split('.')
      .reduce<Tree | string | undefined>(
        (at, name) => (typeof at === 'object' ? at[name] : undefined),
        texts.trees[code],
      );
  const out = Object.fromEntries(locales.map((code) => [code, of(code)]));
  if (locales.some((code) => out[code] === undefined)) throw new Error(`no texts under "${path}"`);
  return out;
}
