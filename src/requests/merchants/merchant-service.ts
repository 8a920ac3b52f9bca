import { type ServiceContext, serviceContext } from '@/cloud/context';
import { isWaiting } from '@/cloud/own-records';
import { dataOf, messageOf } from '@/cloud/request';
import type { Row } from '@/cloud/sdk';
import { type Store, safeStore } from '@/lib/device/storage';
import {
  type MerchantProduct,
  type MerchantProfile,
  readProducts,
  readProfile,
  requiredFields,
  writeMerchant,
} from './records';
import { merchantRow, productRow } from './rows';

export type SubmitResult =
  | { ok: false; reason: 'MISSING_FIELDS' }
  /** Without `cloudError` nobody could be asked to take it. */
  | { ok: true; source: 'local'; cloudError?: string }
  | { ok: true; source: 'cloud'; userId: string; productError: string | null };

export type PublicList = {
  ok: true;
  source: 'cloud' | 'local';
  merchants: Row[];
  products: (Row | MerchantProduct)[];
  cloudError?: string;
};

/** Companies with their products. */
export interface MerchantService {
  /**
   * Hands in what is given, else what the device keeps, for the team to review. The given records learn what became of them.
   * Rejects only where neither the cloud nor the device takes it.
   */
  submit(profile?: MerchantProfile, products?: MerchantProduct[]): Promise<SubmitResult>;
  /** Those that the team has approved, and the caller's own. */
  listPublic(): Promise<PublicList>;
}

declare global {
  interface Window {
    KorvaMerchantService?: Readonly<MerchantService>;
  }
}

const newProductId = (): string =>
  globalThis.crypto?.randomUUID?.() ??
  Date.now().toString(36) + Math.random().toString(36).slice(2, 8).padEnd(6, '0');

/** The login that the rows belong to. */
export const loginOf = (user: ServiceContext['user']): string => {
  const { id, user_id, userId } = user as Record<string, unknown>;
  return String([id, user_id, userId].find((value) => value != null && value !== '') ?? '').trim();
};

export function merchantService({
  connect = serviceContext,
  store = safeStore() as Store | undefined,
} = {}): Readonly<MerchantService> {
  async function context() {
    const found = await connect();
    return found.ok && loginOf(found.user) ? found : undefined;
  }

  function localAnswer(): PublicList {
    const profile = readProfile(store);
    return {
      ok: true,
      source: 'local',
      merchants: profile.companyName ? [localToMerchant(profile)] : [],
      products: readProducts(store),
    };
  }

  return Object.freeze<MerchantService>({
    async submit(profile = readProfile(store), products = readProducts(store)) {
      if (requiredFields.some((field) => !profile[field])) return { ok: false, reason: 'MISSING_FIELDS' };
      // Each keeps its id from now on, so that handing it in again adds none.
      for (const product of products) product.id ||= newProductId();

      // An anonymous login could hand it in, too, and would have it for good.
      const cloud = isWaiting() ? undefined : await context();
      const now = new Date().toISOString();
      const keep = (cloudUserId?: string) => {
        Object.assign(profile, { submitted: true, updatedAt: now, ...(cloudUserId && { cloudUserId }) });
        return writeMerchant(profile, products, store);
      };
      if (!cloud) {
        if (!keep()) throw new DOMException('The device keeps nothing.', 'QuotaExceededError');
        return { ok: true, source: 'local' };
      }

      const { rdb, user } = cloud;
      const userId = loginOf(user);
      try {
        await dataOf(
          rdb.from('merchant').upsert(merchantRow(userId, profile, now), { onConflict: 'user_id' }),
        );
      } catch (error) {
        keep();
        return { ok: true, source: 'local', cloudError: messageOf(error) };
      }
      let productError: string | null = null;
      if (products.length)
        try {
          const rows = products.map((product) => productRow(userId, product, now));
          await dataOf(rdb.from('merchant_product').upsert(rows, { onConflict: 'user_id,product_id' }));
        } catch (error) {
          productError = messageOf(error);
        }
      keep(userId);
      return { ok: true, source: 'cloud', userId, productError };
    },

    async listPublic() {
      const cloud = await context();
      if (!cloud) return localAnswer();
      try {
        const merchants = (await dataOf(cloud.rdb.from('merchant').select('*'))) ?? [];
        const products = await dataOf(cloud.rdb.from('merchant_product').select('*')).catch(() => []);
        return { ok: true, source: 'cloud', merchants, products: products ?? [] };
      } catch (error) {
        return { ...localAnswer(), cloudError: messageOf(error) };
      }
    },
  });
}

/** The profile of this device in the form of a row. */
function localToMerchant(profile: MerchantProfile): Row {
  const { updated_at, ...row } = merchantRow(profile.cloudUserId || 'local', profile, '');
  return { ...row, status: profile.status || 'pending' };
}
