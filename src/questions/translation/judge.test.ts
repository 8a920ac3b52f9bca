/*
 * Holds the judge to answers in Chinese, French and English that must pass and to others that must
 * not. The first table gives full items with a correct sentence and pinyin; the second packs an
 * item into a line and asks only for right or wrong. Answers go in as typed, so lower case, lost
 * accents and digits are tried along the way. The last tests look at the missing words and the
 * reason in a verdict, and at a very long answer.
 */
import { expect, test } from 'vitest';
import { isTranslation, judgeTranslation } from './judge';
import type { Language } from './said';

/**
 * In ways, a bracket holds words that may stand for one another, and an empty choice lets them be
 * left out: 质量 比 数量 [更/] 重要 takes the answer without 更. Spaces part the Chinese words. The correct
 * sentence needn't be repeated in right, since the test adds it.
 */
type Case = {
  asked: string;
  language: Language;
  correct: string;
  ways: string[];
  right: string[];
  wrong: string[];
};

// Wrong answers stay close to right ones, so that a single difference has to decide. 他没吃二十个饺子
// fails because 没 makes it a denial and neither way is one. 你喜欢不喜欢这个城市？ passes because 喜欢不喜欢 is
// taken out before the judge looks for 不, while 你不喜欢这个城市吗？ keeps its 不 and fails.
test.each<Case>([
  {
    asked: 'He ate twenty dumplings!',
    language: 'zh',
    correct: '他吃了二十个饺子！',
    ways: ['他 吃 了 二 十 个 饺子 ！', '饺子 他 吃 了 二 十 个'],
    right: ['他吃了20个饺子', '饺子他吃了二十个。', 'ta chi le ershi ge jiaozi'],
    wrong: ['他吃了十个饺子', '他没吃二十个饺子', '我吃了二十个饺子', '他吃了二十个包子'],
  },
  {
    asked: '今年的苹果很便宜。',
    language: 'fr',
    correct: 'Les pommes sont bon marché cette année.',
    ways: [
      'Les pommes sont [bon marché/pas chères] cette année',
      'Les pommes ne coûtent pas cher cette année',
    ],
    right: ['Cette année, les pommes sont pas cheres', 'LES POMMES coutent pas cher cette année'],
    wrong: [
      'Les pommes sont chères cette année',
      'Les pommes ne sont pas bon marché cette année',
      'Les pommes sont bon marché',
    ],
  },
  {
    asked: '他们有一个儿子和两个女儿。',
    language: 'en',
    correct: 'They have a son and two daughters.',
    ways: ['They [have/’ve got] [one/a] son and two daughters'],
    right: ['They have two daughters and one son.', 'they’ve got 1 son and 2 daughters'],
    wrong: ['They have two sons and a daughter.', 'They have a son and three daughters.'],
  },
  {
    asked: '老师给了我一本书。',
    language: 'fr',
    correct: 'Le professeur m’a donné un livre.',
    ways: ['[Le professeur/Le prof] m’a [donné/offert] un livre'],
    right: ['Mon prof m’a offert un livre'],
    wrong: ['J’ai donné un livre au professeur', 'Le professeur t’a donné un livre'],
  },
  {
    asked: '会议晚上八点才开始。',
    language: 'en',
    correct: 'The meeting doesn’t start until eight in the evening.',
    ways: [
      'The meeting [starts/begins] at eight [in the evening/p.m.]',
      'The meeting doesn’t [start/begin] until eight in the evening',
    ],
    right: [
      'The meeting won’t begin until 8 in the evening',
      'The meeting starts at 8 p.m.',
      'the meeting begins at 8pm in the evening',
    ],
    wrong: ['The meeting ends at eight in the evening', 'The meeting starts at nine in the evening'],
  },
  {
    asked: 'Quality matters more than quantity.',
    language: 'zh',
    correct: '质量比数量更重要。',
    ways: ['质量 比 数量 [更/] 重要'],
    right: ['质量比数量重要'],
    wrong: ['数量比质量更重要'],
  },
  {
    asked: 'Do you like this city?',
    language: 'zh',
    correct: '你喜欢这个城市吗？',
    ways: ['你 喜欢 这个 城市 吗 ？'],
    right: ['你喜欢不喜欢这个城市？', '这个城市你喜欢吗'],
    wrong: ['你不喜欢这个城市吗？', '你喜欢这个城市', '我喜欢这个城市吗？'],
  },
  {
    asked: '你明天什么时候来？',
    language: 'en',
    correct: 'When are you coming tomorrow?',
    ways: ['[When/What time] are you coming tomorrow'],
    right: ['What time do you come tommorow'],
    wrong: ['Where are you coming tomorrow?', 'When are you coming today?', 'tomorrow'],
  },
])('$correct', ({ asked, language, correct, ways, right, wrong }) => {
  // The same pinyin stands in all these items, though it belongs to the dumplings alone. That does
  // no harm: the judge reads it only when a Chinese translation is asked for and the answer has no
  // Chinese characters, as in “ta chi le ershi ge jiaozi”.
  const item = {
    materials: [{ text: asked }],
    correct,
    grading: { ways, language },
    analysis: { text: `${correct} (Tā chī le èrshí ge jiǎozi!) ${asked}` },
  };
  const isRight = (answer: string) => judgeTranslation(item, answer).isRight;
  // A soft expectation lets the loop go on after a failure, so one run shows all answers that are
  // misjudged, each named by the second argument. The correct sentence goes first: if it fails,
  // the ways don't cover it.
  for (const answer of [correct, ...right]) expect.soft(isRight(answer), answer).toBe(true);
  // Missing words and denial are looked at beside the same way. “Les pommes ne sont pas bon marché
  // cette année” therefore can't take “bon marché” from one way and its denial from “pas chères”.
  for (const answer of wrong) expect.soft(isRight(answer), answer).toBe(false);
});

/** What is asked, ways to say it, answers that are right, and wrong ones. Each rule decides some line alone. */
test.each(
  `
我们买票进去看看吧。 | en Let’s buy tickets and go in | why don’t we buy tickets and go in | They bought tickets and went in; Let’s buy tickets and go up
今年的苹果很便宜。 | en Apples are cheap [this year/] | apples are really cheap | last year’s apples were cheap
我跑了半个小时。 | en I ran for [half an hour/30 minutes] | i ran for 30 min | I ran for an hour and a half
我跑了半个小时。 | fr J’ai couru [une demi-heure/30 minutes] | j’ai couru 30 min | J’ai couru une heure et demie
会议早上八点开始。 | en The meeting starts at eight in the morning | the meeting starts at 8am | The meeting ends at eight in the morning
他喝茶。 | en He drinks tea | he is drinking tea | He does not drink tea
他不喝茶。 | en He doesn’t drink tea | he doesnt drink tea | he drinks tea
我想喝茶。 | en I want to drink tea | i wanna drink tea | I am drinking tea
他当然会说汉语。 | en Of course he speaks Chinese | he speaks chinese | He speaks English, of course
他星期天工作。 | en He works every Sunday | he works on sundays | He works every Saturday
我买了新车。 | fr J’ai un nouveau vélo | j’ai un velo neuf | J’ai neuf vélos
银行在东边。 | fr La banque est à l’est | la banque est a l’est | La banque est à l’ouest
今天很冷。 | fr Il fait froid aujourd’hui | il fait froid aujourdhui | Il fait froid
我游两百米。 | fr Je nage deux cents [mètres] | je nage 200 m | je nage 200 km
火车十点到。 | fr Le train arrive à dix heures | le train arrive a 10h; l’arrivée du train est a 22h | le train arrive a 11h
我们在等他。 | fr Nous l’attendons | nous sommes en train de l’attendre | Nous prenons le train
请坐。 | fr Assieds-toi, s’il te plaît | assieds toi | Lève-toi, s’il te plaît
三年前我在北京。 | fr J’étais à Pékin il y a trois ans | il y a 3 ans j’étais a pekin | J’étais à Pékin trois ans
孩子跑了！ | en The child has run off | oh no, the child’s run off | The child hasn’t run off
孩子跑了！ | fr L’enfant est parti | oh non, l’enfant est parti | L’enfant n’est pas parti
你要茶吗？ | en Would you like tea | would you like tea or not? | You don’t like tea
你要茶吗？ | fr Veux-tu du thé | tu veux du thé ou pas ? | Tu ne veux pas de thé ?
天很冷。 | en It’s cold | it’s cold, isn’t it | It isn’t cold
会议八点才开始。 | en The meeting [starts at/doesn’t start until] eight | the meeting doesn’t start until eight | The meeting doesn’t start at eight
会议八点才开始。 | fr La réunion [commence à/ne commence pas avant] huit heures | la reunion commence pas avant 8h | La réunion ne commence pas à huit heures
只有一个鸡蛋了。 | fr Il reste [seulement/] un œuf | il ne reste plus qu’un oeuf | Il ne reste plus un œuf
图书馆里没有人说话。 | fr À la bibliothèque, personne ne parle | personne parle a la bibliotheque | Une personne parle à la bibliothèque
请交卷。 | en Please hand in your papers | hand in your papers | I’ll hand in your papers
我去买鸡蛋。 | en I’m going to buy eggs | im going to buy eggs | Please go and buy eggs
我们都在等你。 | en We’re all waiting for you | everyone’s waiting for you | He’s waiting for you
请读第二课。 | en Read the second lesson | read lesson 2 | Read two lessons
她玩了两周。 | en She was on holiday for two weeks | she was on holiday for 2 weeks | She is on holiday in two weeks
你要茶还是咖啡？ | en Do you want tea or coffee | do you want coffee or tea? | Do you want tea and coffee?
请关灯。 | en Turn off the light | turn the light off | Turn on the light
这是安娜写的歌。 | en This is a song by Anna | it’s a song by anna | This is a song for Anna
山里很冷。 | en It’s cold in the mountains | it’s cold up in the mountains | It’s cold down the mountains
他不抽烟了。 | fr Il ne fume plus | maintenant il ne fume plus | Il fume
李女士的儿子在美国工作。 | en Ms Li’s son works in America | Ms. Li’s son works in America | Ms. Li and her son work in America
她在巴黎学习艺术。 | en She studies art in Paris | she’s studying art in paris | She’d like to study art in Paris
我姐姐很高。 | fr Ma [grande/] sœur est grande | ma soeur est grande | Ma sœur est petite
他的房子很漂亮。 | en [His house is/He has a] beautiful [house/] | his house is beautiful | My house is beautiful
爸爸八点出门，妈妈九点出门。 | en Dad leaves at eight and Mum at nine | dad leaves at 8, mum leaves at 9 | Dad leaves at nine and Mum at eight
我不想看电影，我想睡觉。 | en I don’t want to see a film, I want to sleep | i want to sleep, i don’t want to see a film | I want to see a film, I don’t want to sleep
飞机比火车快。 | en The plane is faster than the train | planes are faster than trains | The train is faster than the plane
爸爸做饭，妈妈看书。 | fr Papa cuisine, maman lit | maman lit, papa cuisine | Maman cuisine, papa lit
妈妈给爸爸打电话。 | en Mum is calling Dad | mum’s calling dad | Dad is calling Mum
他明天来。 | en He’s coming tomorrow | tomorow he is coming | He’s coming
水很冷。 | fr L’eau est froide | leau est froide | L’air est froid
我买了茶。 | en I [got/bought] tea | i got tea | I have tea
他很有名。 | fr Il est [célèbre/connu] | il est tres connu | Il est content
奶奶在花园里。 | fr [Grand-mère/Mamie] est dans le jardin | grand mere est dans le jardin | Ma mère est dans le grand jardin
这是我的心。 | fr C’est mon cœur | c’est mon coeur | C’est mon corps
你叫什么名字？ | en What’s your name | what is your name | Your name is nice.
你什么时候来？ | fr Quand viens-tu | tu viens quand ? | Pourquoi viens-tu ?
我做饭，你看书。 | en I cook, you read | you read, i cook | You cook, I read
我有一只狗。 | en I have a dog | i have one dog | I have two dogs
我有书。 | en I have books | i’ve got books | I have three books
我有三本书。 | en I have three books | i’ve got 3 books | I have books
这个电影浪费时间。 | en This film wastes time | you waste your time with this film | This film saves time
Il y a beaucoup de monde ici. | zh 这里 有 很多 人 | 这里有不少人 | 这里没有人
Il fait froid. | zh 天气 很 冷 | 天气特别冷 | 天气不冷
Il est fatigué, mais content. | zh 他 很 累 ， 但是 很 高兴 | 他很累，不过很高兴 | 他很累，但是不高兴
Huit, n’est-ce pas ? | zh 三 加 五 等于 八 ， 对 不 对 ？ // 九 不 是 吗 ？ // ， 不 吃 | 三加五等于八，不是吗？ | 三加五不等于八，对吗？
T’es-tu habitué à ton nouveau travail ? | zh 你 适应 了 新 的 工作 吗 ？ // 有 东西 工作 没有 ？ | 你适应了新的工作没有？ | 你没适应新的工作吗？
S’il pleut demain, nous n’irons pas au parc. | zh 明天 下雨 的话 ， 我们 就 不 去 公园 了 | 明天下雨的话，我们就不去公园了 | 明天下雨的话，我们就去公园了
Comment t’appelles-tu ? | zh 你 叫 什么 名字 ？ | 你叫什么名字 | 你叫名字
Thé ou café ? | zh 你 喝 茶 还是 咖啡 ？ | 你喝茶还是咖啡 | 你喝茶和咖啡
Quel âge as-tu ? | zh 你 多 大 ？ | 你多大 | 你大
As-tu froid ? | zh 你 冷 吗 ？ | 你冷不冷 | 你冷
Cette fleur est belle. | zh 花儿 很 好看 | 花很好看 | 画儿很好看
Et ton téléphone ? | zh 你 的 手机 呢 ？ | 你的手机呢 | 你的手机
`
    .trim()
    .split('\n')
    .map((line) => line.split(' | ') as [string, string, string, string]),
)('%s %s', (asked, way, right, wrong) => {
  // The second column opens with two letters for the language and a space, so the ways begin at
  // the fourth character.
  const language = way.slice(0, 2) as Language;
  // Whole ways are parted by two strokes with spaces around them, since a single stroke parts the
  // choices within a bracket. The line for “Huit, n’est-ce pas ?” gives three ways.
  const ways = way.slice(3).split(' // ');
  // The sentence that is asked also stands as the correct one, because the judge looks there only
  // for a question mark. “Quel âge as-tu ?” has one, so 你大 is also checked for whether it still
  // asks. Without a mark in the first column, that check is left out.
  const item = { materials: [{ text: asked }], correct: asked, grading: { ways, language } };
  // A semicolon and a space part the answers, and a comma belongs to the answer: “i want to sleep,
  // i don’t want to see a film” is one, while the train at ten has two.
  for (const answer of right.split('; ')) expect.soft(isTranslation(item, answer), answer).toBe(true);
  // “Il ne reste plus un œuf” has to fail because “ne … plus” denies. In “il ne reste plus qu’un
  // oeuf”, on the same line, “plus” before “qu” is taken out first, and no denial is left.
  for (const answer of wrong.split('; ')) expect.soft(isTranslation(item, answer), answer).toBe(false);
});

// The judge asks for a reason only once some way finds nothing missing and no change of meaning.
// The reason then turns a right answer into a wrong one, which is how isRight can be false while
// missing is empty.
test('an answer that has all words is wrong where it isn’t Chinese, and tells why', () => {
  // No materials are needed here: for Chinese, the judge takes the first way in place of the
  // sentence that is asked. The bracket lets 我 be left out.
  const item = {
    correct: '我晚上不喝茶。',
    grading: { language: 'zh' as const, ways: ['[我/] 晚上 不 喝 茶'] },
  };
  // Only the French text is compared here; the tests of faultIn compare the English one. A change
  // of wording has to be made in both.
  const why = { fr: 'Le moment se dit avant le verbe.' };
  // The reason holds other languages too, so the match is partial.
  expect(judgeTranslation(item, '我不喝茶晚上')).toMatchObject({ isRight: false, missing: [], why });
  // Here the match is full: a reason beside the verdict would fail the test, even if isRight were
  // true.
  expect(judgeTranslation(item, '晚上我不喝茶')).toEqual({ isRight: true, missing: [] });
});

// No time is measured here. An answer that takes too long fails by the time limit of the test
// runner.
test('whoever pastes a sentence a thousand times gets an answer soon', () => {
  // The way is short on purpose, since the judge bounds an answer by the length of its model:
  // three times as long is already too much.
  const item = { correct: '我去北京。', grading: { language: 'zh' as const, ways: ['我 去 北京'] } };
  // The answer has 5000 characters. Its length rules it out before numbers, places or order are
  // compared, and as no way is left that it fits, the search for a fault in its Chinese doesn't
  // start. Whatever runs before that, such as the search for missing words, still has to cope with
  // the full length.
  expect(judgeTranslation(item, '我去北京，'.repeat(1000)).isRight).toBe(false);
});
