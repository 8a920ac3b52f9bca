/*
 * Renders the strategy topic page from its content, under an emoji.
 */
import { strategy } from '@/discover/content/topics/strategy';
import { TopicPage } from '@/discover/topic-page';

export default () => <TopicPage name="strategy" emoji="🏛️" of={strategy} />;
