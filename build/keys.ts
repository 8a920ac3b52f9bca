/** What the sources declare that a device keeps; `src/lib/device/keys.ts` tells how. */
import { isNamed } from '../src/lib/device/keys.ts';

export type Keys = {
  /** The learner's records, each with the rule by which two become one. */
  learner: Record<string, string>;
  /** The learner's records that are on all devices of an account. */
  follows: string[];
  problems: string[];
};

const declaration =
  /(?:'([^'\n]+)'|`([^`\n]+)`|\S)\s+as (Learner|Device)Key\b(?:<\s*'(\w+)'(?:,\s*'(follows)')?\s*>)?/g;
const ownerless = /['`] as Key\b/;

export function loadKeys(sources: Map<string, string>): Keys {
  const keys: Keys = { learner: {}, follows: [], problems: [] };
  const owners = new Map<string, string>();
  for (const [file, code] of sources) {
    // It shows how to declare them.
    if (file === 'src/lib/device/keys.ts') continue;
    if (ownerless.test(code))
      keys.problems.push(`${file}: say whose record it is, with LearnerKey or DeviceKey`);
    for (const [, text, template, owner, rule, follows] of code.matchAll(declaration)) {
      const name = text ?? template?.replace(/\$\{.*\}/, '*');
      if (!name) {
        keys.problems.push(`${file}: declare a ${owner}Key with its name in plain text`);
        continue;
      }
      const other = [...owners.keys()].find((known) => isNamed(known, name) || isNamed(name, known));
      if (other) keys.problems.push(`${file}: ${owners.get(other)} already declares "${other}"; import it`);
      owners.set(name, file);
      if (rule) keys.learner[name] = rule;
      if (follows) keys.follows.push(name);
    }
  }
  return keys;
}
