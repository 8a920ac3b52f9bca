/*
 * Sets up the Vitest run for the source, backend and build tests, with an inline plugin that
 * serves virtual modules as JSON default exports built in memory.
 */
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { loadKeys } from './build/keys.ts';
import { codeIn } from './build/sources.ts';
import { loadTexts } from './build/texts.ts';
import { virtual, virtualModule } from './build/virtual.ts';

/**
 * Ends with a slash, so `${root}src` below needs no separator.
 */
const root = fileURLToPath(new URL('.', import.meta.url));
/**
 * Functions, so loading this config does not yet load the texts or keys.
 */
const sources = { texts: () => loadTexts(root), keys: () => loadKeys(codeIn(root)) };

export default defineConfig({
  resolve: { alias: { '@': `${root}src` } },
  plugins: [
    {
      name: 'virtual',
      enforce: 'pre',
      // The leading NUL is the Rollup convention that keeps other plugins off an id; load drops it
      // again with slice(1).
      resolveId: (id) => (virtual.test(id) ? `\0${id}` : undefined),
      load: (id) =>
        virtual.test(id.slice(1))
          ? `export default ${JSON.stringify(virtualModule(id.slice(1), sources))}`
          : undefined,
    },
  ],
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'backend/**/*.test.ts', 'build/**/*.test.ts'],
    environment: 'node',
    // Modules keep no state, so that all files can share them.
    isolate: false,
    setupFiles: 'build/after-tests.ts',
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
});
