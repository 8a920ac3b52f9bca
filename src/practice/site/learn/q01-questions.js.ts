import { grammarRows } from '@/practice/at-build/bank';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default `window.Q01Questions=${JSON.stringify(grammarRows())};`;
