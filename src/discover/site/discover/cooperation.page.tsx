/*
 * Renders the cooperation topic page from its content, under an emoji.
 */
import { cooperation } from '@/discover/content/topics/cooperation';
import { TopicPage } from '@/discover/topic-page';

export default () => <TopicPage name="cooperation" emoji="🚂" of={cooperation} />;
