import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { branch, loadTexts } from './build/texts.ts';

const root = fileURLToPath(new URL('.', import.meta.url));

export default defineConfig({
  resolve: { alias: { '@': `${root}src` } },
  plugins: [
    {
      name: 'texts',
      enforce: 'pre',
      resolveId: (id) => (id.startsWith('texts:') ? `\0${id}` : undefined),
      load: (id) =>
        id.startsWith('\0texts:')
          ? `export default ${JSON.stringify(branch(loadTexts(root), id.slice(7)))}`
          : undefined,
    },
  ],
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'backend/**/*.test.ts', 'build/**/*.test.ts'],
    environment: 'node',
  },
});
