/** A note of a piece; times are in eighths from the beginning. */
export type Note = { at: number; lasts: number; hz: number };

const steps: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** "A4" is 440 Hz, "Bb3" a seventh below it. */
function pitch(name: string): number {
  const [, letter = '', sign, octave] = name.match(/^([A-G])([#b]?)(\d)$/) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  const half = steps[letter]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
  return 440 * 2 ** (Number(octave) - 4 + half / 12);
}

const barsOf = (text: string) =>
  text
    .split('|')
    .map((bar) => bar.trim())
    .filter(Boolean);

/** `A4 - . C5`: a note, held, a rest, another note; an eighth each. `|` parts bars and must stand where they end. */
export function melody(text: string, perBar: number): Note[] {
  const notes: Note[] = [];
  barsOf(text).forEach((bar, i) => {
    const signs = bar.split(/\s+/);
    if (signs.length !== perBar) throw new Error(`bar ${i + 1} has ${signs.length} eighths: ${bar}`);
    signs.forEach((sign, j) => {
      const last = notes.at(-1);
      if (sign === '-') last!.lasts++;
      else if (sign !== '.') notes.push({ at: i * perBar + j, lasts: 1, hz: pitch(sign) });
    });
  });
  return notes;
}

/** One chord a bar, its notes played one by one: `0 . 2 3` takes them by their place, `0+2` two at once. They ring on. */
export function broken(chords: string, pattern: string, perBar: number): Note[] {
  const places = pattern.split(/\s+/);
  return barsOf(chords).flatMap((chord, i) => {
    const tones = chord.split(/\s+/).map(pitch);
    return places.flatMap((place, j) =>
      place === '.'
        ? []
        : place.split('+').flatMap((one) => {
            const hz = tones[Number(one)];
            return hz ? { at: i * perBar + j, lasts: perBar - j, hz } : [];
          }),
    );
  });
}

/** One chord a bar, all notes at once. */
export const held = (chords: string, perBar: number): Note[] =>
  barsOf(chords).flatMap((chord, i) =>
    chord.split(/\s+/).map((name) => ({ at: i * perBar, lasts: perBar, hz: pitch(name) })),
  );
