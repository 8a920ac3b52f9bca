import type { Key, LearnerKey } from '@/lib/device/keys';
import { isRecord, readRecord, type Store, safeStore, textOf, writeJson } from '@/lib/device/storage';
import { entry } from './title';

const favouritesKey = 'korv_discover_fav' as LearnerKey<'laterLast'>;
const applicationsKey = 'korv_discover_applies' as LearnerKey<'laterLast'>;

/** What a learner can keep or apply for. Each kind has a detail page of that name. */
export const kinds = ['article', 'city', 'competition', 'event', 'scholarship'] as const;
export type Kind = (typeof kinds)[number];

/** An entry that a learner has kept, or has applied for. */
export type Kept = {
  kind: Kind;
  title: string;
  /** From another page of Discover. */
  href: string;
  /** Its emoji. */
  icon: string;
};
export type Application = Kept & { appliedAt: string };

/** An entry as a page names it; its link follows from that. */
export type Entry = Pick<Kept, 'kind' | 'title' | 'icon'>;
type Named = Pick<Kept, 'kind' | 'title'>;

export const detailOf = (kind: Kind, title: string): string => entry(`${kind}-detail`, title);

const keyOf = ({ kind, title }: Named) => `${kind}|${title}`;
const recordOf = ({ kind, title, icon }: Entry): Kept => ({ kind, title, href: detailOf(kind, title), icon });

/** The entries under a key, the latest last. Whatever else stands there is left out. */
function entriesOf(key: Key, store: Store | undefined): [Kept, record: Record<string, unknown>][] {
  return Object.values(readRecord(store, key)).flatMap((record) => {
    if (!isRecord(record)) return [];
    const kind = kinds.find((one) => one === record['kind']);
    const title = textOf(record['title']);
    const icon = textOf(record['icon']) || '📌';
    return kind && title ? [[recordOf({ kind, title, icon }), record] as const satisfies [Kept, object]] : [];
  });
}

export const favourites = (store = safeStore()): Kept[] =>
  entriesOf(favouritesKey, store).map(([kept]) => kept);

export const applications = (store = safeStore()): Application[] =>
  entriesOf(applicationsKey, store).map(([kept, record]) => ({
    ...kept,
    appliedAt: textOf(record['appliedAt']),
  }));

const has = (key: Key, entry: Named, store: Store | undefined) =>
  Object.hasOwn(readRecord(store, key), keyOf(entry));

export const isFavourite = (entry: Named, store = safeStore()) => has(favouritesKey, entry, store);
export const hasApplied = (entry: Named, store = safeStore()) => has(applicationsKey, entry, store);

/** Keeps an entry, or forgets it; tells whether the device has taken it. Another tab may have changed the others meanwhile. */
export function toggleFavourite(entry: Entry, store = safeStore()): boolean {
  const { [keyOf(entry)]: before, ...others } = readRecord(store, favouritesKey);
  const all = before ? others : { ...others, [keyOf(entry)]: recordOf(entry) };
  return writeJson(store, favouritesKey, all);
}

/** Notes an application; tells whether the device has taken it. */
export function noteApplication(entry: Entry, now = new Date(), store = safeStore()): boolean {
  const application: Application = { ...recordOf(entry), appliedAt: now.toISOString() };
  const all = { ...readRecord(store, applicationsKey), [keyOf(entry)]: application };
  return writeJson(store, applicationsKey, all);
}
