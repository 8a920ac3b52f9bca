/** Tells a text from what it was before, without keeping either. */
export function sumOf(text: string): string {
  let sum = text.length;
  for (let i = 0; i < text.length; i++) sum = (Math.imul(sum, 31) + text.charCodeAt(i)) | 0;
  return String(sum);
}
