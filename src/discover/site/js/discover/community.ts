/*
 * Starts the community list as soon as it runs.
 */
import { startCommunity } from '@/discover/community/list';

startCommunity();
