import type { Audio, Part } from '../contract';

export const audio: Part<Audio> = () => ({
  READ_ITEMS: [],
  audBtn: () => null,
  speak() {},
  playReadingItem(_item, done) {
    done();
  },
  stopAudio() {},
  highlightReadingEl() {},
  guideRate: () => 1,
  canListen: () => false,
});
