/** Small pieces of the test's views. */
import { hasChinese } from '@/lib/text';
import { T, type TestText } from './texts';

/** A text whose important parts stand between `<b>` and `</b>`. */
export const Told = ({ text, ...values }: { text: TestText; [value: string]: unknown }) => (
  <>
    {T(text, values)
      .split(/<\/?b>/)
      .map((part, i) => (i % 2 ? <b key={i}>{part}</b> : part))}
  </>
);

/** Chinese stands in its own face. */
export const Words = ({ of }: { of: string }) =>
  hasChinese(of) ? (
    <span class="hanzi" lang="zh-CN">
      {of}
    </span>
  ) : (
    <span>{of}</span>
  );
