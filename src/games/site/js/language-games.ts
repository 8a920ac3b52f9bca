/*
 * Shows the hub on load, without waiting for a ready callback.
 */
import { showHub } from '@/games/hub/screen';

showHub();
