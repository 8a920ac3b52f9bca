/*
 * Shows every topic in allTopics as a card under an emoji banner. The links are used unchanged,
 * since this page lies in the same folder as the topic pages.
 */
import { allTopics } from '@/discover/content/topics/neighbours';
import { DiscoverPage } from '@/discover/page';
import { TopicCards } from '@/discover/topic';

export default () => (
  <DiscoverPage
    title="discover.topic.docTitle"
    pageTitle="discover.discoverTopic.pageTitle"
    description="discover.discoverTopic.pageDescription"
    banner={{
      title: 'discover.discoverTopic.bannerTitle',
      sub: 'discover.discoverTopic.bannerSub',
      emoji: '📚',
    }}
    back={{ href: '../pages/discover.html', text: 'discover.discoverTopic.back' }}
  >
    <TopicCards of={allTopics} />
  </DiscoverPage>
);
