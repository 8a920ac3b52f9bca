/*
 * Tests handing in a company with its products, and then joining the device's copy with the
 * team's. The first tests run `submit` against a made-up cloud and store, and read back what each
 * of them holds. The later ones need neither: `at` builds both sides, `joined` merges them and
 * `standingOf` names how the result stands to the team's copy.
 */
import { expect, test, vi } from 'vitest';
import type { serviceContext } from '@/cloud/context';
import type { Row } from '@/cloud/sdk';
import { fakeStore } from '@/lib/device/fake-store';
import { merchantService } from './merchant-service';
import { productsOf, profileOf, readProducts, readProfile } from './records';
import { joined, type Merchant, standingOf } from './standing';

const tea = { companyName: 'Tea House', region: 'Zhejiang', category: 'Food', contactName: 'Li Na' };
/**
 * The picture is too large for a row: the device keeps it whole, while the row gets an empty
 * `image`.
 */
const product = { name: 'Green tea', img: 'x'.repeat(900_000) };

/** A cloud that refuses the tables named, and keeps what is written to the others. */
function cloud(refused: string[] = []) {
  // Holds the latest write to each table, always as a list, even where a single row was given.
  const written: Record<string, Row[]> = {};
  const upsert = (table: string) => async (rows: Row | Row[]) => {
    // A refusal is an ordinary answer with an `error`, not a rejection. `dataOf` makes it the
    // error that `submit` catches.
    if (refused.includes(table)) return { data: null, error: { code: 'full', message: `no ${table}` } };
    written[table] = [rows].flat();
    return { data: [], error: null };
  };
  const rdb = { from: (table: string) => ({ upsert: upsert(table) }) };
  // The blanks around the id are there to be trimmed: the rows and the result must say '7'.
  const connect = (async () => ({ ok: true, rdb, user: { id: ' 7 ' } })) as unknown as typeof serviceContext;
  return { connect, written };
}
const noCloud = async () => ({ ok: false, reason: 'NOT_CONFIGURED' }) as const;

// Refused products still count as 'cloud', because the profile has arrived by then. A refused
// profile makes it 'local', and the products aren't tried.
test.each([
  ['all arrives', cloud().connect, { source: 'cloud', userId: '7', productError: null }],
  [
    'products are refused',
    cloud(['merchant_product']).connect,
    { source: 'cloud', productError: 'no merchant_product' },
  ],
  ['the profile is refused', cloud(['merchant']).connect, { source: 'local', cloudError: 'no merchant' }],
  ['there is no cloud', noCloud, { source: 'local' }],
])('when %s, the device keeps the company and its products under lasting ids', async (_, connect, result) => {
  const store = fakeStore();
  const service = merchantService({ connect, store });
  expect(await service.submit(profileOf(tea), productsOf([product]))).toMatchObject({ ok: true, ...result });
  const id = readProducts(store)[0]!.id;
  expect(id).toBeTruthy();
  // Without arguments it hands in what the device keeps. The same id in a list of one shows that
  // nothing was added.
  await service.submit();
  expect(readProducts(store)).toMatchObject([{ id, img: product.img }]);
  expect(readProfile(store)).toMatchObject({ ...tea, submitted: true });
});

test('only complete profiles are handed in, always to be reviewed, and pictures that are too large stay here', async () => {
  const { connect, written } = cloud();
  const store = fakeStore();
  const service = merchantService({ connect, store });
  expect(await service.submit(profileOf({ ...tea, contactName: '' }))).toEqual({
    ok: false,
    reason: 'MISSING_FIELDS',
  });
  expect(written).toEqual({});
  // The profile claims to be approved, yet the row must say 'pending'.
  await service.submit(profileOf({ ...tea, status: 'approved' }), productsOf([product]));
  expect(written).toMatchObject({ merchant: [{ status: 'pending' }], merchant_product: [{ image: '' }] });

  // A store that reads as empty and refuses each write. With no cloud either, `submit` has to
  // reject.
  const full = {
    getItem: () => null,
    removeItem: vi.fn(),
    setItem: () => {
      throw new Error('full');
    },
  };
  await expect(merchantService({ connect: noCloud, store: full }).submit(profileOf(tea))).rejects.toThrow();
});

/**
 * `hour` must be a single digit, as the text puts a 0 before it: 2 gives 02:00. `more` overrides
 * the defaults.
 */
const at = (hour: number, more: object = {}, ...ids: string[]): Merchant => ({
  profile: profileOf({
    ...tea,
    submitted: true,
    cloudUserId: '7',
    updatedAt: `2027-01-01T0${hour}:00:00Z`,
    ...more,
  }),
  products: productsOf(ids.map((id) => ({ id }))),
});

// Each row has the device's copy first, then the team's. The later time wins, 3 against 2, but a
// change not yet handed in wins even at 1 against 2.
test.each([
  ['sent from here', at(2), at(2), 'pending', ''],
  [
    'approved, with the contact put aside',
    at(2),
    at(2, { status: 'approved', contactName: '' }),
    'approved',
    '',
  ],
  ['sent again without a network', at(3, { intro: 'here' }), at(2), 'onlyHere', 'here'],
  ['changed here since', at(1, { submitted: false, intro: 'here' }), at(2), 'changed', 'here'],
  ['sent later from another device', at(1, { intro: 'here' }), at(2, { intro: 'there' }), 'pending', 'there'],
])('a profile %s', (_, here, own, standing, intro) => {
  // The name is expected in each case, also where the team's copy has it empty: it then comes from
  // the device.
  const merchant = joined(here, own);
  expect(merchant.profile).toMatchObject({ intro, contactName: 'Li Na' });
  expect(standingOf(merchant, own)).toBe(standing);
});

test('a product that the team has comes back, and one that it lacks is still to be sent', () => {
  // The profiles are alike, so 'changed' can only come from the product that the team lacks.
  const [here, own] = [at(2, {}, 'new'), at(2, {}, 'old')];
  expect(joined(here, own).products.map(({ id }) => id)).toEqual(['old', 'new']);
  expect(standingOf(joined(here, own), own)).toBe('changed');
});
