/** A call takes only so many arguments. */
const slice = 0x8000;

export function toBase64(file: ArrayBuffer): string {
  const bytes = new Uint8Array(file);
  let text = '';
  for (let from = 0; from < bytes.length; from += slice)
    text += String.fromCharCode(...bytes.subarray(from, from + slice));
  return btoa(text);
}
