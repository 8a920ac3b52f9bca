import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

export type Role = 'learner' | 'teacher';
/** Who may be in which room, and until when they may come in. */
export type Entry = { lesson: number; role: Role; userId: string; until: number };

/** Entries don't outlast the server: whoever was in a room enters again. */
const secret = randomBytes(32);

const sign = (text: string) => createHmac('sha256', secret).update(text).digest();

/** A signature for one person and one room. */
export function signEntry(entry: Entry): string {
  const text = Buffer.from(JSON.stringify(entry)).toString('base64url');
  return `${text}.${sign(text).toString('base64url')}`;
}

/** What a signature stands for, while it holds. */
export function readEntry(userSig: string, now = Date.now()): Entry | undefined {
  const [text = '', signature = ''] = userSig.split('.');
  const [given, expected] = [Buffer.from(signature, 'base64url'), sign(text)];
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const entry = JSON.parse(Buffer.from(text, 'base64url').toString()) as Entry;
  return entry.until > now ? entry : undefined;
}
