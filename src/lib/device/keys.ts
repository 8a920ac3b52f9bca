import type * as joins from './join';

/**
 * The names under which a device keeps its records. Each is declared once, beside the code that reads it, with its owner:
 *
 *     const volumeKey = 'korv_volume' as DeviceKey;
 *     const bestKey = 'korv_best_v1' as LearnerKey<'higher'>;
 *     const draftKey = (id: string) => `korv_draft_${id}` as LearnerKey<'later'>;
 *
 * A learner's records change hands with the login. Their type names the rule of `./join` that makes one record of what an
 * account has on the device and what a guest has recorded since; those that "follow" are on all devices of the account,
 * brought there by the pages that load `/js/services/progress-service.js`; `whenProgressArrives` tells when one has come. The
 * build finds the declarations in the sources, and storage takes no other names. What several domains read is declared in
 * `./shared-keys`, and what can be done without in `./room`.
 */
export type LearnerKey<Rule extends keyof typeof joins, Travels extends 'follows' | '' = ''> = Key<
  Rule | Travels
>;
export type DeviceKey = Key<'device'>;

declare const declared: unique symbol;
/** The name of a record, whoever it belongs to. */
export type Key<How = unknown> = string & { readonly [declared]: How };

/** Whether a record bears a declared name, in which "*" stands for its id. */
export function isNamed(name: string, key: string): boolean {
  const [start = '', end] = name.split('*');
  return end === undefined ? key === start : key.startsWith(start) && key.endsWith(end);
}
