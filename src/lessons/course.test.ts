/*
 * Checks the real lesson files and the rules that read them. One group runs over the course as it
 * stands, so an edit to a lesson can make it fail; another breaks a small sound lesson in one
 * place at a time and expects the matching message. The last tests look at the first lesson after
 * `normalize`, to see that its words and sentences suit a beginner.
 */
import { expect, test } from 'vitest';
import { checkCourse } from './at-build/check-course';
import { readLesson } from './at-build/course';
import { checkedCourse, lessonFiles, lessonIndex } from './at-build/files';
import { stateOf } from './catalogue/rules';
import { normalize } from './normalise';
import { opened } from './player/exam/rules';

const passed = { pct: 100, passed: true, stars: 3 };

test('the course has nothing to mend', () => {
  // Comparing with an empty list, not a count, makes a failure print each place with its problem.
  expect(checkedCourse().problems.map(({ place, problem }) => `${place}: ${problem}`)).toEqual([]);
});

// Files 03a and 03b stand between 03 and 04. With lesson 3 passed, 04 must be open although
// neither of the two has been passed.
test('new lessons come next, and lock none that was open', () => {
  const index = lessonIndex(
    ['03', '03a', '03b', '04'].map((name) => readLesson(`hsk2-${name}.txt`, '', () => undefined)),
  );
  const states = index.levels[1]!.lessons!.map((entry) => stateOf(entry, { 'hsk2-3': passed }));
  expect(states).toEqual(['done', 'open', 'open', 'open']);
  // Passing 3 leads to 3a, the inserted lesson, and passing 3b leads on to 4.
  expect(['hsk2-3', 'hsk2-3b'].map((id) => opened(index, id)?.id)).toEqual(['hsk2-3a', 'hsk2-4']);
});

/**
 * The lesson that each row below spoils. A change here must keep every text in the first column of
 * the table present, or that row no longer tests anything.
 */
const sound = `Bonjour ! | 你好！ | Hello!
thème | Saluer
mots | 你好 我 叫 你 什么 名字 呢 是 学生 再见 好 老师 吗 不 他
grammaire | g053 | Demander | phrase + 吗

# histoire | 你好 | Bonjour | Hello
你好！我叫安娜，我是学生。 | — Oui ! | Hello!
? 他是学生吗？ | Est-il étudiant ? | Is he a student?
= 是。 | 不是，他是老师。 | 他不是学生。
! 是 : « oui ». | 是 is “yes”.

# dialogue | 你好 | Bonjour | Hello
马克：你好！ | Bonjour ! | Hello!

# chanson | 你好 | Bonjour | Hello
你好！ | Bonjour ! | Hello!`;

test.each([
  ['名字 呢', '名字 你', '你 is taught in lecon-1 already'],
  ['名字 呢', '名字 您吗', 'the levels of the course have no 您吗'],
  ['名字 呢', '名字 星期天 星期日', '星期天 and 星期日 both mean « dimanche »'],
  ['g053', 'g011', 'leaves out a word: name it in a fifth column'],
  ['我叫安娜', '我买水果和茶', 'has 4 words that are taught later: 买 水果 和 茶'],
  ['我叫安娜', '我喝绿茶', 'is beyond HSK 1: 绿茶 (HSK 2)'],
  ['是。 |', '他不是学生。 |', 'two options are equal'],
  ['不是，他是老师。 | 他不是学生。', '不。', 'has 2 options; 3 to 4 are good'],
  ['! 是 : « oui ». |', '! |', 'an explanation is missing'],
  ['马克：', '经理：', 'which voice has “经理”'],
  ['— Oui !', '— Oui!', 'a blank belongs before'],
  ['# chanson', '# poème', '“# poème” is neither'],
])('tells what is wrong when “%s” becomes “%s”', (before, after, problem) => {
  const problems: string[] = [];
  // `replace` with a string changes the first match only. For “是。 |” that is the first option,
  // which then equals the third, “他不是学生。”.
  const lesson = readLesson('hsk1-01.txt', sound.replace(before, after), (_, one) => problems.push(one));
  const found = checkCourse([lesson], checkedCourse().base).map((one) => one.problem);
  // Problems may come from reading or from checking the course, so both lists are searched.
  expect([...problems, ...found].join('\n')).toContain(problem);
});

test('begins each word with a sentence that its learner understands', () => {
  const first = normalize(lessonFiles()['lecon-1'], 'lecon-1');
  const word = (written: string) => first.words.find(({ hanzi }) => hanzi === written);
  expect(word('老师')?.examples[0]?.zh).toBe('我不是学生，我是老师！');
  expect(word('好')?.pinyin).toBe('hǎo');
});

test('the first quiz says nothing but what its ten words do', () => {
  const { sessions, grammar } = normalize(lessonFiles()['lecon-1'], 'lecon-1');
  const { words, gIntro } = sessions[0]!;
  // The signs of the three names are allowed too, though the quiz's words don't teach them.
  const known = `${words.map(({ hanzi }) => hanzi).join('')}马克安娜小雪`;
  const points = grammar.filter(({ id }) => gIntro.includes(id));
  const said = [...words, ...points].flatMap(({ examples }) => examples.map(({ zh }) => zh));
  // Without this, a quiz that lost its grammar points would pass the next check with less to look
  // at.
  expect(points.length).toBeGreaterThan(1);
  expect(said.filter((zh) => zh.match(/\p{Script=Han}/gu)?.some((sign) => !known.includes(sign)))).toEqual(
    [],
  );
});
