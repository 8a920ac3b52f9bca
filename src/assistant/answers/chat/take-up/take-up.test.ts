/*
 * Runs whole messages through `saidIn` and `takeUp` and checks only the Chinese of what comes
 * back, so the written entries in `lines/` are read and tested too.
 */
import { expect, test } from 'vitest';
import type { Memory, Talk } from '../../talk';
import { saidIn } from '../said';
import { takeUp } from './index';

function hear(message: string, asked = '', memory: Partial<Memory> = {}) {
  const heard = { text: message, zh: message, fromPinyin: false };
  // With a name in memory, `takeUp` looks for no introduction, so no greeting takes the place of
  // the line under test.
  const talk: Talk = {
    heard,
    memory: { seen: [], level: 2, name: 'Ana', ...memory },
    language: 'en',
    // A fixed throw keeps the choice among openings the same, which the exact 哦 below relies on.
    dice: () => 0,
    brief: false,
  };
  const { says, asks } = takeUp(saidIn(message, 'en'), talk, asked);
  return { says: says?.[0], asks: asks?.[0] };
}

test('what was told is said back from her side, and answers are made whole', () => {
  for (const [message, asked, says] of [
    ['我姐姐在银行工作。', '', '哦，你姐姐在银行工作！'],
    ['My daughter lives in Chengdu.', '', '哦，你女儿住在成都！'],
    ['两年。', '你学了多久了？', '哦，你学了两年了！'],
    ['喜欢。', '你喜欢做饭吗？', '哦，你喜欢做饭！'],
    ['她五岁，会说中文。', '', '哦，她会说中文！'],
  ] as const)
    expect(hear(message, asked).says, message).toBe(says);
});

test('neither mistakes are said back nor what would hurt', () => {
  // The slice drops 我 and the full stop, since 我 would come back as 你: 我没有孩子。 is looked for as
  // 没有孩子.
  for (const message of ['我喜欢看电影中国。', '我没有孩子。', '我奶奶上个月去世了。', '我很难看。'])
    expect(hear(message).says, message).not.toContain(message.slice(1, -1));
  expect(hear('我奶奶上个月去世了。').says).toMatch(/难过|不容易|陪你/);
});

test('she asks what follows, of the right person, and nothing that was told', () => {
  expect(hear('我妈妈有一只狗。').asks).toMatch(/它|狗/);
  expect(hear('我女儿喜欢画画儿。').asks).toMatch(/她/);
  expect(hear('昨天我跟朋友去看电影了。').asks).not.toMatch(/跟谁/);
  // The key has the form that `factsOf` builds, pronoun and slot, or `isFact` wouldn't find it.
  expect(hear('我女儿叫Zoé。', '', { seen: ['told:她 age'] }).asks).not.toMatch(/几岁|多大|叫什么/);
  const { asks = '' } = hear('我喜欢画画儿。');
  expect(hear('我喜欢画画儿。', '', { seen: [`chat:${asks}`] }).asks).not.toBe(asks);
});
