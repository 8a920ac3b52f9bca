import { listed } from '@/discover/at-build/lists';
import { articles } from '@/discover/content/articles';

/** Each article by itself: nobody waits for the others. */
export default listed(articles);
