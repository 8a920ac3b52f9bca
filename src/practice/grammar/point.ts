/** A grammar point as the list of a level publishes it. */
export type PointExample = {
  sentence: string;
  pinyin: string;
  fr: string;
  en: string;
  words: { hanzi: string; pinyin: string; pos: string; fr: string; en: string }[];
};

export type PublishedPoint = {
  name: string;
  /** Ends with the short id by which exercises know it: g012. */
  grammar_id: string;
  /** Missing where nobody has written about the point. */
  details?: {
    /** In Chinese; empty for most points. */
    explanation: string;
    explanationFr: string;
    explanationEn: string;
    preview: string;
    examples: PointExample[];
  };
};

/** The short id of a point, by which the exercises are asked for it. */
export const shortId = (grammarId: string): string => grammarId.match(/g\d+/)?.[0] ?? 'g001';
