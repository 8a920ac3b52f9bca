import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import * as sharedKeys from '@/lib/device/shared-keys';
import { plansKey } from '@/lib/progress/review-plans';
import { fakeCloud } from './fake-cloud';
import { followAccount } from './follow';

const lesson = (pct: number) => ({ _summary: { pct, passed: pct === 100 } });
const plan = (interval: number) => ({
  state: 'reviewing',
  interval,
  nextDue: '2027-01-02',
  graduated: false,
});

test('progress made on either device is on both, and what was forgotten stays forgotten', async () => {
  const cloud = fakeCloud();
  let versions = 0;
  const device = (kept: Record<string, unknown>) => {
    const store = fakeStore(kept);
    const follow = () => followAccount(store, cloud.connect, () => String(++versions));
    const read = (key: string) => JSON.parse(store.getItem(key) ?? 'null');
    return { store, follow, read };
  };
  const phone = device({ [sharedKeys.lessons]: { one: lesson(100) }, [plansKey]: { items: { a: plan(8) } } });
  expect(await phone.follow()).toBe(false);

  // What was learnt on the laptop before signing in joins it.
  const laptop = device({ [sharedKeys.lessons]: { two: lesson(40) } });
  expect(await laptop.follow()).toBe(true);
  expect(laptop.read(sharedKeys.lessons)).toEqual({ one: lesson(100), two: lesson(40) });
  expect(laptop.read(plansKey).items).toEqual({ a: plan(8) });

  laptop.store.setItem(plansKey, JSON.stringify({ items: { a: plan(0) } }));
  await laptop.follow();
  expect(await phone.follow()).toBe(true);
  expect(phone.read(plansKey).items).toEqual({ a: plan(0) });
  expect(phone.read(sharedKeys.lessons)).toEqual(laptop.read(sharedKeys.lessons));

  // Nothing is sent or fetched again without need.
  const before = versions;
  expect([await phone.follow(), await laptop.follow(), versions]).toEqual([false, false, before]);
});
