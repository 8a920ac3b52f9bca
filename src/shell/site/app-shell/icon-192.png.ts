/*
 * Awaits the icon of size 192 and exports it as the default.
 */
import { icon } from '@/frame/at-build/icon';

export default await icon(192);
