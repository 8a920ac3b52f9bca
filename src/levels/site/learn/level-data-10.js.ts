import { soundVillages } from '@/levels/map/at-build/village';

export { levelMap as guessesAt } from '@/levels/map/at-build/asked';

/** The last village, which only the map itself knows. */
const last = soundVillages().find(({ v }) => v === 10);
export default last
  ? `if (window.LEVEL_DATA) window.LEVEL_DATA.BANK[10] = ${JSON.stringify(last.bank)};\n`
  : '';
