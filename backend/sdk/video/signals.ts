/** What the video SDK and the server say to each other over a socket, as JSON. */

export const roomPath = '/live/room';

/** The server sends it every few seconds and gets it back, so that each side notices when the line is dead. */
type Here = { type: 'here' };
/** From one person to the other, about the connection of that number. */
export type Signal = { type: 'signal'; pair: number; signal: unknown };

export type Enter = { type: 'enter'; userId: string; userSig: string; roomId: number };

export type FromClient =
  | Enter
  | Signal
  | Here
  /** The connection of that number has broken. */
  | { type: 'again'; pair: number }
  | { type: 'exit' };

export type FromServer =
  | { type: 'entered' }
  /** Both are there and connect to each other; one of them begins. */
  | { type: 'meet'; pair: number; userId: string; begins: boolean }
  | Signal
  | Here
  /** The other one has gone. */
  | { type: 'left' }
  | { type: 'out'; reason: 'replaced' | 'closed' | 'unknown' };
