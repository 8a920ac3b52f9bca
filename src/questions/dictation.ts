import { inDigits } from '@/lib/numbers';
import { normZh } from '@/lib/text';

/** Whether somebody wrote down what was said. Nobody hears whether a number stands in digits: 3名 is 三名. */
export function isDictated(answer: string, text: string): boolean {
  const [given, said] = [normZh(answer), normZh(text)];
  return !!given && (given === said || (/\d/.test(given) && inDigits(given) === inDigits(said)));
}
