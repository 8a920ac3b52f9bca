/*
 * Checks that a kept choice outranks the device: “FR” gives fr on en-US, and “de” gives en even on
 * fr-FR.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { readLocale } from './language';

test.each([
  ['zh-CN', 'fr-FR', 'zh-CN'],
  ['FR', 'en-US', 'fr'],
  ['de', 'fr-FR', 'en'],
  ['', 'fr-FR', 'en'],
  ['', 'zh-TW', 'zh-CN'],
])('whoever has chosen %j on a device in %s reads %s', (kept, browser, locale) => {
  expect(readLocale(fakeStore({ korv_ui_locale_v1: kept }), browser)).toBe(locale);
});
