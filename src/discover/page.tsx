/**
 * The frame of every Discover page. A page is four things:
 * - its markup, `site/discover/<page>.page.tsx`: a `<DiscoverPage>` with sections, or a `<TopicPage>` over one file of
 *   `content/topics/`;
 * - its texts, `texts/<page>.json`, the languages side by side and lists without numbers. The build finds the keys that
 *   stand in markup and scripts; `texts` names the branches whose keys are made up;
 * - its script, `site/js/discover/<page>.ts`, if something moves. It draws at once and on every `korva:locale-changed`, and
 *   asks `tt(key, Chinese)`. `title.ts` reads which entry the address names, `favourite-button.ts` lets readers keep it;
 * - its pictures, by name: `<Picture of="jingzhou">` from `pictures.tsx`, `<Emoji of="🏮">`, `banner={{ picture: 'campus' }}`.
 * What stays Chinese in every language carries `lang="zh-CN"`.
 */
import type { ComponentChildren } from 'preact';
import { Page, type PageProps } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { Banner, type BannerProps } from './banner';

type DiscoverPageProps = Pick<PageProps, 'title' | 'css' | 'scripts' | 'texts' | 'head' | 'rail'> & {
  /** What search engines show of the page. */
  description?: TextKey;
  /** The title of the page without the name of the app, for scripts. */
  pageTitle?: TextKey;
  banner?: BannerProps;
  /** In place of a banner. */
  hero?: ComponentChildren;
  /** Whether newcomers are asked for their language. */
  languageCard?: boolean;
  /** The way back; to the hub unless given, `null` for none. */
  back?: { href: string; text: TextKey } | null;
  /** The script that starts the texts, after all others. */
  start?: `/js/discover/${string}.js`;
  /** A script that has to run after even that. */
  last?: `/js/discover/${string}.js`;
  class?: string;
  children: ComponentChildren;
};

const hub = { href: '../pages/discover.html', text: 'discover.discoverShared.backDiscover' } as const;

export const DiscoverPage = ({
  description,
  pageTitle,
  banner,
  hero,
  languageCard = true,
  back = hub,
  css = [],
  scripts = [],
  start = '/js/discover/boot.js',
  last,
  head,
  class: name = '',
  children,
  ...page
}: DiscoverPageProps) => (
  <Page
    {...page}
    lang="zh-CN"
    class={`accent-indigo ${name}`.trim()}
    css={['/css/discover.css', ...css]}
    // The common scripts take the name of the measuring one back.
    scripts={[
      '/js/i18n.js',
      ...(languageCard ? (['/js/locale-tour.js'] as const) : []),
      '/js/usage-track.js',
      'common',
      ...scripts,
      start,
      ...(last ? [last] : []),
    ]}
    head={
      <>
        {description && <meta name="description" data-i18n-content={description} />}
        {pageTitle && <meta name="page-title" data-i18n-content={pageTitle} />}
        {head}
      </>
    }
  >
    <main>
      {banner && <Banner {...banner} />}
      {hero}
      <div class="discover-panel">
        {back && <a class="banner-back back-link" href={back.href} data-i18n={back.text} />}
        {children}
      </div>
    </main>
  </Page>
);
