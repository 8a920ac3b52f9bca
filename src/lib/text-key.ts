/** Every dotted key of the texts. `npm start` and `npm run check` write the list. */
export type { TextKey } from '../../.data/types/text-key.ts';
