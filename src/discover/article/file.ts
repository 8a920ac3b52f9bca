/** Where the text of an article lies, below the site's data. */
export const fileOf = (title: string): string => `discover/${encodeURIComponent(title)}.json`;
