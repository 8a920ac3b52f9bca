import { drillFiles } from '@/practice/at-build/drill-files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default drillFiles();
