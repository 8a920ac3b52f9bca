/*
 * Checks that known Chinese instructions come out in the reader's language and that other text
 * comes back as it was. The cases run a translator over a fake store, a page with a given language
 * and a German browser, so French or English can come only from the page or the stored choice.
 */
import { expect, test } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { stemTranslation } from './stem';

/**
 * With an empty `lang` the browser's 'de' decides, and the Chinese stays.
 */
const speaking = (lang: string, stored = {}) =>
  stemTranslation(
    fakeStore(stored),
    { documentElement: { lang } } as Document,
    {
      language: 'de',
    } as Navigator,
  );

const word = '这个词是什么意思？';

test.each([
  [word, 'fr', 'Que signifie ce mot ?'],
  [`${word} `, 'EN-us', 'What does this word mean?'],
  [` ${word}`, 'fr', ` ${word}`],
  [word, 'zh-CN', word],
  [word, '', word],
  [
    '下面哪些词属于「水果」？（多选，选 2 个）',
    'en',
    'Which words belong to “水果”? (multiple answers, choose 2)',
  ],
  [
    '选择正确的词填进空格（该句意思是：I am a student.）：',
    'fr',
    'Choisissez le mot correct pour la case (sens : I am a student.)',
  ],
  ['选择正确的词填进空格（该句意思是：$2）：', 'en', 'Choose the correct word for the gap (meaning: $2)'],
  ['', 'fr', ''],
  [undefined, 'fr', ''],
  [7, 'fr', 7],
])('%s in %s', (stem, lang, said) => {
  expect(speaking(lang).translate(stem)).toBe(said);
});

test('what the reader has chosen wins over the page', () => {
  expect(speaking('fr', { korva_i18n_locale: 'en' }).translate(word)).toBe('What does this word mean?');
});
