/** What the question bank of the database holds. */
import { sentenceRows } from './bank';

export const rows: [table: string, rows: object[]][] = [['question_bank', sentenceRows()]];
