import {
  accountsFirst,
  bestSteps,
  bothLessons,
  bothPlayed,
  furtherOn,
  furtherPlans,
  higher,
  type Join,
  later,
  laterFirst,
  laterLast,
  moreAnswers,
  sum,
  sumOverDays,
} from './join';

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
  /** A finished exam that the server hasn't graded yet; its time follows. */
  examToSend: 'korv_exam_to_send_',
  /** What is done in each lesson; `@/lessons/progress` describes it. */
  lessons: 'korva_lecon_progress_v1',
  /** The lesson and step to go on with; `@/lib/lesson-now` reads it. */
  lessonNow: 'korva_lesson_now',
  /** A message that the account hasn't confirmed yet; its id follows. `@/learner/outbox` keeps and sends them. */
  waiting: 'korva_waiting_',
  /** An entry of a list that the account doesn't have yet; `@/learner/kept-lists` keeps them. */
  listed: 'korva_listed_',
  /** The service request that is being written; `@/requests/records` reads and writes all of these. */
  requestDraft: 'korv_request_draft_v3',
  /** The latest one that was handed in. */
  requestLatest: 'korv_request_latest',
  /** One that the team doesn't have yet; its number follows. */
  requestToSend: 'korv_request_to_send_',
  /** The conversation about the latest request. */
  projectThread: 'korv_project_thread_latest',
  /** Unread messages, by the number of the request. */
  projectUnread: 'korv_project_unread_v1',
  /** The same as the inbox has counted them, for the bell of the home page. */
  inboxUnread: 'korv_inbox_unread',
  /** A company that wants to be listed, and its products. */
  merchantProfile: 'korv_merchant_profile_v1',
  merchantProducts: 'korv_merchant_products_v1',
  /** What the learner keeps of Discover China, and has applied for; `@/discover/kept` reads and writes both. */
  favourites: 'korv_discover_fav',
  applications: 'korv_discover_applies',
} as const;

/**
 * What belongs to the learner and not to the device, with the way in which a guest's joins an account's. At each change of
 * login, `@/cloud/owner` puts these records aside or brings them back; screens simply read and write them. A key that ends
 * in "_" stands for all that begin with it.
 */
export const ownedKeys = (): Record<string, Join> => ({
  [sharedKeys.level]: higher,
  [sharedKeys.profileDraft]: accountsFirst,
  [sharedKeys.wrongAnswers]: laterLast,
  [sharedKeys.errorBook]: laterLast,
  [sharedKeys.mastered]: laterLast,
  [sharedKeys.sitting]: moreAnswers,
  [sharedKeys.waiting]: later,
  [sharedKeys.listed]: later,
  [sharedKeys.examToSend]: later,
  [sharedKeys.lessons]: bothLessons,
  [sharedKeys.lessonNow]: furtherOn,
  korv_hsk_last_result: later,
  korv_exam_report: later,
  hsk3_exam_history: laterFirst,
  korv_srs_v2: furtherPlans,
  korvaStats_v1: sum,
  korva_learning_stats: sumOverDays,
  korva_learning_checkin_: sum,
  korva_learning_practice_records: laterFirst,
  korva_learning_wrong_questions: laterFirst,
  korva_learning_profile_v1: laterLast,
  korva_level_profile: laterFirst,
  korv_level_progress: higher,
  korv_level_map_test: moreAnswers,
  korv_level_test_result: later,
  korva_level_seen: higher,
  korvanest_progress_: laterLast,
  korv_practice_: later,
  korv_ai_level: later,
  korv_ai_stats: sum,
  korv_ai_history: laterLast,
  teacherLevel: later,
  korv_series_: later,
  ...Object.fromEntries([3, 4, 5, 6, 7].map((level) => [`korv_hsk${level}unit_stats`, sum])),
  korvanest_user_profile: laterLast,
  korva_game_days_v1: bothPlayed,
  korva_game_errors_v1: bothPlayed,
  korva_game_stations_v1: bestSteps,
  korva_game_queue_v1: laterLast,
  korva_prep_v1: laterLast,
  korva_pluie_parcours_v1: bestSteps,
  korv_pluie_stats_v1: higher,
  // The best scores of the short games.
  korv_cartes_records_v1: higher,
  korv_touche_records_v1: higher,
  korv_roue_records_v1: higher,
  korv_hanzi_pluie_records_v1: higher,
  [sharedKeys.requestDraft]: later,
  [sharedKeys.requestLatest]: later,
  [sharedKeys.requestToSend]: later,
  [sharedKeys.projectThread]: later,
  [sharedKeys.projectUnread]: laterLast,
  [sharedKeys.inboxUnread]: later,
  [sharedKeys.merchantProfile]: later,
  [sharedKeys.merchantProducts]: later,
  [sharedKeys.favourites]: laterLast,
  [sharedKeys.applications]: laterLast,
});
