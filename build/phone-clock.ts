/** Tells from what a browser has recorded how long a page takes on a phone that computes four times as slowly. */

export type Step = {
  name: string;
  pid: number;
  tid: number;
  /** In microseconds, as all times here; `tdur` is the time that was really spent computing. */
  ts: number;
  dur?: number;
  tdur?: number;
  args?: { data?: { documentLoaderURL?: string } };
};

/** When something was asked for, and when it began to arrive. */
export type Request = { sent: number; come: number };

const slowness = 4;

/**
 * Every task counts with the time that it really computed, so that a busy machine changes little. What a page waits for takes
 * its time, and comes the later the later a phone has asked for it.
 */
export function phoneClock(steps: Step[], begin: Step, requests: Request[]) {
  const tasks = steps
    .filter(({ name, pid, tid, ts }) => {
      const isTask = name === 'RunTask' || name === 'ThreadControllerImpl::RunTask';
      return isTask && pid === begin.pid && tid === begin.tid && ts >= begin.ts;
    })
    .sort((one, other) => one.ts - other.ts);
  const arrivals = requests.toSorted((one, other) => one.come - other.come);

  return function at(time: number): number {
    let end = begin.ts;
    let phone = begin.ts;
    /** How much later a phone is at what comes next. */
    let late = 0;
    let arrived = 0;
    const asked = new Map<Request, number>();
    for (const { ts, dur = 0, tdur = 0 } of tasks) {
      if (ts >= time) break;
      for (; arrivals[arrived] && arrivals[arrived]!.come < ts + dur; arrived++) {
        const request = arrivals[arrived]!;
        if (asked.has(request)) late = asked.get(request)! - request.sent;
      }
      phone = Math.max(phone, ts + late);
      for (const request of arrivals) {
        const into = request.sent - ts;
        if (into >= 0 && into < dur) asked.set(request, phone + slowness * into * (tdur / dur));
      }
      phone += slowness * tdur;
      // Meanwhile the machine did something else.
      late -= Math.max(0, dur - tdur);
      end = ts + dur;
    }
    return phone + Math.max(0, time - end) - begin.ts;
  };
}
