import type { HTMLAttributes } from 'preact';
import { tell } from '@/lib/tell';

/** News: screen readers say it as soon as it shows. */
export const Told = (props: HTMLAttributes<HTMLDivElement>) => (
  <div role="status" aria-atomic="true">
    <div ref={tell} {...props} />
  </div>
);
