import { addStyle } from './add-style';
import { isMarkedAsTest } from './edition';
import { railTexts, write } from './rail-labels';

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
  addStyle(
    'knTestBadgeStyle',
    `#knTestBadge{position:fixed;top:50%;right:0;z-index:60;padding:10px 3px;border-radius:8px 0 0 8px;background:#b45309;color:#fff;font-size:11px;font-weight:700;line-height:1.2;writing-mode:vertical-rl;transform:translateY(-50%);pointer-events:none}
@media (min-width:1024px){#knTestBadge{top:auto;right:16px;bottom:16px;padding:4px 12px;border-radius:999px;writing-mode:horizontal-tb;transform:none}}`,
  );
  const badge = document.createElement('div');
  badge.id = 'knTestBadge';
  badge.setAttribute('role', 'note');
  document.body.append(badge);
  paintBadge();
}

export function markTestChip(): void {
  if (!isMarkedAsTest()) return;
  if (!document.title.startsWith('[Test]')) document.title = `[Test] ${document.title}`;
  const logo = document.querySelector('.kn-rail-logo');
  if (!logo || document.getElementById('knTestChip')) return;
  const chip = document.createElement('span');
  chip.id = 'knTestChip';
  chip.textContent = 'Test';
  chip.setAttribute('aria-label', 'Version test — korvanest');
  chip.setAttribute('role', 'note');
  chip.style.cssText =
    'padding:1px 7px;border-radius:999px;background:#fdf6e7;color:#b45309;font-size:10px;font-weight:700;letter-spacing:.04em;text-transform:uppercase';
  logo.append(chip);
}
