/** What a verdict tells: the right answer in its parts, and what was missing in a typed one. */

import { localised } from '@/i18n/t';
import { commonFrom } from '@/lib/common-from';
import { plain } from '@/lib/text';
import { judgeTranslation } from '@/questions/translation/judge';
import { markWords, type Piece } from '@/questions/translation/missed';
import type { Item } from '../item';

const isSign = (text: string) => !/[\p{L}\p{N}]/u.test(text);

function joined(pieces: Piece[]): Piece[] {
  const all: Piece[] = [];
  for (const piece of pieces) {
    const last = all.at(-1);
    if (last?.missed === piece.missed) last.text += piece.text;
    else all.push({ ...piece });
  }
  return all;
}

/** A word in letters is right or wrong as a whole. */
function inWords(pieces: Piece[]): Piece[] {
  const isLetter = ({ text }: Piece) => /[\p{Script=Latin}’]/u.test(text);
  return pieces.map((piece, i) => {
    if (!isLetter(piece)) return piece;
    let [from, to] = [i, i];
    while (pieces[from - 1] && isLetter(pieces[from - 1]!)) from--;
    while (pieces[to + 1] && isLetter(pieces[to + 1]!)) to++;
    return { ...piece, missed: pieces.slice(from, to + 1).some(({ missed }) => missed) };
  });
}

/** The right answer, with the characters that the given one lacks. Signs, capitals and tones don't count. */
export function differences(right: string, given: string): Piece[] {
  const signs = [...right.normalize('NFC')];
  const [a, b] = [signs.map(plain), [...given.normalize('NFC').replace(/u:|v/gi, 'ü')].map(plain)];
  const table = commonFrom(a, b);
  let j = 0;
  const marked = signs.map((text, i) => {
    while (j < b.length && a[i] !== b[j] && table[i]![j + 1]! >= table[i + 1]![j]!) j++;
    const has = j < b.length && a[i] === b[j];
    if (has) j++;
    return { text, missed: !has && !isSign(text) };
  });
  return joined(inWords(marked));
}

/** What is wrong with a translation that has all words. */
export function formFault({ correct, grading, ...item }: Item, given: string): string {
  return grading?.ways ? localised(judgeTranslation({ ...item, correct, grading }, given).why) : '';
}

/** The model of a translation that is right, if words of it are missing there. */
export function missedWords({ correct, grading, ...item }: Item, given: string): Piece[] {
  if (!grading?.ways) return [];
  const { missing } = judgeTranslation({ ...item, correct, grading }, given);
  return missing.length ? joined(markWords(String(correct), grading.language, missing)) : [];
}

/** When more than so much is missing, marks don't help. */
const most = 0.6;

/** The right answer of a typed question beside what was typed. */
export function corrected(item: Item, given: string): Piece[] {
  const right = [item.correct].flat()[0];
  if (typeof right !== 'string') return [];
  const lacking = missedWords(item, given);
  // Where no word is missing, it may be a 不.
  const pieces = lacking.some(({ missed }) => missed) ? lacking : differences(right, given);
  const missed = pieces.reduce((sum, { text, missed }) => sum + (missed ? text.length : 0), 0);
  return missed > most * right.length ? [] : pieces;
}
