import { expect, test } from 'vitest';
import { answerVisitor, type Visitor } from '.';
import { topics } from './topics';

const now = Date.parse('2027-01-15');
const ask = (message: string, more: Partial<Visitor> = {}, memory = {}) =>
  answerVisitor({ message, ui_lang: 'en', ...more }, memory, now);

test('each topic has a question in every language, and another one to go on with', () => {
  const names = new Set(topics.map(({ id }) => id));
  expect(names.size).toBe(topics.length);
  for (const { id, text, near } of topics) {
    expect(near.every((other) => names.has(other) && other !== id)).toBe(true);
    for (const one of Object.values(text)) expect(one).not.toMatch(/undefined|\*\*/);
  }
});

test('questions reach their topic, in the language of the screen', () => {
  for (const [question, reader, answer] of [
    ['Comment saluer quelqu’un en chinois ?', 'fr', /À toute heure|à toute heure/],
    ['Which cities should I see in China in 10 days?', 'en', /Xi’an, 2 days/],
    ['在中国生活：签证、住房、生活费', 'zh', /visaforchina/],
    ['Do I need a visa?', 'en', /embassy/],
    ['Do French people need a visa?', 'en', /embassy/],
    ['法国人去中国要签证吗？', 'zh', /大使馆/],
    ['Ai-je besoin d’un visa pour aller à Shanghai ?', 'fr', /ambassade/],
    ['Comment obtenir une bourse depuis le Sénégal ?', 'fr', /campuschina/],
    ['Comment importer des tuyaux de Chine à Dakar ?', 'fr', /douane/],
    ['Est-il important de parler chinois ?', 'fr', /ne rien inventer/],
    ['How do I delete my account?', 'en', /KorvaNest/],
    ['How do I get from Shanghai to Xi’an?', 'en', /12306/],
    ['How many tones are there in Mandarin?', 'en', /four tones/],
    ['中国有多少人？', 'zh', /14.1亿/],
    ['When is Chinese New Year?', 'en', /6 February 2027.*the Goat/s],
    ['Who is the president of France?', 'en', /rather not make one up/],
    ['How do you say library?', 'en', /图书馆 \(túshūguǎn\)/],
    ['Que veut dire 加油 ?', 'fr', /niveau 4/],
    ['Comment dit-on schtroumpf en chinois ?', 'fr', /dictionnaire\s: schtroumpf/],
  ] as const)
    expect(ask(question, { ui_lang: reader }).text).toMatch(answer);
});

test('a question that only shares a word with a topic isn’t answered with it, but the topic is offered', () => {
  for (const [question, reader] of [
    ['Who invented the train?', 'en'],
    ['What is the population of Shanghai?', 'en'],
    ['How much does a train ticket to Shanghai cost?', 'en'],
    ['Comment aller de Dakar à Wuhan ?', 'fr'],
    ['Qui a construit la Grande Muraille ?', 'fr'],
    ['À quelle heure ouvre la Cité interdite ?', 'fr'],
    ['上海的房价是多少？', 'zh'],
  ] as const)
    expect(ask(question, { ui_lang: reader }).text, question).toMatch(/rather not|ne rien inventer|不想乱说/);
  const { text, memory } = ask('What do pandas weigh?');
  expect(text).toContain('tell you about: Chengdu and the pandas.');
  expect(ask('Yes please', {}, memory).text).toMatch(/research base/);
});

test('how long it takes from one level of HSK to another is worked out from its words', () => {
  expect(ask('How long from HSK 3 to HSK 4?').text).toMatch(/1000 new words.+3 months/);
  expect(ask('Combien de mots pour le HSK 2 ?', { ui_lang: 'fr' }).text).toContain('500 mots');
});

test('a Chinese message is checked after the offer to do so, and explained', () => {
  const { memory } = ask('Check my message in Chinese');
  const { text } = ask('我去北京明天。', {}, memory);
  expect(text).toMatch(/I’d rather say:\n我明天去北京。/);
  expect(text).toContain('明天 (míngtiān): tomorrow');
  expect(ask('我很喜欢中国。').text).toContain('none of the common mistakes');
});

test('attached texts are explained; of other files the assistant says that it cannot see them', () => {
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
