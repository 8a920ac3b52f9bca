type Stage = { width: number; height: number };

/** Beside the falling words on a wide stage, below the stage on a phone. */
export const isCompact = ({ width }: Stage): boolean => width < 560;

/** The side of the square to write in. */
export function padSize(stage: Stage): number {
  const { width, height } = stage;
  const part = (share: number) => Math.round(share * height);
  if (isCompact(stage)) return Math.max(108, Math.min(128, width - 150, part(0.22)));
  if (width < 720) return Math.max(148, Math.min(200, width - 56, part(0.34)));
  return Math.max(108, Math.min(156, part(0.26), Math.round(0.28 * width)));
}
