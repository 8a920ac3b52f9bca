import { currentLocale } from '@/i18n/t';
import { hasApplied } from '../kept';
import { write } from '../write';
import { opportunityKinds } from './kinds';

/** If the reader has applied for the entry that a button names, it says so and does nothing more. */
export function showApplied(button: HTMLButtonElement): boolean {
  const { kind: name, title = '' } = button.dataset;
  const kind = opportunityKinds.find((one) => one.name === name);
  if (!kind || !hasApplied({ kind: kind.name, title })) return false;
  write(button, kind.applied[currentLocale()]).disabled = true;
  return true;
}
