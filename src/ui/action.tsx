import type { ComponentChildren } from 'preact';

export type ActionProps = {
  id?: string;
  class?: string;
  href?: string;
  disabled?: boolean;
  'aria-label'?: string;
  onClick?(event: Event): void;
  children?: ComponentChildren;
  [data: `data-${string}`]: string;
};

/** A link where it leads to an address, a button where it does something here. */
export function Action({ href, disabled, ...rest }: ActionProps) {
  return href === undefined ? (
    <button type="button" disabled={disabled} {...rest} />
  ) : (
    <a href={href} {...rest} />
  );
}
