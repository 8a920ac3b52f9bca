/*
 * Checks how questions are made from a lesson: how many there are, where texts are cut, and which
 * wrong answers may stand beside the right one. Small invented lessons go through playerOf to
 * reach the methods that build questions, while the helpers for sentences, pinyin and rival words
 * are called directly. One test runs over the real lesson files in French and English, so a change
 * to lesson content can fail here too. Where the order of a result doesn't matter, both sides are
 * sorted before they are compared.
 */
import { expect, test } from 'vitest';
import { lessonFiles } from '../../at-build/files';
import type { LessonWord } from '../../lesson';
import { playerOf } from './alone';
import { fitsToo } from './rivals';
import { pinyinAround, sentencesOf, turnsOf } from './sources';

/**
 * Holds 40 different signs, just enough for the largest row below. A row with more words would get
 * an undefined hanzi.
 */
const signs = '天地人你我他山水火木日月星云雨风花草虫鱼鸟马牛羊狗猫春夏秋冬东西南北红黄蓝白黑高';
const word = (i: number) => ({ hanzi: signs[i], py: `py${i}`, fr: `sens ${i}` });
const point = (i: number) => ({ id: `g${i}`, key_words_in_lesson: [word(i)], examples: [{ zh: signs[i] }] });

// Three words still give eight questions, so words come up more than once, while twenty give only
// twelve. Points of grammar take room from the words: with five points, the same three words get
// four questions instead of eight.
test.each([
  // words, points of grammar, a review of the lesson: questions about words, about grammar
  [3, 0, false, 8, 0],
  [8, 2, false, 8, 2],
  [20, 0, false, 12, 0],
  [3, 5, false, 4, 5],
  [5, 0, true, 10, 0],
  [40, 0, true, 24, 0],
  [0, 0, true, 0, 0],
])(
  'a session of %i words and %i points (review: %s) asks %i and %i questions',
  (count, points, synth, ...asked) => {
    // With three words and five points, i % count gives 0, 1, 2, 0, 1, so two points occur twice
    // and are still asked twice. A count of zero is harmless because that row has no points, and
    // the callback never runs.
    const player = playerOf({
      words: Array.from({ length: count }, (_, i) => word(i)),
      grammar: Array.from({ length: points }, (_, i) => point(i % count)),
    });
    // Must be set before buildQuiz. The session takes all words of the lesson, so that the count
    // in the row is what the quiz has to work with.
    player.session = { ...player.lesson.sessions[0]!, synth, words: player.lesson.words };
    const types = player.buildQuiz().map(({ type }) => type);
    const grammar = types.filter((type) => type === 'gram').length;
    expect([types.length - grammar, grammar]).toEqual(asked);
  },
);

// The length leaves out quotation marks but includes the closing stop: 我很好啊。 has five and is
// dropped, 我也很好啊。 has six and stays. In the third row the cut after 请问！ leaves a closing mark
// without its opening one, and the last opening mark without its closing one, so both are added. A
// text without a final stop still counts as a sentence.
test.each([
  // A quotation that goes on is closed; what has fewer than six signs says too little.
  ['“我们明天去北京。”他说。', ['“我们明天去北京。”']],
  ['“来，请坐，请喝茶！你们想吃什么？”', ['“来，请坐，请喝茶！”', '你们想吃什么？']],
  ['“请问！坐地铁，”她说，“离这儿远。”', ['“坐地铁，”她说，“离这儿远。”']],
  ['我很好啊。我也很好啊。', ['我也很好啊。']],
  ['没有人说话，他也不说', ['没有人说话，他也不说']],
])('finds the sentences of %s', (zh, sentences) => {
  expect(sentencesOf({ paragraphs: [{ zh }] }).map((sentence) => sentence.zh)).toEqual(sentences);
});

// The first sentence has eight signs and uses up eight syllables, so the second starts at the
// ninth. Punctuation takes no syllable.
test('a sentence and a line with a gap keep the pinyin that is theirs', () => {
  const paragraph = {
    zh: '八点半，张老师来了。“我们上课吧！”',
    py: 'bā diǎn bàn Zhāng lǎo shī lái le wǒ men shàng kè ba',
  };
  const [, second] = sentencesOf({ paragraphs: [paragraph] });
  expect(second).toMatchObject({ zh: '“我们上课吧！”', py: 'wǒ men shàng kè ba', par: 1 });
  // The two syllables of 上课 are skipped, and reading goes on with the fifth.
  expect(pinyinAround(second!, '上课')).toBe('wǒ men ba');
});

// Talk a has two turns and is passed over. Three turns come back, not six, because later talks
// aren't joined on.
test('puts the first talk in order that is long enough', () => {
  const talk = (...lines: string[]) => ({ turns: lines.map((zh) => ({ zh })) });
  expect(turnsOf({ a: talk('一', '二'), b: talk('三', '四', '五'), c: talk('六', '七', '八') })).toHaveLength(
    3,
  );
  // A list of talks works like an object of them, and without a long enough talk the result is
  // empty, not undefined.
  expect(turnsOf([talk('一', '二')])).toEqual([]);
});

/**
 * Has just the fields that fitsToo and its helpers read, hence the cast. A helper that starts to
 * read another field needs it added here.
 */
const known = (hanzi: string, pos: string, fr: string, like: string[] = []) =>
  ({ hanzi, pos, fr, like }) as unknown as LessonWord;
const now = known('现在', '名', 'maintenant');
const morning = known('早上', '名', 'matin (tôt)');
const evening = known('晚上', '名', 'soir');

// In the second row « matin » names the missing word and nothing names « soir », so the other word
// is ruled out. Once both are named, the translation no longer decides. Words that are alike or
// contain each other fit whatever the translation says, as with 星期天 and 星期.
test.each([
  ['nothing tells a word from its like', now, morning, 'Huit heures et demie.', true],
  ['the translation tells it', evening, morning, 'Huit heures du matin.', false],
  ['the translation tells both', evening, morning, 'Du matin au soir.', true],
  ['another kind of word fits nowhere', known('上课', '动', 'avoir cours'), morning, 'Huit heures.', false],
  ['both mean the same', known('您', '代', 'vous', ['你']), known('你', '代', 'tu'), 'Tu viens ?', true],
  [
    'one holds the other',
    known('星期天', '名', 'dimanche'),
    known('星期', '名', 'semaine'),
    'La semaine.',
    true,
  ],
])('a gap has one right word: %s', (_, other, missing, translation, fits) => {
  expect(fitsToo(other, missing, translation, ({ fr }) => fr)).toBe(fits);
});

test('every lesson asks what can be answered, in one way', () => {
  for (const [id, file] of Object.entries(lessonFiles()))
    for (const locale of ['fr', 'en']) {
      const player = playerOf(file, { locale });
      const { items } = player.buildCtxItems({ tcloze: 99, lyric: 99 });
      const kinds = [...new Set(items.map(({ type }) => type))];
      // The order counts as well: kinds are listed as they first appear. A lesson that lacks the
      // material for one of the five fails here.
      expect(kinds, id).toEqual(['comp', 'tcloze', 'order', 'lyric', 'listen']);
      const grammar = player.lesson.grammar.map((one) => player.grammarQ(one));
      player.session = player.lesson.sessions.at(-1)!;
      const quiz = player.buildQuiz();
      const gaps = quiz.map(({ prompt }) => prompt).filter((prompt) => prompt.includes('＿'));
      expect(gaps, id).toEqual([...new Set(gaps)]);
      for (const question of [...items, ...grammar, ...quiz]) {
        if (question?.type === 'order') continue;
        // A point of grammar may give no question. The empty list then fails the next check, whose
        // message names the lesson.
        const options = question?.opts.map(({ t }) => t) ?? [];
        expect(new Set(options).size, `${id}: ${question?.prompt}`).toBeGreaterThan(2);
        expect(new Set(options).size, `${id}: ${question?.prompt}`).toBe(options.length);
        expect(question!.opts.filter(({ ok }) => ok)).toHaveLength(1);
      }
    }
});

// The wrong answers for 还是 all have two signs, and 红茶, 绿茶 and 介绍 are left out because the sentence
// already shows them. A word that occurs twice leaves two gaps, with a thin space to keep them
// apart.
test('neither its length nor its sentence tells which word is missing', () => {
  const things = ['红茶', '绿茶', '咖啡', '奶茶', '饭馆', '茶', '鱼', '肉'].map((hanzi) => ({
    hanzi,
    pos: '名',
  }));
  const asks = (hanzi: string, zh: string, ...near: string[]) => ({
    key_words_in_lesson: [{ hanzi }],
    examples: [{ zh, near }],
  });
  const player = playerOf({
    words: [{ hanzi: '还是', pos: '连' }, { hanzi: '介绍', pos: '动' }, ...things],
    grammar: [asks('还是', '你喝红茶还是绿茶？介绍一下！'), asks('介绍', '请介绍介绍自己。')],
  });
  const [or, introduce] = player.lesson.grammar.map((point) => player.grammarQ(point)!);
  expect(or!.opts.map(({ t }) => t).sort()).toEqual(['咖啡', '奶茶', '还是', '饭馆'].sort());
  expect(introduce!.prompt).toBe('请＿＿\u2009＿＿自己。');
  // 红茶 and the other teas contain 茶, so only the two remaining words of one sign are left.
  const tea = player.lesson.words.find(({ hanzi }) => hanzi === '茶')!;
  expect(
    player
      .distract(tea, 'hanzi', 2)
      .map(({ hanzi }) => hanzi)
      .sort(),
  ).toEqual(['肉', '鱼']);
});

test('no gap cuts into a longer word', () => {
  const words = ['方便', '方便面', '介绍', '休息'].map((hanzi) => ({
    hanzi,
    pos: hanzi.length > 2 ? '名' : '动',
  }));
  const lyrics = Array.from({ length: 9 }, () => ({ zh: '一包方便面也没有。' }));
  const { items } = playerOf({ words, content: { song: { lyrics } } }).buildCtxItems({ lyric: 9, listen: 0 });
  // 方便面 is removed whole, not as 方便 with 面 left over. Its gap has two marks for three signs, so it
  // doesn't give away the length. Nine equal lines give a wrong choice made by chance more
  // occasions to show.
  expect(items.map(({ prompt }) => prompt)).toEqual(lyrics.map(() => '一包＿＿也没有。'));
});

test('what is heard can be told apart, and nothing is asked by ear without a voice', () => {
  const lines = ['他很好。', '她很好！', '我很好。', '你好吗？'].map((zh) => ({ zh }));
  const file = { content: { song: { lyrics: lines } } };
  const { items } = playerOf(file).buildCtxItems({ listen: 20 });
  expect(items).toHaveLength(20);
  // 他 and 她 sound the same, so two such sentences among the options couldn't be told apart by ear.
  for (const { opts } of items) expect(opts.filter(({ t }) => /[他她]/.test(t)).length).toBeLessThan(2);
  expect(playerOf(file, { listens: false }).buildCtxItems().items).toEqual([]);
});

test('games get the words of the texts, or all where the texts hold too few', () => {
  const words = ['天', '地', '人', '你', '我'].map((hanzi) => ({ hanzi }));
  const texts = (zh: string) =>
    playerOf({ words, content: { song: { lyrics: [{ zh }] } } })
      .textWords()
      .join('');
  // Four words found in the text are enough. With three, all five words of the lesson are used.
  expect([texts('天地人我'), texts('天地人')]).toEqual(['天地人我', '天地人你我']);
});
