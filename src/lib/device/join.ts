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

/** The guest's, being the later one; lists have the account's entries, then the guest's. */
export const laterLast = byMember((accounts, guests) =>
  areLists(accounts, guests) ? [...accounts, ...(guests as unknown[])] : guests,
);

/** The guest's, being the later one; lists begin with the guest's entries, the latest. */
export const laterFirst = byMember((accounts, guests) =>
  areLists(accounts, guests) ? [...(guests as unknown[]), ...accounts] : guests,
);

/** What an entry says, whatever it counts. */
const said = (entry: unknown) =>
  JSON.stringify(entry, (_, value) => (typeof value === 'number' ? undefined : value));

/** The same for conversations that begin alike for everybody. */
export const laterAnswers = byMember((accounts, guests) => {
  if (!areLists(accounts, guests)) return guests;
  const known = new Set(accounts.map(said));
  return [...accounts, ...(guests as unknown[]).filter((entry) => !known.has(said(entry)))];
});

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

/** Figures add up, but for the number of days, of which both can have seen the same ones. */
export const sumOverDays: Join = (accounts, guests) => {
  const joined = sum(accounts, guests);
  return isRecord(joined) && isRecord(joined['days'])
    ? { ...joined, totalDays: Object.keys(joined['days']).length }
    : joined;
};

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

/** What a lesson's record only ever lets grow, so that of two values the greater one is true. */
const growing = new Set(['best', 'runs', 'pct', 'stars', 'flash', 'tries', 'at', 'passed']);

function lessonMember(kept: unknown, now: unknown, name = ''): unknown {
  if (isRecord(kept) && isRecord(now)) {
    const names = new Set([...Object.keys(kept), ...Object.keys(now)]);
    const join = name === 'scores' ? lessonScore : lessonMember;
    return Object.fromEntries([...names].map((one) => [one, join(kept[one], now[one], one)]));
  }
  if (name === 'history' && areLists(kept, now)) return kept.length > (now as unknown[]).length ? kept : now;
  if (growing.has(name) && kept != null && now != null) return kept > now ? kept : now;
  return now ?? kept;
}

/** What was heard last belongs together; of the older record only the best and the attempts remain. */
function lessonScore(kept: unknown, now: unknown): unknown {
  if (!isRecord(kept) || !isRecord(now)) return now ?? kept;
  const { pct, tries, history } = lessonMember(kept, now) as Record<string, unknown>;
  return { ...now, pct, tries, history };
}

/** For the progress of one lesson or of all: nothing that either knows is lost. */
export const bothLessons: Join = (kept, now) => lessonMember(kept, now);

/** Of two places in the course, the one that is further on. */
export const furtherOn: Join = (accounts, guests) => {
  const placeOf = (now: unknown) => (isRecord(now) && Number(now['place'])) || 0;
  return placeOf(accounts) > placeOf(guests) ? accounts : guests;
};

/** Joins records member by member: by the rule of its name, else the guest's as the later one. */
const byName = (rules: Record<string, Join>): Join => {
  const join = (accounts: unknown, guests: unknown, name = ''): unknown => {
    const rule = rules[name];
    if (rule || !isRecord(accounts) || !isRecord(guests)) return (rule ?? later)(accounts, guests);
    const names = new Set([...Object.keys(accounts), ...Object.keys(guests)]);
    return Object.fromEntries(
      [...names].map((one) => [
        one,
        one in accounts && one in guests
          ? join(accounts[one], guests[one], one)
          : (guests[one] ?? accounts[one]),
      ]),
    );
  };
  return (accounts, guests) => join(accounts, guests);
};

/** Games of one day, and mistakes in games. The account knows them by the account's id. */
export const bothPlayed = byName({
  id: accountsFirst,
  plays: sum,
  hits: sum,
  misses: sum,
  duration_sec: sum,
  wrong_count: sum,
  best: higher,
});

/**
 * Steps of the path of word rain. They meet on every device of an account, again and again, so that nothing in them may add up.
 */
export const bestSteps = byName({
  stars: higher,
  best: higher,
  progress: higher,
  plays: higher,
  last: later,
});
