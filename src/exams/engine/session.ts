/*
 * Carries one sitting from the registered paper to the stored result. The constructor flattens
 * sections and parts into parallel arrays, and answers and verdicts use the same indexes. The
 * timer only reports through callbacks; the caller has to call `submit`, which stops the clock,
 * grades every question and stores the result and the wrong answers. Grading prefers the page's
 * adapter and unified grader and otherwise turns to the question engine.
 */
import { dateAndTime } from '@/i18n/date';
import { currentLocale, localised, t } from '@/i18n/t';
import { safeStore } from '@/lib/device/storage';
import type { LocalisedText } from '@/lib/locale';
import type {} from '@/questions/components';
import type { Verdict, Wrong } from '@/questions/grader';
import { askedOf } from '@/questions/in-words';
import type { ExamPaperRecord, ExamQuestionRecord, RawAnswer, SectionKey } from '@/questions/record';
import type { UnifiedQuestion } from '@/questions/unified';
import { type ExamResultRecord, type ExamWrongRecord, examAddress, type Tally } from '../records';
import { plainAnswer, questionStem } from './display';
import { persistResult, pushToErrorBook } from './store';

export type SessionOptions = {
  onTick?(secondsLeft: number): void;
  onEnd?(reason: string): void;
  /**
   * On unless it is `false`. It decides whether `onEnd` is called at zero; the session doesn't
   * submit by itself.
   */
  autoSubmitOnTimeout?: boolean;
};

export type QuestionMeta = {
  sectionKey: SectionKey;
  sectionName: string;
  sectionIcon?: string;
  partNum: number;
  template: string;
  /**
   * Kept in all its languages because `sectionName` is fixed when the session is built, while
   * `submit` needs the name in the language of that moment.
   */
  rawSectionName: LocalisedText | string;
};

export type NavGroup = {
  sectionKey: string;
  sectionName: string;
  sectionIcon?: string;
  items: { index: number; answered: boolean }[];
};

/**
 * `false` and 0 are answers, so a test for truthiness won't do. An empty list or object counts as
 * an answer too.
 */
export const hasAnswer = (answer: RawAnswer) => answer !== undefined && answer !== null && answer !== '';

/** What a sitting needs of its page. */
export type ExamPage = Pick<Window, 'ExamPapersV2' | 'QE' | 'QuestionAdapter' | 'UnifiedGrader'>;

/** One sitting of one paper: its questions in official order, and what was answered so far. */
export class ExamSession {
  readonly paper: ExamPaperRecord;
  readonly kind: string;
  readonly level: number | string;
  readonly variant: string;
  /**
   * Entry n here belongs to entry n of `flatMeta`, `answers` and `verdicts`, so their order must
   * not change during a sitting.
   */
  readonly flatItems: ExamQuestionRecord[] = [];
  readonly flatMeta: QuestionMeta[] = [];
  readonly total: number;
  readonly durationSec: number;
  readonly passPct: number;
  answers: RawAnswer[];
  /**
   * 0 means that the timer was never started; the result then has a duration of 0.
   */
  startTime = 0;
  endTime = 0;
  timerHandle: ReturnType<typeof setInterval> | undefined;
  timeLeftSec: number;
  onTick: (secondsLeft: number) => void;
  onEnd: (reason: string) => void;
  autoSubmitOnTimeout: boolean;
  /** Whether the result of the last submission stands on the device. */
  stored = false;
  /** Whether it found each answer right; null waits for a person. */
  verdicts: (boolean | null)[] = [];

  constructor(
    readonly paperKey: string,
    options: SessionOptions = {},
    private readonly page: ExamPage = window,
    private readonly store = safeStore(),
  ) {
    const { papers, questions } = page.ExamPapersV2 ?? {};
    // Only own keys count, so an inherited name such as 'constructor' is refused as an unknown
    // paper.
    const paper = papers && Object.hasOwn(papers, paperKey) ? papers[paperKey] : undefined;
    if (!paper) throw new Error(`ExamEngine: unknown paper key ${paperKey}`);
    this.paper = paper;
    this.kind = (paper.exam_family || 'hsk').toLowerCase();
    this.level = paper.level ?? '';
    this.variant = paper.variant ?? '';

    for (const section of paper.sections ?? []) {
      const sectionName = localised(section.name);
      for (const part of section.parts ?? []) {
        for (const id of part.question_ids ?? []) {
          // The engine is asked only when the page has no question registry at all. An id that
          // can't be found stops the construction, so no gap can shift the indexes.
          const question = questions ? questions[id] : page.QE?.getQuestion(id);
          if (!question) throw new Error(`ExamEngine: question ${id} not found in registry`);
          this.flatItems.push(question);
          this.flatMeta.push({
            sectionKey: section.key,
            sectionName,
            sectionIcon: section.icon,
            partNum: part.part,
            template: part.template,
            rawSectionName: section.name,
          });
        }
      }
    }

    this.total = this.flatItems.length;
    this.durationSec = (paper.total_duration_min ?? 0) * 60;
    // A pass mark that is absent or 0 becomes 60.
    this.passPct = paper.pass_pct || 60;
    this.answers = new Array(this.total).fill(undefined);
    this.timeLeftSec = this.durationSec;
    this.onTick = options.onTick ?? (() => {});
    this.onEnd = options.onEnd ?? (() => {});
    this.autoSubmitOnTimeout = options.autoSubmitOnTimeout !== false;
  }

  getQuestion(index: number): ExamQuestionRecord | null {
    return this.flatItems[index] ?? null;
  }

  getMeta(index: number): QuestionMeta | null {
    return this.flatMeta[index] ?? null;
  }

  /**
   * Replaces the earlier answer; an empty string, `null` or `undefined` makes the question
   * unanswered again.
   */
  setAnswer(index: number, answer: RawAnswer): void {
    this.answers[index] = answer;
  }

  getAnswer(index: number): RawAnswer {
    return this.answers[index];
  }

  isAnswered(index: number): boolean {
    return hasAnswer(this.answers[index]);
  }

  getAnsweredCount(): number {
    // Goes through the questions and not the answers, so the count can't exceed `total`.
    return this.flatItems.filter((_, index) => this.isAnswered(index)).length;
  }

  getUnansweredCount(): number {
    return this.total - this.getAnsweredCount();
  }

  /** The questions in runs of the same section. */
  getNavGrid(): NavGroup[] {
    const groups: NavGroup[] = [];
    this.flatMeta.forEach(({ sectionKey, sectionName, sectionIcon }, index) => {
      // Compares with the last group only. Two listening questions and one reading question give
      // two groups, with indexes 0 and 1, then 2; a section that came back later would open a new
      // group.
      if (groups.at(-1)?.sectionKey !== sectionKey)
        groups.push({ sectionKey, sectionName, sectionIcon, items: [] });
      groups.at(-1)!.items.push({ index, answered: this.isAnswered(index) });
    });
    return groups;
  }

  /** One countdown for the whole paper, painted at once. */
  startTimer(): void {
    // Ends an earlier countdown, so that a second start doesn't leave two intervals taking seconds
    // off the same counter.
    this.stopTimer();
    this.startTime = Date.now();
    this.timeLeftSec = this.durationSec;
    // Takes a second off before it reports: three seconds show as 2, 1, 0. At zero the interval is
    // cleared before `onEnd` runs.
    const tick = () => {
      if (this.timeLeftSec > 0) this.timeLeftSec--;
      this.onTick(this.timeLeftSec);
      if (this.timeLeftSec > 0) return;
      this.stopTimer();
      if (this.autoSubmitOnTimeout) this.onEnd('timeout');
    };
    // The interval must exist before the first tick. With a duration of 0 that tick stops the
    // timer at once; in the other order the interval would start afterwards and report the end
    // again.
    this.timerHandle = setInterval(tick, 1000);
    tick();
  }

  /**
   * Can be called at any time, since clearing an undefined handle does nothing.
   */
  stopTimer(): void {
    clearInterval(this.timerHandle);
    this.timerHandle = undefined;
  }

  getTimeLeftSec(): number {
    return this.timeLeftSec;
  }

  /** Grades every question, keeps the result and the wrong answers on the device, and gives the result back. */
  submit(): ExamResultRecord {
    this.stopTimer();
    this.endTime = Date.now();
    // Stands before all grading and storing, so a failure here leaves nothing half written.
    // `grade` relies on it when it uses `QE!`.
    if (!this.page.QE?.judge) throw new Error('ExamEngine.submit: Question Engine (QE.judge) not available');

    const sections: Record<string, Tally> = {};
    // Tallies are keyed by name in the current language, and the loop below derives its key the
    // same way. Sections of the same name would share one tally.
    for (const { name } of this.paper.sections) sections[localised(name)] = { correct: 0, total: 0 };
    const wrongs: ExamWrongRecord[] = [];
    const mistakes: Wrong[] = [];
    let pending = 0;
    let correct = 0;

    this.flatItems.forEach((question, index) => {
      const section = localised(this.flatMeta[index]!.rawSectionName);
      const tally = sections[section]!;
      const answer = this.answers[index];
      const { unified, verdict, right } = this.grade(question, answer);
      this.verdicts[index] = right;
      // A question that waits for a person is neither right nor wrong: it goes into `pending` and
      // stays out of the section's total and the wrong answers.
      if (right === null) {
        pending++;
        tally.pending = (tally.pending ?? 0) + 1;
        return;
      }
      tally.total++;
      if (right) {
        correct++;
        tally.correct++;
        return;
      }
      const wrong = this.describeWrong(index, section);
      wrongs.push(wrong);
      mistakes.push(...this.mistakeOf(wrong, answer, unified, verdict));
    });
    // All mistakes go over in one call. Without a unified grader this step is skipped, while the
    // error list below is still written.
    this.page.UnifiedGrader?.saveWrongs(mistakes);

    const judgedTotal = this.total - pending;
    // Only judged questions count: 2 right of 3 judged gives 67. When everything is pending, 0
    // stands in for a division by zero.
    const pct = judgedTotal ? Math.round((correct / judgedTotal) * 100) : 0;
    const result: ExamResultRecord = {
      paper: localised(this.paper.name),
      paperKey: this.paperKey,
      key: this.paperKey,
      kind: this.kind,
      level: String(this.level),
      variant: this.variant,
      href: examAddress(this.paperKey),
      total: this.total,
      judgedTotal,
      pending,
      correct,
      pct,
      passPct: this.passPct,
      passed: pct >= this.passPct,
      wrongs,
      sections,
      time: dateAndTime(new Date(this.endTime)),
      durationSec: this.startTime ? Math.round((this.endTime - this.startTime) / 1000) : 0,
    };
    // The result is returned whatever value this gives, so a caller that cares about storage has
    // to look at `stored`.
    this.stored = persistResult(result, this.store);
    pushToErrorBook(
      wrongs.map(({ q, mine, right, analysis, question_id }) => ({
        c: 'exam',
        date: '自动',
        key: this.paperKey,
        kind: this.kind,
        level: String(this.level),
        q,
        mine,
        right,
        analysis,
        qid: question_id,
      })),
      this.store,
    );
    return result;
  }

  /** A grader that fails has not found the answer right. */
  private grade(question: ExamQuestionRecord, answer: RawAnswer) {
    const { QE, QuestionAdapter, UnifiedGrader } = this.page;
    // Turns a thrown error into `undefined`, so one question that fails doesn't end the grading of
    // the others.
    const attempt = <T>(run: () => T): T | undefined => {
      try {
        return run();
      } catch {
        return undefined;
      }
    };
    const unified = attempt(() => QuestionAdapter?.fromExamPaper(question, 'hsk', ''));
    // Once a question is adapted, the unified grader has the last word: if it throws, the answer
    // is wrong and the engine isn't asked. `pending` is looked at before `correct`.
    if (unified && UnifiedGrader) {
      const verdict = attempt(() => UnifiedGrader.grade(unified, answer));
      return { unified, verdict, right: verdict?.pending ? null : verdict?.correct === true };
    }
    // Reached when the question couldn't be adapted or the page has no unified grader.
    const judged = attempt(() => QE!.judge(question, answer));
    return { unified, right: judged?.pending ? null : judged?.isCorrect === true };
  }

  /** How the error book keeps a wrong answer; nothing for a question that it can't show. */
  private mistakeOf(
    wrong: ExamWrongRecord,
    userAnswer: RawAnswer,
    question?: UnifiedQuestion,
    verdict?: Verdict,
  ): Wrong[] {
    if (!question) return [];
    // The stem in words replaces the adapted one unless it is empty. Kind and level are joined, so
    // 'hsk' and 1 give 'hsk1'.
    const shown = { ...question, stem: wrong.q || question.stem, level: this.kind + this.level };
    // A score of 0 is kept, but a highest score of 0 becomes 1.
    const details = {
      userAnswer,
      score: verdict?.score ?? 0,
      maxScore: verdict?.maxScore || 1,
      analysis: verdict?.analysis || wrong.analysis,
      correctAnswer: verdict?.correctAnswer ?? question.correct,
      paper: this.paperKey,
      asked: wrong.asked,
    };
    return [[shown, details]];
  }

  /**
   * Writes texts in the language of the submission and keeps the raw answer beside them. No answer
   * is kept as `null`, because JSON leaves out `undefined` properties.
   */
  private describeWrong(index: number, sect: string): ExamWrongRecord {
    const question = this.flatItems[index]!;
    const meta = this.flatMeta[index]!;
    return {
      sect,
      q: this._formatQuestionStem(question, meta),
      mine: this._formatUserAnswer(this.answers[index], question),
      right: this._formatCorrectAnswer(question),
      analysis: localised(question.scoring?.explanation) || t('learn.hskResult.noAnalysis', '（暂无解析）'),
      question_id: question.id,
      template: meta.template,
      section_key: meta.sectionKey,
      level: String(this.level),
      kind: this.kind,
      answer: this.answers[index] ?? null,
      asked: askedOf(question, meta.sectionKey, currentLocale()),
    };
  }

  _formatQuestionStem(question: ExamQuestionRecord, meta?: QuestionMeta | null): string {
    return questionStem(question, meta?.sectionIcon);
  }

  _formatCorrectAnswer(question: ExamQuestionRecord): string {
    // The dash stands in when there is no engine or it gives an empty text.
    return this.page.QE?.rightText(question) || '—';
  }

  _formatUserAnswer(answer: RawAnswer, question?: ExamQuestionRecord): string {
    if (!hasAnswer(answer)) return t('learn.hskResult.noAnswer', '（未作答）');
    // If the engine has no words for the answer, its form decides: the list A, C reads 'A, C'.
    return (question && this.page.QE?.answerText(question, answer)) || plainAnswer(answer);
  }
}
