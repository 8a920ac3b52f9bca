import { isRecord } from './storage';

/** Makes one record of what an account has on a device and what a guest has recorded there since. */
export type Join = (accounts: unknown, guests: unknown) => unknown;

/** Joins records member by member, and what isn't a record by a rule. */
const byMember =
  (rule: Join): Join =>
  (accounts, guests) => {
    if (!isRecord(accounts) || !isRecord(guests)) return rule(accounts, guests);
    const joined = { ...accounts };
    for (const [name, value] of Object.entries(guests))
      joined[name] = name in joined ? byMember(rule)(joined[name], value) : value;
    return joined;
  };

const areLists = (a: unknown, b: unknown): a is unknown[] => Array.isArray(a) && Array.isArray(b);

/** The guest's, being the later one; the account's lists stay and grow at their end. */
export const laterLast = byMember((accounts, guests) =>
  areLists(accounts, guests) ? [...accounts, ...(guests as unknown[])] : guests,
);

/** The same for lists that begin with the latest entry. */
export const laterFirst = byMember((accounts, guests) =>
  areLists(accounts, guests) ? [...(guests as unknown[]), ...accounts] : guests,
);

/** For records that only make sense as a whole. */
export const later: Join = (_, guests) => guests;

/** Of two interrupted exams on one paper, the one that more would be lost with. */
export const moreAnswers: Join = (accounts, guests) => {
  const answered = (sitting: unknown) =>
    isRecord(sitting) && Array.isArray(sitting['answers'])
      ? sitting['answers'].filter((answer) => answer != null && answer !== '').length
      : 0;
  return answered(accounts) > answered(guests) ? accounts : guests;
};

/** Figures add up. */
export const sum = byMember((accounts, guests) =>
  typeof accounts === 'number' && typeof guests === 'number' ? accounts + guests : guests,
);

/** The account's; the guest's only fills gaps. */
export const accountsFirst = byMember((accounts, guests) =>
  accounts === '' || accounts == null ? guests : accounts,
);

export const higher = byMember((accounts, guests) => (Number(accounts) > Number(guests) ? accounts : guests));

/** Of two plans for reviewing the same thing, the one that has come further. */
export const furtherPlans: Join = (accounts, guests) => {
  const itemsOf = (record: unknown) => (isRecord(record) && isRecord(record['items']) ? record['items'] : {});
  const intervalOf = (plan: unknown) => (isRecord(plan) && Number(plan['interval'])) || 0;
  const items = { ...itemsOf(accounts) };
  for (const [key, plan] of Object.entries(itemsOf(guests)))
    if (intervalOf(items[key]) <= intervalOf(plan)) items[key] = plan;
  return { items };
};
