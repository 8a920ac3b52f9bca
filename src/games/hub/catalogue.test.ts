/*
 * Compares the game folders and the built pages with the catalogue, so that no game is left out
 * and no address leads nowhere.
 */
import { expect, test } from 'vitest';
import { filesIn, findSources } from '../../../build/sources';
import { catalogue } from './catalogue';
import type { LanguageGameRecord } from './listed';

test('every game has its line, its page, and its picture where it names one', async () => {
  const cards = filesIn('.', 'src/games').filter((file) => file.endsWith('/card.ts'));
  for (const file of cards) {
    // The first export must be the very object listed; slice(4) takes "src/" off the path.
    const [entry] = Object.values(await import(/* @vite-ignore */ `@/${file.slice(4)}`));
    expect(catalogue.includes(entry as LanguageGameRecord), `catalogue.ts lists ${file}`).toBe(true);
  }

  const served = findSources('.').map(({ address }) => `/${address}`);
  const named = catalogue.flatMap(({ href, card }) => [href && `/learn/${href}`, card?.picture ?? '']);
  expect(served).toEqual(expect.arrayContaining(named.filter(Boolean)));
});
