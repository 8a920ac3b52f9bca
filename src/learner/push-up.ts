/*
 * Carries the learning data kept on the device to the account: check-ins first, then the other
 * days, practices, wrong answers, exam mistakes and waiting messages. Kept entries go through
 * `push`, which sends them in rounds, counts what arrived and lets the device forget or mark it.
 * What fails is named in `errors` and stays kept for another run. The two kinds of wrong answer
 * share one reading of the account's error book, and all steps add to the same `synced` and
 * `errors`. The rows are built by `wrongAnswerRow` and `examRow`, which give both kinds the same
 * columns.
 */
import { type ServiceContext, uidOf } from '@/cloud/context';
import { dataOf, messageOf } from '@/cloud/request';
import type { Row, RowOf, TableName, ValuesOf } from '@/cloud/sdk';
import * as sharedKeys from '@/lib/device/shared-keys';
import { readRecord, type Store } from '@/lib/device/storage';
import {
  addToDay,
  countsOf,
  dropCheckIn,
  keptCheckIn,
  markSent,
  readTotals,
  unsentWrongAnswers,
} from './kept';
import {
  drop,
  type KeptPractice,
  type KeptWrongAnswer,
  keptEntries,
  practiceList,
  wrongList,
} from './kept-lists';
import { sendWaiting, tell, waitingMessages } from './outbox';
import {
  answerText,
  optionText,
  questionText,
  soundMistake,
  type UnifiedWrongRecord,
  withLetters,
} from './wrong-answers';

/** How many rows travel at once. What has arrived is noted after each such group, so that a break costs little. */
const together = 50;

/** Sends what the device has kept. Sent twice, it leaves the same rows. */
export async function pushUp(store: Store | undefined, context: ServiceContext) {
  const { rdb, user } = context;
  const days = Object.keys(readTotals(store).days);
  const practice = keptEntries<KeptPractice>(store, practiceList);
  const wrong = keptEntries<KeptWrongAnswer>(store, wrongList);
  const exams = unsentWrongAnswers(store);
  const waiting = waitingMessages(store).length;
  const total = days.length + practice.length + wrong.length + exams.length + waiting;
  // Leaves before the user is asked for or any request is made.
  if (!total) return { ok: true, synced: 0, total, message: '没有本地数据需要同步' };

  const user_id = uidOf(user);
  const errors: string[] = [];
  let synced = 0;

  // `onConflict` names the columns that identify a row, so a second sending meets the first row
  // instead of adding another. `user_id` is put into every row here, and callers leave it out.
  const upsert = <Name extends TableName>(table: Name, onConflict: string, rows: ValuesOf<Name>[]) =>
    dataOf(
      rdb.from(table).upsert(
        rows.map((row) => ({ user_id, ...row })),
        { onConflict },
      ),
    );

  /** Of entries with the same name only the first is sent; it stands for the others. */
  async function push<T>(
    entries: T[],
    nameOf: (entry: T) => string,
    send: (entry: T) => Promise<unknown>,
    forget: (entries: T[]) => void,
  ) {
    // A Map keeps the order of insertion, so groups go out in the order of their first entries.
    // Grouping also keeps two requests of one round from writing the same row.
    const byName = new Map<string, T[]>();
    for (const entry of entries) byName.set(nameOf(entry), [...(byName.get(nameOf(entry)) ?? []), entry]);
    const groups = [...byName];
    // 120 names make rounds of 50, 50 and 20. The next round starts only when the last one has
    // ended and its arrivals are noted.
    for (let from = 0; from < groups.length; from += together) {
      // A rejected sending ends in `errors` and not in a rejected Promise.all, so one bad entry
      // doesn't stop its neighbours.
      const arrived: T[] = [];
      await Promise.all(
        groups.slice(from, from + together).map(([name, same]) =>
          send(same[0]!).then(
            () => arrived.push(...same),
            (error) => errors.push(`${name}: ${messageOf(error)}`),
          ),
        ),
      );
      // Counts entries, not requests, to agree with `total`: three entries of one name make one
      // request and add 3.
      synced += arrived.length;
      if (arrived.length) forget(arrived);
    }
  }

  // A day without a kept check-in becomes an empty list, which flatMap removes.
  const copies = days.flatMap((day) => keptCheckIn(store, day) ?? []);
  await push(
    copies,
    ({ day }) => `checkin_${day}`,
    (copy) => tell(context, copy.id || copy.day, addToDay(copy.day, countsOf(copy))),
    (sent) => {
      for (const { day } of sent) dropCheckIn(store, day);
    },
  );
  // Makes the rows of other days that the account doesn't have, and changes none.
  const others = days.filter((day) => !copies.some((copy) => copy.day === day));
  // All these days travel in one request, so they arrive or fail together; a failure still gives
  // one error for each day.
  if (others.length)
    await upsert(
      'check_in',
      'user_id,day',
      others.map((day) => ({ day })),
    ).then(
      () => {
        synced += others.length;
      },
      (error) => errors.push(...others.map((day) => `checkin_${day}: ${messageOf(error)}`)),
    );

  // Without a `ref_key`, the time of saving makes the key, so an entry with a readable `saved_at`
  // gets the same key in each run: one second after the epoch gives "local-1000".
  const keyOf = ({ ref_key, saved_at = '' }: KeptPractice) =>
    ref_key || `local-${Date.parse(saved_at) || Date.now()}`;
  await push(
    practice,
    (entry) => `practice_${keyOf(entry)}`,
    (entry) => {
      // An entry without a payload still makes a row, filled with the defaults below.
      const row = entry.payload ?? {};
      return upsert('learning_record', 'user_id,record_type,ref_key', [
        {
          record_type: row['record_type'] || 'practice',
          ref_key: keyOf(entry),
          progress: row['progress'] || 0,
          duration_sec: row['duration_sec'] || 0,
          payload: row['payload'] || {},
        },
      ]);
    },
    (sent) => drop(store, practiceList, sent),
  );

  /** The account's own, read when the first entry asks for it. */
  let known: Promise<Pick<RowOf<'error_book'>, 'qid' | 'last_seen_at'>[]> | undefined;
  // Keeps the promise and not its result, so the sendings that run side by side wait for one
  // request instead of each making their own.
  const book = () => (known ??= dataOf(rdb.from('error_book').select('qid, last_seen_at')));
  await push(
    wrong,
    (entry) => `wrong_${entry.qid}`,
    async (entry) => {
      const isKnown = (await book()).some(({ qid }) => qid === entry.qid);
      // A new one keeps the day on which it was made.
      const day = !isKnown && entry.saved_at ? { last_seen_at: entry.saved_at } : {};
      await upsert('error_book', 'user_id,qid', [{ ...wrongAnswerRow(entry, 'local-sync'), ...day }]);
    },
    (sent) => drop(store, wrongList, sent),
  );

  // Marks of mastered questions, stored under the text of the question and not under its `qid`.
  const marks = readRecord(store, sharedKeys.mastered);
  await push(
    exams,
    (entry) => `wrong_${entry.qid}`,
    async (entry) => {
      // A missing or unreadable `ts` gives NaN, and the present time takes its place.
      const time = new Date(entry.ts ?? '').getTime() || Date.now();
      const row = (await book()).find(({ qid }) => qid === entry.qid);
      // The account has seen this question later, so its row stays. Returning counts as arrived,
      // and the entry is marked as sent. A row made from this same entry was cut to the minute
      // (10:07:45 became 10:07:00), so it isn't later than `time` and is written again with the
      // same values.
      if (row && Date.parse(String(row['last_seen_at'])) > time) return;
      // To the minute, because the questions of one sitting have one time there.
      const minute = new Date(time - (time % 60_000)).toISOString();
      // The presence of a mark is what counts, whatever value is stored with it.
      await upsert('error_book', 'user_id,qid', [
        { ...examRow(entry), mastered: Object.hasOwn(marks, questionText(entry)), last_seen_at: minute },
      ]);
    },
    (sent) => markSent(store, sent),
  );

  // `total` already includes these messages, so what is sent here belongs in `synced` too.
  const told = await sendWaiting(store, context);
  synced += told.sent;
  errors.push(...told.errors);

  return { ok: true, synced, total, errors, message: `已同步 ${synced}/${total} 条数据到云端` };
}

/** The row of a wrong answer, as a caller hands it over or as it was kept. */
export function wrongAnswerRow(from: Row, source: string): ValuesOf<'error_book'> {
  // || also replaces empty text, so an empty scene becomes "daily-practice". The score uses ??,
  // which keeps a real 0. `source` is only the fallback for a row that names none.
  return {
    qid: from['qid'],
    scene: from['scene'] || 'daily-practice',
    question_snapshot: from['question_snapshot'] ?? {},
    user_answer: answerText(from['user_answer']),
    correct_answer: answerText(from['correct_answer']),
    score: from['score'] ?? 0,
    max_score: from['max_score'] ?? 1,
    analysis: from['analysis'] || '',
    source: from['source'] || source,
  };
}

/**
 * The members taken out here don't enter the snapshot: the answers and scores have columns of
 * their own, and `synced` concerns only the device.
 */
function examRow(entry: UnifiedWrongRecord): ValuesOf<'error_book'> {
  const { userAnswer, correctAnswer, score, maxScore, synced, ...snapshot } = withLetters(
    soundMistake(entry),
  );
  // Only a single capital from A to H counts as a choice; for anything else the empty text also
  // skips the search for an option.
  const letter = /^[A-H]$/.test(String(userAnswer)) ? String(userAnswer) : '';
  // "B" has code 66, so it finds options[1]. If that option reads "Paris", the row says "B.
  // Paris"; an option that reads just "B" leaves the answer as it was.
  const chosen = letter && optionText(snapshot.options?.[letter.charCodeAt(0) - 65]);
  return wrongAnswerRow(
    {
      qid: entry.qid,
      scene: 'exam',
      question_snapshot: snapshot,
      user_answer: chosen && chosen !== letter ? `${letter}. ${chosen}` : userAnswer,
      correct_answer: correctAnswer,
      score,
      max_score: maxScore,
      analysis: entry.analysis,
    },
    'local-sync',
  );
}
