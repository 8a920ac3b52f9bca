/*
 * Fills the article page for the title in the address. A title with a heading has its text
 * fetched, while another shows the `unwritten` article without a request. `open` changes `article`
 * and `failed`, and `draw` shows whatever they hold, also after a change of language.
 */
import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { fetchJSON } from '@/syllabus/load';
import type { Article } from '../content/article';
import { type ArticleTitle, headings, titles } from '../content/articles/titles';
import { favouriteButton } from '../favourite-button';
import { titleFrom } from '../title';
import { write } from '../write';
import { fileOf } from './file';
import { unwritten } from './unwritten';
import { Awaited, Body, Unreachable } from './view';

/** Shows the article that the address names. `usual` is the one for an address without a title. */
export function articleScreen(usual: ArticleTitle): void {
  const title = titleFrom(location.search, usual);
  // The title comes from the address, and a plain lookup of `constructor` would find an inherited
  // member.
  const heading = Object.hasOwn(headings, title) ? headings[title] : undefined;
  const entry = { kind: 'article' as const, title, icon: heading?.icon ?? unwritten().emoji };
  let article: Article | undefined;
  let failed = false;

  function draw(): void {
    // `shown` is missing only while a heading waits for its text or the fetch has failed, so
    // `heading!` below holds.
    const shown = heading ? article : unwritten();
    write(byId('articleTag'), shown?.tag ?? heading!.tag);
    write(byId('articleSource'), shown?.source ?? '');
    const body = shown ? <Body of={shown} /> : failed ? <Unreachable onRetry={open} /> : <Awaited />;
    render(body, byId('article'));
  }

  async function open(): Promise<void> {
    // Cleared before drawing, so that a retry shows the waiting state instead of the old failure.
    failed = false;
    draw();
    try {
      article = await fetchJSON<Article>(fileOf(title));
      // Changed in place: `favouriteButton` has been given this same object by then.
      entry.icon = article.emoji;
    } catch {
      failed = true;
    }
    draw();
  }

  write(document.querySelector('title')!, `${title} — KorvaNest 发现中国`);
  write(byId('articleTitle'), title);
  if (Object.hasOwn(titles.agriculture, title)) {
    const back = document.querySelector<HTMLAnchorElement>('.banner-back')!;
    write(back, '← 返回农业技术库').href = 'agriculture.html';
  }
  favouriteButton(entry, 'discover.articleDetail');
  document.addEventListener('korva:locale-changed', draw);
  // `open` draws before it fetches, so both branches show something at once.
  if (heading) open();
  else draw();
}
