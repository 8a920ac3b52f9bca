/** Addresses that pages already link to and that nobody serves yet. The list only shrinks. */
export const toCome: readonly string[] = [
  'discover/cities.html',
  'discover/events.html',
  'learn/exam-result.html',
  'pages/discover.html',
  'profile/roles.html',
];
