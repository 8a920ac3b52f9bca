import type { ComponentChildren } from 'preact';
import type { TextKey } from '@/lib/text-key';
import type { BannerProps } from './banner';
import type { TopicName } from './content/topics/neighbours';
import { DiscoverPage } from './page';
import { type Topic, TopicSections } from './topic';

type TopicPageProps = Pick<BannerProps, 'picture' | 'emoji'> & {
  name: TopicName;
  of: Topic;
  band?: ComponentChildren;
};

/** A topic whose page is nothing but its content. */
export function TopicPage({ name, of, band, ...banner }: TopicPageProps) {
  const text = (part: string) => `discover.${name}Page.${part}` as TextKey;
  return (
    <DiscoverPage
      title={`discover.${name}.docTitle` as TextKey}
      pageTitle={text('pageTitle')}
      description={text('pageDescription')}
      banner={{ title: text('bannerTitle'), sub: text('bannerSub'), ...banner }}
    >
      <TopicSections of={of} band={band} />
    </DiscoverPage>
  );
}
