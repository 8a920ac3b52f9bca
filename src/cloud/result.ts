/** How every cloud data service answers: it resolves with one of these and never rejects. */
export type Reason =
  | 'NOT_CONFIGURED'
  | 'NOT_LOGGED_IN'
  | 'RDB_FAILED'
  | 'BAD_PAYLOAD'
  | 'BAD_ATTEMPT'
  | 'UNEXPECTED_RPC_RESPONSE'
  | 'INVALID_UID'
  | 'CLOUD_FAILED'
  | 'NO_CLOUD_ROW'
  | 'BAD_VILLAGE'
  | 'NOT_DRAFT';

export type Failure = { ok: false; reason: Reason; error?: unknown };
export type Result<T extends object = object> = ({ ok: true } & T) | Failure;
