import { lessonFiles, lessonTexts } from '@/lessons/at-build/files';

export const reads = lessonTexts();
export default lessonFiles();
