/** What the workbench counts, sorts and filters. */
import type { AiCheck, ChatLog, CrmLists, Customer } from './records';

/**
 * The value that switches a filter off. passing compares with exactly this text.
 */
export const everything = '全部';
export type Filters = { status: string; region: string };

/**
 * A rate may come as text: '83' gives 83. Text that is no number, such as '83%', gives NaN and so
 * 0.
 */
export const rateOf = ({ sopCompletionRate }: Pick<AiCheck, 'sopCompletionRate'>): number =>
  Number(sopCompletionRate) || 0;

/**
 * A bound belongs to the better mark: 80 is good, 50 is mid, 49 is bad.
 */
export const markOf = (rate: number) => (rate >= 80 ? 'good' : rate >= 50 ? 'mid' : 'bad');

export function figuresOf({ customers, chats, checks }: CrmLists) {
  const rates = checks.map(rateOf);
  // Without checks the sum 0 is divided by 1, which gives 0% and not NaN.
  const mean = rates.reduce((sum, rate) => sum + rate, 0) / (rates.length || 1);
  const assessed = customers.filter(({ adaptationResult }) => adaptationResult).length;
  return {
    statTotal: String(customers.length),
    statChats: String(chats.length),
    statSop: `${Math.round(mean)}%`,
    statAdapt: `${assessed}/${customers.length}`,
  };
}

export type Share = { name: string; count: number; percent: number };

/** The largest first; the bar of each is its share of the largest. */
function shares(counts: Map<string, number>): Share[] {
  // At least 1, so counts that are all 0 don't divide by zero.
  const largest = Math.max(1, ...counts.values());
  // The sort is stable: equal counts keep the order in which their names entered the map.
  return [...counts]
    .map(([name, count]) => ({ name, count, percent: Math.round((100 * count) / largest) }))
    .sort((a, b) => b.count - a.count);
}

export function distribution(
  customers: readonly Customer[],
  field: 'status' | 'region' | 'industry',
  unknown: string,
): Share[] {
  const counts = new Map<string, number>();
  for (const customer of customers) {
    // An empty field is counted under the caller's word for unknown, so the counts still add up to
    // all customers.
    const name = customer[field] || unknown;
    counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return shares(counts);
}

export type Fit = 'green' | 'yellow' | 'red' | 'none';
/**
 * Only a missing result is 'none'. A level other than green or yellow counts as red, unknown words
 * included.
 */
export const fitOf = ({ adaptationResult }: Pick<Customer, 'adaptationResult'>): Fit => {
  if (!adaptationResult) return 'none';
  const { level } = adaptationResult;
  return level === 'green' || level === 'yellow' ? level : 'red';
};

export function fits(customers: readonly Customer[], names: Record<Fit, string>): Share[] {
  // Starts each name at 0, so a fit without customers still gets its row and the lookup below
  // finds a number. Two fits with the same name would merge into one row.
  const counts = new Map(Object.values(names).map((name) => [name, 0]));
  for (const customer of customers) {
    const name = names[fitOf(customer)];
    counts.set(name, counts.get(name)! + 1);
  }
  return shares(counts);
}

/** What can be chosen, in the order in which it comes up. */
export const choicesOf = (customers: readonly Customer[], field: keyof Filters): string[] => [
  ...new Set(customers.map((customer) => customer[field]).filter(Boolean)),
];

export const passing = (customers: readonly Customer[], { status, region }: Filters): Customer[] =>
  customers.filter(
    (customer) =>
      (status === everything || customer.status === status) &&
      (region === everything || customer.region === region),
  );

/**
 * Dates like 2026-09-01 sort as text in order of time. A missing date becomes empty text and goes
 * last. The copy leaves the caller's list in its order.
 */
export const latestFirst = (chats: readonly ChatLog[]): ChatLog[] =>
  [...chats].sort((a, b) => String(b.date ?? '').localeCompare(String(a.date ?? '')));
