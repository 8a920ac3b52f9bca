/** Rows of the database as records. What a row has under a record's own name already, stays. */
import { isRecord } from '@/lib/device/storage';

type Row = Record<string, unknown>;

/**
 * Maps a column to the record's name for it. Columns with the same name in both, such as id, need
 * no entry.
 */
const customerColumns = {
  interest_tech: 'interestTech',
  tech_id: 'techId',
  created_at: 'createdAt',
  last_follow: 'lastFollow',
  adaptation_result: 'adaptationResult',
};
const chatColumns = {
  customer_id: 'customerId',
  customer_name: 'customerName',
  follow_person: 'followPerson',
  sop_completed: 'sopCompleted',
  sop_missing: 'sopMissing',
};
const checkColumns = {
  chat_id: 'chatId',
  customer_name: 'customerName',
  sop_completion_rate: 'sopCompletionRate',
  ai_suggestion: 'aiSuggestion',
};

/**
 * Works on a copy, so the row stays unchanged. The old names remain in the record beside the new
 * ones.
 */
function renamed(row: Row, columns: Record<string, string>): Row {
  const copy = { ...row };
  // Only undefined counts as absent: a null under the record's own name stays.
  for (const [column, name] of Object.entries(columns))
    if (copy[column] !== undefined && copy[name] === undefined) copy[name] = copy[column];
  return copy;
}

/** A column may hold its value as JSON text. */
function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    // Text that is no JSON becomes null, which fitOf reads as not assessed.
    return null;
  }
}

/**
 * Gives an array whatever comes in, so callers can map over it: '["a"]' gives ['a'], while
 * '{"a":1}', broken text and a missing column give [].
 */
function listOf(value: unknown): unknown[] {
  const list = parsed(value);
  return Array.isArray(list) ? list : [];
}

/**
 * Lets a row that isRecord refuses pass unconverted, so the converters can rely on a record.
 */
const orAbsent = (convert: (row: Row) => Row) => (row: unknown) => (isRecord(row) ? convert(row) : row);

/**
 * Renaming comes first, since the value may stand under adaptation_result until then.
 */
export const normalizeCustomer = orAbsent((row) => {
  const customer = renamed(row, customerColumns);
  return { ...customer, adaptationResult: parsed(customer['adaptationResult']) };
});

export const normalizeChatLog = orAbsent((row) => {
  const chat = renamed(row, chatColumns);
  return { ...chat, sopCompleted: listOf(chat['sopCompleted']), sopMissing: listOf(chat['sopMissing']) };
});

export const normalizeAiCheck = orAbsent((row) => {
  const check = renamed(row, checkColumns);
  return { ...check, completed: listOf(check['completed']), missing: listOf(check['missing']) };
});
