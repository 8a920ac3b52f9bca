/** Chinese with its pinyin and its meaning. `audio` is the path of its recording, where there is one. */
export type Parts = { zh: string; pinyin: string; meaning: string; audio?: string };

/** Explanations of the base read "Chinese (pinyin) meaning". Any other text is all meaning. */
export function partsOf(text: string): Parts {
  const [, zh = '', pinyin = '', meaning = ''] =
    text.match(/^(\S*\p{Script=Han}\S*) \(([^)]*)\) (?:: )?(.*)$/su) ?? [];
  return zh ? { zh, pinyin, meaning } : { zh: '', pinyin: '', meaning: text };
}
