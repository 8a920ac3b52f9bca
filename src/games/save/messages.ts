/*
 * Turns a day, a mistake or a step into one procedure call on the account's database. A message
 * carries the totals or the state that the device has now, not what was added since the last
 * message, so the same record can be told again. Days and mistakes also carry an id that stays the
 * same each time. A refusal rejects, and the caller then leaves the entry in its queue.
 */
import { numericUidOf, type ServiceContext } from '@/cloud/context';
import { dataOf, resultOf } from '@/cloud/request';
import type { ProcedureName, Row } from '@/cloud/sdk';
import type { PathStationRecord } from './contract';
import type { GameDayRecord, LocalGameErrorRecord } from './records';

/** How the account is told of what was played. */

async function tell({ rdb }: ServiceContext, procedure: ProcedureName, parameters: Row): Promise<void> {
  // A procedure may answer and still refuse. Only ok: false counts as a refusal; an answer without
  // ok passes.
  const answer = resultOf(await dataOf(rdb.rpc(procedure, parameters)));
  if (answer?.['ok'] === false) throw new Error(String(answer['reason']));
}

/** Where the error book lists a mistake; most are about a word. */
const categories: Record<string, string> = { sentence: 'reading', grammar: 'grammar' };

/**
 * Puts the learner's number in front, as in "7:" and the id, which keeps the ids of two accounts
 * apart.
 */
const idFor = ({ user }: ServiceContext, id: string) => `${numericUidOf(user)}:${id}`;

/**
 * A day without an id goes by its key, which doesn't change either. Level "1" is sent as the
 * number 1, while "7-9" is no number and stays text.
 */
export const tellDay = (
  to: ServiceContext,
  key: string,
  { id, game, variant, level, day, plays, hits, misses, best, last, duration_sec }: GameDayRecord,
) =>
  tell(to, 'rpc_add_game_day', {
    p_id: idFor(to, id || key),
    p_ref_key: key,
    p_plays: plays,
    p_hits: hits,
    p_misses: misses,
    p_duration_sec: duration_sec,
    p_payload: {
      source: 'game',
      game,
      variant: variant ?? null,
      level: Number(level) || level,
      day,
      best,
      last,
    },
  });

/**
 * The count is at least 1 and a missing time becomes the present one, even if the stored record
 * was damaged. A "sentence" is listed under reading, a "word" under vocab.
 */
export const tellError = (
  to: ServiceContext,
  qid: string,
  { id, game, level, text, type, answer, wrong_count, last, mission }: LocalGameErrorRecord,
) =>
  tell(to, 'rpc_add_game_mistake', {
    p_id: idFor(to, id || qid),
    p_qid: qid,
    p_source: game,
    p_question_snapshot: {
      game,
      level,
      text,
      type,
      mission: mission ?? null,
      // What the error book shows, and where.
      stem: text,
      cat: categories[type] ?? 'vocab',
    },
    p_correct_answer: answer,
    p_wrong_count: Math.max(1, wrong_count),
    p_last_seen_at: new Date(last || Date.now()).toISOString(),
  });

/**
 * Progress is rounded and kept within 0 to 100: 83.6 becomes 84, 120 becomes 100, and what isn't a
 * number becomes 0.
 */
export const tellStep = (
  to: ServiceContext,
  key: string,
  { progress, duration_sec, payload }: PathStationRecord,
) =>
  tell(to, 'rpc_keep_game_step', {
    p_ref_key: key,
    p_progress: Math.min(100, Math.max(0, Math.round(Number(progress) || 0))),
    p_duration_sec: Math.max(0, Math.round(Number(duration_sec) || 0)),
    p_payload: payload ?? {},
  });
