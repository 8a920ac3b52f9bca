/** Addresses that pages already link to and that nobody serves yet. The list only shrinks. */
export const toCome: readonly string[] = [
  'discover/companies.html',
  'discover/competition-detail.html',
  'discover/competitions.html',
  'discover/event-reminder.html',
  'discover/projects.html',
  'discover/scholarships.html',
  'discover/tech-adaptation.html',
];
