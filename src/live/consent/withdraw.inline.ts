import { remove, safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { askClassRoom } from '../ask';
import { savedLinks } from '../links';
import { guardianKey } from './age';

/** What the page says about a withdrawal, by the ids of its notes. */
const outcomes = ['withdrawn', 'noLessons', 'notWithdrawn'] as const;

/** Takes back the guardian's agreement to all lessons that this device knows. */
async function withdraw(): Promise<(typeof outcomes)[number]> {
  const links = savedLinks();
  // Their keys let this login speak for them.
  const reply = await askClassRoom({ action: 'lessons', links });
  if (!reply.ok) return 'notWithdrawn';
  const coming = reply.lessons.filter(({ status }) => status !== 'cancelled').map(({ id }) => id);
  const past = links.map(({ b }) => Number(b)).filter((id) => !coming.includes(id));
  const decline = (booking_id: number) => window.KorvaAge?.decline({ booking_id }).catch(() => null);
  const kept = await Promise.all(coming.map(decline));
  await Promise.all(past.map(decline));
  if (!coming.length) return 'noLessons';
  return kept.every(Boolean) ? 'withdrawn' : 'notWithdrawn';
}

const button = byId<HTMLButtonElement>('withdraw');
button.addEventListener('click', async () => {
  button.disabled = true;
  // The next booking asks anew, whatever becomes of the rest.
  remove(safeStore(), guardianKey);
  const outcome = await withdraw();
  for (const id of outcomes) byId(id).hidden = id !== outcome;
  button.disabled = outcome === 'withdrawn';
});
