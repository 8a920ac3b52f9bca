/*
 * Calls `startPath` once, when the page loads this script.
 */
import { startPath } from '@/levels/path/screen';

startPath();
