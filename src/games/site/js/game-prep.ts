import { gamePrep } from '@/games/prep/game-prep';

window.KorvaGamePrep = gamePrep();
