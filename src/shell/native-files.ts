import type { NativeFile, NativePlugins } from '@/lib/native';

/** Writes a file on the phone and gives its address there. */
export async function writeFile(
  files: NativePlugins['Files'],
  file: NativeFile,
  content: ArrayBuffer,
): Promise<string> {
  return (await files.write({ ...file, base64: base64Of(new Uint8Array(content)) })).uri;
}

/** A call takes only so many arguments. */
const slice = 0x8000;

function base64Of(bytes: Uint8Array): string {
  let text = '';
  for (let from = 0; from < bytes.length; from += slice)
    text += String.fromCharCode(...bytes.subarray(from, from + slice));
  return btoa(text);
}
