/** The texts of the test. They come with its script, so that it speaks before any dictionary is there and without one. */
import more from 'texts:learn.leveltest.more';
import texts from 'texts:learn.leveltest.test';
import types from 'texts:learn.leveltest.types';
import { localeKey } from '@/i18n/preference';
import { readText, type Store, safeStore } from '@/lib/device/storage';
import { type Locale, localeOf } from '@/lib/locale';
import { fill } from '@/lib/text';
import type all from '../texts/placement.json';

type Branch = (typeof all)['learn']['leveltest'];
export type TestText = keyof Branch['test'];

/** The chosen language, else the browser's, else English. */
export function curLang(store: Store | undefined = safeStore(), browser = navigator.language): Locale {
  const chosen: Record<string, Locale> = { zh: 'zh-CN', 'zh-CN': 'zh-CN', cn: 'zh-CN', fr: 'fr', en: 'en' };
  return chosen[readText(store, localeKey)] ?? localeOf(browser) ?? 'en';
}

const speak =
  <Key extends string>(texts: Record<Locale, Record<Key, string>>) =>
  (key: Key, values?: Record<string, unknown>): string =>
    fill(texts[curLang()][key] ?? texts.en[key] ?? key, values);

export const T = speak<TestText>(texts);
export const say = speak<keyof Branch['more']>(more);
/** What a type of questions is called, or its code where it has no name. */
export const typeLabel = (type: string): string => speak<string>(types)(type);
