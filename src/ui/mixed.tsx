import { byLanguage } from '@/lib/mixed-languages';

/** A text of the reader's language about Chinese. Its Chinese says so, for screen readers and for the shape of its signs. */
export const Mixed = ({ text, class: name }: { text: string; class?: string }) => (
  <>
    {byLanguage(text).map((part, place) =>
      place % 2 ? (
        <span key={place} class={name} lang="zh-CN">
          {part}
        </span>
      ) : (
        part
      ),
    )}
  </>
);
