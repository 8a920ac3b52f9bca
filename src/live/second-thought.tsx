import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';

type Props = {
  texts: Record<'cancel' | 'sure' | 'yes' | 'no', string>;
  /** Whether there is still something to cancel. */
  possible: boolean;
  cancel(): void;
  /** What else can be done with the lesson. */
  children?: ComponentChildren;
};

/** The buttons of a lesson. Cancelling asks once more, in their place. */
export function SecondThought({ texts, possible, cancel, children }: Props) {
  const [asks, setAsks] = useState(false);
  if (asks && possible)
    return (
      <div class="row">
        <span class="small">{texts.sure}</span>
        <button type="button" class="btn btn-secondary btn-small" onClick={cancel}>
          {texts.yes}
        </button>
        <button type="button" class="btn btn-quiet btn-small" onClick={() => setAsks(false)}>
          {texts.no}
        </button>
      </div>
    );
  return (
    <div class="row">
      {children}
      {possible && (
        <button type="button" class="btn btn-quiet btn-small" onClick={() => setAsks(true)}>
          {texts.cancel}
        </button>
      )}
    </div>
  );
}
