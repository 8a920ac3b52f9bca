/** The address can ask for one way to answer: `?asr=manual`, `?asr=webspeech`. */
export const asksFor = (way: 'manual' | 'webspeech'): boolean =>
  new URLSearchParams(location.search).get('asr') === way;
