/**
 * Makes `colloquial.bin` from open-gram, a language model of colloquial Chinese. Only a newer one needs it again, on Debian:
 *
 *     apt install sunpinyin-data sunpinyin-utils
 *     npx tsx src/assistant/answers/mistakes/learning/colloquial.ts
 *
 * Kept are the words that the app’s own sentences are made of, and pairs of them that tell more than both words alone.
 */
import { spawn } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { file, finest, longest } from '../colloquial';
import { markedWords } from '../kinds';
import { knownSentences } from '../known';

const [, , folder = '/usr'] = process.argv;
const data = `${folder}/lib/x86_64-linux-gnu/sunpinyin/data`;
/** What comes less often in the app’s sentences isn’t needed. */
const common = 20;
/** How much a pair has to tell, as a logarithm. */
const telling = 0.7;

/** All words, each at its number: their letters take four bytes each, and a zero ends a word. */
function allWords(): string[] {
  const trie = readFileSync(`${data}/pydict_sc.bin`);
  const signs: number[] = [];
  for (let at = trie.readUInt32LE(8); at + 4 <= trie.length; at += 4) signs.push(trie.readUInt32LE(at));
  return signs
    .map((sign) => String.fromCodePoint(sign))
    .join('')
    .split('\0');
}

function neededWords(): (word: string) => boolean {
  const often = new Map<string, number>();
  for (const { text } of knownSentences().flatMap(markedWords)) often.set(text, (often.get(text) ?? 0) + 1);
  const known = new Set([...often].flatMap(([word, times]) => (times < common ? [] : [word])));
  const signs = new Set([...known].join(''));
  /** 不知道 is made of two. */
  const isMade = (word: string): boolean =>
    !word || [...word].some((_, i) => known.has(word.slice(0, i + 1)) && isMade(word.slice(i + 1)));
  return (word) => !!word && word.length <= longest && (word.length === 1 ? signs.has(word) : isMade(word));
}

const isNeeded = neededWords();
/** The first stands for all others. */
const words = [''];
const numbers = new Map([[0, 0]]);
for (const [number, word] of allWords().entries())
  if (isNeeded(word)) numbers.set(number, words.push(word) - 1);

const alone: number[] = [];
const before: number[] = [];
const pairs: [next: number, cost: number][][] = words.map(() => []);
const model = spawn(`${folder}/bin/tslminfo`, ['-v', `${data}/lm_sc.t3g`]);
let length = 0;
for await (const line of createInterface(model.stdout)) {
  if (line.startsWith('\\')) length = Number(line[1]);
  else if (length === 1) {
    const [word, cost, more] = line.trim().split(/\s+/).map(Number) as [number, number, number];
    const own = numbers.get(word);
    if (own !== undefined) [alone[own], before[own]] = [cost, more];
  } else if (length === 2) {
    const [first, second, cost] = line.trim().split(/\s+/).map(Number) as [number, number, number];
    const [one, next] = [numbers.get(first), numbers.get(second)];
    if (one !== undefined && next !== undefined && Math.abs(before[one]! + alone[next]! - cost) >= telling)
      pairs[one]!.push([next, Math.min(255, Math.round(cost * finest))]);
  } else if (length === 3) break;
}
model.kill();

const all = pairs.flatMap((own) => own.sort(([one], [other]) => one - other));
let end = 0;
const shorts = [
  ...words.flatMap((_, i) => [(alone[i] ?? 20) * 1000, 20000 + (before[i] ?? 0) * 1000].map(Math.round)),
  ...all.map(([next]) => next),
];
const longs = [words.length, all.length, 0, ...pairs.map((own) => (end += own.length))];
writeFileSync(
  file,
  Buffer.concat([
    Buffer.from(Uint32Array.from(longs).buffer),
    Buffer.from(Uint16Array.from(shorts).buffer),
    Buffer.from(Uint8Array.from(all.map(([, cost]) => cost))),
    Buffer.from(words.join(' ')),
  ]),
);
console.log(`${words.length} words, ${all.length} pairs.`);
