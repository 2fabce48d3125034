/** Puts the game server, its list service and the client's files on one port of the loopback address. */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { StaticFiles } from './core/staticFiles.ts';
import { createGameServer, type GameServer, type GameServerOptions, linePath } from './game.ts';

export interface ListenOptions extends GameServerOptions {
  /** 0 takes a free one. */
  port: number;
  staticDirs?: readonly string[];
}

export interface Listening {
  url: string;
  game: GameServer;
  close(): Promise<void>;
}

const largestRequest = 64 * 1024;

async function bodyOf(request: IncomingMessage): Promise<string> {
  let body = '';
  for await (const chunk of request.setEncoding('utf8')) {
    body += chunk;
    if (body.length > largestRequest) throw new RangeError('the body is too long');
  }
  return body;
}

function carry(socket: WebSocket, game: GameServer, log: (line: string) => void): void {
  const connection = game.connect((frame) => socket.send(frame), () => socket.close());
  socket.on('message', (data, isBinary) => {
    if (isBinary && data instanceof Uint8Array) connection.receive(data);
    else log('Ignored a text message on the line');
  });
  socket.on('close', () => connection.close());
  socket.on('error', (error) => log(`Dropped a connection: ${error.message}`));
}

/** Fails with the code "EADDRINUSE" when the port is taken. */
export async function listen({ port, staticDirs = [], ...options }: ListenOptions): Promise<Listening> {
  const { log = console.log } = options;
  const files = new StaticFiles(staticDirs);
  const web = createServer().listen(port, '127.0.0.1');
  await once(web, 'listening');

  let game: GameServer;
  try {
    game = createGameServer({ seed: Date.now(), ...options });
  } catch (error) {
    web.close();
    throw error;
  }

  async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const url = new URL(`http://${request.headers.host}${request.url}`);
    if (!/^\/(list|pay|analytics)\//.test(url.pathname))
      return files.serve(decodeURIComponent(url.pathname), request, response);
    const { status, body } = game.http(request.method ?? 'GET', url.href, await bodyOf(request));
    // A built client may be hosted elsewhere and still use this list.
    response.writeHead(status, {
      'Content-Type': 'application/json; charset=utf-8',
      'Access-Control-Allow-Origin': '*',
    })
      .end(body);
  }

  web.on('request', (request, response) => {
    respond(request, response).catch((error: unknown) => {
      log(`Refused an HTTP request: ${String(error)}`);
      response.writeHead(400).end();
    });
  });
  const line = new WebSocketServer({ server: web, path: linePath, maxPayload: largestRequest });
  line.on('connection', (socket) => carry(socket, game, log));
  const ticker = setInterval(() => {
    try {
      game.tick();
    } catch (error) {
      log(`The daily reset failed: ${String(error)}`);
    }
  }, 1000);

  const address = web.address();
  return {
    url: `http://localhost:${typeof address === 'object' ? address?.port : port}`,
    game,
    async close() {
      clearInterval(ticker);
      for (const socket of line.clients) socket.terminate();
      line.close();
      game.close();
      web.close().closeAllConnections();
      await once(web, 'close');
    },
  };
}
