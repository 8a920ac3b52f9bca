/** Words of the official list as the games show them. */

/** Without the digit that tells a homograph from another: 本1 is shown as 本. */
export const displayHanzi = (word: unknown): string => String(word ?? '').replace(/\d+$/, '');

/** Also without brackets, as in 没（有）, for looking a word up where they may be missing. */
export const hanziKey = (word: unknown): string => displayHanzi(word).replace(/[（）()]/g, '');

/** Fewer words than this make no game. */
const fewest = 4;

/**
 * A lesson opens a game with its own words in the address. They are played at the lesson's level and nowhere else, so that
 * learners who choose another level get the whole of it, and find their lesson again when they come back.
 */
export function lessonWords<Word extends { hanzi: string }>(
  list: Word[],
  level: string,
  address = location.search,
): Word[] {
  const query = new URLSearchParams(address);
  const lessonLevel = query.get('level') || query.get('hsk');
  if (lessonLevel && lessonLevel !== level) return list;
  const wanted = new Set((query.get('words') ?? '').split(',').map((word) => word.trim()));
  const found = list.filter(({ hanzi }) => hanzi && wanted.has(hanzi));
  return found.length >= fewest ? found : list;
}

/** A recording's path from the root of the site; addresses that lead anywhere else count as none. */
export function recordingPath(path: unknown): string | null {
  if (typeof path !== 'string' || !path) return null;
  return /^[a-z][a-z\d+.-]*:|^[/\\]|\.\./i.test(path) ? null : path;
}
