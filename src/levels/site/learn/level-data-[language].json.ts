import { soundVillages } from '@/levels/map/at-build/village';

/** What the questions say to readers of French and of English, by village and type, in the order of the bank. */
const villages = soundVillages();
export default {
  fr: Object.fromEntries(villages.map(({ v, french }) => [v, french])),
  en: Object.fromEntries(villages.map(({ v, english }) => [v, english])),
};
