/*
 * Runs each row of language, text and expected result through `translate`; `undefined` stands for
 * a text to be left alone.
 */
import { expect, test } from 'vitest';
import { translate } from './leftovers';

test('interface texts are translated whole, everything else stays', () => {
  // The text is compared along with its result, so that a failing row shows which one it is.
  for (const [language, text, expected] of [
    ['fr', '  开始考试\n', '  Commencer l’examen\n'],
    ['fr', '40题', '40 questions'],
    ['fr', ' 40题', undefined],
    ['fr', 'HSK4真题 H41001', 'HSK 4 · sujet réel H41001'],
    ['fr', '听力 - 第三部分', 'Écoute – partie 3'],
    ['en', '听力 - 第三部分', 'Listening – part 3'],
    ['fr', 'Tous les Niveaux 1-6, puis Niveaux 1-9', 'Tous les HSK 1, puis HSK 1'],
    ['en', '阅读 · 20 题 · 17 分钟', 'Reading · 20 questions · 17 min'],
    ['en', '4 套', '4 papers'],
    ['zh', '考 HSK 1-9级', '考 HSK 1级'],
    ['zh', '听力', undefined],
    ['fr', '他去开始考试。', undefined],
    ['fr', '  ', undefined],
  ] as const)
    expect([text, translate(text, language)]).toEqual([text, expected]);
});
