/**
 * Browsers keep a page that is left, and bring it back as it was. `renew` runs then, for what may have changed since: the
 * learner's records, the language, the login.
 */
export const whenBack = (renew: () => void): void =>
  addEventListener('pageshow', ({ persisted }) => persisted && renew());
