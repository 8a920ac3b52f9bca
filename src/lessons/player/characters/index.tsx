import type { Characters, Part } from '../contract';

export const characters: Part<Characters> = () => ({
  charRows: () => null,
  openChar() {},
  wordMapData: ({ hanzi }) => ({ root: hanzi, branches: [] }),
});
