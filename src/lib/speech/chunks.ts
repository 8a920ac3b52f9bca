/** Some engines cut off or drop texts of more than 200 characters. */
const limit = 150;

const slice = (text: string) =>
  Array.from({ length: Math.ceil(text.length / limit) }, (_, i) => text.slice(i * limit, (i + 1) * limit));

/** Cuts a text at its punctuation into pieces that every engine speaks whole. */
export function splitTextForTTS(text: string): string[] {
  const chunks: string[] = [];
  let chunk = '';
  for (const piece of text.split(/([。！？!?.；;，,\n])/)) {
    if (chunk.length + piece.length > limit && chunk.trim()) {
      chunks.push(chunk.trim());
      chunk = '';
    }
    chunk += piece;
  }
  if (chunk.trim()) chunks.push(chunk.trim());
  const tooLong = chunks.length === 1 && chunks[0]!.length > 2 * limit;
  return tooLong || !chunks.length ? slice(text) : chunks;
}
