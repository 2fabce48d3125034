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

export function http(request: HttpRequest, done: (response: HttpResponse) => void): void {
  const { url, timeoutSeconds = TIMEOUT_SECONDS, ...options } = request;
  void fetch(url, { ...options, signal: AbortSignal.timeout(timeoutSeconds * 1000) })
    .then(async (response) => ({ status: response.status, body: await response.text() }))
    .catch(() => ({ status: 0, body: '' }))
    .then((response) => guarded(() => done(response)));
}
