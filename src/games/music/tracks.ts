/**
 * Describes the background tracks and builds their records: the address comes from the id, the
 * size from the length.
 */
export type BgmTrackRecord = {
  id: string;
  title: string;
  artist: string;
  /** From the root of the site. */
  url: string;
  license: string;
  loopSec: number;
  kb: number;
};

declare global {
  interface Window {
    KORVA_BGM_TRACKS?: BgmTrackRecord[];
  }
}

/**
 * For the usual 50 seconds, kb is 50 * 8000 / 1024 = 390.6, rounded to 391.
 */
const track = (id: string, title: string, loopSec = 50): BgmTrackRecord => ({
  id,
  title,
  artist: 'KorvaNest',
  url: `audio/bgm/${id}.mp3`,
  license: 'CC0 1.0',
  loopSec,
  // At 64 kbit/s.
  kb: Math.round((loopSec * 8000) / 1024),
});

/** Composed in `src/games/at-build/music`. */
export const tracks: BgmTrackRecord[] = [
  track('01-gotwhat', 'Got What?', 39.8),
  track('02-honeybear-happytune', 'Honey Bear - Happy Tune'),
  track('03-motherearthsamples', 'Mother Earth Samples'),
  track('04-pianomeadowtheme', 'piano meadow theme'),
  track('05-outoftimestems', 'Out of Time (stems)'),
];
