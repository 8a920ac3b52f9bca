/*
 * Checks that a supported choice beats the browser's language, and that an unsupported one such as
 * `de` gives way to it.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { curLang } from './texts';

test.each([
  ['cn', 'fr-FR', 'zh-CN'],
  ['fr', 'en-US', 'fr'],
  ['de', 'fr-CA', 'fr'],
  ['', 'zh-TW', 'zh-CN'],
  ['', 'pt-BR', 'en'],
])('%j chosen in a browser of %s speaks %s', (chosen, browser, locale) => {
  expect(curLang(fakeStore({ korv_ui_locale_v1: chosen }), browser)).toBe(locale);
});
