/*
 * Draws the article, the wait for it or the failure to load it; the screen chooses which and keeps
 * the state. `Body` takes the language of the story and of the key points from the second key text
 * alone, so both have to be in one language. Paragraphs serve as their own Preact keys and must
 * differ within an article.
 */
import { AppState, Loading } from '@/ui/app-state';
import type { Article } from '../content/article';
import { Emoji } from '../emoji';
import { TopicCards } from '../topic';
import { tt } from '../tt';
import { languageOf } from '../words';

/** What stands below the head of an article. */
export const Body = ({ of: { emoji, bg, paras, key, rel } }: { of: Article }) => (
  <>
    <div class="stage" style={{ '--stage': bg }}>
      <Emoji of={emoji} size={116} />
    </div>
    <article class="story" lang={languageOf(key[1])}>
      {paras.map((text) => (
        <p key={text}>{text}</p>
      ))}
    </article>
    <aside class="key-points" lang={languageOf(key[1])}>
      <b>{key[0]}</b>
      {key[1]}
    </aside>
    <section>
      <h2>{tt('discover.articleDetail.related', '相关推荐')}</h2>
      <TopicCards of={rel.map(({ href, icon, tag, t }) => ({ href, emoji: icon, tag, title: t }))} />
    </section>
  </>
);

/**
 * Stands from the start of a fetch until it settles, also during a retry.
 */
export const Awaited = () => <Loading>{tt('discover.articleDetail.loading', '正在打开文章…')}</Loading>;

/**
 * The screen passes its `open` as `onRetry`, so a click clears the failure and fetches again.
 */
export const Unreachable = ({ onRetry }: { onRetry(): void }) => (
  <AppState
    failed
    title={tt('discover.articleDetail.failedTitle', '文章没有打开')}
    text={tt('discover.articleDetail.failed', '请看看网络，再试一次。')}
  >
    <button type="button" class="btn btn-secondary" onClick={onRetry}>
      {tt('discover.articleDetail.retry', '再试一次')}
    </button>
  </AppState>
);
