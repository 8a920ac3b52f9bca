/** What one domain keeps on the device and others read, too. */
export const sharedKeys = {
  /** The training level, "1" to "7"; "7" stands for the band 7–9. */
  level: 'trainLevel',
  /** What learners have told of themselves. */
  profileDraft: 'korv_profile_draft_v1',
  /** Every wrong answer in an exam, as it was shown; `@/learner/wrong-answers` describes the entries of both lists. */
  wrongAnswers: 'korv_err_auto',
  /** The same as questions that can be asked again, each once. */
  errorBook: 'korv_error_book_v2',
  /** Which of them are mastered, by question text. */
  mastered: 'korv_err_mastered',
  /** An interrupted exam; the key of its paper follows. */
  sitting: 'korv_hsk_session_',
} as const;
