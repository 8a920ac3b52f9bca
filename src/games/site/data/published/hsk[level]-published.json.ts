import { levelPackages } from '@/games/at-build/package';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default levelPackages();
