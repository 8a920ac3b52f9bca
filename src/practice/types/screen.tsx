/*
 * Keeps the ticked codes in one array and draws the choice anew from it after each toggle.
 * `followLocale` is given the same drawing function, and without the table on `window` nothing is
 * drawn.
 */
import { render } from 'preact';
import { followLocale } from '@/i18n/t';
import type {} from './table';
import { Choice } from './view';

export function showTypes(root: Element): void {
  const table = window.KORVA_QUESTION_TYPES;
  if (!table) return;
  let chosen: string[] = [];
  const toggle = (code: string) => {
    chosen = chosen.includes(code) ? chosen.filter((one) => one !== code) : [...chosen, code];
    draw();
  };
  const draw = () => render(<Choice table={table} chosen={chosen} toggle={toggle} />, root);
  followLocale(draw);
}
