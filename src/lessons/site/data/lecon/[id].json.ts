import { lessonFiles, lessonTexts } from '@/lessons/at-build/files';

export { lessons as guessesAt } from '@/lessons/at-build/asked';

export const reads = lessonTexts();
export default lessonFiles();
