/*
 * Checks the chat teacher by talking to her, and tries pinyin reading, translation and the judging
 * of answers on their own. learner() plays one chat: the memory in each answer goes into the next
 * turn, so the order of the say() calls matters within a test, and a new learner() starts from
 * nothing. Where a certain exercise has to be open already, the memory is built by hand and given
 * straight to answerLearner. Replies are matched by fragments or patterns, so the wording around
 * these may change.
 */
import { expect, test } from 'vitest';
import { baseWords } from '@/syllabus/base';
import { prompts, requests } from '../teacher/markup';
import { answerLearner, type LearnerTurn } from '.';
import { talks } from './chat/talks';
import { scenes } from './dialogues/scenes';
import { jokes } from './jokes';
import { hear } from './reading/hear';
import { readPinyin } from './reading/pinyin';
import type { Memory } from './talk';
import { sentence } from './translate';
import { judge } from './translation/judge';
import { judged, models } from './translation/sentences';

/** A learner at the chat: each message goes with what the teacher remembers. */
function learner(language: LearnerTurn['language'] = 'en') {
  let memory: Memory | object = {};
  let chance = 0;
  // Gives the same row of numbers in every run, from 0 up to but not including 1: about 0.37,
  // 0.74, 0.11, 0.48. With Math.random a failing reply could not be repeated.
  const dice = () => (chance = (chance + 0.37) % 1);
  return {
    get level() {
      return (memory as Memory).level;
    },
    say(message: string, more: Partial<LearnerTurn> = {}): string {
      // The memory is cloned, so a turn can't change the object that this learner holds; what is
      // to be remembered must come back in answer.memory. It must also stay plain data, because
      // structuredClone throws on a function. The fields in `more` come last and can replace the
      // language.
      const answer = answerLearner({ message, language, ...more }, structuredClone(memory), dice);
      memory = answer.memory;
      return answer.text;
    },
    get pending() {
      // The cast checks nothing. With no exercise open this is undefined, and reading `sentence`
      // from it throws, so a test has to open a translation first.
      return (memory as Memory).pending?.state as { sentence: { zh: string } };
    },
  };
}

test('whoever types pinyin is understood, and French or English is not taken for it', () => {
  // undefined means that the text is not pinyin. “she can” is the hard case: both words are also
  // spelled like pinyin syllables, and still the text must be refused. In “Wo jiao Tom.” the name
  // stays in Latin letters while the full stop becomes a Chinese one.
  for (const [typed, chinese] of [
    ['wo xiang he cha', '我想喝茶'],
    ['Wo jiao Tom.', '我叫Tom。'],
    ['nǐ hǎo ma?', '你好吗？'],
    ['lv cha', '绿茶'],
    ['I like tea', undefined],
    ['je mange une pomme', undefined],
    ['she can', undefined],
  ] as const)
    expect(readPinyin(typed), typed).toBe(chinese);
});

test('a French or English word in the middle is put into Chinese', () => {
  // The language decides how a Latin word is read: “pain” is bread because the learner writes
  // French. More than the word may have to change, as “like coffee” becomes 喜欢喝咖啡 with a verb for
  // drinking, while a name such as BBC stays.
  for (const [typed, language, chinese] of [
    ['wo shi étudiant', 'fr', '我是学生'],
    ['wo xihuan 吃 pain.', 'fr', '我喜欢吃面包。'],
    ['wo bu like coffee', 'en', '我不喜欢喝咖啡'],
    ['我在BBC工作', 'en', '我在BBC工作'],
    ['what does 你好 mean', 'en', ''],
  ] as const)
    expect(hear(typed, language).zh).toBe(chinese);
  const foreign = baseWords().flatMap(({ sentences }) => sentences.map(({ fr }) => fr));
  // The French sentences of the syllabus hold no message in pinyin, so any Chinese heard in them
  // is a mistake. Fewer than one in a thousand may go wrong: of 3000 sentences, 2 would pass and 3
  // would fail. An empty syllabus fails too, since 0 is not less than 0.
  const mistaken = foreign.filter((text) => hear(text, 'fr').zh);
  expect(mistaken.length, mistaken.join('\n')).toBeLessThan(foreign.length / 1000);
});

test('simple sentences are put into Chinese, and others are left alone', () => {
  // undefined means that no translation is given, which is wanted wherever a part can't be put
  // into Chinese. “constructor” is in the list because plain objects inherit a property of that
  // name, so a careless lookup of the word would find a function.
  for (const [text, language, chinese] of [
    ['Une fille mange une pomme', 'fr', '一个女孩儿在吃苹果。'],
    ['I want to eat noodles tomorrow', 'en', '我明天想吃面条。'],
    ['J’ai deux chats', 'fr', '我有两只猫。'],
    ['My sister doesn’t work in a bank', 'en', '我姐姐不在银行工作。'],
    ['J’ai acheté trois livres hier', 'fr', '我昨天买了三本书。'],
    ['Nous allons au cinéma avec mes amis', 'fr', '我们跟我朋友一起去看电影。'],
    ['The black cat is sleeping under the table.', 'en', '黑色的猫在桌子下面睡觉。'],
    ['She is taller than her brother', 'en', '她比她哥哥高。'],
    ['Il y a un livre sur la table', 'fr', '桌子上有一本书。'],
    ['Where does your father work?', 'en', '你爸爸在哪儿工作？'],
    ['Tu as froid ?', 'fr', '你冷吗？'],
    ['Je suis belge', 'fr', '我是比利时人。'],
    ['J’habite à Paris', 'fr', '我住在巴黎。'],
    ['I live in New York', 'en', '我住在纽约。'],
    // Joined clauses, whole or not at all
    ['im learning chinese because my son lives there', 'en', '我在学中文，因为我儿子住在那儿。'],
    ['Je mange une pomme parce que le zorglub', 'fr', undefined],
    ['I like tea but not coffee', 'en', '我喜欢喝茶，但是不喜欢喝咖啡。'],
    ['Mon dictionnaire est vieux mais je l’aime', 'fr', '我的字典很旧，但是我喜欢。'],
    // Times
    ['I haven’t slept for two days', 'en', '我两天没睡觉了。'],
    ['chui retraité depuis trois ans', 'fr', '我退休三年了。'],
    ['Have you ever been to Paris?', 'en', '你去过巴黎吗？'],
    ['On se marie le dix juin', 'fr', '我们六月十号结婚。'],
    // Where somebody else is spoken of
    ['Elle me manque', 'fr', '我很想她。'],
    ['Il fait froid dans ma chambre', 'fr', '我的房间里很冷。'],
    ['It’s too hot to sleep', 'en', '太热了，睡不着。'],
    ['j’ai plus de pain', 'fr', '我没有面包了。'],
    ['Don’t forget to call your mother', 'en', '别忘了给你妈妈打电话。'],
    ['Elle a quel âge, ta fille ?', 'fr', '你女儿多大了？'],
    ['I like constructor', 'en', undefined],
    ['The economy shrank by two per cent', 'en', undefined],
    ['Il ne me reste plus qu’à partir', 'fr', undefined],
  ] as const)
    expect(sentence(text, language), text).toBe(chinese);
});

test('a translation is right, said otherwise, nearly right, or shown', () => {
  const sentences = judged().flat();
  // A missing full stop still counts as the same. Moving 晚上 before 我 is near, and 每天 at the end
  // gets mended. A dropped 不, another noun, or giver and receiver exchanged change the meaning, so
  // these are other sentences however few characters differ. The Chinese in the second column must
  // exist in judged(), or find() gives undefined.
  for (const [answer, zh, kind] of [
    ['我晚上不喝茶', '我晚上不喝茶。', 'same'],
    ['晚上我不喝茶。', '我晚上不喝茶。', 'near'],
    ['我学十个新词每天', '我每天学十个新词。', 'mended'],
    ['我晚上喝茶', '我晚上不喝茶。', 'other'],
    ['我晚上不喝水', '我晚上不喝茶。', 'other'],
    ['我给了老师一本书', '老师给了我一本书。', 'other'],
  ] as const)
    expect([answer, judge(answer, sentences.find((one) => one.zh === zh)!).kind]).toEqual([answer, kind]);
});

test('a translation challenge remembers its sentence, whatever is asked in between', () => {
  const one = learner('fr');
  expect(one.say('老师，我们做翻译挑战：你给我一句英语或法语的短句。', { mode: 'translate' })).toMatch(
    /«.+»/s,
  );
  // The dice choose the sentence, so the solution is read from the memory and not written down
  // here. A thank-you and a greeting then come in between, and the right translation must still be
  // accepted after them.
  const { zh } = one.pending.sentence;
  expect(one.say('谢谢', { mode: 'translate' })).toContain('不客气');
  expect(one.say('Bonjour', { mode: 'translate' })).toContain(zh.slice(0, 2));
  expect(one.say(zh, { mode: 'translate' })).toMatch(/^对！/);
  // The right answer has already opened the next sentence. Giving up on that one with 我不知道 must
  // show its whole solution.
  const next = one.pending.sentence.zh;
  expect(next).not.toBe(zh);
  expect(one.say('我不知道', { mode: 'translate' })).toContain(next);
  // After a reload nobody sees the sentence any more.
  expect(one.say('我喜欢咖啡')).not.toMatch(/可以说|下一句/);
  // The turn above came without the translate mode and was no answer to the sentence. After it the
  // sentence must be gone from the state, or a later message could still be judged as a
  // translation.
  expect(one.pending).not.toHaveProperty('sentence');
});

test('the level follows what learners write themselves, up and down, and no short replies', () => {
  const one = learner('fr');
  // Sends the ready-made messages first; an entry without data-say is skipped. Their Chinese is
  // not the learner's own, so the level must still be 1 after all of them and after the request
  // for a translation.
  for (const { 'data-say': said = '' } of prompts as readonly { 'data-say'?: string }[])
    if (said) one.say(said);
  one.say(requests.translation, { mode: 'translate' });
  expect(one.level).toBe(1);
  for (const said of [
    '我在一家法国公司负责市场，平时压力比较大。',
    '昨天我参加了一个会议，下午跟同事讨论新的计划。',
    '我觉得城市交通方便，工作机会多，不过空气质量不太好。',
    '周末我常常陪孩子去博物馆，或者在家打扫房间、复习汉字。',
  ])
    one.say(said);
  // This copies the number. `one.level` is a getter that reads the current memory, so without the
  // copy the comparisons below would hold the level against itself.
  const { level } = one;
  expect(level).toBeGreaterThan(2);
  for (let i = 0; i < 10; i++) one.say('好的');
  expect(one.level).toBe(level);
  // Six simple sentences that differ in one noun bring the level down by exactly one step, not
  // back to the start.
  for (const thing of ['茶', '水', '米饭', '苹果', '面包', '牛奶']) one.say(`我爸爸妈妈都很喜欢吃${thing}。`);
  expect(one.level).toBe(level - 1);
});

test('whoever asks how something is said, what a word means, or to hear it again is answered', () => {
  for (const [message, answer] of [
    ['Je suis française. Comment on dit ?', /：我是法国人。（/],
    ['J’ai faim, comment on dit ?', /：我饿了。（/],
    ['how do I say that?', /我叫/],
    ['我不懂这个字：借', /emprunter/],
    ['我要问你一个问题', /^好，你问吧。/],
    ['再说一遍', /^你叫什么名字？/],
    ['慢一点', /Nǐ jiào shénme/],
  ] as const) {
    const { say } = learner('fr');
    say('你好');
    expect(say(message), message).toMatch(answer);
  }
});

test('an answer is never taken for a request, whatever words it holds', () => {
  // Takes the model answer of every sentence, since some may hold words that elsewhere ask for
  // something. Each one, sent while its own sentence is open, must be judged right.
  for (const { zh, level } of models().flat()) {
    const state = {
      sentence: { id: 'x', zh, fr: 'x', en: 'x', level },
      level: 1,
      asked: 1,
      right: 0,
      inRow: 0,
    };
    // Only the state put in here says what is open, so the made-up id and translations do no harm
    // to the check.
    const memory = { seen: [], level: 1, pending: { subject: 'translation', state } };
    expect(answerLearner({ message: zh, language: 'fr' }, memory).text).toMatch(/^对！/);
  }
});

test('what the teacher suggests, she understands', () => {
  // Builds a memory in which just one exercise is open, at level 4, and sends it a single message.
  const after = (subject: string, state: object, said: string) =>
    answerLearner({ message: said, language: 'fr' }, { seen: [], level: 4, pending: { subject, state } });
  for (const { id, steps } of scenes) {
    let state: object = { id, step: 0, tries: 0, clear: 0 };
    let text = '';
    // Plays a scene from start to end with the teacher's own hints. The state of each answer feeds
    // the next step, so a scene that loses its state on the way also fails. The text is checked
    // after the last step, where she must say that she understood everything.
    for (const { hint } of steps) {
      const answer = after('dialogues', state, hint);
      text = answer.text;
      state = answer.memory.pending?.state as object;
    }
    expect(text, id).toContain('你说的我都听懂了');
  }
  // Tries the questions at 0, 4, 8 and so on, a quarter of them. Adding or moving a question in
  // the talks therefore changes which ones are tried.
  const questions = [...talks().questions.values()].filter((_, i) => i % 4 === 0);
  for (const { ask, hint } of questions)
    expect(after('chat', { asked: ask[0] }, hint).text, `${ask[0]} ${hint}`).not.toMatch(
      /听不懂|没听懂|（我们说|不会回答/,
    );
});

test('a level check asks three questions and ends in the level of the words', () => {
  // Runs a whole level check in a new chat. The opening must not name a level yet, and the result
  // has one entry for each answer: the HSK level named in the reply, or undefined. So three
  // answers should give two undefined entries and then a level.
  const check = (...answers: string[]) => {
    const { say } = learner();
    expect(say('帮我测一下我的中文水平')).not.toMatch(/HSK\d/);
    return answers.map((answer) => say(answer)).map((text) => text.match(/HSK\d/)?.[0]);
  };
  expect(check('我叫Tom，我是学生。', '我看书。', '我喜欢中国。')).toEqual([undefined, undefined, 'HSK1']);
  expect(
    check(
      '我叫马丁，在一家法国公司负责市场，平时压力比较大。',
      '昨天上午我参加了一个会议，下午跟同事讨论新的计划，晚上去超市买菜。',
      '我觉得城市交通方便，工作机会多，不过空气质量不太好，所以我更愿意住在安静的地方。',
    )[2],
  ).toMatch(/HSK[45]/);
  const { say } = learner();
  for (const said of ['测水平', '我叫汤姆，我是英国人，我喜欢踢足球。', '昨天我跟朋友一起去饭馆吃饭了。'])
    say(said);
  // 汤 is the word for soup but here only a part of the name 汤姆. The result must not present it as
  // a word that the learner used.
  expect(say('我觉得学中文很有意思，但是汉字太难了。')).not.toContain('汤');
  // Naming an exam is not asking for a level check, and the reply must not repeat the level as if
  // it were a result.
  expect(learner().say('我想准备HSK3考试')).not.toMatch(/HSK\s*\d/);
});

// One long chat whose lines lean on each other: 为什么？ asks about the mistake in the line before it,
// and the last 你好 is answered with the name that was told in pinyin.
test('the talk begins with names, mends mistakes and explains itself', () => {
  const { say } = learner('en');
  expect(say('你好！')).toContain('你叫什么名字？');
  for (const said of ['what?', 'I don’t understand', 'I’m lost'])
    expect(say(said)).toContain('What’s your name?');
  expect(say('Can you write pinyin?')).toContain('Nǐ jiào shénme');
  expect(say('wo jiao Tom')).toMatch(/我叫Tom.*Tom，/s);
  expect(say('我有一个猫')).toContain('一只猫');
  expect(say('为什么？')).toContain('measure word');
  expect(say('你好')).toContain('Tom');
  expect(say('How do you say apple?')).toContain('苹果');
});

test('what may be wrong is never said back', () => {
  for (const said of [
    '我昨天买书很便宜。',
    '我喜欢看电影中国。',
    '我喜欢吃中国菜和喝。',
    '我想要去游泳和跑步和打球。',
    '我星期六去不上班。',
  ]) {
    const { say } = learner();
    say('你好');
    // Cuts the sentence into all its runs of six characters: 我昨天买书很便宜。 has nine, which gives four
    // runs. Shorter ends are dropped, because two or three characters in common are normal in a
    // reply.
    const parts = Array.from(said, (_, i) => said.slice(i, i + 6)).filter((part) => part.length === 6);
    // say() runs once for each run, so the same sentence is sent again every time and the reply
    // may differ.
    expect(parts.filter((part) => say(said).includes(part))).toEqual([]);
  }
});

test('a goodbye is answered by one', () => {
  for (const said of [
    '好的，谢谢老师，再见！',
    '再见老师，我要去睡觉了',
    '我得走了',
    'Je dois y aller',
    'bye!',
    'Bon, je vais manger, bye !',
    'Merci 岚溪, à bientôt, 再见 !',
  ])
    expect(learner().say(said)).toMatch(/下次见/);
  // 我要结婚了 is built like 我要走了, so the form 我要…了 alone must not count as a goodbye.
  expect(learner().say('我要结婚了')).not.toMatch(/再见|下次见/);
});

test('she takes up what is told in any language, and answers what is asked', () => {
  for (const [message, language, answer] of [
    ['J’ai adopté deux chatons hier !', 'fr', /它|猫|动物/],
    ['my grandfather passed away in march', 'en', /难过|抱歉|想/],
    ['I play the piano in a small band', 'en', /琴|音乐|乐队/],
    ['are you a real person or a robot?', 'en', /AI/],
    ['Tu manges quoi, toi ?', 'fr', /AI|吃/],
    ['中国人过生日吃什么？', 'fr', /面/],
    ['中国的首都是哪儿？', 'en', /北京/],
    ['sorry, my chinese is really bad', 'en', /对不起|错|没关系/],
  ] as const)
    expect(learner(language).say(message), message).toMatch(answer);
});

test('nobody is asked twice, or what they have told', () => {
  const { say } = learner();
  say('你好');
  expect(say('我叫汤姆，是英国人。')).not.toMatch(/叫什么名字|哪国人/);
  expect(say('我们家有两只狗')).not.toContain('你家有小动物吗');
  // Gives the same empty answer thirty times and collects what she asks. The pattern takes the
  // question that ends a line: “好。你喜欢茶吗？” gives 你喜欢茶吗？. A reply without one gives an empty entry.
  const questions = Array.from(
    { length: 30 },
    () => say('我觉得很好。').match(/[^。！？\n]+？$/m)?.[0] ?? '',
  );
  // 后来呢 and 为什么 follow up on what was said and may come again, so they are left out of the count.
  // Of the others none may repeat: twelve questions with one asked twice would make a set of
  // eleven.
  const asked = questions.filter((one) => one && !/后来呢|为什么/.test(one));
  expect(new Set(asked).size).toBe(asked.length);
});

test('an exercise ends when it is no longer wanted, and what was asked along with that is answered', () => {
  const { say } = learner();
  say('给我一个练习');
  expect(say('太难了！不做练习了。How do you say "cat"?')).toMatch(/^好，不练了。\n.*猫/);
  // The lookahead with the s flag searches all lines, so 怎么说, with which an exercise asks, may
  // stand nowhere in the reply. The exercise is already over here, and refusing once more must not
  // start a new one.
  expect(say('不要练习！I don’t want exercises any more.')).toMatch(/^(?!.*怎么说)/s);
});

test('whoever knows no Chinese yet gets a first word, and the word that was asked about', () => {
  for (const [message, language, answer] of [
    ['Bonjour, je ne sais rien en chinois', 'fr', /bonjour.+你好/],
    ['I’m new to Chinese', 'en', /hello.+你好/],
    ['ça veut dire quoi 谢谢 ?', 'fr', /谢谢.+merci/],
    ['I don’t know how to say apple in Chinese', 'en', /苹果/],
  ] as const)
    expect(learner(language).say(message)).toMatch(answer);
});

test('what was said last is what gets explained, also when it was said by the way', () => {
  const { say } = learner();
  say('你好');
  expect(say('苹果是什么意思')).toContain('「苹果」');
  // The bare question goes back to the explanation of 苹果 just before it, not to the older question
  // about the name.
  expect(say('什么意思')).toMatch(/^apple\n/);
});

test('questions about grammar are answered, and unkind words kindly', () => {
  const { say } = learner('en');
  say('你好');
  expect(say('when do I use 了?')).toMatch(/the action is completed/);
  expect(say('I live in London. How do you say “shy”?')).toMatch(/害羞/);
  expect(say('滚')).toContain('好好说话');
  expect(say('I want to die')).toContain('somebody you trust');
});

test('what is asked for is heard anywhere in a message, and what is told counts', () => {
  // The patterns that begin with ^(?!.* are denials: what follows must not occur anywhere in the
  // reply. They catch words heard without their context, such as 老师 after 不是 or “exercise” as a
  // verb.
  for (const [message, language, answer] of [
    ['昨天我不去学校。C’est juste ?', 'fr', /昨天我没去学校/],
    ['I’m American, from Texas. How do I say that?', 'en', /我是美国人/],
    ['J’habite à Nantes. Tu peux me donner un exercice ?', 'fr', /怎么说/],
    ['我很喜欢做饭。我要走了，明天四点起床。', 'en', /下次见/],
    ['我不是老师。', 'en', /^(?!.*我们都是老师)/s],
    ['我哥哥有一个女儿。我没有孩子。', 'en', /^(?!.*你(?:的|没?有)?孩子)/s],
    ['I exercise every morning', 'en', /^(?!.*怎么说)/s],
    ['wo Maëlle. C’est juste ?', 'fr', /可以说：我叫Maëlle.+Maëlle，/s],
    ['J’habite à Quimper. wo shi France ?', 'fr', /^可以说：我是法国人/],
    ['我很累。对了，"fleur"用中文怎么说？', 'fr', /花/],
    ['comment dit-on "petit" et "joli" ?', 'fr', /小.+漂亮/s],
    ['它喜欢奶酪。奶酪 is cheese, right?', 'en', /^Yes, 奶酪/m],
    ['它喜欢奶酪。奶酪 is bread, right?', 'en', /^No, 奶酪.+cheese/m],
  ] as const) {
    const { say } = learner(language);
    say('你好');
    expect(say(message), message).toMatch(answer);
  }
  const { say } = learner('fr');
  say('你好');
  say('Je sais pas lire les caractères, mets toujours le pinyin');
  // The wish for pinyin was told one turn earlier and has to last, since this message doesn't
  // mention it.
  expect(say('我叫Zoé。')).toMatch(/Zoé, hěn gāoxìng/);
});

test('a picture answer comes before a translation that is still open', () => {
  const { say } = learner();
  const picture = { image_caption: '下雨天，一个小孩打着彩色雨伞走过水洼' };
  say('翻译挑战', { mode: 'translate' });
  say('老师，我发了一张图片。', { ...picture, image_stage: 'ask' });
  // The message still carries the translate mode and a sentence is still open, yet image_stage
  // decides. The caption has 小孩 and 雨伞, the learner wrote 孩子 and 伞, and both must be recognised.
  expect(say('孩子有一把伞', { ...picture, mode: 'translate', image_stage: 'answer' })).toContain('孩子、伞');
});

test('in a call the jokes are short', () => {
  const { say } = learner();
  // Asks as often as there are jokes, and the limit holds for the whole reply, not just for the
  // joke.
  for (const _ of jokes) expect(say('讲个笑话', { mode: 'call' }).length).toBeLessThan(50);
});

test('whoever asks about the language is answered, however it is put', () => {
  // The first column is said beforehand and gives the question its subject: “et au pluriel ?”
  // makes sense only after “chat”. The last case looks like a question about the sentence but is
  // about the cat, so it must not be answered with praise.
  for (const [before, message, language, answer] of [
    ['你好', 'et "wo you yi mao" c’est juste ?', 'fr', /可以说：我有一只猫/],
    ['你喜欢英国吗？', 'Was my sentence right though? Where does the 吗 go?', 'en', /^对！.+very end/s],
    ['你好', 'Right, so let me try. 你喜欢吗英国？', 'en', /^可以说：你喜欢英国吗/],
    ['我有一个猫。 Is that right?', 'Hang on, is it zhī or zhǐ?', 'en', /^只: zhī/],
    ['comment on dit chat', 'et au pluriel ?', 'fr', /Pas de pluriel/],
    ['comment on dit chat', 'c’est quel ton', 'fr', /māo \(premier ton/],
    ['comment on dit chat', 'et ça s’écrit comment', 'fr', /caractères.+猫/],
    ['你好', 'when do i use bu and when mei', 'en', /habits/],
    ['你好', 'c koi le ma a la fin', 'fr', /tout à la fin/],
    ['你好', 'so 辣 is spicy?', 'en', /^Yes, 辣/],
    ['你好', 'what does that say?', 'en', /What’s your name/],
    ['你好', 'do I say 我喝茶每天 or 我每天喝茶?', 'en', /可以说：我每天喝茶/],
    ['你好', '“吗”放在哪儿？', 'en', /very end/],
    ['我有猫。', 'is that ok with your cat?', 'en', /^(?!.*right!)/s],
  ] as const) {
    const { say } = learner(language);
    say(before);
    expect(say(message), message).toMatch(answer);
  }
});
