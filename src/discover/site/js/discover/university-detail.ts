/*
 * Starts the shared article screen with a university's Chinese name.
 */
import { articleScreen } from '@/discover/article/screen';

articleScreen('北京大学');
