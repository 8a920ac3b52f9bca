import { rate } from './loop';

/** How a struck or plucked thing rings: each of its partials by frequency, loudness and the time in which it dies away. */
type Partial = [hz: number, level: number, seconds: number];
export type Ringing = {
  partials(hz: number): Partial[];
  /** Seconds until it is at its loudest; a felt hammer is soft. */
  attack: number;
  /** Seconds in which it stops when it is let go; without it, it rings on. */
  damped?: number;
};

const range = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

/** A piano with felt between hammers and strings: dark, and darker the softer it is played. */
export const feltPiano: Ringing = {
  attack: 0.012,
  damped: 0.35,
  partials: (hz) =>
    range(9).flatMap((n): Partial[] => {
      const stiff = n * hz * Math.sqrt(1 + 0.0004 * n * n);
      const level = n ** -1.1 * Math.exp((-(n - 1) * hz) / 900);
      const seconds = (5.5 * (220 / hz) ** 0.45) / (1 + 0.45 * (n - 1));
      // Two strings a note, hardly apart: it blooms, and dies away in two steps.
      return [
        [stiff * 0.99975, level * 0.6, seconds * 0.35],
        [stiff * 1.00025, level * 0.4, seconds],
      ];
    }),
};

/** Silk strings, plucked with the finger at a quarter of their length. */
export const silk: Ringing = {
  attack: 0.004,
  partials: (hz) =>
    range(12).map((n) => [
      n * hz * (1 + 0.00012 * n * n),
      (Math.abs(Math.sin((n * Math.PI) / 4.3)) / n ** 1.35) * Math.exp((-(n - 1) * hz) / 2600),
      (2.6 * (260 / hz) ** 0.5) / (1 + 0.55 * (n - 1)),
    ]),
};

/** Metal tongues on a wooden box. */
export const kalimba: Ringing = {
  attack: 0.005,
  partials: (hz) => [
    [hz, 1, 1.5 * (400 / hz) ** 0.4],
    [hz * 2.002, 0.2, 0.7],
    [hz * 3.01, 0.08, 0.4],
    [hz * 5.42, 0.12, 0.16],
  ],
};

/** A small bronze bowl. */
export const bowl: Ringing = {
  attack: 0.02,
  partials: (hz) => [
    [hz * 0.9994, 0.6, 4.5],
    [hz * 1.0006, 0.6, 5],
    [hz * 2.71, 0.14, 1.8],
    [hz * 5.15, 0.03, 0.7],
  ],
};

/** A round bass that one feels rather than hears. */
export const bass: Ringing = {
  attack: 0.018,
  damped: 0.2,
  partials: (hz) => [
    [hz, 1, 1.6],
    [hz * 2, 0.3, 0.9],
    [hz * 3, 0.08, 0.5],
  ],
};

/** Blown or bowed: it swells and fades as long as it lasts. */
export type Sustained = {
  levels: number[];
  /** Seconds of swelling and of fading. */
  swell: number;
  fade: number;
  /** In cents, and how much of it is air. */
  vibrato: number;
  air: number;
  /** How far its players are apart, in cents; a flute has one. */
  players: number[];
};

export const flute: Sustained = {
  levels: [1, 0.22, 0.1, 0.03],
  swell: 0.18,
  fade: 0.4,
  vibrato: 14,
  air: 0.05,
  players: [0],
};
export const strings: Sustained = {
  levels: [1, 0.4, 0.22, 0.12, 0.06],
  swell: 1.6,
  fade: 2.4,
  vibrato: 5,
  air: 0,
  players: [-9, -4, 0, 5, 8],
};

export type Sound = Ringing | Sustained;

/** One note, from its beginning to where nobody hears it any more. */
export function sample(sound: Sound, hz: number, seconds: number, random: () => number): Float32Array {
  return 'partials' in sound ? ring(sound, hz, seconds) : sustain(sound, hz, seconds, random);
}

function ring({ partials, attack, damped }: Ringing, hz: number, seconds: number): Float32Array {
  const heard = partials(hz).filter(([at, level]) => at < 9000 && level > 0.002);
  const longest = Math.max(...heard.map(([, , time]) => time)) * 1.6;
  const length = Math.ceil(rate * (damped ? Math.min(longest, seconds + damped * 4) : longest));
  const note = new Float32Array(length);
  for (const [at, level, time] of heard) {
    // A resonator that loses a little of itself at every step.
    const kept = Math.exp(-4 / (time * rate));
    const turn = 2 * kept * Math.cos((2 * Math.PI * at) / rate);
    let [before, now] = [0, level * Math.sin((2 * Math.PI * at) / rate)];
    for (let i = 0; i < length; i++) {
      note[i]! += now;
      [before, now] = [now, turn * now - kept * kept * before];
    }
  }
  for (let i = 0; i < length; i++) {
    const t = i / rate;
    if (t < attack) note[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * t) / attack);
    if (damped && t > seconds) note[i]! *= Math.exp((seconds - t) / damped);
  }
  return fadeOut(note);
}

function sustain(sound: Sustained, hz: number, seconds: number, random: () => number): Float32Array {
  const { levels, swell, fade, vibrato, air, players } = sound;
  const note = new Float32Array(Math.ceil(rate * (seconds + fade)));
  for (const cents of players) {
    const start = random() * 2 * Math.PI;
    let phase = start;
    for (let i = 0; i < note.length; i++) {
      const t = i / rate;
      const wave = Math.sin(2 * Math.PI * 4.7 * t + start) * Math.min(1, t / 0.9);
      phase += (2 * Math.PI * hz * 2 ** ((cents + vibrato * wave) / 1200)) / rate;
      for (let n = 0; n < levels.length; n++)
        note[i]! += (levels[n]! / players.length) * Math.sin((n + 1) * phase);
    }
  }
  let breath = 0;
  return note.map((value, i) => {
    const t = i / rate;
    const shape = Math.min(1, t / swell) * Math.min(1, (seconds + fade - t) / fade);
    breath += 0.25 * (random() * 2 - 1 - breath);
    return (value + breath * air) * shape * shape * (3 - 2 * shape);
  });
}

/** Nothing ends with a click. */
function fadeOut(note: Float32Array): Float32Array {
  const tail = Math.min(note.length, Math.round(rate * 0.05));
  for (let i = 0; i < tail; i++) note[note.length - 1 - i]! *= i / tail;
  return note;
}
