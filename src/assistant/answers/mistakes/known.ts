/** All Chinese that the app teaches, to tell what is usual: its words with their sentences, lessons, papers and translations. */
import { readdirSync, readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import { baseWords, readGrammar } from '@/syllabus/base';
import { readTranslations } from '@/syllabus/translations';
import { Familiar } from './familiar';
import { markedWords } from './kinds';

const folders = [
  'questions/written',
  'questions/papers',
  'lessons/course',
  'exams/sample',
  'practice',
  'discover/content',
  'assistant/answers/dialogues',
  'assistant/answers/pictures',
];

/** Questions hold faulty sentences, too. */
const withoutFaults = (text: string): string =>
  text
    .replace(/wrong: \[[^\]]*\]/g, '')
    .split(/^(?=# )/m)
    .map((part) => (/^# .*the faulty one first/.test(part) ? part.replace(/^[^|\n]*\|/gm, '') : part))
    .join('');

const sentencesIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!test)\.(?:tsx?|txt)$/.test(file) && !file.startsWith('skills/'))
    .flatMap(
      (file) =>
        withoutFaults(readFileSync(`${folder}/${file}`, 'utf8')).match(
          /[\u4e00-\u9fff，、“”；：\d]{4,60}[。？！]/g,
        ) ?? [],
    );

/** The first of the sentences that `[妈妈/母亲]在[家/家里]` stands for; others may not be as usual. */
export const firstOf = (way: string): string => way.replace(/\[([^\]/]*)[^\]]*\]/g, '$1');

export function knownSentences(): string[] {
  const taught = [...baseWords(), ...readGrammar(() => undefined)].flatMap(({ sentences }) =>
    sentences.map(({ zh }) => zh),
  );
  const translated = readTranslations().flatMap(({ lines }) =>
    lines.flatMap((line) => (line.startsWith('zh ') ? firstOf(line.slice(3)) : [])),
  );
  const said = readFileSync('src/assistant/answers/mistakes/said.txt', 'utf8').trim().split('\n');
  const read = folders.flatMap((folder) => sentencesIn(`src/${folder}`));
  return [...new Set([...taught, ...read, ...said, ...translated])];
}

export const familiar = once(() => new Familiar(knownSentences().map(markedWords)));
