/** Puts questions of the bank in front of the cards of the quick practice, as far as they fit on one. */
import type {} from '@/i18n/runtime';
import { type BankRow, rowText } from '@/questions/bank-row';
import type { QuestionBankService } from './bank-service';
import type { QuickData, QuickItem } from './data';

/**
 * Turns the kind of a row into the shelf of the quick bank that its card goes to, so grammar,
 * translation and sentence order end up on one shelf. A kind that isn't listed goes to "sentence"
 * in grouped, while getStats counts it as "other".
 */
const categories: Record<string, string> = {
  vocabulary: 'vocab',
  character: 'pinyin',
  grammar: 'sentence',
  sentence: 'sentence',
  translation: 'sentence',
  sentenceOrder: 'sentence',
};

/** A card has one question and four answers. Anything else is never dressed up as one. */
const isQuickCompatible = ({ question_type, options, correct_answer }: BankRow): boolean =>
  question_type === 'singleChoice' &&
  Array.isArray(options) &&
  options.length === 4 &&
  correct_answer != null &&
  options.some((option) => String(option.id) === String(correct_answer));

/**
 * The first run of digits counts: "HSK 3" gives 3 and "7-9" gives 7. A missing level, or one
 * without digits, gives 1.
 */
const levelOf = (level: unknown) => Number(String(level ?? '').match(/\d+/)?.[0] ?? 1);

/**
 * Makes one card of a row, or undefined if the row doesn't fit on one. The check comes first, so
 * the right answer is sure to be found among the options. Ids are compared as strings, so 2
 * matches "2"; if two options share the right id, the later one counts.
 */
export function toQuickFormat(row: BankRow, language: string): QuickItem | undefined {
  if (!isQuickCompatible(row)) return undefined;
  const prompt = rowText(row.prompt, language);
  // An empty or missing word gives way to the kind of the row below.
  const word = row.target_vocabulary?.[0]?.replace('hsk-vocab-', '');
  return {
    q: prompt,
    opts: row.options.map(({ text }) => rowText(text, language)),
    ans: row.options.map(({ id }) => String(id)).lastIndexOf(String(row.correct_answer)),
    speak: prompt.replace(/[“”"']/g, '').slice(0, 30),
    explain: {
      word: word || row.presentation_type,
      trans: '',
      def: rowText(row.explanation, language),
      gram: `题型: ${row.question_type} / 难度: ${row.difficulty}`,
      tip: '来源: Q01 云端题库',
    },
    _cloud: true,
    _id: row.id,
  };
}

type Bank = QuickData['BANK'];

/**
 * Sorts the cards by level and category. Rows that make no card are passed over, and the others
 * keep their order within a shelf.
 */
function grouped(rows: BankRow[], language: string): Bank {
  const bank: Bank = {};
  for (const row of rows) {
    const item = toQuickFormat(row, language);
    if (!item) continue;
    const shelf = (bank[levelOf(row.level)] ??= {});
    const category = categories[row.presentation_type] ?? 'sentence';
    shelf[category] = [...(shelf[category] ?? []), item];
  }
  return bank;
}

/** These items stand before the ones that are there. The data given stay as they are. */
function merged(added: Bank, data: QuickData | undefined) {
  // A new bank with new lists is filled, since writing into the lists of the source would change
  // the data given. The order of the two sources decides which items stand in front.
  const bank: Bank = {};
  for (const source of [added, data?.BANK ?? {}])
    for (const [level, shelf] of Object.entries(source))
      for (const [category, items = []] of Object.entries(shelf)) {
        const own = (bank[level] ??= {});
        own[category] = [...(own[category] ?? []), ...items];
      }
  // The usual plan steps in where there are data without a plan of their own, with two questions a
  // minute: 40 minutes give 80. Without data the plan stays empty.
  const usual = { 15: { total: 30 }, 40: { total: 80 }, 60: { total: 120 } };
  return { DUR_PLAN: data ? (data.DUR_PLAN ?? usual) : {}, META: data?.META ?? {}, BANK: bank };
}

/**
 * What load and the getters tell. The questions are the usable rows in their bank form, whether
 * they came from the service or with the page; "source" is set when the page's own were taken.
 */
export type CloudPracticeState = {
  loaded: boolean;
  cloudAvailable: boolean;
  cloudQuestions: BankRow[];
  skippedQuestionCount: number;
  mergedData: QuickData | null;
  error: string | null;
  source?: 'local-q01';
};

type Page = {
  QUICK_DATA?: QuickData;
  Q01Questions?: BankRow[];
  KorvaQuestionBankService?: Pick<QuestionBankService, 'list'> & Partial<QuestionBankService>;
};

/**
 * Merges the page's own rows at once and the rows of the service when load is called. Both ways
 * write into one state and replace QUICK_DATA of the page. The language is a function, so it is
 * asked at each merge.
 */
export function cloudPracticeSource(page: Page = window, language = languageHere) {
  const state: CloudPracticeState = {
    loaded: false,
    cloudAvailable: false,
    cloudQuestions: [],
    skippedQuestionCount: 0,
    mergedData: null,
    error: null,
  };

  // Builds on the QUICK_DATA that is there and puts the result in its place. Merging the same rows
  // twice would therefore double their cards; isLocalMerged and the single promise in load prevent
  // that.
  function merge(rows: BankRow[]): void {
    const data = {
      ...merged(grouped(rows, language()), page.QUICK_DATA),
      _cloudMerged: true,
      _cloudCount: rows.length,
    };
    state.mergedData = page.QUICK_DATA = data;
  }

  let isLocalMerged = false;
  /** The rows that come with the page enter the bank once. Without any that can be used, nothing changes. */
  function loadFromLocalQ01(): boolean {
    try {
      const rows = Array.isArray(page.Q01Questions) ? page.Q01Questions.filter(isQuickCompatible) : [];
      if (!rows.length) return false;
      // The flag is set after the merge, so a merge that throws can be tried again. A later call
      // skips the merge but still writes the state anew.
      if (!isLocalMerged) merge(rows);
      isLocalMerged = true;
      Object.assign(state, { cloudQuestions: rows, cloudAvailable: true, source: 'local-q01' });
      return true;
    } catch (error) {
      console.warn('CloudPracticeSource: 本地 Q01 合并失败', (error as Error).message);
      return false;
    }
  }

  /** Without the bank, the rows of the page have to do. */
  function fallBack(error: string): void {
    // This comes before the local rows are tried, because success there sets cloudAvailable back
    // to true.
    Object.assign(state, { cloudAvailable: false, error });
    if (loadFromLocalQ01()) state.error = null;
  }

  async function read(): Promise<void> {
    const service = page.KorvaQuestionBankService;
    if (!service) return fallBack('KorvaQuestionBankService not available');
    // The service has to offer list, while listAll is optional and is preferred where it exists.
    const answer = await (service.listAll ? service.listAll({}, 200, 10_000) : service.list({}, 200, 0));
    if (!answer.ok) {
      Object.assign(state, { cloudAvailable: false, error: answer.reason || 'Unknown error' });
      return;
    }
    const rows = answer.data.filter(isQuickCompatible);
    // Of 200 rows with 180 that fit on a card, 20 count as skipped.
    Object.assign(state, {
      cloudQuestions: rows,
      skippedQuestionCount: answer.data.length - rows.length,
      cloudAvailable: rows.length > 0,
    });
    if (rows.length) merge(rows);
    else if (!loadFromLocalQ01()) state.error = 'cloud empty and no local Q01';
  }

  if (loadFromLocalQ01())
    console.info(`CloudPracticeSource: 已合并本地 Q01 题库 ${state.cloudQuestions.length} 题`);

  let loading: Promise<CloudPracticeState> | undefined;
  return Object.freeze({
    // The first call starts reading and later calls get the same promise, so the service is asked
    // once. An error ends in fallBack, which means that "loaded" says that reading is over, not
    // that it went well.
    load: (): Promise<CloudPracticeState> =>
      (loading ??= read()
        .catch((error: unknown) => fallBack((error as Error)?.message ?? String(error)))
        .then(() => Object.assign(state, { loaded: true }))),
    isAvailable: () => state.cloudAvailable,
    getStats() {
      const byCategory: Record<string, number> = {};
      for (const { presentation_type } of state.cloudQuestions) {
        const category = categories[presentation_type] ?? 'other';
        byCategory[category] = (byCategory[category] ?? 0) + 1;
      }
      const { loaded, cloudAvailable, cloudQuestions, skippedQuestionCount, error } = state;
      return {
        loaded,
        cloudAvailable,
        cloudCount: cloudQuestions.length,
        skippedQuestionCount,
        error,
        byCategory,
      };
    },
    getMergedData: () => state.mergedData,
    // The copy is shallow: changing its flags leaves the state alone, but the lists and the merged
    // data are shared.
    getState: () => ({ ...state }),
  });
}

/** Cards are made in Chinese unless the runtime of the page names another language. */
function languageHere(): string {
  // A runtime that is missing, has no getLang, names no language or throws leads to Chinese.
  const runtime = window.KorvaI18n as { getLang?(): string } | undefined;
  try {
    return runtime?.getLang?.() || 'zh';
  } catch {
    return 'zh';
  }
}

declare global {
  interface Window {
    CloudPracticeSource?: ReturnType<typeof cloudPracticeSource>;
    /** Rows of the bank that come with the page. */
    Q01Questions?: BankRow[];
  }
}
