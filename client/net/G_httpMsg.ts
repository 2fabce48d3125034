import { host, log, perRun } from '#engine';
import type { Codec } from '#protocol/schema';
import { type ListReplies, listReplies } from '#protocol/serverList';
import { serverListUrl } from './settings.ts';

/** A reply's `data`, or else the service's own words; without either, no usable answer came. */
export interface ListAnswer<Data> {
  data?: Data;
  refusal?: string;
}

const TIME_LIMIT = 5;
/** On a slow line, the answer to the start button may wait behind the files that are still coming. */
const START_TIME_LIMIT = 15;

function read<Data>(body: string, codec: Pick<Codec<Data>, 'parse'>): ListAnswer<Data> {
  try {
    const { code, msg, data } = JSON.parse(body);
    if (code === 200) return { data: codec.parse(data ?? {}, true) };
    if (code >= 400) return { refusal: String(msg ?? '') };
  } catch (error) {
    log.warn(`Dropped an answer of the server list: ${String(error)}`);
  }
  return {};
}

/** Requests to the server-list service. */
class HTTPMsg {
  /** The bearer token, for a list service that wants one. */
  token = '';
  /** Where the chosen game server listens. */
  gameUrl = '';

  /** Asks the list service. `done` runs exactly once, with an empty answer if none came that can be used. */
  sendRequest<Path extends keyof ListReplies>(
    path: Path,
    fields: Record<string, string | number>,
    done?: (answer: ListAnswer<ListReplies[Path]>) => void,
    method: 'GET' | 'POST' = 'GET',
  ): void {
    const form = Object.entries(fields).map((pair) => pair.map(encodeURIComponent).join('=')).join('&');
    const url = serverListUrl() + path;
    host.http({
      ...method === 'GET' ? { url: `${url}?${form}` } : { url, body: form },
      method,
      timeoutSeconds: path === 'get_server' ? START_TIME_LIMIT : TIME_LIMIT,
      headers: {
        'Content-type': 'application/x-www-form-urlencoded',
        ...this.token && { Authorization: `Bearer:${this.token}` },
      },
    }, ({ status, body }) => done?.(status >= 200 && status < 400 ? read(body, listReplies[path]) : {}));
  }
}

export const G_httpMsg = perRun(() => new HTTPMsg());
