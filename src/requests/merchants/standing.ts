import type { MerchantProduct, MerchantProfile } from './records';

export type Merchant = { profile: MerchantProfile; products: MerchantProduct[] };

const timeOf = ({ updatedAt = '' }: MerchantProfile) => Date.parse(updatedAt) || 0;
const missingIn = (some: MerchantProduct[], all: MerchantProduct[]) =>
  all.filter(({ id }) => !some.some((one) => one.id === id));

/** What has become of the profile on this device, beside what the team has. */
export function standingOf({ profile, products }: Merchant, own?: Merchant) {
  if (!profile.companyName) return undefined;
  if (!own) return profile.submitted && !profile.cloudUserId ? 'onlyHere' : undefined;
  if (!profile.submitted || missingIn(own.products, products).length) return 'changed';
  if (timeOf(profile) > timeOf(own.profile)) return 'onlyHere';
  const { status } = own.profile;
  return status === 'approved' || status === 'rejected' ? status : 'pending';
}

/**
 * What the form goes on with: what was written here since, else what the team has, which another device may have changed. The
 * contact is put aside there when a profile is approved. Products that the team has never go.
 */
export function joined(here: Merchant, own: Merchant): Merchant {
  const isLater =
    here.profile.companyName && (!here.profile.submitted || timeOf(here.profile) > timeOf(own.profile));
  const [first, second] = isLater ? [here, own] : [own, here];
  const { contactName, phone, email } = own.profile.contactName ? first.profile : here.profile;
  return {
    profile: { ...first.profile, contactName, phone, email },
    products: [...first.products, ...missingIn(first.products, second.products)],
  };
}
