/*
 * Draws the filled icon at 180 and lists its source in reads.
 */
import { icon, source } from '@/frame/build/icon';

export const reads = [source];
export default icon(180, { filled: true });
