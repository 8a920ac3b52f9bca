import { gameSave, sendWaiting } from '@/games/save/game-save';

const games = gameSave();
window.KorvaGameSave = games;
// The page itself comes first.
setTimeout(() => sendWaiting(games), 3000);
