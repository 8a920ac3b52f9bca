/*
 * Marks a test edition for the eye, with a badge on the page and a chip in the rail's logo;
 * elsewhere both functions return at once. They may be called again: the ids of what they add keep
 * out a second copy. paintBadge also stands alone, to write the label anew.
 */
import { addStyle } from '@/ui/add-style';
import { isMarkedAsTest } from './edition';
import { railTexts, write } from './rail-labels';
import style from './test-marks.css' with { type: 'text' };

export function paintBadge(): void {
  const badge = document.getElementById('knTestBadge');
  const text = railTexts().test;
  write(badge, text);
  badge?.setAttribute('aria-label', `${text} — ${location.host || 'local'}`);
}

export function markTestVersion(): void {
  if (!isMarkedAsTest()) return;
  document.documentElement.setAttribute('data-korva-version', 'test');
  if (document.getElementById('knTestBadge')) return;
  addStyle('knTestBadgeStyle', style);
  const badge = document.createElement('div');
  badge.id = 'knTestBadge';
  badge.setAttribute('role', 'note');
  document.body.append(badge);
  // The badge must be in the document by now, because paintBadge looks it up by its id.
  paintBadge();
}

export function markTestChip(): void {
  if (!isMarkedAsTest()) return;
  // A second call must not put the prefix twice.
  if (!document.title.startsWith('[Test]')) document.title = `[Test] ${document.title}`;
  const logo = document.querySelector('.kn-rail-logo');
  if (!logo || document.getElementById('knTestChip')) return;
  const chip = document.createElement('span');
  chip.id = 'knTestChip';
  chip.textContent = 'Test';
  chip.setAttribute('aria-label', 'Version test — korvanest');
  chip.setAttribute('role', 'note');
  chip.className = 'badge badge-amber';
  logo.append(chip);
}
