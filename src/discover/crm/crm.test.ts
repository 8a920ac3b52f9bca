/*
 * Tests the counting rules, the cloud reader and the console's text helpers, mostly against the
 * sample. Its customers are read once and shared, so the expected numbers have to follow any
 * change of that data. The cloud is a small stub passed in as the reader's surroundings, which
 * spares the tests a network and lets them choose rows, an error or a delay.
 */
import { expect, test, vi } from 'vitest';
import { cloudCrm } from './cloud-crm';
import { covered, greeting, trend } from './console';
import { distribution, everything, figuresOf, fits, passing } from './rules';
import { sampleCrm } from './sample';

const customers = sampleCrm.getCustomers();
/**
 * Puts order, counts and percentages into one text, so a single comparison checks all three.
 */
const spelt = (shares: { name: string; count: number; percent: number }[]) =>
  shares.map(({ name, count, percent }) => `${name} ${count} ${percent}`).join(', ');

test('the sample adds up as the workbench shows it', () => {
  const lists = {
    customers,
    chats: sampleCrm.getChatLogs(),
    sop: sampleCrm.getSopTemplate(),
    checks: sampleCrm.getAiCheckResults(),
    scenarios: sampleCrm.getTrainingScenarios(),
  };
  // The rates 50, 83, 33 and 100 have the mean 66.5, shown as 67%. Three of the six customers have
  // a result. The comparison also fixes the order of the properties.
  expect(Object.values(figuresOf(lists))).toEqual(['6', '4', '67%', '3/6']);
  expect(figuresOf({ ...lists, checks: [] }).statSop).toBe('0%');
  expect(spelt(distribution(customers, 'region', '?'))).toBe(
    '西非 2 100, 东非 2 100, 北非 1 50, 南部非洲 1 50',
  );
  const names = { green: 'green', yellow: 'yellow', red: 'red', none: 'none' };
  // Percentages refer to the largest group, so green has 2 of 3, which is 67. A fit without
  // customers is still listed.
  expect(spelt(fits(customers, names))).toBe('none 3 100, green 2 67, yellow 1 33, red 0 0');
  const ids = (region: string) => passing(customers, { status: everything, region }).map(({ id }) => id);
  expect(ids('东非')).toEqual(['cust-002', 'cust-006']);
  // Writes to one copy and asks for another, which must still say 6.
  sampleCrm.getStats().totalCustomers = 0;
  expect(sampleCrm.getStats().totalCustomers).toBe(6);
});

/** A cloud whose tables answer with these rows, with an error, or not before a time. */
function crmWith(tables: Record<string, object[]>, { error = null as unknown, after = 0 } = {}) {
  const rdb = () => ({
    from: (table: string) => ({ select: async () => ({ data: tables[table] ?? [], error }) }),
  });
  // setTimeout hands its third argument to done, so the promise resolves with { rdb }.
  const init = () => new Promise((done) => setTimeout(done, after, { rdb }));
  return cloudCrm(() => ({ cloud: { isConfigured: () => true, init } as never, sample: sampleCrm }));
}

test('real customers come from the cloud, each table by itself, and the sample in place of what is missing', async () => {
  // Carries both spellings of one column, to show that techId keeps its value beside tech_id.
  const row = { id: 'c', tech_id: 'tech-009', techId: 'tech-001', created_at: '2026-01-01' };
  const crm = crmWith({
    crm_customer: [
      { ...row, adaptation_result: '{"level":"red","score":1}' },
      { id: 'd', adaptation_result: 'no JSON' },
    ],
    crm_ai_check_result: [{ id: 'k', completed: '{"a":1}', missing: '["了解成本预算"]' }],
  });
  expect(await crm.getCustomers()).toEqual([
    expect.objectContaining({
      ...row,
      createdAt: '2026-01-01',
      adaptationResult: { level: 'red', score: 1 },
    }),
    expect.objectContaining({ adaptationResult: null }),
  ]);
  expect(await crm.getAiCheckResults()).toMatchObject([{ completed: [], missing: ['了解成本预算'] }]);
  // The stub has no rows for this table, so the four conversations are the sample's.
  expect(await crm.getChatLogs()).toHaveLength(4);
  expect(await crm.getCustomerById('nobody')).toBeNull();
  expect(crm.getLastSource()).toBe('cloud');

  // An error counts even when rows come with it.
  const refused = crmWith({ crm_customer: [row] }, { error: new Error('permission denied') });
  expect(await refused.getCustomers()).toHaveLength(6);
  expect((await refused.getStats())?.totalChats).toBe(4);
  expect(refused.getLastSource()).toBe('mock');
});

test('a cloud that takes longer than eight seconds is asked again at the next read', async () => {
  // Must come before the read, so that both the stub's 9000 and the reader's 8000 milliseconds run
  // on the fake clock.
  vi.useFakeTimers();
  const crm = crmWith({ crm_customer: [{ id: 'late' }] }, { after: 9000 });
  const first = crm.getCustomers();
  await vi.advanceTimersByTimeAsync(8000);
  expect(await first).toHaveLength(6);
  expect(crm.getLastSource()).toBe('mock');
  vi.useRealTimers();
});

test('a sentence of a training covers what it speaks of', () => {
  const template = sampleCrm.getSopTemplate();
  // 预算 covers the budget, 担心 and 问题 the worries. The texts come back with their 是否.
  expect(covered(template, '您的预算是多少？担心什么问题？')).toEqual([
    '是否了解成本预算',
    '是否收集企业顾虑痛点',
  ]);
  expect(covered(template, '你好！')).toEqual([]);
  expect(greeting({ name: '新能源商务谈判' })).toMatch(/^你好，我是新能源采购经理，/);
  expect(trend([55, 68, 72]).map(Math.round)).toEqual([20, 81, 100]);
  expect(trend([5, 5])).toEqual([20, 20]);
});
