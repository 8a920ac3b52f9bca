const minute = 60_000;
const day = 24 * 60 * minute;
/** China has one time all year. */
const beijing = 8 * 60 * minute;
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

const daysAhead = 14;

export type Hours = {
  /** Weekly, in Beijing time: "Mon 18:00-21:00", or over midnight "Mon 22:00-02:00". */
  hours: string[];
  minutes: number;
  /** Hours before a lesson by which it has to be booked. */
  notice: number;
};
export type Taken = { slot_at: Date | string; minutes: number };

/** Starts of the lessons that can be booked with a teacher now, within the next two weeks. */
export function freeTimes({ hours, minutes, notice }: Hours, taken: Taken[], now: number): number[] {
  const length = minutes * minute;
  const busy = taken.map((lesson) => {
    const start = new Date(lesson.slot_at).getTime();
    return { start, end: start + lesson.minutes * minute };
  });
  const [first, last] = [now + notice * 60 * minute, now + daysAhead * day];
  const today = Math.floor((now + beijing) / day) * day - beijing;

  const starts = new Set<number>();
  // Yesterday's may go on.
  for (let midnight = today - day; midnight <= last; midnight += day) {
    const weekday = weekdays[new Date(midnight + beijing).getUTCDay()];
    for (const { from, to } of hours.map(readHours).filter((span) => span.weekday === weekday))
      for (let start = midnight + from; start + length <= midnight + to; start += length)
        if (start > first && start <= last && !busy.some((b) => start < b.end && b.start < start + length))
          starts.add(start);
  }
  return [...starts].sort((a, b) => a - b);
}

function readHours(text: string) {
  const [weekday, ...times] = text.split(/[ -]/);
  const [from = 0, to = 0] = times.map((time) => {
    const [h, m] = time.split(':').map(Number);
    return (h! * 60 + m!) * minute;
  });
  return { weekday, from, to: to < from ? to + day : to };
}
