import { icon, source } from '@/frame/at-build/icon';

export const reads = [source];
export default {
  192: await icon(192),
  512: await icon(512),
  filled: await icon(512, { filled: true }),
};
