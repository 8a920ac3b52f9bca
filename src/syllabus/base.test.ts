/*
 * Tests the base of words in three ways: the real data must be free of problems, single made-up
 * sentences must raise or not raise certain faults, and Chinese text must come out as exact
 * pinyin. The sentence tests go through `faultsOf`, which builds a word and a sentence in memory
 * and collects what `checkSentence` reports. As words are looked up by their official number,
 * these tests depend on the official list but not on the sentences in the base.
 */
import { expect, test } from 'vitest';
import { checkBase, checkSentence } from './at-build/check';
import { shown } from './base/cut';
import { wordByNumber } from './base/official';
import { pinyinOf } from './base/pinyin';

test('the base has nothing to mend', () => {
  // Comparing the texts with an empty list, rather than a count with 0, makes a failure print
  // every place and its problem.
  expect(checkBase().problems.map(({ place, problem }) => `${place}: ${problem}`)).toEqual([]);
});

/** A sentence as it stands below its word. */
function faultsOf(n: number, line: string): string[] {
  // `n` must be a number of the official list: without an entry, reading `official.level` below
  // would throw.
  const official = wordByNumber.get(n)!;
  const [source = '', fr = '', en = ''] = line.split(' | ');
  const faults: string[] = [];
  // The word takes its text and level from the official entry, while its meanings and sentences
  // stay empty, so what is reported comes from the one line under test.
  const word = { ...official, id: '', place: '', fr: '', en: '', sentences: [] };
  const sentence = { id: '', place: '', level: official.level, source, zh: shown(source), fr, en };
  checkSentence(sentence, word, (problem) => faults.push(problem));
  return faults;
}

// Each row holds a word's number, a line in three parts and a piece of the expected fault. In the
// first row 事 occurs only inside 没事, which does not count as the word itself.
test.each([
  [
    185,
    '他有四十五个学生，没事。 | Il a quarante-cinq élèves. | He has forty-five pupils.',
    '事 does not stand in it',
  ],
  [3, '我儿子八岁。 | Mon fils a sept ans. | My son is eight.', 'French: 八 is missing'],
  [202, '她喝茶。 | Il boit du thé. | She drinks tea.', '« elle »'],
  [150, '您喝茶吗？ | Tu bois du thé ? | Do you drink tea?', '« vous »'],
  [17, '我喝绿茶。 | Je bois du thé vert. | I drink green tea.', 'beyond HSK 1: 绿茶 (HSK 2)'],
  [17, "你喝茶吗？ | Vous buvez du thé? | Don't you drink tea?", 'blank belongs before'],
  [1127, '他倒。 | Il verse. | He pours.', 'characters'],
  [17, '我明天喝茶。 | Je bois du thé. | I’ll drink tea', ''],
])('finds what a reader would stumble over: %i %s', (n, line, fault) => {
  // A part of the joined faults is enough, so a row may raise others besides the one it names.
  expect(faultsOf(n, line).join('\n')).toContain(fault);
});

// Translations that name a number in another way. By the rules of `missingNumbers`, 三点 is met by
// 15, which is 3 + 12, 星期三 by “mercredi” and 十一月 by “novembre”; 两千五百 is read as 二千五百, which gives
// 2500.
test.each([
  [195, '昨天我只睡了一觉。 | Hier, je n’ai fait qu’un somme. | I only had one nap yesterday.'],
  [
    243,
    '星期三下午三点半上课。 | Le cours est mercredi à 15 h 30. | Class is on Wednesday at half past three.',
  ],
  [
    163,
    '这个手机两千五百块钱。 | Ce téléphone coûte 2 500 yuans. | This phone costs two thousand five hundred yuan.',
  ],
  [269, '今天是十一月二十九号。 | Nous sommes le 29 novembre. | Today is the 29th of November.'],
])('has nothing to say about a sound sentence: %i %s', (n, line) => {
  // Stricter than the test above: any fault at all fails the row.
  expect(faultsOf(n, line)).toEqual([]);
});

// The level comes first because `pinyinOf` needs it along with the text. Many rows set two
// readings of one character side by side: 还 is huán in 还给 but hái in 还没, and 一 is yí before 个, yì
// before 家 and yī in a date. Others cover names, capitals after quotes and colons, and blanks left
// as `____`.
test.each([
  [1, '王老师有一个女儿。', 'Wáng lǎoshī yǒu yí ge nǚ’ér.'],
  [1, '一个星期有七天，不忙。', 'Yí ge xīngqī yǒu qī tiān, bù máng.'],
  [3, '请把书还给我，你还没看。', 'Qǐng bǎ shū huán gěi wǒ, nǐ hái méi kàn.'],
  [3, '他跑得快，得了第一。', 'Tā pǎo de kuài, dé le dì yī.'],
  [3, '我得走了，你看看时间。', 'Wǒ děi zǒu le, nǐ kànkan shíjiān.'],
  [2, '桌子上有二十五本书。', 'Zhuōzi shang yǒu èrshíwǔ běn shū.'],
  [3, '店员在火车站买鞋子，没有票。', 'Diànyuán zài huǒchēzhàn mǎi xiézi, méiyǒu piào.'],
  [5, '请你想一个数[shǔ]。', 'Qǐng nǐ xiǎng yí ge shǔ.'],
  [
    1,
    '“你好！”她说，“请坐！”“谢谢！”他说：“你好……！”我听见了。',
    '“Nǐ hǎo!” tā shuō, “Qǐng zuò!” “Xièxie!” tā shuō: “Nǐ hǎo…!” Wǒ tīngjiàn le.',
  ],
  [1, '“来吧！”我很高兴。', '“Lái ba!” Wǒ hěn gāoxìng.'],
  [2, '李月：你说“来了！”就可以了。', 'Lǐ Yuè: Nǐ shuō “lái le!” jiù kěyǐ le.'],
  [1, '是 / 我', 'shì / wǒ'],
  [3, '周日去，两周一次。', 'Zhōurì qù, liǎng zhōu yí cì.'],
  [4, '今晚来的参加者，我区别不了。', 'Jīnwǎn lái de cānjiāzhě, wǒ qūbié bu liǎo.'],
  [4, '我不了解水电费。', 'Wǒ bù liǎojiě shuǐdiànfèi.'],
  [4, '他从不请假，正为明天发愁。', 'Tā cóng bù qǐngjià, zhèng wèi míngtiān fāchóu.'],
  [4, '我从不看大一号的，放假是一号。', 'Wǒ cóng bú kàn dà yí hào de, fàngjià shì yī hào.'],
  [5, '一家人慢慢走，进不去作文里。', 'Yì jiā rén mànmàn zǒu, jìn bu qù zuòwén li.'],
  [5, '请问张太太在家吗？', 'Qǐngwèn Zhāng tàitai zài jiā ma?'],
  [5, '他舍得为我花两千万。', 'Tā shěde wèi wǒ huā liǎng qiān wàn.'],
  [5, '二比一赢了，联系不到他。', 'Èr bǐ yī yíng le, liánxì bu dào tā.'],
  [5, '我想不起来，学不会，也不想学。', 'Wǒ xiǎng bu qǐlái, xué bu huì, yě bù xiǎng xué.'],
  [7, '我姓刘，春节从重庆火车站走。', 'Wǒ xìng Liú, Chūnjié cóng Chóngqìng huǒchēzhàn zǒu.'],
  [7, '猫上了树，天天像只小鸟。', 'Māo shàng le shù, tiāntiān xiàng zhī xiǎo niǎo.'],
  [6, '我在图卢兹吃越南特色的焗饭。', 'Wǒ zài Túlúzī chī Yuènán tèsè de jú fàn.'],
  [2, '他晚上去，还____在学习。', 'Tā wǎnshang qù, hái ____ zài xuéxí.'],
  [3, '水平____得很快。', 'Shuǐpíng ____ de hěn kuài.'],
  [3, 'A：你要不要茶？ B：我马上去买。', 'A: Nǐ yào bu yào chá? B: Wǒ mǎshàng qù mǎi.'],
  [3, '听了张先生的话，我好多了。', 'Tīng le Zhāng xiānsheng de huà, wǒ hǎo duō le.'],
  [3, '你有孩子的话，去离家最近的。', 'Nǐ yǒu háizi dehuà, qù lí jiā zuì jìn de.'],
  [3, '张老师：什么时候去最好？', 'Zhāng lǎoshī: Shénme shíhou qù zuì hǎo?'],
])('reads aloud as people do, at level %i: %s', (level, source, pinyin) => {
  // The whole string must match, so spaces, capitals and punctuation count as much as the tones.
  expect(pinyinOf(source, level)).toBe(pinyin);
});
