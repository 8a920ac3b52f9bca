export type ProgressProps = { done: number; of: number; label?: string };

/** How much is done. Without a label it is a picture of the numbers beside it. */
export function Progress({ done, of, label }: ProgressProps) {
  return (
    <div
      class="progress"
      {...(label
        ? { role: 'progressbar', 'aria-label': label, 'aria-valuenow': done, 'aria-valuemax': of }
        : { 'aria-hidden': true })}
    >
      <span style={{ width: `${of && (100 * done) / of}%` }} />
    </div>
  );
}
