import type { Row, ValuesOf } from '@/cloud/sdk';
import type { ExamCatalogue } from '@/exams/catalogue/catalogue';
import type { Key } from '@/lib/device/keys';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, type Store } from '@/lib/device/storage';
import { keptEntries, wrongList } from '../kept-lists';
import {
  answerText,
  type Mistake,
  type MistakeFacts,
  optionText,
  questionText,
  readMistakes,
  soundMistake,
  type UnifiedWrongRecord,
  withLetters,
} from '../wrong-answers';

/** A wrong answer as a card shows it. Empty texts are filled in by the view, in the reader's language. */
export type Item = Pick<MistakeFacts, 'paper' | 'answer' | 'asked'> & {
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
    // Games name a level alone: "1", "7-9".
    key: String(question.level || question.series || '').replace(
      /^([1-6]|7-9)$/,
      (level) => `hsk${level.replace('-', '')}`,
    ),
    q: questionText(question),
    opts,
    ans: rightPlace(question.correct, opts),
    analysis: question.analysis ?? '',
    paper: question.paper,
    answer: question.answer,
    asked: question.asked,
  };
}

function fromRow(row: ValuesOf<'error_book'>): Item {
  const snapshot = isRecord(row['question_snapshot']) ? soundMistake(row['question_snapshot']) : {};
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

/** Items, and after them those others that ask something else. */
function join<T extends Item>(items: Item[], others: T[]): (Item | T)[] {
  const ids = new Set(items.map(({ _qid }) => _qid));
  const texts = new Set(items.map(({ q }) => q));
  return [...items, ...others.filter(({ _qid, q }) => !(_qid && ids.has(_qid)) && !texts.has(q))];
}

const read = (store: Store | undefined, key: Key) => readMistakes(store, key).map(withLetters);

/** A wrong answer on the device, and whether an account has received it. */
export type LocalItem = Item & { sent?: boolean };

/**
 * Exams write each mistake into two lists: as it was shown, and as a question that can be asked again. Together they make
 * one card.
 */
export function localItems(store: Store | undefined, catalogue?: ExamCatalogue): LocalItem[] {
  /** By id, and for lists of earlier releases by text. */
  const known = new Map<string | undefined, LocalItem>();
  const questions = latest(read(store, sharedKeys.errorBook), ({ qid }) => qid).map((entry) => {
    const item: LocalItem = {
      ...fromQuestion(entry),
      mine: answerText(entry.userAnswer),
      right: answerText(entry.correctAnswer),
      date: day(entry.ts),
      _qid: entry.qid,
      sent: entry.synced,
    };
    known.set(item.q, item).set(entry.qid, item);
    return item;
  });
  const twin = ({ qid, q }: Mistake) => known.get(qid ?? q);
  const shown = latest(read(store, sharedKeys.wrongAnswers), (entry) => twin(entry)?._qid ?? entry.q).map(
    (entry): LocalItem => {
      const question = twin(entry);
      return {
        ...question,
        c: entry.c || 'exam',
        // Exams name the paper here, and its level with the question.
        key: question?.key || entry.key || '',
        q: entry.q ?? '',
        opts: entry.opts ?? question?.opts,
        ans: entry.ans ?? question?.ans ?? -1,
        mine: entry.mine || '',
        right: entry.right ?? '',
        analysis: entry.analysis ?? '',
        // Exams write the Chinese word for "automatically" in place of a date.
        date: entry.date === '自动' ? (question?.date ?? '') : (entry.date ?? ''),
      };
    },
  );
  // Mistakes of practice wait here for an account, in the form of its rows.
  const practised = keptEntries(store, wrongList).map(
    (row): LocalItem => ({ ...fromRow({ last_seen_at: row['saved_at'], ...row }), _pg: false }),
  );
  const demo = INCLUDE_DEMO_WRONG && catalogue ? demonstration(catalogue) : [];
  return join(join(join(demo, shown), questions), practised);
}

function demonstration({ META, errDemo }: ExamCatalogue): Item[] {
  return META.keys.flatMap((key) => (errDemo[key] ?? []).map((item) => ({ ...item, key })));
}

/** The account's rows, and after them whatever is only on the device. */
export function withAccount(rows: Row[], local: LocalItem[]): Item[] {
  const seen = new Set();
  const account = rows.filter(({ qid }) => qid && !seen.has(qid) && seen.add(qid)).map(fromRow);
  const waiting = local.filter(({ sent }) => !sent);
  return join(account, waiting);
}
