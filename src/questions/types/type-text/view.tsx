/*
 * Draws a text area that hands on its whole text at each input; once judged, it counts as chosen,
 * so it shows either right or wrong.
 */
import { asTyped } from '@/ui/as-typed';
import { type ViewProps, verdict } from '../type';

export function Writing({ answer = '', judged, set }: ViewProps<string>) {
  return (
    <textarea
      class={`input uqr-write-area${verdict(judged, !!judged?.isRight, true)}`}
      {...asTyped}
      rows={4}
      value={answer}
      onInput={(event) => set(event.currentTarget.value)}
    />
  );
}
