/*
 * Turns whatever storage or database rows hold into company profiles and products of a fixed
 * shape, and writes them back to the device. Reading from storage and converting rows share the
 * same two cleaning functions, so the form can count on text in the text fields. Profile and
 * products lie under separate keys and are written one after the other.
 */
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readList, readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';

/** A company, or a school, that wants to be listed. */
export type MerchantProfile = {
  companyName: string;
  region: string;
  category: string;
  mainProducts: string;
  intro: string;
  contactName: string;
  phone: string;
  email: string;
  certs: string[];
  status?: string;
  /** It was handed in, perhaps on this device only. */
  submitted?: boolean;
  updatedAt?: string;
  /** The login under which the team has it. */
  cloudUserId?: string;
};

export type MerchantProduct = {
  id?: string;
  name: string;
  price: string;
  moq: string;
  desc: string;
  /** A picture as a data address. */
  img: string;
};

/**
 * Numbers become text, so a price stored as 12 reads as '12'; null, booleans and objects become
 * ''.
 */
const textOf = (value: unknown) =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

/** A profile, whatever is given. */
export function profileOf(given: Record<string, unknown>): MerchantProfile {
  // Read ahead so that empty ones can be left out below: spreading '' adds no member, so a status
  // of '' gives a profile without status.
  const [status, updatedAt, cloudUserId] = ['status', 'updatedAt', 'cloudUserId'].map((name) =>
    textOf(given[name]),
  );
  return {
    companyName: textOf(given['companyName']),
    region: textOf(given['region']),
    category: textOf(given['category']),
    mainProducts: textOf(given['mainProducts']),
    intro: textOf(given['intro']),
    contactName: textOf(given['contactName']),
    phone: textOf(given['phone']),
    email: textOf(given['email']),
    certs: Array.isArray(given['certs']) ? given['certs'].map(textOf).filter(Boolean) : [],
    ...(status && { status }),
    ...(given['submitted'] === true && { submitted: true }),
    ...(updatedAt && { updatedAt }),
    ...(cloudUserId && { cloudUserId }),
  };
}

/**
 * Entries that are no records are dropped, so the result can be shorter than the input.
 */
export const productsOf = (given: unknown[]): MerchantProduct[] =>
  given.filter(isRecord).map((product) => ({
    ...(textOf(product['id']) && { id: textOf(product['id']) }),
    name: textOf(product['name']),
    price: textOf(product['price']),
    moq: textOf(product['moq']),
    desc: textOf(product['desc']),
    img: textOf(product['img']),
  }));

export const readProfile = (store: Store | undefined = safeStore()): MerchantProfile =>
  profileOf(readRecord(store, sharedKeys.merchantProfile));

export const readProducts = (store: Store | undefined = safeStore()): MerchantProduct[] =>
  productsOf(readList(store, sharedKeys.merchantProducts));

/** Tells whether both are safe now. */
export function writeMerchant(
  profile: MerchantProfile,
  products: MerchantProduct[],
  store: Store | undefined = safeStore(),
): boolean {
  // The result is set aside so that the products are written even when the profile could not be.
  const isKept = writeJson(store, sharedKeys.merchantProfile, profile);
  return writeJson(store, sharedKeys.merchantProducts, products) && isKept;
}

/**
 * A phone number or an email is needed too, but either will do, so the form checks that pair by
 * itself.
 */
export const requiredFields = ['companyName', 'region', 'category', 'contactName'] as const;
