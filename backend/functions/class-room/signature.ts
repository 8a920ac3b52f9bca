import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

export type Role = 'learner' | 'teacher';
/** Who may be in which room, as long as its door is open. */
export type Entry = { lesson: number; role: Role; userId: string };

/** Entries don't outlast the server: whoever was in a room enters again. */
const secret = randomBytes(32);

const sign = (text: string) => createHmac('sha256', secret).update(text).digest();

/** A signature for one person and one room. */
export function signEntry(entry: Entry): string {
  const text = Buffer.from(JSON.stringify(entry)).toString('base64url');
  return `${text}.${sign(text).toString('base64url')}`;
}

/** What a signature stands for, if it is ours. */
export function readEntry(userSig: string): Entry | undefined {
  const [text = '', signature = ''] = userSig.split('.');
  const [given, expected] = [Buffer.from(signature, 'base64url'), sign(text)];
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(text, 'base64url').toString()) as Entry;
}
