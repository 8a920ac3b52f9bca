/** 65 seconds read 1:05. */
export const shortClock = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** 65 seconds read 01:05. */
export const clock = (seconds: number): string => shortClock(seconds).padStart(5, '0');
