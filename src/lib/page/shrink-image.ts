/** The size at which a picture is sent: never larger than it is. */
export function fit(width: number, height: number, longestEdge: number): { width: number; height: number } {
  const scale = Math.min(1, longestEdge / Math.max(width, height || 1));
  const side = (length: number) => Math.max(1, Math.round(length * scale));
  return { width: side(width), height: side(height) };
}

export const fitCanvas = (width: number, height: number, edge: number): HTMLCanvasElement =>
  Object.assign(document.createElement('canvas'), fit(width, height, edge));

export const jpeg = (canvas: HTMLCanvasElement, source: CanvasImageSource) => {
  canvas.getContext('2d')!.drawImage(source, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 0.82);
};

/** Makes a picture small before it leaves the device. One that can't be read becomes an empty text. */
export async function shrinkImage(url: string, edge: number): Promise<string> {
  try {
    const image = new Image();
    image.src = url;
    await image.decode();
    const canvas = fitCanvas(image.naturalWidth, image.naturalHeight, edge);
    const surface = canvas.getContext('2d')!;
    // Where a picture is transparent, paper shows through.
    surface.fillStyle = '#ffffff';
    surface.fillRect(0, 0, canvas.width, canvas.height);
    return jpeg(canvas, image);
  } catch {
    return '';
  }
}
