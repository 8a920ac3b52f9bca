import { placementBank } from '@/levels/placement/at-build/bank';
import { baseFiles } from '@/syllabus/base';

export { placementTest as guessesAt } from '@/levels/placement/at-build/asked';

export const reads = baseFiles;
export default placementBank();
