/** Short words become others by a slip: “form” for “from”. */
const leastLetters = 6;

/**
 * Whether a long word was meant, but for a letter too many or too few, two in the wrong order, and doubled ones: “tommorow”. Whoever
 * has another letter may mean another word: “grandpa” for “grandma”.
 */
export function isSlip(typed: string, word: string): boolean {
  if (Math.min(typed.length, word.length) < leastLetters || typed[0] !== word[0]) return false;
  const [a, b] = [typed, word].map((one) => one.replace(/(.)\1+/g, '$1')) as [string, string];
  let at = 0;
  while (at < a.length && a[at] === b[at]) at++;
  const [given, meant] = [a.slice(at), b.slice(at)];
  return given.slice(1) === meant || given === meant.slice(1) || given.replace(/^(.)(.)/, '$2$1') === meant;
}
