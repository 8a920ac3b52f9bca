/** A teacher's stamp: one character for something achieved. The text beside it says what. */
export function Seal({ children }: { children: string }) {
  return (
    <span class="seal" lang="zh-CN" aria-hidden="true">
      {children}
    </span>
  );
}
