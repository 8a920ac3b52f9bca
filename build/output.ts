import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

export type Put = (address: string, content: string | Uint8Array) => boolean;

/** Writes files of the site into a folder, and tells whether they are new. What stands there already stays. */
export function createOutput(out: string): Put {
  const hashes = new Map<string, string>();
  return (address, content) => {
    const file = join(out, address);
    const hash = createHash('sha1').update(content).digest('hex');
    if (hashes.get(address) === hash && existsSync(file)) return false;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, content);
    hashes.set(address, hash);
    return true;
  };
}
