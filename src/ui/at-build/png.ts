import sharp from 'sharp';

/** A square drawing as a PNG file, `size` wide; a background fills its corners. */
export function png(svg: string, size: number, background?: string): Promise<Uint8Array> {
  const picture = sharp(Buffer.from(svg.replace('<svg', `<svg width="${size}" height="${size}"`)));
  return (background ? picture.flatten({ background }) : picture).png().toBuffer();
}
