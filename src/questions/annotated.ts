/** Chinese with its pinyin, in the one form that papers keep: `苹果 (píngguǒ)`. */
export function annotate(chinese: string, pinyin: string): string {
  return `${chinese} (${pinyin})`;
}

export function splitAnnotated(text: string): { chinese: string; pinyin: string } {
  const [, chinese, pinyin] = text.match(/^(.*[^\s]) \(([^()]+)\)$/s) ?? [];
  return chinese && pinyin ? { chinese, pinyin } : { chinese: text, pinyin: '' };
}
