/*
 * Starts the article screen with a Chinese headline as its argument.
 */
import { articleScreen } from '@/discover/article/screen';

articleScreen('「十五五」规划纲要正式发布');
