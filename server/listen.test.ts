import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { get, type IncomingMessage, request } from 'node:http';
import { expect, onTestFinished, test } from 'vitest';
import WebSocket from 'ws';
import { decodeFrame, encodeFrame } from '#protocol/frame';
import { MsgType } from '#protocol/MsgType';
import { Database } from './core/database.ts';
import { listen } from './listen.ts';
import { temporaryFile } from './testFiles.ts';

async function start(port = 0, folder = `${import.meta.dirname}/core`) {
  const server = await listen({
    port,
    staticDirs: [folder],
    origins: ['https://ours.example'],
    log: () => {},
  });
  onTestFinished(server.close);
  return server.url;
}

test('files are served, but none from outside their folder', async () => {
  const url = await start();
  expect((await fetch(`${url}/feature.ts`)).status).toBe(200);
  for (const path of ['/..%2frooms.ts', '/%2e%2e/features.ts', '/%00', '/%zz', '/']) {
    expect((await fetch(url + path)).ok).toBe(false);
  }
});

test('a file that is named by its content lasts, and comes as it was compressed beforehand', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'dist-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  mkdirSync(join(folder, 'code'));
  for (const name of ['config.js', 'code/game-1.js']) writeFileSync(join(folder, name), 'plain');
  writeFileSync(join(folder, 'code/game-1.js.br'), brotliCompressSync('beforehand'));
  const url = await start(0, folder);
  async function ask(name: string, encodings: string) {
    const response = await fetch(`${url}/${name}`, { headers: { 'Accept-Encoding': encodings } });
    return {
      text: await response.text(),
      lasts: response.headers.get('Cache-Control')?.includes('immutable'),
    };
  }
  expect(await ask('code/game-1.js', 'gzip, br')).toEqual({ text: 'beforehand', lasts: true });
  expect(await ask('code/game-1.js', 'gzip')).toEqual({ text: 'plain', lasts: true });
  expect(await ask('config.js', 'gzip, br')).toEqual({ text: 'plain', lasts: false });
});

test('the list names the socket, which outlives rubbish', async () => {
  const url = await start();
  const { data } = await (await fetch(`${url}/list/get_server?id=2`)).json();
  const socket = new WebSocket(data.url);
  await once(socket, 'open');
  socket.send('text');
  socket.send(Uint8Array.of(1));
  socket.send(encodeFrame(MsgType.Heartbeat, new Uint8Array()));
  const [bytes] = await once(socket, 'message');
  expect(decodeFrame(bytes).code).toBe(MsgType.Heartbeat);
});

test.each([
  [{ origin: 'http://localhost:8080' }, true],
  [{ origin: 'https://ours.example' }, true],
  [{ host: 'ours.example' }, true],
  [{ origin: 'https://theirs.example' }, false],
  [{ origin: 'http://localhost.theirs.example' }, false],
  [{ origin: 'null' }, false],
  [{ host: 'theirs.example:3000' }, false],
])('a page that sends %j may use the services and the socket: %s', async (headers, isWelcome) => {
  const url = await start();
  const response = await new Promise<IncomingMessage>((done) =>
    get(`${url}/list/get_regions`, { headers }, done)
  );
  const socket = new WebSocket(`${url}/line`, { headers });
  const opened = await once(socket, 'open').then(() => true, () => false);
  expect([response.statusCode, opened]).toEqual([isWelcome ? 200 : 403, isWelcome]);
});

test.each([
  [{}, 200],
  [{ host: 'ours.example' }, 403],
  [{ 'x-forwarded-proto': 'https' }, 403],
])('only this computer may use what no page needs: %j gets %d', async (headers, status) => {
  const url = await start();
  for (const asked of ['GET /pay/orders', 'GET /analytics/reports', 'POST /pay/notify', 'POST /clock/move']) {
    const [method, path] = asked.split(' ');
    const response = await new Promise<IncomingMessage>((done) =>
      request(url + path, { method, headers }, done).end()
    );
    expect([asked, response.statusCode]).toEqual([asked, status]);
  }
});

test.each([[{}, 'ws:'], [{ 'x-forwarded-proto': 'https' }, 'wss:']])(
  'a page that comes with %j gets a socket that it may open: %s',
  async (headers, protocol) => {
    const { data } = await (await fetch(`${await start()}/list/get_server?id=2`, { headers })).json();
    expect(new URL(data.url)).toMatchObject({ protocol, pathname: '/line' });
  },
);

test('a database in use is reported, and stays as it is', () => {
  const file = temporaryFile();
  const first = new Database(file, () => {});
  expect(() => new Database(file, () => {})).toThrow(expect.objectContaining({ isTaken: true }));
  first.setFact('still', 'here');
  first.close();
  const second = new Database(file, () => {});
  expect(second.fact('still', 'gone')).toBe('here');
  second.close();
});

test('a port in use is reported', async () => {
  const { port } = new URL(await start());
  await expect(start(Number(port))).rejects.toMatchObject({ code: 'EADDRINUSE' });
});
