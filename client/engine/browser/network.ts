import { guarded, type HttpRequest, type HttpResponse, type Socket, type SocketListener } from '../host.ts';

const TIMEOUT_SECONDS = 10;

/** `url` may be relative to the page, and may say http for ws. */
export function socket(url: string, listener: SocketListener): Socket {
  let connection: WebSocket | undefined;
  try {
    connection = new WebSocket(new URL(url, location.href).href.replace(/^http/, 'ws'));
    connection.binaryType = 'arraybuffer';
    connection.onopen = () => listener.onOpen();
    connection.onclose = () => listener.onClose();
    connection.onmessage = ({ data }) =>
      listener.onMessage(typeof data === 'string' ? new TextEncoder().encode(data) : new Uint8Array(data));
  } catch (error) {
    console.warn(error);
    setTimeout(() => listener.onClose());
  }
  return {
    send(bytes) {
      if (connection?.readyState === WebSocket.OPEN) connection.send(bytes.slice());
    },
    close: () => connection?.close(),
  };
}

/**
 * Asks without cookies and passwords, for which Chromium keeps a connection of its own. On that of the files, a short
 * answer would wait for all that the server has sent off already: ten seconds on a slow line.
 */
async function ask(url: string, options: RequestInit): Promise<Response> {
  const response = await fetch(url, { ...options, credentials: 'omit', redirect: 'manual' });
  // A gate before the server may know the player by them, and refuse a stranger or send him to its login.
  const isTurnedAway = response.type === 'opaqueredirect' || [401, 403].includes(response.status);
  return isTurnedAway ? fetch(url, options) : response;
}

export function http(request: HttpRequest, done: (response: HttpResponse) => void): void {
  const { url, timeoutSeconds = TIMEOUT_SECONDS, ...options } = request;
  void ask(url, { ...options, signal: AbortSignal.timeout(timeoutSeconds * 1000) })
    .then(async (response) => ({ status: response.status, body: await response.text() }))
    .catch(() => ({ status: 0, body: '' }))
    .then((response) => guarded(() => done(response)));
}
