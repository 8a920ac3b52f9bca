/** Makes the papers of HSK 6: a header, and 101 questions in its form. */
import { sections } from '../../at-build/plans';
import type { Written } from '../../at-build/written';
import { letter } from '../../in-words';
import type { ExamPaperRecord, ExamQuestionRecord, PaperFileRecord, SectionKey } from '../../record';
import { blockNumbers, type Item, insertionOf, itemsOf, numbersIn, type Source, textFor } from './items';
import { type Paper, papers, shared } from './papers';

/** The parts in their order, one for each block of a text. */
const parts: [section: SectionKey, template: string][] = [
  ['listening', 'audio_semantic_choice'],
  ['listening', 'audio_passage_choice'],
  ['listening', 'audio_passage_choice'],
  ['reading', 'find_error_4sentences_choice'],
  ['reading', 'reading_cloze_choice'],
  ['reading', 'paragraph_sentence_insertion_choice'],
  ['reading', 'reading_comprehension'],
  ['writing', 'source_reading_then_locked_summary_writing'],
];

/**
 * `parts` and `blockNumbers` run side by side, so the index of the block that contains `n` is also
 * that of its part. A number in no block would find nothing.
 */
const partOf = (n: number) => parts[blockNumbers.findIndex((numbers) => numbers.includes(n))]!;
/**
 * The first letter of the section and the number, as in w_101 for question 101 in writing.
 */
const labelOf = (n: number) => `${partOf(n)[0][0]}_${n}`;
const idOf = (code: string, n: number) => `hsk6_${code}_${labelOf(n)}`;

/**
 * The first number of a block stands for all of it, as a block never spans two sections. Part
 * numbers begin again in each section: the four reading blocks become parts 1 to 4.
 */
function headerOf(code: string): ExamPaperRecord {
  return {
    id: `hsk6_${code}`,
    exam_family: 'hsk',
    level: '6',
    variant: `real_${code}`,
    name: { 'zh-CN': `HSK6真题 H${code}`, en: `HSK6 Real Exam H${code}`, fr: `Examen réel HSK6 H${code}` },
    total_duration_min: 140,
    pass_pct: 60,
    total_questions: 101,
    sections: (['listening', 'reading', 'writing'] as const).map((key) => ({
      key,
      ...sections[key],
      parts: blockNumbers
        .filter((numbers) => partOf(numbers[0]!)[0] === key)
        .map((numbers, i) => ({
          part: i + 1,
          template: partOf(numbers[0]!)[1],
          question_ids: numbers.map((n) => idOf(code, n)),
        })),
    })),
  };
}

const inAll = (text: string) => ({ 'zh-CN': text, en: text, fr: text });

/** What a question shows, its options, and the place of the right one. */
type Printed = { text: string; labels: string[]; right: number };

const heard = '请听录音，选择正确答案';
const task =
  '请先用十分钟读完下面的故事，读的时候不做笔记。然后不再看原文，用四百字左右写出它的内容。题目自己定，不用写自己的看法。';

/**
 * Whether there are labels decides the form: with them it is a choice with one right letter,
 * without them a text to be written, for which `right` has no use.
 */
function recordOf({ code, name, withSection }: Paper, n: number, printed: Printed): ExamQuestionRecord {
  const number = withSection ? labelOf(n) : n;
  // Leaving out empty pieces keeps a paper without a name from getting two spaces in its title.
  const inEnglish = ['HSK6', name, `Q${number}`].filter(Boolean).join(' ');
  const right = letter(printed.right);
  return {
    id: idOf(code, n),
    title: {
      'zh-CN': ['HSK6', name, `第${number}题`].filter(Boolean).join(' '),
      en: inEnglish,
      fr: inEnglish,
    },
    behavior: {
      audio_play_limit: 2,
      auto_play_audio: false,
      allow_replay: true,
      show_answer_immediately: false,
      show_explanation_immediately: false,
      retry_allowed: false,
      submit_mode: 'end_of_section',
      time_limit: 30,
    },
    template: { name: partOf(n)[1] },
    content: { type: 'single_material', items: [{ kind: 'text', text: printed.text }] },
    ...(printed.labels.length
      ? {
          interaction: {
            type: 'select_one',
            options: printed.labels.map((label, i) => ({
              key: letter(i),
              value: letter(i),
              label: inAll(label),
            })),
          },
          scoring: {
            mode: 'single_choice',
            correct_answer_schema: { key: right, value: right },
            explanation: { 'zh-CN': `正确答案：${right}`, en: `Answer: ${right}`, fr: `Réponse: ${right}` },
          },
        }
      : // A person marks it.
        { interaction: { type: 'writing' }, scoring: { mode: 'manual' } }),
  };
}

/** Whether a paper has only the letter of an option. */
const isLetterOnly = ({ letters = '' }: Paper, n: number, option: number) =>
  letters.split(' ').some((part) => {
    // Each part is a range of numbers and, if wanted, option letters: 51-60AB means options A and
    // B of questions 51 to 60, and 51-60 alone means all their options.
    const [, numbers, some] = part.match(/^([\d-]+)([A-D]*)$/) ?? [];
    return numbersIn(numbers).includes(n) && (!some || some.includes(letter(option)));
  });

/**
 * Rebuilds the spacing of one cloze question. It hands back a function instead of the finished
 * text, because printChoice may still blank some labels before they are printed.
 */
function printCloze(paper: Paper, n: number, { text, options }: Item) {
  const { gap, between, firstOnly, print } = paper.cloze;
  // Counts how often a place is listed, so naming it twice doubles the effect.
  const times = (list = '', place: string) => list.split(' ').filter((one) => one === place).length;
  let at = 0;
  // Gaps are counted from 1 as they are replaced from left to right. If 61.2 is listed twice in
  // `wide`, the second gap of question 61 gets two more spaces.
  const passage = text.replaceAll('（）', () => gap + ' '.repeat(times(paper.wide, `${n}.${++at}`)));
  const rows = options.map((option) => option.split('/'));
  // Each listing in `close` cuts one character from the front of a separator. With three spaces
  // between words and 61A1 listed once, the first two words of option A stand two spaces apart.
  const labels = rows.map(([first = '', ...more], i) =>
    firstOnly
      ? first
      : more.reduce(
          (row, word, k) => row + between.slice(times(paper.close, `${n}${letter(i)}${k + 1}`)) + word,
          first,
        ),
  );
  return { labels, print: (shown: string[]) => print(passage, shown, rows) };
}

/**
 * The order matters: labels are made first, then blanked where only the letter is known, and only
 * then printed, so that the text shows the same gaps as the options.
 */
function printChoice(paper: Paper, n: number, item: Item): Printed {
  // Such a question loses its text and its ask, but keeps its options and the place of the right
  // one.
  const isSilent = numbersIn(paper.withoutText).includes(n);
  const [text, ask] = isSilent ? ['', ''] : [item.text, item.ask];
  const { labels, print } =
    n > 60 && n <= 70
      ? printCloze(paper, n, { ...item, text })
      : {
          labels: item.options,
          // Up to 50 all questions share one line of instruction, 51 to 60 print their options as
          // sentences to compare, and what is left after the cloze is reading.
          print: (shown: string[]) =>
            n <= 50 ? heard : n <= 60 ? paper.errors(shown) : paper.reading(text, ask, shown),
        };
  const shown = labels.map((label, i) => (isLetterOnly(paper, n, i) ? '' : label));
  // A blanked label falls back to its letter only here, after printing, so `print` still sees it
  // as empty. The place of the right option is unchanged by this.
  return { text: print(shown), labels: shown.map((label, i) => label || letter(i)), right: item.right };
}

/**
 * The questions on one story share text and options and differ only in which option is right.
 */
function printStory(paper: Paper, written: Written, first: number): Printed[] {
  const { story, clauses, right } = insertionOf(paper.code, written, first);
  const { text, labels } = paper.insertion(story, clauses, first);
  return right.map((place) => ({ text, labels, right: place }));
}

/** Every paper in its order. */
export function buildPapers(source: Source): Partial<PaperFileRecord>[] {
  // Filled as the papers are made, so that a later one can take questions from it. In `papers`, a
  // paper that lends has to stand before the one that borrows, or there is nothing to look up.
  const items = new Map<string, Map<number, Item>>();
  return papers.map((paper) => {
    const { code } = paper;
    // Pairs the two ranges by position: if 1-3 goes to 11-13, question 2 of the lender becomes
    // question 12 here. Both ranges must be equally long.
    const taken = shared
      .filter(([, , to]) => to === code)
      .flatMap(([from, numbers, , at]) =>
        numbersIn(numbers).map((n, i) => [numbersIn(at)[i]!, items.get(from)!.get(n)!] as const),
      );
    items.set(code, itemsOf(paper, source, new Map(taken)));
    const blockAt = (block: number) => source.texts.get(textFor(paper, block))![block]!.questions;

    const printed = new Map([...items.get(code)!].map(([n, item]) => [n, printChoice(paper, n, item)]));
    // Stories start five numbers apart, at 71, 76 and so on, and the flattened answers are then
    // numbered from 71 without a break. This holds only while each story gives five.
    for (const [i, one] of blockAt(5)
      .flatMap((story, i) => printStory(paper, story, 71 + i * 5))
      .entries())
      printed.set(71 + i, one);
    // With no labels, recordOf turns this into the writing task. The 0 merely fills the type.
    printed.set(101, {
      text: [task, ...blockAt(7).map(({ text }) => text)].join('\n'),
      labels: [],
      right: 0,
    });

    // The order comes from blockNumbers, not from the order in which `printed` was filled, and
    // each number there needs an entry by now. A hidden paper still gives its questions but no
    // header, hence the partial record.
    const questions = blockNumbers.flat().map((n) => recordOf(paper, n, printed.get(n)!));
    return {
      ...(!paper.hidden && { paper: headerOf(code) }),
      questions: Object.fromEntries(questions.map((question) => [question.id, question])),
    };
  });
}
