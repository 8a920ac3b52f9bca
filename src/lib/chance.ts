/** Chance. Whoever wants the same result again brings dice of their own. */
export type Dice = () => number;

/**
 * Dice that fall the same in every build, so that a release changes only what was edited. Each purpose has a stream of its own:
 * of questions that are chosen by the dice that mix their answers, only those are left whose answers fell alike.
 */
export function diceFor(purpose: string, name: string | number): Dice {
  let state = 2166136261;
  for (const sign of `${purpose}: ${name}`) state = Math.imul(state ^ sign.codePointAt(0)!, 16777619);
  return () => {
    state = (state + 0x9e3779b9) | 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  };
}

/** The same items in another order; the list itself stays as it is. */
export function shuffled<T>(list: readonly T[], dice: Dice = Math.random): T[] {
  const mixed = [...list];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = Math.floor(dice() * (i + 1));
    [mixed[i], mixed[j]] = [mixed[j]!, mixed[i]!];
  }
  return mixed;
}

/** Draws items one by one, for whoever needs few of a long list. */
export function* drawn<T>(list: readonly T[], dice: Dice): Generator<T, void> {
  const moved = new Map<number, T>();
  const at = (place: number) => moved.get(place) ?? list[place]!;
  for (let left = list.length; left > 0; left--) {
    const place = Math.floor(dice() * left);
    const one = at(place);
    moved.set(place, at(left - 1));
    yield one;
  }
}

export const pick = <T>(list: readonly T[], dice: Dice = Math.random): T | undefined =>
  list[Math.floor(dice() * list.length)];
