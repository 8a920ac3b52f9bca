/*
 * Holds the background music as scores, one Piece for each loop. The texts become notes while the
 * module loads, through melody, broken and held, so a misspelt note or a melody bar of the wrong
 * length throws on import, before anything is played. play.ts then goes through pieces, places the
 * notes of every part in one buffer and adds room, softening and loudness. Each score call is
 * given the eighths in a bar once more; that number must equal the piece's perBar, or the part
 * drifts away from the others.
 */
import { broken, held, melody, type Note } from './score';
import { bass, bowl, feltPiano, flute, kalimba, type Sound, silk, strings } from './sounds';

/**
 * The level weighs a part against the others of its piece only: the finished mix is brought to one
 * loudness, so doubling all levels changes nothing. The parts also draw in turn on one row of
 * chance numbers, for timing, weight and sound. Putting a new part before others therefore shifts
 * their small irregularities, while one at the end leaves them as they were.
 */
type Part = { sound: Sound; level: number; notes: Note[] };
/**
 * An eighth lasts seconds / bars / perBar. For gotWhat that is 39.8 / 16 / 8, about 0.311 seconds,
 * so its first E5, one eighth in, is due at 0.311 and sounds 18 to 42 milliseconds later, as
 * play.ts delays every note a little.
 */
export type Piece = {
  /**
   * The exact length of the loop, and with it the tempo: a larger number stretches the score
   * instead of adding silence. 39.8 seconds make 1,755,180 samples, and what rings beyond them is
   * added at the beginning.
   */
  seconds: number;
  /**
   * Must agree with the bars written in every part, which nothing checks. Missing bars leave a
   * part silent towards the end. Surplus ones sound over the beginning: a 17th bar in gotWhat
   * would start at eighth 128, which is 39.8 seconds and thus the start again.
   */
  bars: number;
  /** Eighths in a bar. */
  perBar: number;
  /** Seconds that the room rings, and how much of it is heard. */
  room: [seconds: number, share: number];
  /** Seconds of silence around which it begins and ends: some players pause for a moment there. */
  breath?: number;
  /**
   * In a melody a dash lengthens the note before it, even across a bar line: the first D5 of the
   * flute in motherEarth lasts six eighths and two more in the next bar, 3.125 seconds in all. In
   * broken chords a tone rings to the end of its bar. With `. . 0+1 . . 2 . 1` over E4 G4 A4, E4
   * and G4 enter at eighth 2 for six eighths, A4 at 5 for three and G4 at 7 for one. A place the
   * chord does not have is passed over without an error.
   */
  parts: Part[];
};

/** Two notes ask, the next ones answer. C major without its half steps. */
const gotWhat: Piece = {
  seconds: 39.8,
  bars: 16,
  perBar: 8,
  room: [1.7, 0.5],
  parts: [
    {
      sound: silk,
      level: 1,
      notes: melody(
        `. E5 . G5 - - . . | . E5 . A5 - - G5 - | . A4 C5 D5 - C5 A4 - | D5 - - - - . . . |
         . E5 . G5 - - . . | . A5 . C6 - - A5 - | G5 - E5 D5 - E5 - - | D5 - C5 - - . . . |
         . A4 C5 D5 - - . . | . D5 E5 G5 - - . . | . G5 . E5 - D5 E5 - | C5 - - - A4 - - - |
         . A4 C5 - D5 - E5 - | G5 - - - E5 - - - | D5 - C5 A4 - C5 D5 - | D5 - - - - . . . |`,
        8,
      ),
    },
    {
      sound: feltPiano,
      level: 0.34,
      notes: broken(
        `E4 G4 A4 | E4 G4 C5 | E4 A4 C5 | D4 G4 C5 | E4 G4 A4 | E4 G4 C5 | E4 A4 C5 | D4 G4 C5 |
         D4 A4 C5 | D4 G4 B4 | D4 G4 B4 | E4 G4 C5 | E4 A4 C5 | E4 G4 C5 | D4 A4 C5 | D4 G4 C5 |`,
        '. . 0+1 . . 2 . 1',
        8,
      ),
    },
    {
      sound: bass,
      level: 0.62,
      notes: broken(
        `C3 G2 | A2 E3 | F2 C3 | G2 D3 | C3 G2 | A2 E3 | F2 C3 | G2 D3 |
         D3 A2 | G2 D3 | E3 B2 | A2 E3 | F2 C3 | E3 G2 | D3 A2 | G2 D3 |`,
        '0 . . . . 1 . .',
        8,
      ),
    },
  ],
};

/** A waltz for a bear that has found honey. F major. */
const honeyBear: Piece = {
  seconds: 50,
  bars: 24,
  perBar: 6,
  room: [1.5, 0.45],
  parts: [
    {
      sound: kalimba,
      level: 0.95,
      notes: melody(
        `A4 - C5 - D5 - | C5 - - - A4 - | D5 - F5 - D5 - | C5 - - - - - |
         A4 - G4 - F4 - | G4 - A4 - C5 - | G4 - - - - - | . . . . . . |
         A4 - C5 - D5 - | C5 - - - F5 - | D5 - F5 - G5 - | F5 - - - C5 - |
         D5 - C5 - A4 - | G4 - A4 - G4 - | F4 - - - - - | . . . . C5 - |
         D5 - - - F5 - | C5 - - - A4 - | D5 - C5 - D5 - | F5 - - - C5 - |
         D5 - C5 - A4 - | C5 - - - A4 - | G4 - A4 - D5 - | C5 - - - - . |`,
        6,
      ),
    },
    {
      sound: silk,
      level: 0.3,
      notes: broken(
        `A3 C4 F4 | A3 C4 F4 | Bb3 D4 F4 | A3 C4 F4 | A3 D4 F4 | Bb3 D4 G4 | G3 C4 E4 | Bb3 C4 E4 |
         A3 C4 F4 | A3 C4 F4 | Bb3 D4 F4 | A3 C4 F4 | Bb3 D4 G4 | Bb3 C4 E4 | A3 C4 F4 | A3 C4 F4 |
         A3 D4 F4 | A3 C4 E4 | Bb3 D4 F4 | A3 C4 F4 | Bb3 D4 G4 | A3 C4 F4 | Bb3 D4 F4 | Bb3 C4 E4 |`,
        '. . 0+1 . 1+2 .',
        6,
      ),
    },
    {
      sound: bass,
      level: 0.6,
      notes: broken(
        `F2 | C3 | Bb2 | F2 | D3 | G2 | C3 | C3 | F2 | A2 | Bb2 | A2 | G2 | C3 | F2 | C3 |
         D3 | A2 | Bb2 | F2 | G2 | A2 | Bb2 | C3 |`,
        '0 . . . . .',
        6,
      ),
    },
  ],
};

/** Morning over the rice fields: strings that breathe, a flute far away, a bowl now and then. D major. */
const motherEarth: Piece = {
  seconds: 50,
  bars: 8,
  perBar: 16,
  room: [3.2, 0.8],
  breath: 1.2,
  parts: [
    {
      sound: strings,
      level: 0.15,
      notes: held(
        `D3 A3 E4 F#4 | B2 F#3 D4 E4 | G2 D3 B3 F#4 | A2 E3 B3 D4 |
         F#2 A3 D4 E4 | E2 B3 D4 F#4 | G2 D3 A3 B3 | A2 E3 A3 D4 |`,
        16,
      ),
    },
    {
      sound: flute,
      level: 0.24,
      notes: melody(
        `. . . . A4 - - - B4 - D5 - - - - - | - - B4 - A4 - - - F#4 - - - - - . . |
         . . . . . . . . . . . . . . . . | . . . . E4 - F#4 - A4 - - - - - - - |
         . . . . D5 - - - E5 - D5 - B4 - - - | - - - - A4 - B4 - F#4 - - - - - . . |
         . . . . . . D4 - E4 - F#4 - A4 - - - | - - - - E4 - - - - - - - . . . . |`,
        16,
      ),
    },
    {
      sound: bowl,
      level: 0.13,
      notes: broken(
        'A4 D5 | F#4 B4 | D5 A5 | B4 E5 | A4 D5 | B4 F#5 | D5 A5 | A4 E5 |',
        '. . . 0 . . . . . . . 1 . . . .',
        16,
      ),
    },
    {
      sound: silk,
      level: 0.2,
      notes: broken(
        `D4 A4 E5 | B3 F#4 D5 | B3 D4 A4 | E4 A4 B4 | D4 A4 E5 | B3 F#4 D5 | B3 D4 A4 | E4 A4 B4 |`,
        '. . 0 . . . 1 . . . . . 2 . 1 .',
        16,
      ),
    },
  ],
};

/** A piano in a meadow. G major, a chord a bar, a melody of five notes. */
const meadow: Piece = {
  seconds: 50,
  bars: 16,
  perBar: 8,
  room: [2.3, 0.6],
  parts: [
    {
      sound: feltPiano,
      level: 1,
      notes: melody(
        `B4 - - - D5 - B4 - | A4 - - - G4 - - - | E4 - G4 - A4 - - - | A4 - - - - - - . |
         B4 - - - D5 - E5 - | D5 - - - B4 - - - | A4 - G4 - E4 - G4 - | A4 - - - - - - . |
         . . G4 - B4 - E5 - | D5 - - - - - B4 - | . . E4 - G4 - B4 - | A4 - - - G4 - - - |
         E5 - D5 - B4 - A4 - | B4 - - - G4 - - - | A4 - G4 - E4 - D4 - | E4 - - - - - - . |`,
        8,
      ),
    },
    {
      sound: feltPiano,
      level: 0.5,
      notes: broken(
        `G2 D3 B3 F#4 | E2 B2 G3 D4 | C3 G3 B3 D4 | D3 A3 D4 E4 |
         B2 G3 B3 D4 | C3 G3 B3 D4 | A2 E3 G3 C4 | D3 G3 A3 D4 |
         E2 B2 G3 D4 | B2 F#3 A3 D4 | C3 G3 B3 E4 | B2 G3 B3 D4 |
         A2 E3 G3 C4 | E2 B2 G3 D4 | C3 G3 B3 D4 | D3 G3 A3 C4 |`,
        '0 1 2 3 . 2 1 .',
        8,
      ),
    },
    {
      sound: strings,
      level: 0.045,
      notes: held(
        `D4 F#4 | D4 G4 | D4 G4 | D4 A4 | D4 G4 | E4 G4 | E4 G4 | D4 A4 |
         D4 G4 | D4 F#4 | E4 G4 | D4 G4 | E4 G4 | D4 G4 | E4 G4 | D4 A4 |`,
        8,
      ),
    },
  ],
};

/** Five beats a bar, so that nobody counts: voices come and go like people in a teahouse. A minor. */
const outOfTime: Piece = {
  seconds: 50,
  bars: 12,
  perBar: 10,
  room: [2.6, 0.65],
  parts: [
    {
      sound: silk,
      level: 0.5,
      notes: broken(
        `A3 E4 G4 C5 E5 | A3 C4 F4 C5 E5 | G3 E4 G4 C5 D5 | G3 D4 G4 A4 D5 |
         A3 E4 G4 C5 E5 | A3 C4 F4 C5 E5 | A3 D4 F4 C5 E5 | G3 D4 G4 B4 E5 |
         A3 C4 F4 A4 C5 | G3 D4 G4 A4 D5 | A3 E4 G4 C5 E5 | G3 E4 G4 B4 D5 |`,
        '0 2 3 1 4 . 3 1 2 .',
        10,
      ),
    },
    {
      sound: feltPiano,
      level: 0.85,
      notes: melody(
        `. . . . . . . . . . | . . . . E4 - G4 - A4 - | C5 - - - - - A4 - G4 - | D4 - - - - - - . . . |
         . . . . E4 - G4 - C5 - | D5 - - - C5 - A4 - - - | . . C5 - D5 - E5 - - - | D5 - - - B4 - - - - - |
         C5 - A4 - G4 - - - E4 - | D4 - - - G4 - - - - - | E4 - - - - - - . . . | . . . . . . . . . . |`,
        10,
      ),
    },
    {
      sound: bass,
      level: 0.6,
      notes: broken('A2 | F2 | C3 | G2 | A2 | F2 | D3 | E2 | F2 | G2 | A2 | E2 |', '0 . . . . . . . . .', 10),
    },
    {
      sound: bowl,
      level: 0.1,
      notes: melody(
        `E5 - - - - - - - - - | . . . . . . . . . . | . . . . . . . . . . | . . . . . . A5 - - - |
         . . . . . . . . . . | . . . . . . . . . . | . . . . . . . . . . | . . . . . . E5 - - - |
         . . . . . . . . . . | . . . . . . . . . . | . . . . . . C5 - - - | G5 - - - D5 - - - - - |`,
        10,
      ),
    },
  ],
};

/**
 * The keys become the names of the MP3 files, so a renamed key writes a new file and leaves the
 * old one in the folder. Each piece starts its own row of chance numbers from the same seed;
 * adding, removing or reordering entries does not alter how the others sound.
 */
export const pieces: Record<string, Piece> = {
  '01-gotwhat': gotWhat,
  '02-honeybear-happytune': honeyBear,
  '03-motherearthsamples': motherEarth,
  '04-pianomeadowtheme': meadow,
  '05-outoftimestems': outOfTime,
};
