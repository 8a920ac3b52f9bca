import type { ComponentChildren } from 'preact';

type Props = {
  /** A class by which the chips of one choice are known. */
  kind?: string;
  on: boolean;
  onClick(): void;
  children: ComponentChildren;
  [data: `data-${string}`]: string;
};

/** One of a row of choices. */
export const Chip = ({ kind = '', on, ...rest }: Props) => (
  <button type="button" class={`${kind} tab${on ? ' active' : ''}`.trim()} aria-pressed={on} {...rest} />
);
