import { expect, onTestFinished, test, vi } from 'vitest';
import { http } from './network.ts';

test.each([[200, 1], [403, 2], [500, 1]])(
  'a request goes without cookies, and with them only if it is refused so: %d',
  async (status, times) => {
    onTestFinished(() => void vi.unstubAllGlobals());
    const sent: (string | undefined)[] = [];
    vi.stubGlobal('fetch', async (_url: string, { credentials }: RequestInit) => {
      sent.push(credentials);
      return new Response('', { status: credentials === 'omit' ? status : 200 });
    });
    const answer = await new Promise<{ status: number }>((done) =>
      http({ method: 'GET', url: '/list/get_server?id=3' }, done)
    );
    expect([sent, answer.status]).toEqual([['omit', undefined].slice(0, times), times === 2 ? 200 : status]);
  },
);
