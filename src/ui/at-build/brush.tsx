/*
 * Draws pictures as SVG through Preact components and turns them into pixels with sharp. Land,
 * Hanzi and Cloud give pieces of SVG that a caller puts together as one drawing. That drawing goes
 * through raster, which wraps it in an svg root and hands it to sharp; paint goes on from there to
 * a JPEG. Files are read from disk, so this needs Node.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { ComponentChildren } from 'preact';
import { renderToString } from 'preact-render-to-string';
import sharp, { type Sharp } from 'sharp';
import { below, type Point } from '../curves';

/* What drawn pictures have in common: colours, soft ridges, written characters, kites, clouds. */

export const colours = {
  ink: '#0f2a3a',
  deepest: '#0a4f4a',
  deep: '#0f766e',
  teal: '#0d9488',
  mint: '#5cc2b4',
  mist: '#a5ded4',
  pale: '#d3f1eb',
  indigo: '#4f46e5',
  night: '#312e81',
  lilac: '#a5a0f7',
  amber: '#f59e0b',
  rust: '#c2570c',
  sand: '#f6dfae',
  cream: '#fff6e3',
  skin: '#f2c19c',
};

/** Land below a ridge. */
export function Land({ ridge, floor, fill }: { ridge: readonly Point[]; floor: number; fill: string }) {
  // Needs at least one point. As y grows downwards in SVG, the floor is a larger number than the
  // heights of the ridge.
  return <path d={below(ridge, floor)} fill={fill} />;
}

/**
 * ES modules have no require of their own; this one finds the data files of an installed package.
 */
const require = createRequire(import.meta.url);

/** A character in brush strokes, `size` high, with its middle at x, y. */
export function Hanzi({ sign, x, y, size, fill }: HanziProps) {
  // Read anew at each call; a sign without a data file throws.
  const { strokes } = JSON.parse(readFileSync(require.resolve(`hanzi-writer-data/${sign}.json`), 'utf8'));
  // The strokes live in a square of 1024 with y pointing up, from -124 to 900. The transform lifts
  // them by 124, flips and shrinks them: with size 512 and y 300, the scale is 0.5 and the sign
  // reaches from 44 to 556.
  const scale = size / 1024;
  return (
    <g
      transform={`translate(${x - size / 2} ${y + size / 2}) scale(${scale} ${-scale}) translate(0 124)`}
      fill={fill}
    >
      {strokes.map((d: string) => (
        <path key={d} d={d} />
      ))}
    </g>
  );
}

type HanziProps = { sign: string; x: number; y: number; size: number; fill: string };

export function Cloud({
  x,
  y,
  size,
  opacity = 0.8,
}: {
  x: number;
  y: number;
  /**
   * A factor, not a width: at 1 the flat base is 134 long, at 2 it is 268. It starts at x, y, and
   * the round ends stick out on both sides.
   */
  size: number;
  opacity?: number;
}) {
  return (
    <path
      transform={`translate(${x} ${y}) scale(${size})`}
      opacity={opacity}
      fill="#fff"
      d="M0 0a14 14 0 0 1 0-28h22a26 26 0 0 1 48-14 20 20 0 0 1 34 14h30a14 14 0 0 1 0 28Z"
    />
  );
}

/**
 * The drawing keeps its own units while the scale multiplies the pixels: 600 by 400 at scale 2
 * gives 1200 by 800 with the same viewBox.
 */
export function raster(width: number, height: number, drawing: ComponentChildren, scale = 1): Sharp {
  const svg = renderToString(
    <svg
      xmlns="http://www.w3.org/2000/svg"
      width={width * scale}
      height={height * scale}
      viewBox={`0 0 ${width} ${height}`}
    >
      {drawing}
    </svg>,
  );
  return sharp(Buffer.from(svg));
}

/** Draws a picture and packs it, small and sharp. */
export const paint = (...picture: Parameters<typeof raster>): Promise<Buffer> =>
  raster(...picture)
    .flatten({ background: '#fff' })
    .jpeg({ quality: 78, mozjpeg: true, chromaSubsampling: '4:4:4' })
    .toBuffer();
