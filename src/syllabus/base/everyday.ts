/** The first words that learners meet, in all three languages. */
import { readdirSync, readFileSync } from 'node:fs';
import { officialWords } from './official.ts';

const folder = 'src/syllabus/words';
const first = new Map(
  officialWords.filter(({ level }) => /^[1-3]$/.test(level)).map((word) => [word.n, word] as const),
);

/** Official Chinese words, or the single French or English words that things, acts and qualities among them mean. */
export function everydayWords(language: 'zh' | 'fr' | 'en'): string[] {
  if (language === 'zh')
    return [...new Set([...first.values()].map(({ text }) => text.replace(/（.*?）/g, '')))];
  const meanings = readdirSync(folder)
    .sort()
    .flatMap((file) => readFileSync(`${folder}/${file}`, 'utf8').match(/^\d+ .*/gm) ?? [])
    .flatMap((line) => {
      const [word = '', fr = '', en = ''] = line.split('|');
      const { classes = '' } = first.get(Number.parseInt(word, 10)) ?? {};
      return /[名动形]/.test(classes) ? (language === 'fr' ? fr : en) : [];
    });
  const senses = meanings
    .flatMap((meaning) => meaning.replace(/\(.*?\)/g, '').split(/[;,]/))
    .map((sense) =>
      sense.trim().replace(/^(?:to be |to |an? |the |être |se |les? |la |une? |des |s’|l’)/, ''),
    );
  return [...new Set(senses.filter((sense) => /^\p{L}{3,}$/u.test(sense)))];
}
