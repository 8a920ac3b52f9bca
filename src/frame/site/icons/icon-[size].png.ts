import { icon, source } from '@/frame/build/icon';

export const reads = [source];
export default { 192: icon(192), 512: icon(512), filled: icon(512, { filled: true }) };
