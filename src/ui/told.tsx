import type { HTMLAttributes } from 'preact';
import { tell } from '@/lib/page/tell';

/** News: screen readers say it as soon as it shows, and in one piece. */
export const Told = (props: HTMLAttributes<HTMLDivElement>) => (
  <div role="status">
    <div ref={tell} aria-atomic="true" {...props} />
  </div>
);
