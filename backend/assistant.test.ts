/*
 * Calls `aiRouter` directly, without HTTP, to check whose conversation is whose and how many turns
 * are answered. `somebody` builds a caller with an id and an address, the two things that turns
 * are counted by. The database and its counters last through the file, and `later` moves the time
 * on to open a new minute.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { AiRouterReplyRecord } from '../src/assistant/router.ts';
import { type Database, openDatabase } from './database.ts';
import { aiRouter } from './functions/ai-router/index.ts';
import { later } from './later.ts';

let database: Database;
beforeAll(async () => {
  database = await openDatabase('memory');
});
afterAll(() => database.close());

/** Somebody at a network address, with an account or without. */
const somebody = (id: string, address = id) => {
  // An id of digits alone means an account: "12" has one, "anon-lea" has not. The address defaults
  // to the id, so callers share a network only where a test says so.
  const call = {
    caller: { id, anonymous: !/^\d+$/.test(id) },
    database,
    address,
    language: 'en',
    origin: '',
  };
  // Everybody sends the same `session_id`, so only the caller can keep the conversations apart.
  const ask = (data: object) =>
    aiRouter({ session_id: 'teacher-1', ...data }, call as never) as Promise<AiRouterReplyRecord>;
  return {
    say: (message: string) => ask({ scene: 'teacher', message }),
    history: () => ask({ scene: 'teacher', action: 'history' }),
    wonder: (message: string) => ask({ scene: 'assistant', action: 'chat', message, ui_lang: 'en' }),
  };
};

test('a conversation belongs to its caller, whatever id others guess', async () => {
  const [lea, tom] = [somebody('anon-lea'), somebody('anon-tom')];
  await lea.say('你好！');
  await lea.say('我叫Léa');
  expect((await lea.say('你好！')).text).toContain('Léa');
  expect((await tom.say('你好！')).text).not.toContain('Léa');
  // Messages and replies both count: three of each for Lea, one of each for Tom.
  expect((await lea.history()).history).toHaveLength(6);
  expect((await tom.history()).history).toHaveLength(2);
});

test('without an account thirty turns a day are answered, with one all of them, and nobody may hurry', async () => {
  let last: AiRouterReplyRecord | undefined;
  // Gives the reason of the last turn only; undefined means that it was answered.
  const turns = async (count: number, who: ReturnType<typeof somebody>, ask: 'say' | 'wonder' = 'say') => {
    for (let i = 0; i < count; i++) last = await who[ask]('你好');
    return last!.reason;
  };
  const guest = somebody('anon-guest', '10.0.0.1');
  expect(await turns(20, guest)).toBeUndefined();
  expect(await turns(1, guest)).toBe('RATE_LIMITED_MINUTE');
  await later(database, 1);
  await turns(5, guest);
  // 25 turns are answered by now, and the reply says that five are left today. The refused one
  // didn't count.
  expect(last!.text).toContain('今天还可以聊五次');
  expect(await turns(5, guest)).toBeUndefined();
  expect(await turns(1, guest)).toBe('RATE_LIMITED_DAY');

  const learner = somebody('12');
  // Three times 20 are 60 turns, twice what a guest gets in a day.
  for (let minute = 0; minute < 3; minute++) {
    expect(await turns(20, learner)).toBeUndefined();
    await later(database, 1);
  }
  // The other scene has a count of its own: this guest has no teacher turns left and still gets 20
  // answers.
  expect(await turns(20, guest, 'wonder')).toBeUndefined();
  expect(await turns(1, guest, 'wonder')).toBe('RATE_LIMITED');

  // Thirty turns were taken from this address already.
  const others = Array.from({ length: 9 }, (_, i) => somebody(`anon-${i}`, '10.0.0.1'));
  // Nine guests with 30 turns each make 270, and with the first guest's 30 the address reaches
  // 300. Each takes them in two halves, to stay below 20 a minute.
  for (const other of others) {
    await turns(15, other);
    await later(database, 1);
    expect(await turns(15, other)).toBeUndefined();
  }
  // A newcomer without a single turn is refused, so it is the address that has run out.
  expect(await turns(1, somebody('anon-late', '10.0.0.1'))).toBe('RATE_LIMITED_IP_DAY');
});
