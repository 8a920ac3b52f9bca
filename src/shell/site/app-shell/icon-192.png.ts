import { icon, source } from '@/frame/at-build/icon';

export const reads = [source];
export default await icon(192);
