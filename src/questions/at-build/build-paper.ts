/** Turns what a writer wrote into the records that the pages read, and tells what is wrong with it. */
import { french } from '@/lib/french';
import type { LocalisedText } from '@/lib/locale';
import { recordingOf } from '@/syllabus/at-build/recordings';
import { pinyinOf } from '@/syllabus/base/pinyin';
import type { PaperSource, Template } from '../paper-format';
import type { ExamQuestionRecord, MaterialItem, PaperFileRecord, QuestionBehavior } from '../record';
import { answeringOf, localised, type Making, withPinyin } from './answering';
import { askedWord } from './asked-word';
import { choicesIn } from './choices';
import { type Entry, faultsOf } from './entry';
import { habitsOf } from './giveaways';
import { type PartPlan, planOf, sections, sectionsOf } from './plans';

/** What is wrong with a paper, and with which question of a part. */
export type Fault = { template: string; question?: number; problem: string };

/**
 * A fault without a question concerns the whole part. Questions count from 1, so a plain test for
 * truth is enough.
 */
export const inWords = (file: string, { template, question, problem }: Fault) =>
  `${file}: ${template}${question ? `, question ${question}` : ''}: ${problem}`;

/**
 * Holds for all questions of a paper; questionOf sets another time limit for matching pairs.
 */
const exam: QuestionBehavior = {
  show_answer_immediately: false,
  show_explanation_immediately: false,
  retry_allowed: false,
  submit_mode: 'end_of_section',
  time_limit: 15,
};
/**
 * `exam` is spread last, so its value would win for a member set in both.
 */
const listening: QuestionBehavior = {
  audio_play_limit: 2,
  auto_play_audio: false,
  allow_replay: true,
  ...exam,
};

/**
 * An entry without `say` gives an empty list, by which soundOf knows that there is nothing to
 * hear.
 */
const linesOf = ({ say = [] }: Entry): string[] => [say].flat();

/** What must not be asked twice: a sentence, or a mere word with its picture. */
function askedBy(entry: Entry): { sentence: string; whole: string } {
  // A full sentence counts as a repeat whatever its picture. A text without 。, ？ or ！ is told
  // apart by its picture too, so the same word may come again with another one.
  const sentence = `${linesOf(entry).join('')}${entry.read ?? ''}`;
  return { sentence, whole: /[。？！]/.test(sentence) ? sentence : `${sentence} ${entry.picture}` };
}

/**
 * The split is at a space before A： or B：, and the lookahead leaves the speaker's letter in the
 * line. The star marks what is to be judged or answered, apart from the text that it is about.
 */
function textsOf({ read, ask, claim }: Entry, level: number): MaterialItem[] {
  // Speakers of a dialogue have a line each.
  const texts = (read?.split(/ (?=[AB]：)/) ?? []).map((line) => withPinyin(line, level));
  for (const judged of [claim, ask]) if (judged !== undefined) texts.push(`★ ${withPinyin(judged, level)}`);
  return texts.map((text) => ({ kind: 'text', text }));
}

/**
 * Pinyin is made line by line and joined like the label, so that each line of it belongs to the
 * line of Chinese at the same place. The recording is looked up by all lines together.
 */
function soundOf(entry: Entry, level: number): MaterialItem[] {
  const lines = linesOf(entry);
  if (!lines.length) return [];
  const label = lines.join('\n');
  const pinyin = lines.map((line) => pinyinOf(line, level)).join('\n');
  return [{ kind: 'audio', src: recordingOf(label) ?? '', label, pinyin }];
}

/**
 * The first kind that is found decides: a picture outweighs text, and text outweighs sound. A
 * question with both text and sound is thus of type 'text'.
 */
function typeOf(items: MaterialItem[]): string {
  if (items.some(({ kind }) => kind === 'image')) return 'multiple_materials';
  return items.some(({ kind }) => kind === 'text') ? 'text' : 'audio';
}

/**
 * Matching pairs come without a question number, and their title ends with the task. Chinese has
 * no gaps between level, section and part, where the others have a space.
 */
function titleOf({ section, task }: PartPlan, level: number, part: number, question?: number): LocalisedText {
  const title = (code: keyof LocalisedText, gap: string, place: string) =>
    `HSK${level}${gap}${sections[section].name[code]}${gap}P${part}${gap}·${gap}${task[code]}${question ? ` · ${place}` : ''}`;
  return {
    'zh-CN': title('zh-CN', '', `第${question}题`),
    en: title('en', ' ', `Q${question}`),
    fr: title('fr', ' ', `Q${question}`),
  };
}

function questionOf(
  entry: Entry,
  of: PartPlan,
  place: { part: number; question: number },
  making: Making,
): ExamQuestionRecord {
  const { id, level } = making;
  const { material, interaction, scoring } = answeringOf(entry, making);
  const texts = textsOf(entry, level);
  // A picture that one judges stands above its text; pictures to choose from stand below.
  const seen = entry.fits === undefined ? [...texts, ...material] : [...material, ...texts];
  // Sound comes after all that is seen. The next step relies on that: it looks for the last item
  // that isn't a picture, so the meaning goes to the recording if there is one, and else to the
  // last text.
  const items = [...seen, ...soundOf(entry, level)];
  const last = items.findLast((item) => item.kind !== 'image');
  if (last && entry.meaning) last.meaning = { fr: french(entry.meaning.fr), en: entry.meaning.en };
  return {
    id,
    title: titleOf(of, level, place.part, entry.pairs ? undefined : place.question),
    template: { name: of.template, pinyin_annotated: true },
    content: { type: typeOf(items), items },
    interaction,
    scoring: { ...scoring, explanation: localised(entry.why), word: askedWord(entry, level) },
    behavior: of.section === 'listening' ? listening : { ...exam, time_limit: entry.pairs ? 20 : 15 },
  };
}

/** `asked` holds what the papers before this one ask, and the ids of those questions. */
export function buildPaper(id: string, source: PaperSource, asked: Map<string, string>) {
  const plan = planOf(id, source.theme);
  const { level } = plan;
  // Faults are gathered and not thrown: the record is built all the same, and the caller gets
  // both.
  const problems: Fault[] = [];
  const questions: Record<string, ExamQuestionRecord> = {};
  // Counts on through all parts, in the order in which sectionsOf has them built, so that order is
  // part of what makes the ids.
  let inPaper = 0;

  /** The ids of the questions of one part. */
  function buildPart(of: PartPlan, part: number): string[] {
    const { template, count } = of;
    // A template that the source leaves out counts as a part without questions, and the check of
    // the count then reports it, except in hsk1.
    const entries = (source[template as Template] ?? []) as Entry[];
    const here = (problem: string) => problems.push({ template, problem });
    if (id !== 'hsk1' && entries.length !== count)
      here(`has ${entries.length} questions instead of ${count}`);
    habitsOf(entries).forEach(here);
    // Made once for the whole part, since neighbouring questions may share their choices and the
    // places of right answers are spread over all entries.
    const choicesOf = choicesIn(entries, `${id} ${template}`, part, here);

    return entries.map((entry, i) => {
      const question = i + 1;
      const questionId = plan.questionId(of.section, part, question, ++inPaper);
      const report = (problem: string) => problems.push({ template, question, problem });
      faultsOf(entry, template as Template, level).forEach(report);
      const { sentence, whole } = askedBy(entry);
      // What hasn't been asked yet gets this question's own id, and so does a question that
      // `asked` already holds under the same id; neither is a repeat.
      const before = asked.get(whole) ?? questionId;
      if (before !== questionId) report(`“${sentence}” is asked in ${before} too; write another`);
      // Set even after a repeat, so a third question would be told of the second. The map belongs
      // to the caller and carries over to the next paper.
      asked.set(whole, questionId);
      const making = { id: questionId, level, choices: choicesOf(i, questionId), report };
      questions[questionId] = questionOf(entry, of, { part, question }, making);
      return questionId;
    });
  }

  // sectionsOf calls buildPart, which fills `questions` and `problems` on the way; neither is
  // complete before this.
  const record: PaperFileRecord = {
    paper: { ...plan.header, sections: sectionsOf(plan, buildPart) },
    questions,
  };
  return { record, problems };
}
