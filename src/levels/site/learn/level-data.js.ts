/*
 * Writes the script that sets `window.LEVEL_DATA` with the banks of the villages below 10; a
 * script of its own adds village 10 afterwards.
 */
import { levelData } from '@/levels/map/at-build/level-data';
import { soundVillages } from '@/levels/map/at-build/village';

export { levelMap as guessesAt } from '@/levels/map/at-build/asked';

const first = soundVillages().filter(({ v }) => v < 10);
const bank = Object.fromEntries(first.map(({ v, bank }) => [v, bank]));
export default `window.LEVEL_DATA = ${JSON.stringify(levelData(bank))};\n`;
