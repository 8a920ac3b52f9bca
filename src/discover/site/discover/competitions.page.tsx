/*
 * Renders the competitions topic page from its content, with an emoji banner.
 */
import { competitions } from '@/discover/content/topics/competitions';
import { TopicPage } from '@/discover/topic-page';

export default () => <TopicPage name="competitions" emoji="🚀" of={competitions} />;
