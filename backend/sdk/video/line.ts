import { type Enter, type FromClient, type FromServer, roomPath } from './signals';

const longestSilence = 9_000;
/** Firefox hangs up when a page is left, while the page still runs. It must not come back then. */
const shortestWait = 300;
const longestWait = 4_000;

type Options = {
  enter: Enter;
  hear(message: FromServer): void;
  /** The line is dead. It is tried again until somebody closes it. */
  lost(): void;
};
export type Line = { say(message: FromClient): void; close(): void };

/** The line to the server, which enters the room anew whenever it comes back. */
export function openLine({ enter, hear, lost }: Options): Line {
  let socket: WebSocket;
  let [silence, retry, wait] = [0, 0, shortestWait];

  const say = (message: FromClient) => {
    if (socket.readyState === WebSocket.OPEN) socket.send(JSON.stringify(message));
  };

  function open(): void {
    clearTimeout(retry);
    socket = new WebSocket(new URL(roomPath, location.href.replace(/^http/, 'ws')));
    socket.onopen = () => say(enter);
    socket.onclose = drop;
    socket.onmessage = ({ data }) => {
      listen();
      const message: FromServer = JSON.parse(data);
      if (message.type === 'here') return say(message);
      if (message.type === 'entered') wait = shortestWait;
      hear(message);
    };
    listen();
  }

  function listen(): void {
    clearTimeout(silence);
    silence = window.setTimeout(drop, longestSilence);
  }

  function hangUp(): void {
    clearTimeout(silence);
    clearTimeout(retry);
    socket.onclose = socket.onmessage = null;
    socket.close();
  }

  function drop(): void {
    hangUp();
    retry = window.setTimeout(open, wait);
    wait = Math.min(wait * 2, longestWait);
    lost();
  }

  open();
  return { say, close: hangUp };
}
