import { hex } from '@/lib/hex';

/** SHA-256 of a text, in hex digits. Outside a secure context the browser offers none. */
export async function sha256(text: string): Promise<string | undefined> {
  if (!globalThis.crypto?.subtle) return undefined;
  return hex(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)));
}
