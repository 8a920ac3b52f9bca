import { levelData } from '@/levels/map/at-build/level-data';
import { soundVillages, villageFiles } from '@/levels/map/at-build/village';

export { levelMap as guessesAt } from '@/levels/map/at-build/asked';

export const reads = villageFiles;

const first = soundVillages().filter(({ v }) => v < 10);
const bank = Object.fromEntries(first.map(({ v, bank }) => [v, bank]));
export default `window.LEVEL_DATA = ${JSON.stringify(levelData(bank))};\n`;
