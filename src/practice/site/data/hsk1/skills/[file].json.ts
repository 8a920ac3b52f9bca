import { skillFiles } from '@/practice/skills/at-build/files';
import { listFiles } from '@/syllabus/at-build/lexicon';

export const reads = listFiles;
export default skillFiles();
