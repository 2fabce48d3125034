/** The textures of picture files: fetched on first need, freed when they have not been shown for a while. */
import { ImageSource, Texture, type TextureSource } from 'pixi.js';
import { assets } from '../assets/assets.ts';
import { log } from '../host.ts';
import { timers } from '../time/timers.ts';

/** A texture, and the texture unit that it was last given. */
export class Page {
  failed = false;
  source: TextureSource | undefined = undefined;
  /** When it was last drawn or asked for, in the engine's seconds. */
  lastUse = 0;
  binding = -1;
  unit = 0;
  waiting: (() => void)[] = [];
  fetching = false;

  constructor(readonly file = '') {}

  get bytes(): number {
    return this.source ? this.source.pixelWidth * this.source.pixelHeight * 4 : 0;
  }
}

/** A file that takes longer has failed, or the loading bar might wait for ever. */
const FETCH_SECONDS = 60;

const MEGABYTE = 2 ** 20;

/** The more is held, the sooner a page that isn't shown goes. */
const PATIENCE = [
  { above: 140 * MEGABYTE, seconds: 5 },
  { above: 64 * MEGABYTE, seconds: 90 },
];

const isAddress = (file: string) => /^(https?|data|blob):/.test(file);

export class Pages {
  private readonly pages = new Map<string, Page>();
  private readonly blank = Object.assign(new Page(), { source: Texture.WHITE.source });
  private lastSweep = 0;

  constructor(private readonly assetsUrl: string) {}

  get bytes(): number {
    return [...this.pages.values()].reduce((sum, page) => sum + page.bytes, 0);
  }

  get(file: string): Page {
    let page = file ? this.pages.get(file) : this.blank;
    if (!page) this.pages.set(file, page = new Page(file));
    return page;
  }

  /** Keeps a page, or fetches it: its `source` is missing until the file has arrived. */
  use(page: Page): Page {
    page.lastUse = timers.now;
    if (!page.source && !page.fetching) this.fetch(page);
    return page;
  }

  prepare(files: readonly string[], done: (loaded: boolean) => void): void {
    const coming = files.map((file) => this.use(this.get(file))).filter((page) => !page.source);
    if (coming.some((page) => page.failed)) return done(false);
    let missing = coming.length;
    for (const page of coming)
      page.waiting.push(() => --missing || done(coming.every(({ source }) => source)));
    if (!coming.length) done(true);
  }

  endFrame(): void {
    if (timers.now - this.lastSweep < 1) return;
    this.lastSweep = timers.now;
    const held = this.bytes, patience = PATIENCE.find(({ above }) => held > above)?.seconds ?? Infinity;
    for (const page of this.pages.values()) {
      const { source, lastUse } = page;
      if (!source || timers.now - lastUse < patience) continue;
      page.source = undefined;
      page.fetching = false;
      const bitmap: ImageBitmap = source.resource;
      source.destroy();
      bitmap.close();
    }
  }

  private fetch(page: Page): void {
    const { file } = page;
    page.fetching = true;
    const arrived = (resource: ImageBitmap) => {
      page.source = new ImageSource({ resource, autoGenerateMipmaps: true, autoGarbageCollect: false });
      page.lastUse = timers.now;
      for (const tell of page.waiting.splice(0)) tell();
    };
    const giveUp = () => {
      log.warn(`No picture at ${file}`);
      page.failed = true;
      for (const tell of page.waiting.splice(0)) tell();
    };
    // The game goes on without somebody's avatar; its own pictures it insists on.
    if (isAddress(file)) decoded(file).then(arrived, giveUp);
    else assets.persist(file, (failed) => void decoded(this.assetsUrl + file).then(arrived, failed));
  }
}

async function decoded(url: string): Promise<ImageBitmap> {
  const response = await fetch(url, { signal: AbortSignal.timeout(FETCH_SECONDS * 1000) });
  if (!response.ok) throw new Error(`${response.status} for ${url}`);
  return createImageBitmap(await response.blob(), { premultiplyAlpha: 'premultiply' });
}
