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

/** What else can be asked, action by action, and what comes back unless it is refused. */
export type Actions = {
  /** The teachers and their free times. */
  offers: { takes: object; gives: { offers: Offer[] } };
  book: { takes: { offer_id: number; slot_at: string }; gives: Booked };
  /** A teacher's lessons; or the coming ones of a learner, whom the links of this device admit. */
  lessons: {
    takes: { offer_token: string } | { links?: { b: number | string; k: string }[] };
    gives: { lessons: Lesson[] };
  };
  /** By the learner, or with a token by the teacher. */
  cancel: { takes: { booking_id: number; offer_token?: string }; gives: object };
  confirm: { takes: { booking_id: number; offer_token: string }; gives: object };
  note: { takes: { booking_id: number; text: string }; gives: object };
};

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

/** The number and the key of the learner's link. */
export type Booked = { booking_id: number; key: string };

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
