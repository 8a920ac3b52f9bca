import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Locale, locales } from '../src/lib/locale.ts';
import { isRecord } from '../src/lib/storage.ts';

/** A dictionary: nested records whose leaves are texts. */
export type Tree = { [key: string]: string | Tree };

export type Texts = {
  trees: Record<Locale, Tree>;
  flat: Record<Locale, Map<string, string>>;
  problems: string[];
};

function* textsOf(tree: Tree, path = ''): Generator<[key: string, text: string]> {
  for (const [name, value] of Object.entries(tree))
    if (typeof value === 'string') yield [path + name, value];
    else if (isRecord(value)) yield* textsOf(value, `${path}${name}.`);
    else throw new Error(`"${path}${name}" is neither a text nor a group of texts`);
}

function plant(tree: Tree, key: string, text: string): void {
  const names = key.split('.');
  const last = names.pop()!;
  let at = tree;
  for (const name of names) at = (at[name] ??= {}) as Tree;
  at[last] = text;
}

/** Merges the texts of all domains and checks that every language has every key, once, with the same placeholders. */
export function loadTexts(root: string): Texts {
  const problems: string[] = [];
  const owners = new Map<string, string>();
  const trees: Texts['trees'] = { fr: {}, en: {}, 'zh-CN': {} };
  const flat: Texts['flat'] = { fr: new Map(), en: new Map(), 'zh-CN': new Map() };

  for (const domain of readdirSync(join(root, 'src')).sort()) {
    if (!existsSync(join(root, 'src', domain, 'texts'))) continue;
    for (const code of locales) {
      const file = `src/${domain}/texts/${code}.json`;
      try {
        for (const [key, text] of textsOf(JSON.parse(readFileSync(join(root, file), 'utf8')))) {
          const owner = owners.get(key) ?? domain;
          if (owner !== domain) problems.push(`${file}: "${key}" belongs to ${owner}; remove one of the two`);
          owners.set(key, domain);
          flat[code].set(key, text);
          plant(trees[code], key, text);
        }
      } catch (error) {
        problems.push(`${file}: ${(error as Error).message}`);
      }
    }
  }

  const holes = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort().join(' ');
  for (const [key, domain] of owners) {
    const first = locales.map((code) => flat[code].get(key)).find((text) => text !== undefined)!;
    for (const code of locales) {
      const text = flat[code].get(key);
      const file = `src/${domain}/texts/${code}.json`;
      if (text === undefined) problems.push(`${file}: "${key}" is missing; the other languages have it`);
      else if (holes(text) !== holes(first))
        problems.push(`${file}: "${key}" has other placeholders than the other languages`);
    }
  }
  return { trees, flat, problems };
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
