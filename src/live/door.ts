const minute = 60_000;

/** What a lesson and its room tell of the door; `status` of the room is "live" while the teacher is there. */
export type DoorLesson = { slot_at: string; status?: string };
export type DoorRoom = { duration_min?: number | null; status?: string };

export type Door =
  | { state: 'none' | 'closed' }
  /** Opens in so many minutes. */
  | { state: 'early'; minutes: number }
  | { state: 'open'; live: boolean };

/** When a room opens and closes by itself. */
export function hoursOfRoom(slotAt: string, room?: DoorRoom) {
  const start = Date.parse(slotAt);
  return { opens: start - 20 * minute, closes: start + ((Number(room?.duration_min) || 60) + 10) * minute };
}

/** Whether one can enter the room of a lesson: the way in on the learner's screens, and the law at the door. */
export function door(lesson: DoorLesson, room: DoorRoom | undefined, now: number): Door {
  if (lesson.status === 'cancelled' || lesson.status === 'missed') return { state: 'none' };
  const { opens, closes } = hoursOfRoom(lesson.slot_at, room);
  const live = room?.status === 'live';
  if (now < opens) return { state: 'early', minutes: Math.round((opens - now) / minute) };
  if (now > closes && !live) return { state: 'closed' };
  return { state: 'open', live };
}
