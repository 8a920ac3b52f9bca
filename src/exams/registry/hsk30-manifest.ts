/** How the content of the app stands against the official words, characters and grammar of the new standard. */
export const hsk30Manifest = {
  version: 'v1',
  created: '2026-10-01',
  source: 'word11新版HSK考试大纲（词汇汉字语法）1-9NEWVOCABULARY(1).docx',
  files: { standard: 'hsk30-standard-v1.json' },
  counts: {
    words: 10887,
    characters: 4286,
    characters_recognize: 3087,
    characters_write: 1199,
    grammar: 570,
  },
  coverage: {
    words_in_platform: 9680,
    words_missing_in_platform: 1207,
    words_with_meaning_en: 10887,
    words_with_examples: 5569,
    characters_in_platform: 3087,
    grammar_with_example: 214,
  },
  rule: {
    audio: '中文音频朗读汉字本身，绝不朗读拼音',
    pinyin: '官方拼音权威；pinyin_spaced 为分音节显示版',
  },
};

declare global {
  interface Window {
    HSK30_MANIFEST?: typeof hsk30Manifest;
  }
}
