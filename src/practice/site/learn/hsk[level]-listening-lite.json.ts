import { listeningFiles } from '@/practice/listening/at-build/files';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default listeningFiles();
