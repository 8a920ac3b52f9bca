import type { Part, Vocabulary } from '../contract';

export const vocabulary: Part<Vocabulary> = () => ({
  viewLex: () => null,
  bindLexSearch() {},
  openSession() {},
  showTab() {},
  renderWords() {},
  openCard() {},
  drawStrokes() {},
  srsReview() {},
  srsAdd() {},
  srsStatus: () => 'new',
  srsReviewItem() {},
});
