/*
 * Renders the scholarships topic page from its content, with a picture.
 */
import { scholarships } from '@/discover/content/topics/scholarships';
import { TopicPage } from '@/discover/topic-page';

export default () => <TopicPage name="scholarships" picture="edu-banner" of={scholarships} />;
