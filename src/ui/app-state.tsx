import type { ComponentChildren } from 'preact';

type Props = {
  icon?: string;
  title?: ComponentChildren;
  text?: ComponentChildren;
  failed?: boolean;
  /** What one can do now. */
  children?: ComponentChildren;
};

/** In the place of what isn't there: why, and the way on. */
export const AppState = ({ icon, title, text, failed = false, children }: Props) => (
  <div class={failed ? 'app-state app-state--error' : 'app-state'} role={failed ? 'alert' : 'status'}>
    {icon && (
      <span class="app-state-icon" aria-hidden="true">
        {icon}
      </span>
    )}
    <div class="app-state-copy">
      {title && <h2>{title}</h2>}
      {text && <p>{text}</p>}
    </div>
    {children}
  </div>
);

export const Loading = ({ children }: { children: string }) => (
  <div class="app-state" role="status">
    <span class="spinner" aria-hidden="true" />
    <p>{children}</p>
  </div>
);
