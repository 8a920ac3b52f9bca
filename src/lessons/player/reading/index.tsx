import type { Part, Reading } from '../contract';

export const reading: Part<Reading> = () => ({
  GUIDE: {
    stage: 'phrase',
    phase: 'discover',
    idx: -1,
    hint: 0,
    flip: 'zh',
    slow: false,
    scores: {},
    phrases: [],
    heard: new Set(),
    recs: new Map(),
    recording: false,
  },
  viewTexte: () => null,
  toolbar: () => null,
  journalHtml: () => null,
  clearGuide() {},
  updateGuideBar() {},
  guideMarks: () => [],
});
