import { placementBank } from '@/levels/placement/at-build/bank';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default placementBank();
