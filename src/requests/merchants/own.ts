import { serviceContext } from '@/cloud/context';
import { dataOf } from '@/cloud/request';
import { loginOf } from './merchant-service';
import { productsOf, profileOf } from './records';
import type { Merchant } from './standing';

/** What the team has of the caller's own company; nothing where that is unknown. */
export async function ownMerchant(connect = serviceContext): Promise<Merchant | undefined> {
  const context = await connect();
  if (!context.ok) return undefined;
  const mine = (table: string) =>
    dataOf(context.rdb.from(table).select('*').eq('user_id', loginOf(context.user)));
  try {
    const [row] = await mine('merchant');
    if (!row) return undefined;
    const products = await mine('merchant_product');
    return {
      profile: profileOf({
        companyName: row['company_name'],
        region: row['region'],
        category: row['category'],
        mainProducts: row['main_products'],
        intro: row['intro'],
        contactName: row['contact_name'],
        phone: row['phone'],
        email: row['email'],
        certs: row['certs'],
        status: row['status'],
        submitted: true,
        updatedAt: row['updated_at'],
        cloudUserId: row['user_id'],
      }),
      products: productsOf(
        products.map((product) => ({
          ...product,
          id: product['product_id'],
          desc: product['description'],
          img: product['image'],
        })),
      ),
    };
  } catch {
    return undefined;
  }
}
