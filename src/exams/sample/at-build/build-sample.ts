/** Turns what a writer wrote into the file of a sample paper, and tells what is wrong with it. */
import { french } from '@/lib/french';
import { annotate } from '@/questions/annotated';
import { askedWord } from '@/questions/at-build/asked-word';
import { type Entry, faultsOf } from '@/questions/at-build/entry';
import { habitsOf, repeated } from '@/questions/at-build/giveaways';
import { mixed } from '@/questions/at-build/mixed';
import { letter } from '@/questions/in-words';
import { pinyinOf } from '@/syllabus/base/pinyin';
import type { Hsk3SamplePaperRecord, SampleQuestion } from '../paper';
import type { SampleEntry, SampleSource } from '../paper-source';

const level = 1;
const parts = ['第一部分', '第二部分', '第三部分', '第四部分', '第五部分'];
const sections = { listening: '听力', reading: '阅读' } as const;

const linesOf = ({ say, read }: SampleEntry): string[] => [say ?? read ?? []].flat();
const withoutSpeaker = (line: string) => line.replace(/^[男女]：/, '');
const chinese = (text: string) =>
  text
    .split('\n')
    .map((line) => annotate(line, pinyinOf(line, level)))
    .join('\n');

/** A question of the sample in the form that the checks of exam papers know. */
function asEntry(entry: SampleEntry): Entry {
  const { say, ask, ...rest } = entry;
  if (!say) return ask ? { ...rest, say: [entry.read ?? '', ask], read: undefined } : (rest as Entry);
  return { ...rest, say: [...linesOf(entry).map(withoutSpeaker), ask ?? []].flat() };
}

function problemsOf(entry: SampleEntry, taken: Map<string, string>): string[] {
  const { answer, wrong = [], ask, read } = entry;
  const checked = asEntry(entry);
  const told = answer ? repeated(ask ?? read ?? '', answer, [answer, ...wrong]) : [];
  const sentences = linesOf(entry)
    .flatMap((line) => withoutSpeaker(line).split('\n'))
    .filter((line) => /[。？！]/.test(line));
  return [
    ...faultsOf(checked, 'audio_choice', level).filter(
      (fault) => !fault.startsWith('speakers have one voice'),
    ),
    ...sentences.flatMap((line) => {
      const where = taken.get(line);
      taken.set(line, 'this paper');
      return where ? [`“${line}” stands in ${where} too; write another`] : [];
    }),
    ...(told.length ? [`the right answer alone repeats “${told.join('')}” of the question`] : []),
    ...(answer && new Set([answer, ...wrong]).size < 3 ? ['needs three different answers'] : []),
  ];
}

function questionOf(entry: SampleEntry, place: number): SampleQuestion {
  const { say, read, ask, picture, fits, answer, wrong = [], meaning, why } = entry;
  const told = linesOf(entry).join('\n');
  const options = answer ? mixed(wrong, told).toSpliced(place % (wrong.length + 1), 0, answer) : undefined;
  const isDialogue = Array.isArray(say);
  return {
    ...(isDialogue && { dialogue: told }),
    ...(!isDialogue && ask && { passage: say ? told : chinese(told) }),
    ...(ask ? { question: chinese(ask) } : !isDialogue && { question: read ? chinese(read) : told }),
    ...(say && {
      pinyin: told
        .split('\n')
        .map((line) => pinyinOf(line, level))
        .join('\n'),
    }),
    ...(picture && { image: `../images/learn/hsk1/${picture}.jpg` }),
    ...(options && { options: options.map((text, i) => `${letter(i)}. ${chinese(text)}`) }),
    answer: fits ?? letter(options!.indexOf(answer!)),
    explanation: why.zh,
    by: {
      fr: { explanation: french(why.fr), meaning: french(meaning.fr) },
      en: { explanation: why.en, meaning: meaning.en },
    },
    word: askedWord(asEntry(entry), level),
  };
}

type Header = Omit<Hsk3SamplePaperRecord, 'sections'> & { minutes: number };

/** `taken` tells where a sentence stands already. */
export function buildSample(
  source: SampleSource,
  { minutes, ...header }: Header,
  taken: Map<string, string>,
) {
  const problems: string[] = [];
  let place = 0;
  const record: Hsk3SamplePaperRecord = {
    ...header,
    sections: (['listening', 'reading'] as const).map((section) => ({
      name: sections[section],
      duration: minutes,
      parts: source[section].map((entries, n) => {
        const here = `${section}, part ${n + 1}`;
        problems.push(
          ...habitsOf(
            entries.map((entry) => ({ ...asEntry(entry), ...(entry.read && { say: undefined }) })),
          ).map((problem) => `${here}: ${problem}`),
        );
        const order = mixed([...entries.keys()], `${section}${n}`);
        return {
          name: parts[n]!,
          questions: entries.map((entry, i) => {
            place++;
            const faults = problemsOf(entry, taken);
            problems.push(...faults.map((fault) => `${here}, question ${i + 1} (${place}): ${fault}`));
            return questionOf(entry, order[i]!);
          }),
        };
      }),
    })),
  };
  return { record, problems };
}
