/*
 * Checks the language layer against a store and an event target of its own, so that no real page
 * is needed, and then compares the teachers' texts across the languages.
 */
import { expect, test } from 'vitest';
import { localeKey } from '@/i18n/preference';
import { fakeStore } from '@/lib/device/fake-store';
import { korvaTeacherI18n } from './i18n';
import { teacherTexts } from './texts';

test('a text comes in the language of the app, else in Chinese, with its names filled in', () => {
  const store = fakeStore();
  const page = new EventTarget();
  const heard: string[] = [];
  page.addEventListener('korva:locale-changed', (event) => heard.push((event as CustomEvent).detail.locale));
  const layer = korvaTeacherI18n(
    { fr: { hello: '{a}, {b}, {a}' }, en: { list: ['one'] }, 'zh-CN': { hello: '你好', list: ['一'] } },
    store,
    page as Document,
  );
  // The store is still empty, so the language is English. `hello` is missing there and comes from
  // Chinese, a list ignores the values, and an unknown key comes back as itself.
  expect([layer.current(), layer.t('hello'), layer.t('list', { a: 1 }), layer.t('other')]).toEqual([
    'en',
    '你好',
    ['one'],
    'other',
  ]);
  layer.set('FR-ca');
  // `$&` has a special meaning in a replacement string, but has to come out as it was typed.
  expect(layer.t('hello', { a: '$&', b: 2 })).toBe('$&, 2, $&');
  store.setItem(localeKey, 'zh-Hant');
  expect(layer.current()).toBe('zh-CN');
  layer.set('de');
  // Writing to the store directly fires no event, so `zh-CN` isn't among those heard.
  expect([heard, store.getItem(localeKey)]).toEqual([['fr', 'en'], 'en']);
});

test('the teachers’ texts are complete in every language', () => {
  const { fr, en, 'zh-CN': zh } = teacherTexts;
  const shape = (texts: object) =>
    Object.entries(texts).map(([key, text]) => [
      key,
      String(text)
        .match(/\{\w+\}/g)
        ?.sort(),
    ]);
  expect(shape(fr)).toEqual(shape(en));
  expect(shape(zh)).toEqual(shape(en));
});
