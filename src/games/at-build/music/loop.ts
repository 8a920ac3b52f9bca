/** Sound that goes on at its beginning where it ends. */
export const rate = 44_100;

export const newLoop = (seconds: number) => new Float32Array(Math.round(seconds * rate));

/** What rings beyond the end is heard at the beginning. */
export function add(loop: Float32Array, note: Float32Array, seconds: number, level: number): void {
  let at = Math.round(seconds * rate);
  at = ((at % loop.length) + loop.length) % loop.length;
  for (const value of note) {
    loop[at]! += value * level;
    if (++at === loop.length) at = 0;
  }
}

/** The lengths of the echoes in a wooden room, in samples; they have no common measure. */
const echoes = [1553, 1777, 2083, 2389, 2699, 3061, 3449, 3923];

/** Before the echoes a sound is scattered, or one would hear each of them. */
const scatter = [113, 241, 379, 557];

/** The sound of a room around the loop. It is played twice, so that the room still rings from the end when it begins. */
export function room(loop: Float32Array, seconds: number, share: number): Float32Array {
  const lines = echoes.map((length) => new Float32Array(length));
  const kept = echoes.map((length) => 10 ** ((-3 * length) / (seconds * rate)));
  const dark = new Float32Array(lines.length);
  const scattered = scatter.map((length) => new Float32Array(length));
  const out = new Float32Array(loop.length);
  const delay = Math.round(0.022 * rate);
  for (let i = -loop.length; i < loop.length; i++) {
    const place = (i + loop.length) % loop.length;
    let source = loop[(place - delay + loop.length) % loop.length]!;
    for (const line of scattered) {
      const at = (i + loop.length) % line.length;
      const earlier = line[at]!;
      line[at] = source + 0.6 * earlier;
      source = earlier - 0.6 * line[at]!;
    }
    let sum = 0;
    for (let n = 0; n < lines.length; n++) {
      const heard = lines[n]![(i + loop.length) % echoes[n]!]!;
      // Walls swallow what is bright.
      dark[n]! += 0.38 * (heard - dark[n]!);
      sum += dark[n]!;
    }
    const mixed = (2 / lines.length) * sum;
    let wet = 0;
    for (let n = 0; n < lines.length; n++) {
      lines[n]![(i + loop.length) % echoes[n]!] = source + kept[n]! * (dark[n]! - mixed);
      wet += n % 2 ? dark[n]! : -dark[n]!;
    }
    out[place] = loop[place]! + share * 0.35 * wet;
  }
  return out;
}

/** Takes off what rumbles and what is sharp: voices live between. Also played twice. */
export function soften(loop: Float32Array, low: number, high: number): Float32Array {
  const step = (hz: number) => 1 - Math.exp((-2 * Math.PI * hz) / rate);
  const out = new Float32Array(loop.length);
  let [rumble, once, twice] = [0, 0, 0];
  for (let i = 0; i < 2 * loop.length; i++) {
    const value = loop[i % loop.length]!;
    rumble += step(low) * (value - rumble);
    once += step(high) * (value - rumble - once);
    twice += step(high) * (once - twice);
    out[i % loop.length] = twice;
  }
  return out;
}

/** Lets the loop fade to its end and out of its beginning, without a corner. */
export const breathe = (loop: Float32Array, seconds: number): Float32Array =>
  loop.map((value, i) => {
    const share = Math.min(1, Math.min(i, loop.length - 1 - i) / (seconds * rate));
    return value * (0.5 - 0.5 * Math.cos(Math.PI * share));
  });

/** Sets the loudness, by the mean of its louder moments; peaks are bent, never cut. */
export function level(loop: Float32Array, loudness: number): Float32Array {
  const block = Math.round(0.4 * rate);
  const powers: number[] = [];
  for (let at = 0; at + block <= loop.length; at += block / 4) {
    let sum = 0;
    for (let i = Math.round(at); i < at + block; i++) sum += loop[i]! ** 2;
    powers.push(sum / block);
  }
  const loudest = Math.max(...powers);
  const loud = powers.filter((power) => power > loudest / 100);
  const mean = Math.sqrt(loud.reduce((sum, power) => sum + power, 0) / loud.length);
  const gain = 10 ** (loudness / 20) / mean;
  return loop.map((value) => 0.8 * Math.tanh((value * gain) / 0.8));
}
