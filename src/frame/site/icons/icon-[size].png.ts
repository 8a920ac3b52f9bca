/*
 * Draws the icon at 192 and 512, and at 512 once more filled.
 */
import { icon } from '@/frame/at-build/icon';

export default {
  192: await icon(192),
  512: await icon(512),
  filled: await icon(512, { filled: true }),
};
