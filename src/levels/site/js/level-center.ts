/*
 * Calls `startCentre` once, when the page loads this script.
 */
import { startCentre } from '@/levels/centre/screen';

startCentre();
