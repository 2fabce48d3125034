import { expect, onTestFinished, test, vi } from 'vitest';
import { http } from './network.ts';

/** What a page gets to see of a redirect that it doesn't follow. */
const redirect = Object.defineProperty(Response.error(), 'type', { value: 'opaqueredirect' });

test.each([
  ['200', new Response(), 1],
  ['500', new Response('', { status: 500 }), 1],
  ['403', new Response('', { status: 403 }), 2],
  ['a redirect', redirect, 2],
])(
  'a request goes without cookies, and with them only if a gate turns it away: %s',
  async (_, first, times) => {
    onTestFinished(() => void vi.unstubAllGlobals());
    const sent: (string | undefined)[] = [];
    vi.stubGlobal('fetch', async (_url: string, options: RequestInit) => {
      sent.push(options.credentials);
      if (options.credentials !== 'omit') return new Response();
      // A gate's login lies at another address, which no page may read.
      if (first === redirect && options.redirect !== 'manual') throw new TypeError('Failed to fetch');
      return first;
    });
    const answer = await new Promise<{ status: number }>((done) =>
      http({ method: 'GET', url: '/list/get_server?id=3' }, done)
    );
    expect([sent, answer.status]).toEqual([
      ['omit', undefined].slice(0, times),
      times === 2 ? 200 : first.status,
    ]);
  },
);
