import type { Row } from '../../topic';
import type { Words } from '../../words';
import { articles } from '../articles';
import { type ArticleTitle, headings } from '../articles/titles';
import type { NoticeTitle } from '../notices';

/** The line of an article in a list. What it doesn't say for itself comes from the article. */
export function toRead(title: ArticleTitle, line: Words, own: Partial<Row> = {}): Row {
  const { icon, tag, date } = headings[title]!;
  const length = articles[title]!.paras.join('').length;
  return { emoji: icon, tag, title, line, opens: title, date, length, ...own };
}

/** The line of something that is only announced, under its own title. */
export const toNotice = <K extends 'competition' | 'scholarship'>(
  kind: K,
  title: NoticeTitle<K>,
  own: Omit<Row, 'kind' | 'title' | 'opens'>,
): Row => ({ kind, title, opens: title, ...own });
