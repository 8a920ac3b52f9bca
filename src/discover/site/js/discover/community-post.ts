/*
 * Starts the community post page as soon as it runs.
 */
import { startPost } from '@/discover/community/post';

startPost();
