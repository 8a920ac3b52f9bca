/*
 * Checks that `finder` matches patterns against tagged text, then runs both reports on small
 * lessons built in memory.
 */
import { expect, test } from 'vitest';
import { readLesson } from './course';
import { finder, tagged } from './in-use';
import { usedTooEarly, wordsReturning } from './returns';

test.each([
  ['verbe + 了 + objet', '我买了五个苹果。', '下雨了。'],
  ['phrase + 了', '下雨了。', '我买了五个苹果。'],
  ['heure + 点半', '现在八点半。', '现在八点。'],
  ['真 + adjectif, 太 + adjectif + 了', '太贵了！', '太太买了。'],
  ['nombre + 年, 天 ou 岁', '我八岁。', '我八点来。'],
  ['因为…，所以…', '因为下雨，所以我没来。', '我没来，因为下雨。'],
])('knows « %s » in “%s” and not in “%s”', (pattern, used, other) => {
  const find = finder(pattern);
  expect([used, other].map((text) => find(tagged(text, 2)).length)).toEqual([1, 0]);
});

const lesson = (number: number, head: string, ...lines: string[]) =>
  readLesson(
    `hsk1-0${number}.txt`,
    ['Un | 一 | One', head, '# chanson | 歌 | Chanson | Song', ...lines].join('\n'),
    () => undefined,
  );

test('tells which words don’t come again, and what is used before it is explained', () => {
  // Six lessons are needed: the last five of a level aren't judged, which leaves the first.
  const lessons = [
    lesson(1, 'mots | 电话 学 茶', '我买了茶。', '我喝了茶。'),
    lesson(2, 'grammaire | g091 | Fait | verbe + 了 + objet', '学生打电话。'),
    ...[3, 4, 5, 6].map((number) => lesson(number, 'thème | Rien', number > 4 ? '茶！' : '好！')),
  ];
  const words = new Map(['电话', '学', '茶'].map((text) => [text, { text }]));
  const [returns] = wordsReturning(lessons, { words } as never);
  // 电话 returns once, in 打电话; 茶 returns twice, but only in lessons 5 and 6, beyond the next three;
  // 学 isn't found in 学生.
  expect(returns).toMatchObject({ words: 3, soon: 1, twice: 1 });
  expect(returns!.missing[0]).toMatchObject({ soon: ['学', '茶'], twice: ['电话', '学'] });
  expect(usedTooEarly(lessons).map(({ problem }) => problem)).toEqual([
    expect.stringMatching(/^g091.*2 earlier lines, first in hsk1-01.txt:4: 我买了茶。/),
  ]);
});
