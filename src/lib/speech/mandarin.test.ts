/*
 * Checks that zh-CN, spelled either way, wins over list order, then other Mandarin, and that
 * Cantonese is passed over.
 */
import { expect, test } from 'vitest';
import { mandarinVoice } from './mandarin';

test.each([
  [['fr-FR', 'zh-HK', 'zh_CN'], 'zh_CN'],
  [['en-US', 'cmn-Hans', 'zh-TW'], 'cmn-Hans'],
  [['zh-HK', 'zh-TW'], 'zh-TW'],
  [['fr-FR', 'zh-HK'], undefined],
])('of the voices %j, %s speaks', (voices, chosen) => {
  expect(mandarinVoice(voices.map((lang) => ({ lang })))?.lang).toBe(chosen);
});
