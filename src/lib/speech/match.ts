/** Whether what a recogniser heard is what was to be said. Homophones and small slips don't count against the speaker. */

const signs = /[\s\u3000，。！？、；：“”‘’（）《》〈〉【】,.!?;:'"()[\]\-—–…·~～]/g;

/** The syllables, with their tones, that a character can be read as. */
export type Readings = ReadonlyMap<string, ReadonlySet<string>>;

/** Only what one can hear. */
export const comparable = (text: string): string => text.replace(signs, '').toLowerCase();

/** How many characters two texts have in common, in the same order. */
function common(a: string[], b: string[], same: (a: string, b: string) => boolean): number {
  let above = new Array<number>(b.length + 1).fill(0);
  for (const one of a) {
    const row = [0];
    for (const [j, other] of b.entries())
      row.push(same(one, other) ? above[j]! + 1 : Math.max(above[j + 1]!, row[j]!));
    above = row;
  }
  return above[b.length]!;
}

export function heardMatches(heard: string, target: string, readings: Readings = new Map()): boolean {
  const [from, to] = [[...comparable(heard)], [...comparable(target)]];
  if (!from.length || !to.length) return false;
  if (from.join('').includes(to.join(''))) return true;
  const same = (a: string, b: string) =>
    a === b || [...(readings.get(a) ?? [])].some((reading) => readings.get(b)?.has(reading));
  if (to.length > 4) return common(from, to, same) >= 0.8 * to.length;
  return from.some((_, start) => to.every((sign, i) => same(from[start + i] ?? '', sign)));
}
