import { skillFiles } from '@/practice/skills/at-build/files';
import { listFiles } from '@/syllabus/base/lexicon';

export const reads = listFiles;
export default skillFiles();
