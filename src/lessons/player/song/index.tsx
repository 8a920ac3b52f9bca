import type { Part, SongStep } from '../contract';

export const song: Part<SongStep> = () => ({
  viewChanson: () => null,
  songLines: () => [],
  setLine() {},
  initSong() {},
  songStop() {},
});
