import type { Page } from 'playwright-core';

const BYTES_A_SECOND = 4_000_000 / 8;
const ROUND_TRIP_MILLISECONDS = 60;

interface Transfer {
  url: string;
  /** The bytes that came over the wire, with the headers; 0 for what the browser's cache had. */
  bytes: number;
  isOver: boolean;
}

const isSound = ({ url }: Transfer) => /\.(mp3|bin)$/.test(url);

/** Slows a page's network to 4 Mbit/s, and counts what passes. */
export class Traffic {
  private readonly transfers = new Map<string, Transfer>();

  private constructor(private readonly page: Page) {}

  static async watch(page: Page): Promise<Traffic> {
    const traffic = new Traffic(page);
    const { transfers } = traffic;
    const session = await page.context().newCDPSession(page);
    const begin = (id: string, url: string, isOver: boolean) => transfers.set(id, { url, bytes: 0, isOver });
    const change = (id: string, how: (transfer: Transfer) => Partial<Transfer>) => {
      const transfer = transfers.get(id);
      if (transfer) Object.assign(transfer, how(transfer));
    };
    const add = (id: string, more: number) => change(id, ({ bytes }) => ({ bytes: bytes + more }));
    session.on('Network.requestWillBeSent', ({ requestId, request }) => begin(requestId, request.url, false))
      .on('Network.dataReceived', ({ requestId, encodedDataLength }) => add(requestId, encodedDataLength))
      .on(
        'Network.loadingFinished',
        ({ requestId, encodedDataLength: bytes }) => change(requestId, () => ({ bytes, isOver: true })),
      )
      .on('Network.loadingFailed', ({ requestId }) => change(requestId, () => ({ isOver: true })))
      .on('Network.webSocketCreated', ({ requestId, url }) => begin(requestId, url, true))
      .on(
        'Network.webSocketFrameReceived',
        ({ requestId, response }) => add(requestId, Buffer.byteLength(response.payloadData, 'base64')),
      );
    await session.send('Network.enable');
    await session.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: ROUND_TRIP_MILLISECONDS,
      downloadThroughput: BYTES_A_SECOND,
      uploadThroughput: BYTES_A_SECOND,
    });
    return traffic;
  }

  /** The bytes that have arrived, without those of sounds. */
  get bytes(): number {
    return [...this.transfers.values()].reduce(
      (sum, transfer) => sum + (isSound(transfer) ? 0 : transfer.bytes),
      0,
    );
  }

  /** The requests that have reached the server or are on their way, those for sounds too. */
  get requests(): number {
    return [...this.transfers.values()].filter(({ bytes, isOver }) => bytes > 0 || !isOver).length;
  }

  /** A line for each transfer, for whoever wonders where the bytes go. */
  toString(): string {
    return [...this.transfers.values()].map(({ url, bytes }) => `${bytes}\t${url.slice(0, 100)}`).join('\n');
  }

  async untilQuiet(): Promise<void> {
    const isBusy = () => [...this.transfers.values()].some(({ isOver }) => !isOver);
    for (let seen = -1; seen < this.transfers.size || isBusy(); await this.page.waitForTimeout(1000))
      seen = this.transfers.size;
  }

  forget(): void {
    this.transfers.clear();
  }
}
