/**
 * What pages ask of the cloud function `class-room`, and what it answers. A learner is known by the login, which booked
 * the lesson or has shown its key; a teacher by the token of their own screen.
 */
import type { LocalisedText } from '@/lib/locale';

export const classRoom = 'class-room';

/** Why something was refused. Screens say it in the reader's language; `message` says it in all three. */
export type Reason =
  /** No such lesson for this login, token or code. */
  | 'unknown'
  /** The lesson's number or its code is wrong. */
  | 'code'
  /** Too many wrong codes: only the learner's own link leads in now. */
  | 'locked'
  | 'early'
  | 'closed'
  | 'cancelled'
  /** The guardian has withdrawn the agreement. */
  | 'guardian'
  | 'taken'
  /** Has begun, so that it can't be cancelled any more. */
  | 'begun'
  /** As many lessons ahead as one learner can have. */
  | 'enough'
  /** Too many requests. */
  | 'too-many'
  | 'bad-request';

export type Refused = { ok: false; reason: Reason; message: string };
export type Reply<T = object> = ({ ok: true } & T) | Refused;

/** Into the room, as a learner or as the teacher. */
export type ClassRoomRequestRecord =
  | { action: 'join'; booking_id: number; code: string; name: string }
  | { action: 'open'; booking_id: number; offer_token: string };

export type RoomCredentials = {
  sdkAppId: number;
  userId: string;
  userSig: string;
  roomId: number;
  /** The learner's code, for the teacher only. */
  code?: string;
};

/** The teachers and their free times. */
export type OffersRequest = { action: 'offers' };
export type Offer = {
  id: number;
  name: string;
  sample: boolean;
  /** What the teacher speaks beside Chinese. */
  languages: string[];
  about: LocalisedText;
  picture: string | null;
  minutes: number;
  /** Starts of the free times, as ISO texts. */
  times: string[];
};

export type BookRequest = { action: 'book'; offer_id: number; slot_at: string };
/** The number and the key of the learner's link. */
export type Booked = { booking_id: number; key: string };

/** What learners and teachers do with a lesson of theirs. */
export type CancelRequest = { action: 'cancel'; booking_id: number; offer_token?: string };
export type ConfirmRequest = { action: 'confirm'; booking_id: number; offer_token: string };
export type NoteRequest = { action: 'note'; booking_id: number; text: string };

/** A teacher's lessons; or the coming ones of a learner, whom the links of this device admit. */
export type LessonsRequest =
  { action: 'lessons'; offer_token: string } | { action: 'lessons'; links?: { b: number; k: string }[] };

export type LessonStatus = 'cancelled' | 'live' | 'done' | 'missed' | 'ready' | 'confirmed' | 'pending';
export type Lesson = {
  id: number;
  kind: 'trial' | 'regular';
  slot_at: string;
  minutes: number;
  status: LessonStatus;
  /** The guardian has withdrawn the agreement: the room stays shut. */
  refused: boolean;
  cancelled_by: 'learner' | 'teacher' | null;
  /** The teacher's. */
  name: string;
  sample: boolean;
  /** Opens the room: the learner's own. */
  join_code: string;
  /** As entered at the door, if at all. */
  learner_name: string | null;
};
