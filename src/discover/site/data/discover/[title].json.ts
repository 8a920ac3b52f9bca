import { articles } from '@/discover/content/articles';

/** Each article by itself: nobody waits for the others. */
export default articles;
