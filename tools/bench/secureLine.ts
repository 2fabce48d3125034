/**
 * A server as players meet it: over TLS and HTTP/2, at the end of a slow line. The browser's own throttling works
 * above the connection, and so can't show what a browser does with a file that is half-way.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { once } from 'node:events';
import { request } from 'node:http';
import { createSecureServer } from 'node:http2';
import { type AddressInfo, connect, createServer, type Server, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

/** A certificate for this run alone. */
function newCertificate(): { key: Buffer; cert: Buffer } {
  const folder = mkdtempSync(join(tmpdir(), 'certificate-'));
  const key = join(folder, 'key');
  const cert = join(folder, 'cert');
  try {
    const options = ['-newkey', 'rsa:2048', '-nodes', '-days', '2', '-subj', '/CN=localhost'];
    execFileSync('openssl', ['req', '-x509', ...options, '-keyout', key, '-out', cert], { stdio: 'ignore' });
    return { key: readFileSync(key), cert: readFileSync(cert) };
  } finally {
    rmSync(folder, { recursive: true });
  }
}

const portOf = (server: Pick<Server, 'address'>) => (server.address() as AddressInfo).port;

/** One direction of the line, which all connections share. */
class Lane {
  private free = 0;

  constructor(private readonly bytesASecond: number, private readonly delay: number) {}

  async carry(from: Socket, to: Socket): Promise<void> {
    let arrived = Promise.resolve();
    try {
      for await (const chunk of from) {
        this.free = Math.max(this.free, performance.now()) + chunk.length / this.bytesASecond * 1000;
        const due = this.free + this.delay;
        arrived = arrived.then(() => sleep(due - performance.now())).then(() => void to.write(chunk));
        await sleep(this.free - performance.now());
      }
    } catch {
      // The other end has gone, as a browser does that closes.
    }
    await arrived;
    to.destroy();
  }
}

export interface SecureLine {
  url: string;
  /** How often each path was asked for. */
  asked: ReadonlyMap<string, number>;
  close(): void;
}

/** Puts the line before the server at `origin`. */
export async function secureLine(
  origin: string,
  { megabits, roundTrip }: { megabits: number; roundTrip: number },
): Promise<SecureLine> {
  const asked = new Map<string, number>();
  const secure = createSecureServer({ ...newCertificate(), allowHTTP1: true }, (incoming, outgoing) => {
    const { method, url = '/', headers } = incoming;
    asked.set(url, (asked.get(url) ?? 0) + 1);
    const own = Object.fromEntries(Object.entries(headers).filter(([name]) => !name.startsWith(':')));
    const passed = { ...own, host: new URL(origin).host, 'x-forwarded-proto': 'https' };
    const onward = request(origin + url, { method, headers: passed }, (answer) => {
      const { connection: _connection, 'transfer-encoding': _encoding, 'keep-alive': _alive, ...kept } =
        answer.headers;
      outgoing.writeHead(answer.statusCode ?? 502, kept);
      answer.pipe(outgoing);
    });
    // The page may leave while its files are still coming.
    for (const end of [onward, incoming, outgoing]) end.on('error', () => onward.destroy());
    incoming.pipe(onward);
  }).listen(0, '127.0.0.1');
  await once(secure, 'listening');

  const down = new Lane(megabits * 1e6 / 8, roundTrip / 2);
  const up = new Lane(1e6, roundTrip / 2);
  const slow = createServer((browser) => {
    const server = connect(portOf(secure), '127.0.0.1');
    void up.carry(browser, server);
    void down.carry(server, browser);
  }).listen(0, '127.0.0.1');
  await once(slow, 'listening');
  return {
    url: `https://localhost:${portOf(slow)}`,
    asked,
    close() {
      slow.close();
      secure.close();
    },
  };
}
