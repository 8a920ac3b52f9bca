/*
 * Runs queries through lookUp on a small index and compares the words found, joined by blanks, so
 * their order counts too.
 */
import { expect, test } from 'vitest';
import { lookUp, readIndex } from './rules';

const index = readIndex(`1
5|爱|ài|aimer
31|你好|nǐ hǎo|bonjour
40|女儿|nǚ’ér|fille (d’un parent)
60|谢谢|xièxie|merci ; remercier
70|不|bù|ne … pas|non, pas
80|不但|búdàn|non seulement
90|洗手间|xǐshǒujiān|toilettes
95|小|xiǎo|petit
96|包子|bāozi|petit pain farci
4
900|环境|huánjìng|environnement
901|你|nǐ|tu, toi`);

// “mer” is long enough to match the opening of “merci”; “er” has two letters, too few for a match
// by beginnings.
test.each([
  ['merci', '谢谢'],
  ['Remercier', '谢谢'],
  ['nihao', '你好'],
  ['ni hao', '你好'],
  ['nǐ', '你'],
  ['nuer', '女儿'],
  ['你', '你 你好'],
  ['non', '不 不但'],
  ['petit', '小 包子'],
  ['Où sont les toilettes ?', '洗手间'],
  ['environ', '环境'],
  ['fille', '女儿'],
  ['filles', '女儿'],
  ['mer', '谢谢'],
  ['er', ''],
  ['<b>', ''],
  [' ', ''],
])('“%s” finds %s', (query, found) => {
  expect(
    lookUp(index, query, 9)
      .map(({ zh }) => zh)
      .join(' '),
  ).toBe(found);
});
