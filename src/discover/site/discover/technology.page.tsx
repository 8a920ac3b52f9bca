import { technology } from '@/discover/content/topics/technology';
import { TopicPage } from '@/discover/topic-page';

export default () => <TopicPage name="technology" picture="hero-bg" of={technology} />;
