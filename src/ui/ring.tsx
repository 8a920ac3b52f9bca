import type { ComponentChildren } from 'preact';

type Props = { done: number; of: number; label?: string; size?: number; children: ComponentChildren };

/** A share of the whole around a number or an icon. Without a label it is a picture of what stands beside it. */
export function Ring({ done, of, label, size, children }: Props) {
  return (
    <span
      class="ring"
      style={{ '--score': `${of && (100 * done) / of}%`, '--ring': size && `${size}px` }}
      {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    >
      {children}
    </span>
  );
}
