/** Companies and products as the database names them. */
import type { RowOf, ValuesOf } from '@/cloud/sdk';
import { type MerchantProduct, type MerchantProfile, productsOf, profileOf } from './records';

/**
 * Serves both directions, so a member without an entry is neither stored nor read back. The
 * satisfies clause makes the compiler demand a column for each member but submitted.
 */
const profileColumns = {
  companyName: 'company_name',
  region: 'region',
  category: 'category',
  mainProducts: 'main_products',
  intro: 'intro',
  contactName: 'contact_name',
  phone: 'phone',
  email: 'email',
  certs: 'certs',
  status: 'status',
  updatedAt: 'updated_at',
  cloudUserId: 'user_id',
} as const satisfies Record<Exclude<keyof MerchantProfile, 'submitted'>, keyof RowOf<'merchant'>>;

const productColumns = {
  id: 'product_id',
  name: 'name',
  price: 'price',
  moq: 'moq',
  desc: 'description',
  img: 'image',
} as const satisfies Record<keyof MerchantProduct, keyof RowOf<'merchant_product'>>;

type Names = Record<string, string>;
/**
 * Goes by the columns, not by the record: members without a column are dropped, and an absent
 * member gives its column undefined.
 */
const toRow = (columns: Names, record: object) =>
  Object.fromEntries(Object.entries(columns).map(([name, column]) => [column, record[name as never]]));
const fromRow = (columns: Names, row: object) =>
  Object.fromEntries(Object.entries(columns).map(([name, column]) => [name, row[column as never]]));

/**
 * Compared with the length of the data address, not with the bytes of the picture. A text of
 * exactly 900,000 characters is already left out.
 */
const longestImage = 900_000;

/** Only the team approves. */
export const merchantRow = (
  userId: string,
  profile: MerchantProfile,
  updatedAt: string,
): ValuesOf<'merchant'> =>
  toRow(profileColumns, { ...profileOf(profile), cloudUserId: userId, status: 'pending', updatedAt });

export const productRow = (
  user_id: string,
  product: MerchantProduct,
  updated_at: string,
): ValuesOf<'merchant_product'> => {
  // One record in gives one product out, which the cast relies on.
  const [{ img, ...whole }] = productsOf([product]) as [MerchantProduct];
  return {
    ...toRow(productColumns, { ...whole, img: img.length < longestImage ? img : '' }),
    user_id,
    updated_at,
  };
};

/**
 * No column holds submitted, so it is added here: a profile that comes from the table counts as
 * handed in.
 */
export const profileOfRow = (row: RowOf<'merchant'>): MerchantProfile =>
  profileOf({ ...fromRow(profileColumns, row), submitted: true });

export const productsOfRows = (rows: RowOf<'merchant_product'>[]): MerchantProduct[] =>
  productsOf(rows.map((row) => fromRow(productColumns, row)));
