/*
 * Renders the culture topic page from its content, with a picture.
 */
import { culture } from '@/discover/content/topics/culture';
import { TopicPage } from '@/discover/topic-page';

export default () => <TopicPage name="culture" picture="rec-3gorges" of={culture} />;
