import { drawPictures, file } from '@/games/mini/at-build/pictures';
import { commonTexts } from '@/syllabus/base';

export const reads = [file, ...commonTexts];
export default drawPictures();
