/*
 * Shows the textbook from what was kept on the device, then asks the content service for newer
 * units and draws again. `units`, `loading` and `at` are the state that `draw` reads, so each
 * change to them is followed by a call of it.
 */
import { render } from 'preact';
import type {} from '@/cloud/content-service';
import { followLocale } from '@/i18n/t';
import { byId } from '@/lib/by-id';
import { readList, safeStore, writeJson } from '@/lib/storage';
import { Textbook, type UnitRecord } from './textbook';

/** The units as they were read last, for the times without a network. */
const keptKey = 'korva_textbook';
const store = safeStore();

let units = readList(store, keptKey) as UnitRecord[];
let loading = true;
let at = unitOfAddress() ?? 0;

/**
 * Addresses count from 1, places from 0: `#unit-3` gives 2.
 */
function unitOfAddress(): number | undefined {
  const number = location.hash.match(/^#unit-(\d+)$/)?.[1];
  return number ? Number(number) - 1 : undefined;
}

function draw(): void {
  render(<Textbook units={units} at={at} loading={loading} onRetry={load} />, byId('textbook'));
}

async function load(): Promise<void> {
  loading = true;
  draw();
  const answer = await window.KorvaContentService?.getLessons();
  loading = false;
  // After a failed answer the kept units stay.
  if (answer?.ok) {
    units = (answer.data as UnitRecord[]).filter((unit) => unit.hsk_level === '1');
    writeJson(store, keptKey, units);
  }
  draw();
}

addEventListener('hashchange', () => {
  at = unitOfAddress() ?? at;
  draw();
  document.querySelector('.tab[aria-current]')?.scrollIntoView({ block: 'center', inline: 'center' });
  document.getElementById('unitTitle')?.focus({ preventScroll: true });
});
followLocale(draw);
void load();
