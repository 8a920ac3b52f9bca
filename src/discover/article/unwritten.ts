/*
 * Builds an article for titles without a heading, in the same shape as a fetched one, so that
 * `Body` can draw either. The texts are looked up anew at each call, which a redraw after a change
 * of language relies on.
 */
import type { TextBelow } from '@/lib/text-key';
import type { Article } from '../content/article';
import { tt } from '../tt';

/**
 * Callers name only the part below the branch: `emptyTag` stands for
 * `discover.articleDetail.emptyTag`.
 */
const say = (name: TextBelow<'discover.articleDetail'>, chinese: string) =>
  tt(`discover.articleDetail.${name}`, chinese);

/** What stands under a title that nobody has written about yet. */
export const unwritten = (): Article => ({
  tag: say('emptyTag', '内容整理中'),
  source: say('emptySource', 'KorvaNest 编辑部 · 内容陆续上线'),
  emoji: '📌',
  bg: 'linear-gradient(150deg, #e3e9ec, #f6f8f9)',
  key: [
    say('emptyLead', '💡 内容整理中：'),
    say('emptyKey', '本专题正在完善，敬请期待。可先收藏本页，稍后再来查看。'),
  ],
  paras: [
    say('emptyPara', '该专题的详细内容正在整理中，敬请期待。你可以先返回浏览其他资讯，或收藏本页稍后再来。'),
  ],
  rel: [
    { href: 'news.html', icon: '📰', tag: say('newsTag', '资讯'), t: say('toNews', '返回资讯速览') },
    {
      href: '../pages/discover.html',
      icon: '🧭',
      tag: say('hubTag', '发现'),
      t: say('toHub', '返回发现中国'),
    },
  ],
});
