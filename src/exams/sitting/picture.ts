/*
 * Builds a figure whose image loads as it is and is then replaced by an enlarged copy made on a
 * canvas. The figure is returned at once and changes by itself later.
 */
import { settings } from '@/lib/settings';
import { say } from './texts';

/** The picture of a writing question, from the hosting origin, sharper than it came. */
export function picture(paperKey: string, number: number): HTMLElement {
  const box = document.createElement('figure');
  box.className = 'exam-picture';
  const image = new Image();
  // Reading pixels of an image from another origin throws unless it was loaded with CORS.
  image.crossOrigin = 'anonymous';
  image.alt = say('picAlt');
  image.onload = () => {
    // Setting the source below fires load again; with the handler still in place each copy would
    // be enhanced anew without end.
    image.onload = null;
    try {
      image.src = enhance(image);
    } catch (error) {
      console.warn('图片增强失败，使用原图:', (error as Error).message);
    }
  };
  image.onerror = () => {
    const text = document.createElement('p');
    text.textContent = say('picLoading');
    box.replaceChildren(text);
  };
  // For hsk4_41001 and number 1 the file is 41001_pic1.jpeg.
  const name = paperKey.replace(/^hsk4_/, '').replace(/^hsk/, '');
  image.src = `${settings.hostingOrigin}/images/hsk4/${name}_pic${number}.jpeg`;
  box.append(image);
  return box;
}

/** Twice as large, with more contrast. */
function enhance(image: HTMLImageElement): string {
  const canvas = document.createElement('canvas');
  canvas.width = image.naturalWidth * 2;
  canvas.height = image.naturalHeight * 2;
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, 0, 0, canvas.width, canvas.height);
  const pixels = context.getImageData(0, 0, canvas.width, canvas.height);
  // The pixel list rounds and clamps by itself.
  pixels.data.forEach((value, i) => {
    // Every fourth byte is opacity and stays. The rest move away from 128: 200 becomes 214, and 20
    // would be -1.6 and becomes 0.
    if (i % 4 !== 3) pixels.data[i] = (value - 128) * 1.2 + 128;
  });
  context.putImageData(pixels, 0, 0);
  return canvas.toDataURL('image/jpeg', 0.95);
}
