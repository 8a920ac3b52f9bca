/** The first words that learners meet, in all three languages. */
import { readdirSync, readFileSync } from 'node:fs';
import { isPlain } from '../../questions/translation/plain-words.ts';
import { stemOf } from '../../questions/translation/stems.ts';
import { officialWords, rank } from './official.ts';

const folder = 'src/syllabus/words';
const upTo = (latest: number) => officialWords.filter(({ level }) => rank(level) <= latest);
/**
 * Keyed by official number, so the lines of later levels find nothing here and drop out below for
 * want of a class.
 */
const first = new Map(upTo(3).map((word) => [word.n, word]));

/** Official Chinese words, or the stems of the single words that things, acts and qualities among them mean. */
export function everydayWords(language: 'zh' | 'fr' | 'en'): string[] {
  // Without brackets and digits, homographs such as 点1 become 点, and the set keeps one of them.
  if (language === 'zh')
    return [...new Set(upTo(4).map(({ text }) => text.replace(/（.*?）|\d/g, '')))].sort();
  const meanings = readdirSync(folder)
    .sort()
    .flatMap((file) => readFileSync(`${folder}/${file}`, 'utf8').match(/^\d+ .*/gm) ?? [])
    .flatMap((line) => {
      const [word = '', fr = '', en = ''] = line.split('|');
      const { classes = '' } = first.get(Number.parseInt(word, 10)) ?? {};
      return /[名动形]/.test(classes) ? (language === 'fr' ? fr : en) : [];
    });
  // Brackets go before the split, so a comma inside them parts nothing. “to be ” is tried before
  // “to ”: “to be ill” gives “ill”, where “be ill” would fail the one-word test below.
  const senses = meanings
    .flatMap((meaning) => meaning.replace(/\(.*?\)/g, '').split(/[;,]/))
    .map((sense) =>
      sense.trim().replace(/^(?:to be |to |an? |the |être |se |les? |la |une? |des |s’|l’)/, ''),
    );
  const telling = senses.filter((sense) => /^\p{L}{3,}$/u.test(sense) && !isPlain(sense, language));
  // Different words can share a stem, so duplicates go only after stemming.
  return [...new Set(telling.map((word) => stemOf(word, language)))].sort();
}
