/** Turns what a writer wrote into the file of a sample paper, and tells what is wrong with it. */
import { french } from '@/lib/french';
import { annotate } from '@/questions/annotated';
import { askedWord } from '@/questions/at-build/asked-word';
import { type Entry, faultsOf } from '@/questions/at-build/entry';
import { habitsOf, repeated } from '@/questions/at-build/giveaways';
import { mixed } from '@/questions/at-build/mixed';
import { seen } from '@/questions/at-build/seen';
import { letter } from '@/questions/in-words';
import { pinyinOf } from '@/syllabus/base/pinyin';
import type { Hsk3SamplePaperRecord, SamplePart, SampleQuestion } from '../paper';
import type { SampleEntry, SampleSource } from '../paper-source';
import { type explained, parts, type SectionName, sections } from './plans';

/** What is wrong with a part, or with one of its questions; both are counted through the paper, from 1. */
export type Fault = { part: number; question?: number; problem: string };

/**
 * What is spoken wins over what is read. A single string and a list both come out as a list, and
 * an entry with neither gives an empty one.
 */
const linesOf = ({ say, read }: SampleEntry): string[] => [say ?? read ?? []].flat();
const withoutSpeaker = (line: string) => line.replace(/^[男女]：/, '');
/**
 * Annotated line by line, so that the breaks of a dialogue or passage survive.
 */
const chinese = (text: string, level: number) =>
  text
    .split('\n')
    .map((line) => annotate(line, pinyinOf(line, level)))
    .join('\n');

/** A question of the sample in the form that the checks of exam papers know. */
function asEntry(entry: SampleEntry): Entry {
  // The checks look for the whole question in `say`. A read text with a question is therefore
  // moved there, and a spoken one loses its speaker marks and gets the question as its last line.
  const { say, ask, ...rest } = entry;
  if (!say) return ask ? { ...rest, say: [entry.read ?? '', ask], read: undefined } : (rest as Entry);
  return { ...rest, say: [...linesOf(entry).map(withoutSpeaker), ask ?? []].flat() };
}

/**
 * Besides returning the problems, this enters the sentences of the entry in `taken`, so each entry
 * should pass through only once: a second pass would report its own sentences as repeated.
 */
function problemsOf(entry: SampleEntry, level: number, taken: Map<string, string>): string[] {
  const { answer, wrong = [], ask, read } = entry;
  const checked = asEntry(entry);
  // Looks for words of the question that only the right answer takes up, which would give it away.
  const told = answer ? repeated(ask ?? read ?? '', answer, [answer, ...wrong]) : [];
  // Only lines with a full stop, question mark or exclamation mark count as sentences; short
  // phrases may recur freely.
  const sentences = linesOf(entry)
    .flatMap((line) => withoutSpeaker(line).split('\n'))
    .filter((line) => /[。？！]/.test(line));
  return [
    ...faultsOf(checked, 'audio_choice', level).filter(
      (fault) => !fault.startsWith('speakers have one voice'),
    ),
    ...sentences.flatMap((line) => {
      // Read before it is overwritten, so the message names the earlier place. A line repeated
      // within this sample is found the same way.
      const where = taken.get(line);
      taken.set(line, `the sample for HSK ${level}`);
      return where ? [`“${line}” stands in ${where} too; write another`] : [];
    }),
    ...(told.length ? [`the right answer alone repeats “${told.join('')}” of the question`] : []),
    ...(answer && new Set([answer, ...wrong]).size < 3 ? ['needs three different answers'] : []),
  ];
}

function questionOf(entry: SampleEntry, level: number, place: number): SampleQuestion {
  const { say, read, ask, picture, fits, answer, wrong = [], meaning, why } = entry;
  const told = linesOf(entry).join('\n');
  // The right answer is put among the mixed wrong ones at a place that the caller deals out. With
  // two wrong answers, place 4 gives 4 % 3 = 1, so the right one is B. Entries without an answer
  // get no options and rely on `fits`.
  const options = answer ? mixed(wrong, told).toSpliced(place % (wrong.length + 1), 0, answer) : undefined;
  // A list of lines is a dialogue, a single string one voice. Where a question is asked, the
  // single voice or the read text becomes the passage; otherwise it is the question itself.
  const isDialogue = Array.isArray(say);
  return {
    ...(isDialogue && { dialogue: told }),
    ...(!isDialogue && ask && { passage: say ? told : chinese(told, level) }),
    ...(ask
      ? { question: chinese(ask, level) }
      : !isDialogue && { question: read ? chinese(read, level) : told }),
    ...(say && {
      pinyin: told
        .split('\n')
        .map((line) => pinyinOf(line, level))
        .join('\n'),
    }),
    ...(picture && { image: `../images/learn/hsk1/${picture}.jpg` }),
    ...(options && { options: options.map((text, i) => `${letter(i)}. ${chinese(text, level)}`) }),
    answer: fits ?? letter(options!.indexOf(answer!)),
    explanation: why.zh,
    by: {
      fr: {
        explanation: french(why.fr),
        meaning: french(meaning.fr),
        seen: picture && french(seen[picture][0]),
      },
      en: { explanation: why.en, meaning: meaning.en, seen: picture && seen[picture][1] },
    },
    word: askedWord(asEntry(entry), level),
  };
}

type Header = Omit<Hsk3SamplePaperRecord, 'sections'>;
type Plan = (typeof explained)[1];

/** `taken` tells where a sentence stands already. */
export function buildSample(
  source: SampleSource,
  level: number,
  header: Header,
  plan: NonNullable<Plan>,
  taken: Map<string, string>,
) {
  // The list and both counters are shared by all calls of `buildPart`. They count through the
  // whole paper, so parts and questions must be built in the order in which they are written, or
  // `lineOf` would point to the wrong lines.
  const problems: Fault[] = [];
  let part = 0;
  let question = 0;

  function buildPart(entries: SampleEntry[], section: SectionName, n: number): SamplePart {
    part++;
    const tell = (problem: string, question?: number) => problems.push({ part, question, problem });
    const count = plan[section]?.parts[n];
    if (entries.length !== count) tell(`has ${entries.length} questions instead of ${count ?? 0}`);
    // `asEntry` moved read texts into `say`; here they are taken out again, so that `habitsOf`
    // doesn't treat them as heard.
    const heard = entries.map((entry) => ({ ...asEntry(entry), ...(entry.read && { say: undefined }) }));
    for (const problem of habitsOf(heard)) tell(problem);
    // Each place is dealt out once, which spreads the right answers evenly: six questions with
    // three options give places 0 to 5, so A, B and C are each right twice.
    const order = mixed([...entries.keys()], `${section}${n}`);
    return {
      name: parts[n]!,
      questions: entries.map((entry, i) => {
        question++;
        for (const problem of problemsOf(entry, level, taken)) tell(problem, question);
        return questionOf(entry, level, order[i]!);
      }),
    };
  }

  // Building the record also fills `problems`. A planned section that the source lacks gets no
  // parts, and no fault is told for it.
  const record: Hsk3SamplePaperRecord = {
    ...header,
    sections: (Object.keys(plan) as SectionName[]).map((section) => ({
      name: sections[section],
      duration: plan[section]!.minutes,
      parts: (source[section as 'listening'] ?? []).map((entries, n) => buildPart(entries, section, n)),
    })),
  };
  return { record, problems };
}
