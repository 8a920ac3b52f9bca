/*
 * Calls `startPlacement` once, when the page loads this script.
 */
import { startPlacement } from '@/levels/placement/screen';

startPlacement();
