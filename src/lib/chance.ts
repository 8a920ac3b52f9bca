/** Chance. Whoever wants the same result again brings dice of their own. */
export type Dice = () => number;

/** The same items in another order; the list itself stays as it is. */
export function shuffled<T>(list: readonly T[], dice: Dice = Math.random): T[] {
  const mixed = [...list];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = Math.floor(dice() * (i + 1));
    [mixed[i], mixed[j]] = [mixed[j]!, mixed[i]!];
  }
  return mixed;
}

export const pick = <T>(list: readonly T[], dice: Dice = Math.random): T | undefined =>
  list[Math.floor(dice() * list.length)];
