import type { Row } from '@/cloud/sdk';
import type { ExamCatalogue } from '@/exams/catalogue/catalogue';
import { isRecord, readList, type Store } from '@/lib/storage';
import {
  type AutoWrongRecord,
  answerText,
  autoKey,
  bookKey,
  optionText,
  questionText,
  type UnifiedWrongRecord,
  withLetters,
} from '../wrong-answers';

/** A wrong answer as a card shows it. Empty texts are filled in by the view, in the reader's language. */
export type Item = {
  /** "listening", "reading", "grammar", "vocab", "exam", "practice", or what an account's row says. */
  c: string;
  /** A level of the exam catalogue, a paper, or nothing. */
  key: string;
  q: string;
  opts?: string[];
  /** The place of the right option, -1 when it is unknown. */
  ans: number;
  mine: string;
  right: string;
  analysis: string;
  date: string;
  _qid?: string;
  /** The account's error book has it. */
  _pg?: boolean;
  _mastered?: boolean;
};

/** Demonstration items are for pictures and talks; learners never see them. */
const INCLUDE_DEMO_WRONG: boolean = false;

function category(type: string): string {
  const text = type.toLowerCase();
  if (text.includes('listen')) return 'listening';
  if (text.includes('read')) return 'reading';
  if (text.includes('grammar')) return 'grammar';
  if (text.includes('vocab') || text.includes('word')) return 'vocab';
  if (text.includes('pract') || text.includes('drill')) return 'practice';
  return 'exam';
}

export function rightPlace(correct: unknown, options: string[]): number {
  if (correct == null) return -1;
  if (typeof correct === 'number') return correct;
  const text = String(correct).trim();
  if (/^[A-H]$/.test(text)) return text.charCodeAt(0) - 65;
  if (/^-?\d+$/.test(text)) return Number(text);
  return options.findIndex((option) => option.trim() === text);
}

function day(time: unknown): string {
  const date = new Date((time || Number.NaN) as string | number);
  return Number.isNaN(date.getTime()) ? '' : `${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()}`;
}

/** What the device's list and the account's rows have in common. */
function fromQuestion(question: UnifiedWrongRecord, otherScene?: string) {
  // An empty key says that no single option answers the question, so it can't be asked again.
  const askable = Array.isArray(question.options) && question.correct !== '';
  const opts = askable ? question.options!.map(optionText) : [];
  const scene = [question.scene].flat()[0];
  return {
    c: question.cat || category(String(question.type || scene || otherScene || '')),
    key: String(question.level || question.series || ''),
    q: questionText(question),
    opts,
    ans: rightPlace(question.correct, opts),
    analysis: question.analysis ?? '',
  };
}

export function fromRow(row: Row): Item {
  const snapshot = isRecord(row['question_snapshot']) ? row['question_snapshot'] : {};
  const question = fromQuestion(snapshot, String(row['scene'] ?? ''));
  return {
    ...question,
    mine: String(row['user_answer'] ?? ''),
    right: String(row['correct_answer'] ?? ''),
    analysis: String(row['analysis'] || question.analysis),
    date: day(row['last_seen_at']),
    _qid: String(row['qid']),
    _pg: true,
    _mastered: row['mastered'] === true,
  };
}

/** The latest entry of each name, in the place of the first one. */
function latest<T>(entries: T[], nameOf: (entry: T) => string | undefined): T[] {
  return [...new Map(entries.map((entry) => [nameOf(entry) || JSON.stringify(entry), entry])).values()];
}

function firstOnly<T>(entries: T[], nameOf: (entry: T) => unknown): T[] {
  const seen = new Set();
  return entries.filter((entry) => !seen.has(nameOf(entry)) && seen.add(nameOf(entry)));
}

type Kept = AutoWrongRecord & UnifiedWrongRecord;

const read = (store: Store | undefined, key: string) =>
  readList(store, key)
    .filter((entry): entry is Kept => isRecord(entry))
    .map(withLetters);

/** A wrong answer on the device, and whether an account has received it. */
export type LocalItem = Item & { sent?: boolean };

/**
 * Exams write each mistake into two lists: as it was shown, and as a question that can be asked again. Together they make
 * one card.
 */
export function localItems(store: Store | undefined, catalogue?: ExamCatalogue): LocalItem[] {
  const questions = latest(read(store, bookKey), ({ qid }) => qid).map((entry) => ({
    ...fromQuestion(entry),
    mine: answerText(entry.userAnswer),
    right: answerText(entry.correctAnswer),
    date: day(entry.ts),
    _qid: entry.qid,
    sent: entry.synced,
  }));
  const byText = new Map(questions.map((item) => [item.q, item]));
  const demo = INCLUDE_DEMO_WRONG && catalogue ? demonstration(catalogue) : [];
  const shown = latest(read(store, autoKey), ({ q, qid }) => q || (qid && `v2:${qid}`)).map(
    (entry): LocalItem => {
      const question = entry.q ? byText.get(entry.q) : undefined;
      return {
        c: entry.c || 'exam',
        key: entry.key || '',
        q: entry.q ?? '',
        opts: entry.opts ?? question?.opts,
        ans: entry.ans ?? question?.ans ?? -1,
        mine: entry.mine || '',
        right: entry.right ?? '',
        analysis: entry.analysis ?? '',
        // Exams write the Chinese word for "automatically".
        date: entry.date === '自动' ? '' : (entry.date ?? ''),
        _qid: question?._qid,
        sent: question?.sent,
      };
    },
  );
  const first = firstOnly([...demo, ...shown], ({ q }) => q);
  const taken = new Set(first.map(({ q }) => q));
  return [...first, ...questions.filter(({ q }) => !taken.has(q))];
}

function demonstration({ META, errDemo }: ExamCatalogue): Item[] {
  return META.keys.flatMap((key) => (errDemo[key] ?? []).map((item) => ({ ...item, key })));
}

/** The account's rows, and after them whatever is only on the device. */
export function withAccount(rows: Row[], local: LocalItem[]): Item[] {
  const account = firstOnly(
    rows.filter(({ qid }) => qid),
    ({ qid }) => qid,
  ).map(fromRow);
  const ids = new Set(account.map(({ _qid }) => _qid));
  const texts = new Set(account.map(({ q }) => q));
  return [...account, ...local.filter(({ sent, _qid, q }) => !sent && !ids.has(_qid) && !texts.has(q))];
}
