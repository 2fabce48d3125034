import type { IncomingHttpHeaders } from 'node:http';

const loopback = /^(localhost|.+\.localhost|127\.0\.0\.1|\[::1\])$/;

const parsed = (address: string) => URL.canParse(address) ? new URL(address) : undefined;

const hostNameIn = ({ host }: IncomingHttpHeaders) => parsed(`http://${host}`)?.hostname ?? '';

/** Whether a request was made on this computer, and not through a proxy, which would let anybody in. */
export const isLocal = (headers: IncomingHttpHeaders): boolean =>
  loopback.test(hostNameIn(headers)) && headers['x-forwarded-proto'] === undefined;

/**
 * Whose pages may use the services and the socket. The loopback address alone protects nothing: any page that is
 * open in a browser on the server's computer can send to it, and a development login has no secret.
 */
export class Origins {
  private readonly allowed: readonly URL[];

  /** `allowed` are the addresses of pages, or of a proxy, beside the local ones. */
  constructor(allowed: readonly string[]) {
    this.allowed = allowed.flatMap((address) => parsed(address) ?? []);
  }

  /**
   * The host or the origin of the request that is not allowed, if there is one. A program that is no browser names no
   * origin, and may come in.
   */
  refusedOrigin(headers: IncomingHttpHeaders): string | undefined {
    const { host, origin } = headers;
    // Anybody can point a host name of his own at the loopback address. To a browser his pages then have the same
    // origin as this server, so it names none, and only the host gives them away.
    const name = hostNameIn(headers);
    if (!loopback.test(name) && !this.allowed.some(({ hostname }) => hostname === name))
      return `http://${host}`;
    if (origin === undefined || loopback.test(parsed(origin)?.hostname ?? '')) return undefined;
    return this.allowed.some((page) => page.origin === origin) ? undefined : origin;
  }
}
