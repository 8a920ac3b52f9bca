/** Why something didn't work. */
export const Problem = ({ children }: { children: string }) => (
  <p class="note note-wrong" role="alert">
    {children}
  </p>
);
