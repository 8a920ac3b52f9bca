import { drawPictures, file } from '@/games/mini/at-build/pictures';

export const reads = [file];
export default drawPictures();
