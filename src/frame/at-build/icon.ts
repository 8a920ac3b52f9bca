import { png } from '@/ui/at-build/png';
import { textOf } from '../../../build/reads.ts';

const source = 'src/frame/site/icons/icon.svg';

/** The app's icon as a picture. Phones that cut their own corners need it to fill its square. */
export const icon = (size: number, { filled = false } = {}) =>
  png(textOf(source), size, filled ? '#0d9488' : undefined);
