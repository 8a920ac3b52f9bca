/*
 * Exports the finished lesson files, and the questions of lessons as `guessesAt`.
 */
import { lessonFiles } from '@/lessons/at-build/files';

export { lessons as guessesAt } from '@/lessons/at-build/asked';

export default lessonFiles();
