/*
 * Publishes the preparation screen, which the rain's path script mounts into if present.
 */
import { gamePrep } from '@/games/prep/screen';

window.KorvaGamePrep = gamePrep();
