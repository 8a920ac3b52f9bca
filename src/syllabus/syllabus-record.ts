/** The data files that the syllabus screens, the lessons and the games fetch. */

export type SyllabusSourceRecord = { title: string; publisher: string; published: string; effective: string };

/** `n` is the official number, `w` may end in the digit of a homograph, `p` is its pinyin, `pos` its word classes. */
export type SyllabusWordRecord = { n: number; w: string; p: string; pos: string };
export type SyllabusCharRecord = { c: string; n: number };
export type SyllabusGrammarRecord = {
  cat: string;
  name: string;
  /** The structure, or a part of the point. */
  item: string;
  /** The official text. */
  content: string;
  /** Sentences, one a line. */
  examples: string;
};

/** `data/hsk/syllabus.json`. The levels are "1" to "6" and "7-9"; characters to write begin with "1-2". */
export type SyllabusRecord = {
  source: SyllabusSourceRecord;
  vocab: Record<string, SyllabusWordRecord[]>;
  readChars: Record<string, SyllabusCharRecord[]>;
  writeChars: Record<string, SyllabusCharRecord[]>;
  grammar: Record<string, SyllabusGrammarRecord[]>;
};

/** An entry of `data/hanzi/dict.json`, by character. */
export type CharDictRecord = {
  /** What it means in English. */
  def: string;
  py: string;
  rad: string;
  /** An ideographic description sequence, in which ？ is a part that is no character. */
  dec: string;
  ety: {
    type?: 'pictophonetic' | 'simplified' | 'semantic' | 'compound' | 'indic';
    /** How it came about, in English. */
    hint: string;
    /** The parts for the meaning and for the sound. */
    semantic?: string;
    phonetic?: string;
  };
};

/** An entry of `data/hanzi/dict-fr.json`: the meaning and the origin in French. */
export type CharDictFrRecord = { d: string; h: string };

/** What a word means and sentences that use it, by its number in `data/hsk/words/<file>.json`. */
export type WordUseRecord = {
  fr: string;
  en: string;
  /** The path of its recording. */
  audio?: string;
  sentences: { zh: string; py: string; fr: string; en: string }[];
};

/** Each file holds a hundred words and is named after the first. */
export const fileOfWord = (n: number): number => n - ((n - 1) % 100);
