/*
 * Plays a phone and a laptop against one fake cloud, each with a store of its own, and lets them
 * follow the account in turn. Later steps start from what earlier ones left in the stores and the
 * cloud, so the order of the calls is part of the test.
 */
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
  // Both devices draw from this counter, so it rises with each write that is tried on the account.
  let versions = 0;
  const device = (kept: Record<string, unknown>) => {
    const store = fakeStore(kept);
    const follow = () => followAccount(store, cloud.connect, () => String(++versions));
    const read = (key: string) => JSON.parse(store.getItem(key) ?? 'null');
    return { store, follow, read };
  };
  const phone = device({ [sharedKeys.lessons]: { one: lesson(100) }, [plansKey]: { items: { a: plan(8) } } });
  // The account is still empty, so the phone only sends, and nothing has arrived.
  expect(await phone.follow()).toBe(false);

  // What was learnt on the laptop before signing in joins it.
  const laptop = device({ [sharedKeys.lessons]: { two: lesson(40) } });
  expect(await laptop.follow()).toBe(true);
  expect(laptop.read(sharedKeys.lessons)).toEqual({ one: lesson(100), two: lesson(40) });
  expect(laptop.read(plansKey).items).toEqual({ a: plan(8) });

  // Only the laptop changes the plan, so its record replaces the phone's instead of being joined
  // with it.
  laptop.store.setItem(plansKey, JSON.stringify({ items: { a: plan(0) } }));
  await laptop.follow();
  expect(await phone.follow()).toBe(true);
  expect(phone.read(plansKey).items).toEqual({ a: plan(0) });
  expect(phone.read(sharedKeys.lessons)).toEqual(laptop.read(sharedKeys.lessons));

  // What both have counted adds up where they first meet, and never again.
  const statsKey = 'korvaStats_v1';
  const answered = (device: typeof phone, q: number) =>
    device.store.setItem(statsKey, JSON.stringify({ '2027-01-02': { 1: { q } } }));
  answered(phone, 20);
  answered(laptop, 3);
  // The phone sends 20, the laptop joins its 3 and sends 23, and the phone's second turn fetches
  // that.
  for (const device of [phone, laptop, phone]) await device.follow();
  expect(phone.read(statsKey)).toEqual({ '2027-01-02': { 1: { q: 23 } } });
  answered(phone, 25);
  answered(laptop, 24);
  for (const device of [phone, laptop, phone]) await device.follow();
  // Both start from the 23 they agreed on, so 25 and 24 must not add up to 49.
  expect([phone, laptop].map((device) => device.read(statsKey)['2027-01-02'][1].q)).toEqual([25, 25]);

  // Nothing is sent or fetched again without need.
  const before = versions;
  expect([await phone.follow(), await laptop.follow(), versions]).toEqual([false, false, before]);
});
