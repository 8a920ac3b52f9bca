/*
 * Checks the rules for choosing a voice on plain objects, so no speech support is needed. Names
 * decide the gender, gender or role picks the voice, and language settles which voices count at
 * all.
 */
import { expect, test } from 'vitest';
import { mandarin, speakerGender, speakerVoice, voiceGender } from './voices';

const voice = (name: string, lang = 'zh-CN') => ({ name, lang, localService: true });

test('knows men from women by the names of voices and speakers', () => {
  // "Yunxia" contains "yunxi" and "Female" contains "male", so both depend on the female names
  // being searched first.
  const names = ['Yunxia', 'Yunxi', 'Chinese Female', 'Mandarin', 'Google 普通话'];
  expect(names.map((name) => voiceGender(voice(name)))).toEqual(['f', 'm', 'f', 'm', undefined]);
  const people = ['小月', 'Mr. Li', '旁白', 'Narrator', '', '服务员'];
  expect(people.map(speakerGender)).toEqual(['f', 'm', undefined, undefined, undefined, undefined]);
});

test('gives each speaker a fitting voice, and the others one after the other', () => {
  const voices = [voice('A'), voice('Kangkang'), voice('Xiaoxiao')];
  expect(speakerVoice(voices, '小月', 0)?.name).toBe('Xiaoxiao');
  expect(speakerVoice(voices, '大明', 0)?.name).toBe('Kangkang');
  // Role 3 wraps round to the first of the three voices, as 3 % 3 is 0.
  expect([0, 1, 2, 3].map((role) => speakerVoice(voices, '服务员', role)?.name)).toEqual([
    'A',
    'Kangkang',
    'Xiaoxiao',
    'A',
  ]);
  expect(speakerVoice(voices, '旁白')?.name).toBe('A');
  expect(speakerVoice([], '小月', 1)).toBeUndefined();
});

test('takes no Cantonese for Chinese to be learned', () => {
  const voices = [
    voice('Taiwan', 'zh-TW'),
    voice('Hong Kong', 'zh-HK'),
    voice('Yue', 'yue'),
    voice('Here', 'zh_CN'),
  ];
  // Mainland Chinese ranks first although it comes last in the list, and its underscore counts
  // like a hyphen.
  expect(mandarin(voices).map(({ name }) => name)).toEqual(['Here', 'Taiwan']);
});
