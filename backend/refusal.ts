/** A request that can't be met, with what the caller is told about it. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly status: 400 | 401 | 404 | 413 | 429 | 503 = 400,
  ) {
    super(message);
  }
}
