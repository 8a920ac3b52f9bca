import chinese from 'chinese:discover.sch';
import { entriesOf } from '../opportunity/entries';
import { scholarship } from '../opportunity/kinds';

export const scholarships = entriesOf(scholarship, 'discover.sch', chinese, [
  { emoji: '🏛️', bg: 'linear-gradient(150deg, #c9c6fb, #ffe9df)' },
]);
