import { toBase64 } from '@/lib/base64';
import type { NativeFile, NativePlugins } from '@/lib/page/native';

/** Writes a file on the phone and gives its address there. */
export async function writeFile(
  files: NativePlugins['Files'],
  file: NativeFile,
  content: ArrayBuffer,
): Promise<string> {
  return (await files.write({ ...file, base64: toBase64(content) })).uri;
}
