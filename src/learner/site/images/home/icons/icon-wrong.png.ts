/*
 * Draws a notebook with a half-size cross mark on top and exports it as a PNG.
 */
import cross from 'icon:fluent-emoji-flat/cross-mark';
import notebook from 'icon:fluent-emoji-flat/notebook';
import { png } from '@/ui/at-build/png';

export default await png(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${notebook.body}
  <g transform="translate(15 15) scale(0.5)">${cross.body}</g></svg>`,
  128,
);
