/** Plays the background music into MP3 files. Run it again when a piece has changed; it needs `lame`. */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { add, breathe, level, newLoop, rate, room, soften } from './loop';
import { type Piece, pieces } from './pieces';
import { sample } from './sounds';

/** The same chance every time, so that a piece stays as it is until somebody changes it. */
function chance(seed: number): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
}

function play({ seconds, bars, perBar, room: [rings, share], breath = 0.01, parts }: Piece): Float32Array {
  const random = chance(7);
  const eighth = seconds / bars / perBar;
  const loop = newLoop(seconds);
  for (const { sound, level, notes } of parts)
    for (const { at, lasts, hz } of notes) {
      // Nobody plays like a clock, nor every note alike.
      const late = 0.03 + (random() + random() - 1) * 0.012;
      const weight = (at % perBar === 0 ? 1.08 : 0.94) * (0.88 + 0.24 * random());
      add(loop, sample(sound, hz, lasts * eighth, random), at * eighth + late, level * weight);
    }
  return level(breathe(soften(room(loop, rings, share), 55, 7000), breath), -19.5);
}

const folder = 'src/games/site/audio/bgm';
mkdirSync(folder, { recursive: true });
for (const [name, piece] of Object.entries(pieces)) {
  const raw = join(tmpdir(), `${name}.raw`);
  const loop = play(piece);
  writeFileSync(
    raw,
    Int16Array.from(loop, (value) => Math.round(value * 32_767)),
  );
  const form = [
    '-r',
    '--signed',
    '--bitwidth',
    '16',
    '--little-endian',
    '-s',
    String(rate / 1000),
    '-m',
    'm',
  ];
  execFileSync('lame', [
    '--quiet',
    ...form,
    '--cbr',
    '-b',
    '64',
    '-q',
    '0',
    raw,
    join(folder, `${name}.mp3`),
  ]);
}
