/*
 * Reads the caller's company and products from the cloud, as the same kind of record that the
 * device's copy has, so that the two can be joined.
 */
import { serviceContext } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import { loginOf } from './merchant-service';
import { productsOfRows, profileOfRow } from './rows';
import type { Merchant } from './standing';

/** What the team has of the caller's own company; nothing where that is unknown. */
export async function ownMerchant(connect = serviceContext): Promise<Merchant | undefined> {
  const context = await connect();
  if (!context.ok) return undefined;
  const { rdb, user } = context;
  // Worked out as in `submit`, so the filter matches the rows written there.
  const login = loginOf(user);
  try {
    const [row] = await dataOf(rdb.from('merchant').select('*').eq('user_id', login));
    if (!row) return undefined;
    // If this fails, the profile is dropped too, so a company never appears to have lost its
    // products.
    const products = await dataOf(rdb.from('merchant_product').select('*').eq('user_id', login));
    return { profile: profileOfRow(row), products: productsOfRows(products) };
  } catch {
    return undefined;
  }
}
