import { counted, type Text } from '../tt';
import type { OpportunityKind } from './kinds';

export type Opportunity = {
  /** Names it in addresses and on the device. */
  title: string;
  /** How readers know it. */
  name: Text;
  emoji: string;
  /** What the emoji stands before. */
  bg: string;
  /** What its kind tells of each entry. */
  fields: Record<string, Text>;
  reqs: Text[];
  steps: Text[];
  button?: Text;
  /** Whom to apply with, unless that is the organiser. */
  where?: Text;
  /** When the next round usually is, where the last one had a date. */
  next?: Text;
};

/** What an entry has besides its texts, and fields that are the same in every language. */
type Own = {
  emoji: string;
  bg: string;
  fields?: Record<string, string>;
  /** Empty where the next text belongs. */
  steps?: string[];
  button?: string;
};

/**
 * The entries of a kind from their texts, `discover.cpd`. These stand in one list: of each entry the tags, the facts, the
 * description, three conditions, three steps and, where the kind has it, the label of the button. What an entry gives itself is
 * left out there. Beside the list stand `title0`, `where0` if somebody else than the organiser takes applications, and `next0`.
 */
export function entriesOf(
  { tags, facts, ownButton }: OpportunityKind,
  branch: `discover.${string}`,
  chinese: Record<string, string>,
  table: Own[],
): Opportunity[] {
  const named = counted(branch, chinese);
  const perhaps = (name: string) => (chinese[name] ? named(name) : undefined);
  let place = 0;
  const next = () => named(String(place++));
  return table.map(({ emoji, bg, fields = {}, steps = [], button }, row) => ({
    title: chinese[`title${row}`]!,
    name: named(`title${row}`),
    emoji,
    bg,
    fields: Object.fromEntries([...tags, ...facts, 'desc'].map((name) => [name, fields[name] ?? next()])),
    reqs: [next(), next(), next()],
    steps: [0, 1, 2].map((i) => steps[i] || next()),
    button: ownButton ? (button ?? next()) : undefined,
    where: perhaps(`where${row}`),
    next: perhaps(`next${row}`),
  }));
}
