/** What learners can choose about themselves. */

export const usualLanguages = [
  { code: 'fr', name: 'Français' },
  { code: 'en', name: 'English' },
  { code: 'zh', name: '中文' },
  { code: 'other', name: undefined },
] as const;

/** The goals are the interests that the level profile knows. */
export const goals = [
  { key: 'daily', icon: '🗣️' },
  { key: 'exam', icon: '📝' },
  { key: 'travel', icon: '🧳' },
  { key: 'work', icon: '🧰' },
  { key: 'business', icon: '💼' },
  { key: 'culture', icon: '🏮' },
  { key: 'food', icon: '🍜' },
  { key: 'agriculture', icon: '🌾' },
] as const;
