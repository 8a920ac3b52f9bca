/** Draws the pictures of questions from the installed symbols. */
import sharp from 'sharp';
import { drawing } from '../../../build/pictures.ts';
import { type PictureName, pictures } from '../pictures.ts';

/** Symbols that the set lacks, on a field of 32 by 32. */
const drawn: Record<string, string> = {
  table:
    '<path fill="#8b5240" d="M8 17h2.4v8H8zM21.6 17H24v8h-2.4z"/><path fill="#a56953" d="M3 17h3.4v12.5H3zM25.6 17H29v12.5h-3.4z"/><path fill="#d9a07a" d="M7.5 7h17l6 7.5h-29z"/><path fill="#b5775a" d="M1.5 14.5h29v3.2h-29z"/>',
  cup: '<path fill="none" stroke="#0d9488" stroke-width="2.6" d="M22 12h3.5a3 3 0 0 1 3 3v2.5a4 4 0 0 1-4 4H22"/><path fill="#14b8a6" d="M5 8h18v14a5 5 0 0 1-5 5h-8a5 5 0 0 1-5-5z"/><path fill="#5eead4" d="M5 8h18v2.5H5z"/>',
  'glass-of-water':
    '<path fill="#dbeafe" d="M6 3h20l-2.2 26H8.2z"/><path fill="#60a5fa" d="M6.6 10h18.8L23.9 28H8.1z"/><path fill="#93c5fd" d="M6.6 10h18.8l-.15 1.8H6.75z"/>',
  bun: '<path fill="#e7dccb" d="M3 24c0 3 6 4 13 4s13-1 13-4z"/><path fill="#fff8ea" stroke="#e0d0b5" d="M16 6C8 8 3 15 3 21c0 4 5 5.5 13 5.5S29 25 29 21C29 15 24 8 16 6z"/><path fill="none" stroke="#d9c5a3" stroke-linecap="round" stroke-width="1.4" d="M16 7c-1 4-4 7-7 8M16 7c-.5 4-1.5 7-2.5 10M16 7c.5 4 1.5 7 3 9.5M16 7c1.5 4 4 6 7 7"/>',
};

/** A clock that shows a time like "8:30": the hour hand, the short one, goes on with the minutes. */
function clock(time: string): string {
  const [hours, minutes] = time.split(':').map(Number) as [number, number];
  const line = (degrees: number, from: number, to: number, look: string) =>
    `<path ${look} stroke-linecap="round" transform="rotate(${degrees} 16 16)" d="M16 ${16 - from}V${16 - to}"/>`;
  const marks = Array.from({ length: 12 }, (_, hour) =>
    line(hour * 30, hour % 3 ? 11.6 : 10.4, 12.2, `stroke="#64748b" stroke-width="${hour % 3 ? 0.9 : 1.4}"`),
  );
  return `<circle cx="16" cy="16" r="14.4" fill="#fff" stroke="#334155" stroke-width="2.2"/>${marks.join('')}${line(
    hours * 30 + minutes / 2,
    0,
    5.8,
    'stroke="#0f172a" stroke-width="2.4"',
  )}${line(minutes * 6, 0, 9.8, 'stroke="#0f172a" stroke-width="1.4"')}<circle cx="16" cy="16" r="1.5" fill="#0f172a"/>`;
}

const width = 480;
const height = 360;
/** Side of each symbol, by how many stand in the picture. */
const sides = [0, 264, 196, 144];

function markup(symbols: readonly string[]): string {
  const side = sides[symbols.length]!;
  const gap = (width - side * symbols.length) / (symbols.length + 1);
  const parts = symbols.map((name, i) => {
    const body = /^\d+:\d\d$/.test(name)
      ? clock(name)
      : (drawn[name] ?? drawing(`fluent-emoji-flat/${name}`).body);
    const x = gap + i * (side + gap);
    // Symbols bring ids of their own, and two of them may use the same.
    const own = body.replace(/(id="|url\(#|href="#)/g, `$1s${i}`);
    return `<svg x="${x}" y="${(height - side) / 2}" width="${side}" height="${side}" viewBox="0 0 32 32">${own}</svg>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#f4f9f8"/>${parts.join('')}</svg>`;
}

/** A JPEG file. */
export function drawPicture(name: PictureName): Promise<Uint8Array> {
  const [, ...symbols] = pictures[name];
  return sharp(Buffer.from(markup(symbols)))
    .jpeg({ quality: 82 })
    .toBuffer();
}

/** Every picture by its name. */
export async function drawPictures(): Promise<Record<string, Uint8Array>> {
  const names = Object.keys(pictures) as PictureName[];
  return Object.fromEntries(
    await Promise.all(names.map(async (name) => [name, await drawPicture(name)] as const)),
  );
}
