/*
 * Checks the way of a game from the device to the account: it is kept, queued, told and taken off
 * the queue. Each test builds its own store, cloud and game save through setup, then looks at the
 * keys in the store or at the calls that reached the cloud. Sending by itself is switched off
 * there, so messages leave only when a test calls flush. Two tests let a round end while a flush
 * is still under way, since that is where an entry could get lost.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { handOver } from '@/cloud/owner';
import type { CloudUser, ProcedureName } from '@/cloud/sdk';
import { fakeCloud } from '@/learner/fake-cloud';
import { dayKey } from '@/lib/day';
import { fakeStore } from '@/lib/device/fake-store';
import type { GameResultRecord, PathStationRecord } from './contract';
import { gameSave } from './game-save';

// Refused messages are warned about on the console, which would clutter the output. Without void
// the hook would return the mock, and Vitest would take that function for a clean-up and call it.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

function setup(kept: Record<string, unknown> = {}, user: CloudUser = { id: '7' }) {
  const store = fakeStore(kept);
  const cloud = fakeCloud();
  // Each flush that finds an account also reads the profile. With no row in the table it falls
  // back to its defaults.
  cloud.tables['user_profile'] = [];
  const games = gameSave({
    store,
    // Looks up cloud.connect at each call, so that a test can still replace it after setup.
    connect: async () => ({ ...(await cloud.connect()), user }) as Awaited<ReturnType<typeof cloud.connect>>,
    // Drops the flush that each write asks for, so that a test decides when one runs.
    later: () => {},
  });
  // Reads the shared list only, not the keys that the entries have of their own.
  const queued = () => Object.values(store.read('korva_game_queue_v1')).flat();
  return { store, cloud, games, queued };
}

const today = dayKey();
/**
 * The 59.6 seconds are rounded for each round, so two rounds give 120. The mistake without a key
 * is dropped, which leaves two entries in the queue: the day and one mistake.
 */
const rain: GameResultRecord = {
  game: 'pluie-de-mots',
  variant: 'mots',
  level: '7-9',
  score: 300,
  hits: 6,
  misses: 2,
  duration_sec: 59.6,
  errors: [{ key: 'w12', text: '茶', type: 'word', mission: 'say' }, { text: 'no key' } as never],
};
const cards: GameResultRecord = { game: 'cartes-paires', level: '1', score: 200 };

test('games of a day add up on the device and are told in one message', async () => {
  const { store, cloud, games, queued } = setup();
  games.result(rain);
  // The same mistake with another text raises the count to 2, but the first text and answer stay.
  games.result({ ...rain, score: 100, errors: [{ key: 'w12', text: '水', type: 'word' }] });
  const key = `game:pluie-de-mots:hsk7-9:${today}`;
  expect(store.read('korva_game_days_v1')[key]).toMatchObject({
    plays: 2,
    hits: 12,
    misses: 4,
    best: 300,
    last: 100,
    duration_sec: 120,
  });
  expect(games.localErrorCount()).toBe(1);
  expect(await games.flush()).toEqual({ ok: true, sent: 2, pending: 0 });
  expect(cloud.calls).toMatchObject([
    { parameters: { p_ref_key: key, p_plays: 2, p_payload: { level: '7-9', variant: 'mots', best: 300 } } },
    {
      parameters: {
        p_qid: 'game:pluie-de-mots:w12',
        p_wrong_count: 2,
        p_correct_answer: '茶',
        p_question_snapshot: { stem: '茶', mission: 'say' },
      },
    },
  ]);
  expect(queued()).toEqual([]);
});

test.each<[string, CloudUser]>([
  ['an anonymous login', { id: 'anon-1', is_anonymous: true }],
  ['an id with a letter', { id: '7a' }],
])('%s gets nothing, and everything stays', async (_, user) => {
  const { cloud, games } = setup({}, user);
  games.result(rain);
  expect(await games.flush()).toEqual({ ok: false, reason: 'NOT_LOGGED_IN', pending: 2 });
  expect(cloud.calls).toEqual([]);
});

test('only what is refused stays in the queue, and two flushes never run at once', async () => {
  const { cloud, games, queued } = setup();
  // Only the messages about mistakes carry p_qid, so the day gets through and the mistake is
  // refused.
  cloud.refuses = (row) => 'p_qid' in row;
  games.result(rain);
  // The first call marks itself as running before it waits for anything, so the second is turned
  // away at once.
  const [first, second] = await Promise.all([games.flush(), games.flush()]);
  expect([first, second]).toEqual([
    { ok: true, sent: 1, pending: 1 },
    { ok: false, reason: 'BUSY' },
  ]);
  expect(queued()).toEqual(['game:pluie-de-mots:w12']);
});

test('what grows on its way is told again', async () => {
  const { cloud, games } = setup();
  games.result(cards);
  const flush = games.flush();
  // The flush is still waiting for its connection here, so this catches its first message. The
  // same game is then kept once more while that message is on its way, and the trap removes
  // itself.
  cloud.refuses = () => {
    games.result(cards);
    cloud.refuses = () => false;
    return false;
  };
  // The day now has two plays, but one was told. So it isn't counted as sent and stays, and the
  // next flush tells the new total of 2.
  expect(await flush).toMatchObject({ sent: 0, pending: 1 });
  await games.flush();
  expect(cloud.calls.map(({ parameters }) => parameters['p_plays'])).toEqual([1, 2]);
});

test('a round that ends while a mistake of the first is on its way is told, too', async () => {
  const { cloud, games } = setup();
  const { connect } = cloud;
  cloud.connect = async () => {
    const context = await connect();
    if (!context.ok) return context;
    const { rdb } = context;
    const rpc = (async (name: ProcedureName, row: object) => {
      // The day arrives at once, its mistakes a little later.
      if (name === 'rpc_add_game_mistake') await new Promise((later) => setTimeout(later, 10));
      return rdb.rpc(name, { ...row });
    }) as unknown as typeof rdb.rpc;
    return { ...context, rdb: { ...rdb, rpc } };
  };
  games.result(rain);
  const flush = games.flush();
  // Falls between the two answers: the day has already left the queue, while its mistake still
  // needs another 5 ms.
  await new Promise((later) => setTimeout(later, 5));
  // Puts the day back on the queue. Taking off the mistake afterwards must not write back a list
  // from before this moment.
  games.result({ ...rain, errors: [] });
  await flush;
  expect(await games.flush()).toMatchObject({ pending: 0 });
  expect(cloud.calls.flatMap(({ parameters }) => parameters['p_plays'] ?? [])).toEqual([1, 2]);
});

test('a game stays in the queue though another page, which has not seen it yet, takes off its own', async () => {
  const { store, cloud, games } = setup();
  const seenThere = '{"rec":[],"err":[],"st":[]}';
  games.result(cards);
  // Writes an empty list over the queue, as a page does that read it before the game ended. The
  // entry's own key remains, and the flush finds it there.
  store.setItem('korva_game_queue_v1', seenThere);
  expect(await games.flush()).toEqual({ ok: true, sent: 1, pending: 0 });
  expect(cloud.calls).toHaveLength(1);
});

test('a full store lets go of what the account has, and never of the game just played', () => {
  const old = (level: string, i: number) => `game:roue-eclair:hsk${level}:${2000 + i}-01-01`;
  // Exactly as many days as the store may keep, from 2000 to 2399. The game below is one too many,
  // so one day has to go.
  const days = Array.from({ length: 400 }, (_, i) => [old('1', i), { plays: 1 }]);
  // Only the day of 2000 is still to be told. It is the oldest, yet the day of 2001 goes in its
  // place.
  const { store, games } = setup({
    korva_game_days_v1: Object.fromEntries(days),
    korva_game_queue_v1: { rec: [old('1', 0)], err: [] },
  });
  games.result(cards);
  const kept = store.read('korva_game_days_v1');
  expect(Object.keys(kept)).toHaveLength(400);
  expect(kept).toHaveProperty([`game:cartes-paires:hsk1:${today}`]);
  expect(kept).toHaveProperty([old('1', 0)]);
  expect(kept).not.toHaveProperty([old('1', 1)]);
});

test('the profile takes what is chosen here and leaves the rest alone', async () => {
  const { store, cloud, games } = setup();
  const game_prefs = { trainLevel: 5, trainMinutes: 30 };
  cloud.tables['user_profile'] = [
    { user_id: '7', hsk_level: 5, preferences: JSON.stringify({ city: 'Lyon', game_prefs }) },
  ];
  const profile = () => cloud.tables['user_profile']![0]!;
  await games.flush();
  expect(profile()).toMatchObject({ hsk_level: 5, preferences: { city: 'Lyon', game_prefs } });
  // What is chosen on the device now wins over the account's 5 and 30. Before this, the device had
  // no choice of its own and the row kept its values.
  store.setItem('trainLevel', '7');
  store.setItem('trainMinutes', '50');
  await games.flush();
  expect(profile()).toMatchObject({ hsk_level: 7, preferences: { game_prefs: { trainMinutes: 50 } } });
  cloud.tables['user_profile'] = [];
  // With neither a choice on the device nor a row, the defaults remain: level 1 and 10 minutes.
  store.clear();
  await games.flush();
  expect(profile()).toMatchObject({ hsk_level: 1, preferences: { game_prefs: { trainMinutes: 10 } } });
});

test('steps go up, and come back by their prefix', async () => {
  const { cloud, games } = setup();
  const payload = { stage: 3, sub: 5, stars: 2 } as PathStationRecord['payload'];
  games.station({ ref_key: 'pluie:hsk1:3.5', progress: 83, duration_sec: 180, payload });
  await games.flush();
  expect(cloud.calls).toMatchObject([{ parameters: { p_progress: 83, p_payload: payload } }]);
  // Two of the rows are stations and one of those has the prefix. The practice row has it too, but
  // is of another type and must not come back.
  cloud.tables['learning_record'] = [
    { record_type: 'level_station', ref_key: 'village-1' },
    { record_type: 'level_station', ref_key: 'pluie:hsk1:1.1' },
    { record_type: 'practice', ref_key: 'pluie:hsk1:0' },
  ];
  expect(await games.loadStations('pluie:hsk1:')).toHaveLength(1);
  expect(await games.loadStations('')).toHaveLength(2);
  // Without a connection the answer is an empty list, not a rejection.
  cloud.offline = true;
  expect(await games.loadStations('')).toEqual([]);
});

test('what a guest has played becomes the account’s, and adds to what it has here', async () => {
  const { store, games, cloud } = setup({ korva_owner: '7' });
  games.result(rain);
  await games.flush();
  // Nobody is logged in from here on, so the account's mistakes are out of sight and the next
  // round is the guest's.
  handOver('', store);
  expect(games.localErrorCount()).toBe(0);
  games.result(rain);
  handOver('7', store);
  await games.flush();
  // Each of the two flushes tells a day and then a mistake; the gap skips the first mistake.
  const [first, , second, mistake] = cloud.calls.map(({ parameters }) => parameters);
  // The joined day keeps the id that the account already knows, and carries the sum of both
  // rounds: 6 and 6 hits make 12.
  expect(second).toMatchObject({ p_id: first!['p_id'], p_plays: 2, p_hits: 12 });
  expect(mistake).toMatchObject({ p_wrong_count: 2 });
});
