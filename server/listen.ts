/** Puts the game server, its list service and the client's files on one port of the loopback address. */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { isLocal, Origins } from './core/origins.ts';
import { StaticFiles } from './core/staticFiles.ts';
import { createGameServer, type GameServer, type GameServerOptions, socketPath } from './game.ts';

export interface ListenOptions extends GameServerOptions {
  /** The port to listen on; 0 takes a free one. */
  port: number;
  staticDirs?: readonly string[];
  /** Where else than on localhost a client's page may lie, such as "https://example.com". */
  origins?: readonly string[];
}

export interface Listening {
  url: string;
  game: GameServer;
  close(): Promise<void>;
}

const largestRequest = 64 * 1024;

/** What a page asks for. The other services move the clock, pay orders and list what players did. */
const forPages = /^\/(list|analytics\/v1)\//;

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
    else log('Ignored a text message on the socket');
  });
  socket.on('close', () => connection.close());
  socket.on('error', (error) => log(`Dropped a connection: ${error.message}`));
}

/** Fails with the code "EADDRINUSE" when the port is taken. */
export async function listen(options: ListenOptions): Promise<Listening> {
  const { port, staticDirs = [], log = console.log } = options;
  const files = new StaticFiles(staticDirs);
  const origins = new Origins(options.origins ?? []);
  const web = createServer().listen(port, '127.0.0.1');
  await once(web, 'listening');

  let game: GameServer;
  try {
    game = createGameServer({ seed: Date.now(), ...options });
  } catch (error) {
    web.close();
    throw error;
  }

  function admits({ headers }: IncomingMessage): boolean {
    const refused = origins.refusedOrigin(headers);
    if (refused !== undefined)
      log(`Refused a page at ${refused}: if it is yours, start with it in ORIGINS.`);
    return refused === undefined;
  }

  async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = 'GET', headers } = request;
    const { host, origin } = headers;
    // A browser's https page may only open a secure socket, which ends at the web server before this one.
    const scheme = headers['x-forwarded-proto'] === 'https' ? 'https' : 'http';
    const url = new URL(`${scheme}://${host}${request.url}`);
    if (!game.serves(method, url.pathname))
      return files.serve(decodeURIComponent(url.pathname), request, response);
    if (!admits(request) || !(forPages.test(url.pathname) || isLocal(headers)))
      return void response.writeHead(403).end();
    const { status, body } = game.http(method, url.href, await bodyOf(request));
    if (origin) response.setHeader('Access-Control-Allow-Origin', origin);
    response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8', Vary: 'Origin' }).end(
      body,
    );
  }

  web.on('request', (request, response) => {
    respond(request, response).catch((error: unknown) => {
      log(`Refused an HTTP request: ${String(error)}`);
      response.writeHead(400).end();
    });
  });
  const sockets = new WebSocketServer({
    server: web,
    path: socketPath,
    maxPayload: largestRequest,
    verifyClient: ({ req }: { req: IncomingMessage }) => admits(req),
  });
  sockets.on('connection', (socket) => carry(socket, game, log));
  const ticker = setInterval(() => {
    try {
      game.tick();
    } catch (error) {
      log(`The clock's work failed: ${String(error)}`);
    }
  }, 1000);

  const address = web.address();
  return {
    url: `http://localhost:${typeof address === 'object' ? address?.port : port}`,
    game,
    async close() {
      clearInterval(ticker);
      for (const socket of sockets.clients) socket.terminate();
      sockets.close();
      game.close();
      web.close().closeAllConnections();
      await once(web, 'close');
    },
  };
}
