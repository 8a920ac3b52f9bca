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
];

const sentencesIn = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!test)\.(?:tsx?|txt)$/.test(file))
    .flatMap(
      (file) =>
        readFileSync(`${folder}/${file}`, 'utf8').match(/[\u4e00-\u9fff，、“”；：\d]{4,60}[。？！]/g) ?? [],
    );

/** A few of the sentences that `[妈妈/母亲]在[家/家里]` stands for: the first choices, the second ones and so on. */
const waysIn = (way: string): string[] =>
  [0, 1, 2, 3].map((nth) =>
    way.replace(/\[([^\]]*)\]/g, (_, choices: string) => {
      const all = choices.split('/');
      return all[nth % all.length]!;
    }),
  );

function knownSentences(): string[] {
  const taught = [...baseWords(), ...readGrammar(() => undefined)].flatMap(({ sentences }) =>
    sentences.map(({ zh }) => zh),
  );
  const translated = readTranslations().flatMap(({ lines }) =>
    lines.flatMap((line) => (line.startsWith('zh ') ? waysIn(line.slice(3)) : [])),
  );
  const said = readFileSync('src/assistant/answers/mistakes/said.txt', 'utf8').trim().split('\n');
  const read = folders.flatMap((folder) => sentencesIn(`src/${folder}`));
  return [...new Set([...taught, ...read, ...said, ...translated])];
}

export const familiar = once(() => new Familiar(knownSentences().map(markedWords)));
