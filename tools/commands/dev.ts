/** Like `start`, and after every change builds again and reloads the open pages. */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { watch } from 'node:fs';
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { buildClient } from '../client.ts';
import { buildContent } from '../content/build.ts';
import { clientFolder } from '../folders.ts';

const pages = new Set<ServerResponse>();
const news = createServer((_request, page) => {
  page.writeHead(200, { 'Content-Type': 'text/event-stream', 'Access-Control-Allow-Origin': '*' })
    .flushHeaders();
  pages.add(page.on('close', () => pages.delete(page)));
}).listen(0, '127.0.0.1');
await once(news, 'listening');
const reloader = `new EventSource('http://127.0.0.1:${
  (news.address() as AddressInfo).port
}').onmessage = () => location.reload();`;

let server: ChildProcess | undefined;
let serverIsStale = true;

async function restartServer(): Promise<void> {
  if (server?.exitCode === null && server.kill()) await once(server, 'exit');
  server = fork('tools/launch.js', ['serve']);
  await Promise.race([once(server, 'message'), once(server, 'exit')]);
}

async function refresh(): Promise<void> {
  await Promise.all([
    buildContent(),
    buildClient(clientFolder, { sourcemap: true, banner: { js: reloader } }),
  ]);
  if (serverIsStale) {
    serverIsStale = false;
    await restartServer();
  }
  for (const page of pages) page.write('data: changed\n\n');
}

let queue = Promise.resolve();
let settling: NodeJS.Timeout | undefined;

function refreshSoon(): void {
  clearTimeout(settling);
  settling = setTimeout(
    () => queue = queue.then(refresh).catch((error: Error) => console.error(error.message)),
    80,
  );
}

for (const folder of ['client', 'content', 'protocol', 'rules', 'server']) {
  watch(folder, { recursive: true }, () => {
    serverIsStale ||= folder !== 'client';
    refreshSoon();
  });
}
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));
process.on('exit', () => server?.kill());
refreshSoon();
