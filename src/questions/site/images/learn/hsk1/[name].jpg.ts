import { drawPictures } from '@/questions/build/pictures';

export default await drawPictures();
