/** A card below an article: where it leads, and what it shows. */
export type Related = { href: string; icon: string; tag: string; t: string };

export type Article = {
  tag: string;
  source: string;
  emoji: string;
  bg: string;
  /** What to remember: a lead in bold, and the text after it. */
  key: readonly [lead: string, text: string];
  paras: readonly string[];
  rel: readonly Related[];
};
