import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';

export type SocketRoute = (socket: WebSocket, address: URL) => void;

/** Opens the web sockets of the server, each path with its own route. */
export function sockets(routes: Record<string, SocketRoute>) {
  const server = new WebSocketServer({ noServer: true, maxPayload: 64 * 1024 });
  return {
    upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): void {
      // Whoever goes away in the middle is nobody's fault here.
      stream.on('error', () => stream.destroy());
      const address = readAddress(request.url);
      const route = address && Object.hasOwn(routes, address.pathname) && routes[address.pathname];
      if (!route) return void stream.destroy();
      server.handleUpgrade(request, stream, head, (socket) => {
        socket.on('error', () => socket.terminate());
        route(socket, address);
      });
    },
    close(): void {
      for (const socket of server.clients) socket.terminate();
    },
  };
}

/** Requests can name what is no address at all, such as `//`. */
function readAddress(path = ''): URL | undefined {
  try {
    return new URL(path, 'ws://localhost');
  } catch {
    return undefined;
  }
}
