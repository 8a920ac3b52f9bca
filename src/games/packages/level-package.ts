/** What games know of a level beside the official lists. */
export type LevelPackageRecord = {
  words: PublishedWordRecord[];
  characters: PublishedCharacterRecord[];
  sentences: PublishedSentenceRecord[];
  grammar_points: PublishedGrammarPointRecord[];
  /** Words with all those after them whose meaning would do for them as well: "爱 喜欢". */
  alike: string[];
};

export type PublishedWordRecord = {
  word_id: string;
  /** As it stands in a text. */
  hanzi: string;
  pinyin: string;
  translations: { fr?: string; en?: string };
  /** The path of a recording from the root of the site; empty where the device speaks. */
  audio_url: string;
};

export type PublishedCharacterRecord = { hanzi: string; pinyin: string[] };

export type PublishedSentenceRecord = {
  sentence_id: string;
  /** 1 to 6, or 79. */
  hsk_level: number;
  chinese: string;
  pinyin: string;
  translations: { fr?: string; en?: string };
  audio_url: string;
  grammar_ids: string[];
};

export type PublishedGrammarPointRecord = { grammar_id: string; name: string };

/** How the address of its package calls a level. */
export const packageName = (level: string): string => (level === '1' ? '1-pilot' : level);

/** Where a level's package stands, from the root of the site. */
export const packagePath = (level: string): string =>
  `data/published/hsk${packageName(level)}-published.json`;
