/*
 * Publishes the catalogue; the hub page lists this script before its screen.
 */
import { catalogue } from '@/games/hub/catalogue';

window.KORVA_LANGUAGE_GAMES = catalogue;
