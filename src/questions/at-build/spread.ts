/**
 * Gives each question one of the places that its right answer may take, so that no place comes more often than told.
 * Answers nothing where that can't be.
 */
export function spread(allowed: readonly number[][], most: readonly number[]): number[] | undefined {
  const taken: number[][] = most.map(() => []);

  /** Makes room for a question, moving others where it has to. */
  function seat(question: number, tried: Set<number>): boolean {
    for (const place of allowed[question]!) {
      if (tried.has(place)) continue;
      tried.add(place);
      const there = taken[place]!;
      if (there.length < most[place]!) {
        there.push(question);
        return true;
      }
      const moved = there.findIndex((other) => seat(other, tried));
      if (moved < 0) continue;
      there[moved] = question;
      return true;
    }
    return false;
  }

  if (!allowed.every((_, question) => seat(question, new Set()))) return;
  return allowed.map((_, question) => taken.findIndex((there) => there.includes(question)));
}
