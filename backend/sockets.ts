import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';

export type SocketRoute = (socket: WebSocket, address: URL) => void;

/** Opens the web sockets of the server, each path with its own route. */
export function sockets(routes: Record<string, SocketRoute>) {
  const server = new WebSocketServer({ noServer: true, maxPayload: 64 * 1024 });
  return {
    upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): void {
      const address = new URL(request.url ?? '/', 'ws://localhost');
      const route = Object.hasOwn(routes, address.pathname) ? routes[address.pathname] : undefined;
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
