/*
 * Puts visitors' questions to `answerVisitor` and holds its text against patterns, from the list
 * of ways to ask through single questions to attached files. Nearly everything goes through `ask`,
 * which fixes the clock and takes English unless told otherwise. It starts with an empty memory,
 * so a question counts as a follow-up only where a test hands over the memory that an earlier
 * answer returned. The patterns look for the fact that matters rather than the whole wording, so
 * answers can be reworded freely around it.
 */
import { expect, test } from 'vitest';
import { TEXT } from '../../public/texts';
import { answerVisitor, type Visitor } from '.';
import { asked } from './asked';
import { texts } from './texts';
import { topics } from './topics';

/**
 * Answers about festivals depend on the day. On 15 January 2027 the next Spring Festival is 6
 * February 2027, and (2027 - 4) % 12 = 7 gives the Goat, as expected below.
 */
const now = Date.parse('2027-01-15');
const ask = (message: string, more: Partial<Visitor> = {}, memory = {}) =>
  answerVisitor({ message, ui_lang: 'en', ...more }, memory, now);

test('every topic says how people ask for it, in three languages', () => {
  // A new block begins where a line starts with a word character. The indented lines start with
  // spaces, so they stay with their topic.
  const blocks = asked.trim().split(/\n(?=\w)/);
  // `find-topics.ts` reads this list in steps of four lines, an id and then French, English and
  // Chinese. One line missing or too many would shift every topic after it. Comparing with an
  // empty list makes a failure show the faulty blocks.
  expect(blocks.filter((block) => !/^\w+(?:\n {2}.+){3}$/.test(block))).toEqual([]);
  // Both ways at once: a topic nobody can ask for fails, and so does a way to ask without a topic.
  // An id listed twice fails too, since keys are unique.
  expect(blocks.map((block) => block.split('\n')[0]!).sort()).toEqual(Object.keys(topics).sort());
});

test.each([
  ['Comment saluer quelqu’un en chinois ?', 'fr', /à toute heure/],
  ['Which cities should I see in China in 10 days?', 'en', /Xi’an, 2 days/],
  ['在中国生活：签证、住房、生活费', 'zh', /visaforchina/],
  ['Do French people need a visa?', 'en', /embassy/],
  ['法国人去中国要签证吗？', 'zh', /大使馆/],
  ['Explique-moi les tons', 'fr', /quatre tons/],
  ['How many tones are there in Mandarin?', 'en', /four tones/],
  ['When is Chinese New Year in 2027?', 'en', /6 February 2027.*the Goat/s],
  ['What are the main festivals?', 'en', /Mid-Autumn Festival: 15 September 2027/],
  [
    'Comment obtenir une bourse depuis le Sénégal ?',
    'fr',
    /Bourse complète.*→ Toutes les bourses \/discover\/scholarships.html/s,
  ],
  ['when is the deadline for scolarships', 'en', /January to the end of March/],
  ['Quelle est la population de Shanghai ?', 'fr', /25 millions/],
  ['中国有多少人？', 'zh', /14.1亿/],
  ['I have a fever and I’m in Wuhan. Where should I go?', 'en', /120.*health.html/s],
  ['Where are my mistakes?', 'en', /→ Error book \/learn\/error-book.html/],
  ['Comment changer la langue de l’application ?', 'fr', /menu des langues/],
  ['How do I delete my account?', 'en', /Write to the team/],
  ['How do you say library?', 'en', /图书馆 \(túshūguǎn\)/],
  ['Que veut dire 办公室 ?', 'fr', /niveau/],
  ['When do I use 了? My teacher explained it twice.', 'en', /the action is completed/],
  ['Comment dit-on « bon courage » à un collègue ?', 'fr', /加油/],
  ['How do I say the date in Chinese?', 'en', /year first/],
  ['How do I write my name in Chinese? It’s Aminata', 'en', /阿米纳塔 \(Āmǐnàtǎ\)/],
  ['Mon prénom c’est Kevin, ça donne quoi en chinois ?', 'fr', /凯文 \(Kǎiwén\)/],
  [
    'Je m’appelle Aminata, je suis infirmière à Bouaké. Comment me présenter en chinois ?',
    'fr',
    /我叫Aminata，我是科特迪瓦人，我是护士。/,
  ],
  ['How many strokes in 我?', 'en', /Strokes: 7.*→ 我 /s],
  ['Comment dit-on schtroumpf en chinois ?', 'fr', /dictionnaire\s: schtroumpf/],
] as const)('%s', (question, reader, answer) => {
  const { text } = ask(question, { ui_lang: reader });
  expect(text).toMatch(answer);
  // A right fact isn't enough: no placeholder may be left unfilled, and the answer mustn't come
  // with the doubt that it is only a part.
  expect(text).not.toMatch(/\{\{|pas toute la réponse|not be the whole/);
});

test('what may be meant is told with a doubt, and what is unknown leads to the nearest page', () => {
  expect(ask('Can a shark learn pinyin?').text).toMatch(/^You may be asking “what is pinyin”.*ask me:\n· /s);
  expect(ask('Who was Napoleon’s tailor?').text).toMatch(/rather not make one up/);
  expect(ask('What is the capital of Kenya?').text).toMatch(/know only China/);
  // Without the `m` flag, `$` is the end of the whole text, so the page has to come last.
  expect(ask('Est-ce que la neige est bleue ?', { ui_lang: 'fr' }).text).toMatch(/\/[a-z_]+\.html$/);
});

test.each(['fr', 'en', 'zh'] as const)('what the screen suggests in %s is answered', (language) => {
  const { q1, q2, q3, q4 } = TEXT[language];
  const answers = [q1, q2, q3, q4].map((question) => ask(question, { ui_lang: language }).text);
  // Keeps the answers that begin as unknown ones do, so a failure prints them.
  expect(answers.filter((text) => text.startsWith(texts[language].unknown))).toEqual([]);
});

test('a question can go on with the last one', () => {
  const { memory } = ask('Do I need a visa for China?');
  // “And to study?” doesn't mention a visa; that comes from the memory of the question before.
  expect(ask('And to study?', {}, memory).text).toMatch(/X1 visa/);
  // Goes on from the visa question again, not from the one about studying, whose memory isn't
  // kept.
  expect(ask('Tell me more', {}, memory).text).toMatch(/→ /);
});

test('how long it takes from one level of HSK to another is worked out from its words', () => {
  // `.+` doesn't cross a line break, so the words and the months must stand in the same line.
  expect(ask('How long from HSK 3 to HSK 4?').text).toMatch(/1000 new words.+3 months/);
  expect(ask('Combien de mots pour le HSK 2 ?', { ui_lang: 'fr' }).text).toContain('500 mots');
});

test('a Chinese message is checked after the offer to do so, or within a question', () => {
  const { memory } = ask('Check my message in Chinese');
  const { text } = ask('我去北京明天。', {}, memory);
  expect(text).toMatch(/I’d rather say:\n我明天去北京。/);
  expect(text).toContain('明天 (míngtiān): tomorrow');
  // No memory is given here: a Chinese sentence sent by itself is checked as well.
  expect(ask('我很喜欢中国。').text).toContain('none of the common mistakes');
  // The sentence had no full stop within the question, so the mended one ends without it too.
  expect(ask('Is 我去北京明天 correct?').text).toMatch(/I’d rather say:\n我明天去北京\n/);
});

test('attached texts are explained; of other files the assistant says that it cannot see them', () => {
  // The message only names the files, and in French, yet the replies are expected in English, as
  // `ui_lang` says. Each kind of file has its own reply, and one answer must hold all three.
  const { text } = ask('[Pièces jointes : a.txt, b.jpg, c.pdf]', {
    attachments: [
      { kind: 'text', name: 'a.txt', text: '我们昨天一起去图书馆学习。' },
      { kind: 'image', name: 'b.jpg', dataUrl: 'data:' },
      { kind: 'doc', name: 'c.pdf' },
    ],
  });
  for (const part of ['图书馆 (túshūguǎn): library', 'can’t see pictures', 'can’t open this file'])
    expect(text).toContain(part);
});
