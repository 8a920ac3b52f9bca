/*
 * Runs the bank service against a cloud made of plain objects, whose queries log what they are
 * asked and answer with numbered rows. The cases follow the page walk through its limits, turn
 * failures into told reasons, and check which columns a session gets. Since the log is shared by
 * all queries of one bank, it also proves the order in which they were sent.
 */
import { expect, test } from 'vitest';
import type { KorvaCloud } from '@/cloud/cloudbase';
import { fakeStore } from '@/lib/device/fake-store';
import { questionBankService } from './bank-service';

/** A bank of so many rows that notes what it is asked for. From `breaks` on it fails. */
function bank(size: number, { breaks = Number.POSITIVE_INFINITY, session = {} as object } = {}) {
  const asked: string[] = [];
  // Each query starts with its own range, 0 to 200, which stands in for the database's limit when
  // none is asked for.
  const query = () => {
    let [from, to, columns] = [0, 200, ''];
    // The calls change the variables above and return the same chain. void turns each assignment
    // into undefined, so Object.assign copies nothing onto it.
    const chain = {
      select: (names: string) => Object.assign(chain, void (columns = names)),
      eq: (name: string, value: unknown) => Object.assign(chain, void asked.push(`${name}=${value}`)),
      order: () => chain,
      limit: (count: number) => Object.assign(chain, void (to = from + count)),
      // The last row is included in the call but excluded in the log, hence the one more:
      // range(200, 399) is noted as 200-400.
      range: (first: number, last: number) => Object.assign(chain, void ([from, to] = [first, last + 1])),
      // biome-ignore lint/suspicious/noThenProperty: like the SDK's, it is sent when it is awaited
      then(done: (answer: object) => void) {
        // Noted when the query is awaited, so it follows the filters, which are noted as they are
        // called.
        asked.push(`${columns === '*' ? 'all' : columns === 'id' ? 'id' : 'safe'} ${from}-${to}`);
        // Cut to what the bank holds: of 450 rows, 400-600 gives 50. Past the end it gives none.
        const data = Array.from({ length: Math.max(0, Math.min(to, size) - from) }, (_, i) => ({
          id: from + i,
        }));
        done(from >= breaks ? { data: null, error: { message: 'lost' } } : { data, error: null });
      },
    };
    return chain;
  };
  const cloud = { isConfigured: () => true, init: async () => ({ rdb: () => ({ from: query }) }) };
  const service = questionBankService({
    cloud: () => cloud as unknown as KorvaCloud,
    device: fakeStore({ korv_auth_session_v1: session }),
  });
  return { asked, service };
}

// The columns are size, page size and cap, the pages asked for, the rows returned and the total
// read. With 400 rows the second page is still full, so a third, empty one is needed to find the
// end. A cap of 300 reads two pages, 400 rows, and returns 300.
test.each([
  ['450 rows', 450, [undefined, undefined], ['0-200', '200-400', '400-600'], 450, 450],
  ['a full last page', 400, [undefined, undefined], ['0-200', '200-400', '400-600'], 400, 400],
  ['a page too long', 600, [1000, undefined], ['0-500', '500-1000'], 600, 600],
  ['a cap below the page', 300, [200, 50], ['0-200'], 200, 200],
  ['a cap within a page', 1000, [200, 300], ['0-200', '200-400'], 300, 400],
] as const)('walks through %s', async (_, size, [pageSize, cap], pages, length, total) => {
  const { service, asked } = bank(size);
  const answer = await service.listAll({}, pageSize, cap);
  // The hyphen picks out the page notes and leaves out the filter notes.
  expect(asked.filter((one) => one.includes('-'))).toEqual(pages.map((page) => `safe ${page}`));
  expect(answer).toMatchObject({ ok: true, total, data: { length } });
});

// The first case has no cloud at all. In the others it says it is configured, yet yields no
// database.
test.each([
  ['no cloud', undefined],
  ['a cloud out of reach', async () => Promise.reject(new Error('TIMEOUT'))],
  ['a cloud without a database', async () => ({})],
])('%s is told, and never thrown', async (_, init) => {
  const cloud = init && ({ isConfigured: () => true, init } as unknown as KorvaCloud);
  const { count } = questionBankService({ cloud: () => cloud });
  expect(await count()).toEqual({ ok: false, reason: 'NOT_CONFIGURED' });
});

test('a page that fails ends the walk', async () => {
  // The first page succeeds and the second fails. The answer carries none of the 200 rows already
  // read.
  const answer = await bank(450, { breaks: 200 }).service.listAll();
  expect(answer).toEqual({ ok: false, reason: 'RDB_FAILED', error: 'lost' });
});

test.each([
  ['a remembered login', { source: 'cloudbase', userId: '7' }, 'all'],
  ['an anonymous one', { source: 'cloudbase', userId: '7', isAnonymous: true }, 'safe'],
  ['one of another kind', { source: 'local', userId: '7' }, 'safe'],
  ['nobody', { source: 'cloudbase' }, 'safe'],
])('%s sees the columns that belong to it', async (_, session, columns) => {
  const { service, asked } = bank(3, { session });
  await service.getByLevel('1');
  // The level filter and the usual limit of 50 are checked along with the columns.
  expect(asked).toEqual(['is_published=true', 'level=1', `${columns} 0-50`]);
  // A count of 0 falls back to 10, and the bank has just 3 to give.
  expect(await service.getRandom({}, 0)).toMatchObject({ data: { length: 3 }, total: 3 });
});
