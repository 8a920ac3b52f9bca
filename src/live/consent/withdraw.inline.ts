import { byId } from '@/lib/by-id';
import { remove, safeStore } from '@/lib/storage';
import { askClassRoom } from '../ask';
import { savedLinks } from '../links';
import { guardianKey } from './age';

/** Takes back the guardian's agreement to all lessons of this device. Tells whether those still to come are shut. */
async function withdraw(): Promise<boolean> {
  const links = savedLinks();
  // Their keys let this login speak for them.
  const ahead = await askClassRoom({ action: 'lessons', links });
  if (!ahead.ok) return false;
  const coming = new Set(ahead.lessons.map(({ id }) => id));
  const all = new Set([...coming, ...links.map(({ b }) => Number(b))]);
  const kept = await Promise.all(
    [...all].map(async (booking_id) => {
      const answer = await window.KorvaAge?.decline({ booking_id }).catch(() => null);
      return !!answer || !coming.has(booking_id);
    }),
  );
  return kept.every(Boolean);
}

const button = byId<HTMLButtonElement>('withdraw');
button.addEventListener('click', async () => {
  button.disabled = true;
  // The next booking asks anew, whatever becomes of the rest.
  remove(safeStore(), guardianKey);
  const done = await withdraw();
  byId('withdrawn').hidden = !done;
  byId('notWithdrawn').hidden = done;
  button.disabled = done;
});
