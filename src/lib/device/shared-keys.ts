/** What a device keeps for several domains: `import * as sharedKeys from '@/lib/device/shared-keys'`. */
import type { DeviceKey, LearnerKey } from './keys';

/** The login, as the cloud SDK keeps it for its environment. */
export const login = (environment: string) => `credentials_${environment}` as DeviceKey;

/** The language in which the cloud SDK speaks with the server. */
export const serverLanguage = (environment: string) => `lang_${environment}` as DeviceKey;

/** The training level, "1" to "7"; "7" stands for the band 7–9. */
export const level = 'trainLevel' as LearnerKey<'higher'>;
/** How long they mean to practise, in minutes. */
export const trainMinutes = 'trainMinutes' as DeviceKey;
/** Holds something once the first visit is over. */
export const greeted = 'korv_onboarded_v1' as DeviceKey;
/** What learners have told of themselves. */
export const profileDraft = 'korv_profile_draft_v1' as LearnerKey<'accountsFirst'>;

/** What they have said of themselves on the first visit, and to Discover China, side by side. */
export const userProfile = 'korvanest_user_profile' as LearnerKey<'laterLast'>;

/** Every wrong answer in an exam, as it was shown; `@/learner/wrong-answers` describes the entries of both lists. */
export const wrongAnswers = 'korv_err_auto' as LearnerKey<'laterLast'>;
/** The questions behind the wrong answers, each once, to be asked again. */
export const errorBook = 'korv_error_book_v2' as LearnerKey<'laterLast'>;
/** Which of them are mastered, by question text. */
export const mastered = 'korv_err_mastered' as LearnerKey<'laterLast'>;
/** An interrupted exam, by the key of its paper. */
export const sitting = (paper: string) => `korv_hsk_session_${paper}` as LearnerKey<'moreAnswers'>;
/** A finished exam that the server hasn't graded yet, by its time. */
export const examToSend = (startedAt: string) => `korv_exam_to_send_${startedAt}` as LearnerKey<'later'>;

/** What is done in each lesson; `@/lessons/progress` describes it. */
export const lessons = 'korva_lecon_progress_v1' as LearnerKey<'bothLessons', 'follows'>;
/** The lesson and step to go on with; `@/lib/progress/lesson-now` reads it. */
export const lessonNow = 'korva_lesson_now' as LearnerKey<'furtherOn', 'follows'>;
/** How far the learner is on the map of levels; `@/levels/map/progress` reads it. */
export const levelMap = 'korv_level_progress' as LearnerKey<'higher', 'follows'>;

/** The reviews of HSK 1, of which the native app reminds learners, by the id of their login. */
export const reviewsToRemind = (login: string) => `korv_srs_v2:hsk1:${login}` as DeviceKey;

/** A message that the account hasn't confirmed yet, by its id. `@/learner/outbox` keeps and sends them. */
export const waiting = (id: string) => `korva_waiting_${id}` as LearnerKey<'later'>;
/** An entry of a list that the account doesn't have yet; `@/learner/kept-lists` keeps them. */
export const listed = (id: string) => `korva_listed_${id}` as LearnerKey<'later'>;

/** The service request that is being written; `@/requests/records` reads and writes all of these. */
export const requestDraft = 'korv_request_draft_v3' as LearnerKey<'later'>;
/** The latest one that was handed in. */
export const requestLatest = 'korv_request_latest' as LearnerKey<'later'>;
/** One that the team doesn't have yet, by its number. */
export const requestToSend = (number: string) => `korv_request_to_send_${number}` as LearnerKey<'later'>;
/** The conversation about the latest request. */
export const projectThread = 'korv_project_thread_latest' as LearnerKey<'later'>;
/** Unread messages, by the number of the request. */
export const projectUnread = 'korv_project_unread_v1' as LearnerKey<'laterLast'>;
/** How many unread messages the inbox has counted, for the bell of the home page. */
export const inboxUnread = 'korv_inbox_unread' as LearnerKey<'later'>;
/** A company that wants to be listed, and its products. */
export const merchantProfile = 'korv_merchant_profile_v1' as LearnerKey<'later'>;
export const merchantProducts = 'korv_merchant_products_v1' as LearnerKey<'later'>;
