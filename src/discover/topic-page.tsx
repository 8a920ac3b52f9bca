import type { ComponentChildren } from 'preact';
import type { PageProps } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import type { BannerProps } from './banner';
import type { TopicName } from './content/topics/neighbours';
import { DiscoverPage } from './page';
import { type Topic, TopicSections } from './topic';

type TopicPageProps = Pick<BannerProps, 'picture' | 'emoji'> & {
  name: TopicName;
  of: Topic;
  /** Between the articles and what one should know. */
  band?: ComponentChildren;
  /** Between the introduction and the articles. */
  children?: ComponentChildren;
} & Pick<PageProps, 'css' | 'scripts' | 'texts'>;

/** The page of a topic, from its content and its texts, `discover.culturePage`. */
export function TopicPage({ name, of, band, children, css, scripts, texts, ...banner }: TopicPageProps) {
  const text = (part: string) => `discover.${name}Page.${part}` as TextKey;
  return (
    <DiscoverPage
      title={`discover.${name}.docTitle` as TextKey}
      pageTitle={text('pageTitle')}
      description={text('pageDescription')}
      css={css}
      scripts={scripts}
      texts={texts}
      banner={{ title: text('bannerTitle'), sub: text('bannerSub'), ...banner }}
    >
      <TopicSections of={of} band={band}>
        {children}
      </TopicSections>
    </DiscoverPage>
  );
}
