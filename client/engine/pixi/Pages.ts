/** The textures of picture files: fetched on first need, freed when they have not been shown for a while. */
import { Texture, type TextureSource, type WebGLRenderer } from 'pixi.js';
import { assets } from '../assets/assets.ts';
import { download, type Downloads } from '../browser/Downloads.ts';
import { guarded, log } from '../host.ts';
import { timers } from '../time/timers.ts';
import { Upload } from './Upload.ts';

/** A texture, and the texture unit that it was last given. */
export class Page {
  failed = false;
  /** After a failure, the time from which the file is fetched again for whoever needs it. */
  retryFrom = 0;
  source: TextureSource | undefined = undefined;
  /** When the page was last drawn or asked for, in the engine's seconds. */
  lastUse = 0;
  binding = -1;
  unit = 0;
  waiting: (() => void)[] = [];
  fetching = false;
  /** Something has asked to draw the page, so it is uploaded before those that were fetched ahead. */
  isWanted = false;

  constructor(readonly file = '') {}

  get bytes(): number {
    return this.source ? this.source.pixelWidth * this.source.pixelHeight * 4 : 0;
  }

  tellWaiting(): void {
    for (const tell of this.waiting.splice(0)) guarded(tell);
  }

  free(): void {
    const bitmap: ImageBitmap | undefined = this.source?.resource;
    this.source?.destroy();
    bitmap?.close();
    this.source = undefined;
    this.fetching = this.isWanted = false;
  }
}

/** So many seconds after an avatar could not be had, it is asked for again. */
const RETRY = 10;

const MEGABYTE = 2 ** 20;

/** While more than this is held, pages go that have not been shown for so long, the longest unseen first. */
const PATIENCE = [
  { above: 144 * MEGABYTE, seconds: 3 },
  { above: 120 * MEGABYTE, seconds: 30 },
  { above: 64 * MEGABYTE, seconds: 90 },
];

/** The pixels that go to the graphics chip in one frame: of pages that are waited for, and of those fetched ahead. */
const PIXELS_A_FRAME = { wanted: 1_500_000, ahead: 60_000 };

/** Freeing a texture takes the graphics driver a moment, so no frame frees more than these. */
const FREED_A_FRAME = 4;

const isAddress = (file: string) => /^(https?|data|blob):/.test(file);

/** Firefox 92 refuses options, and does the same without. */
const decode = (content: Blob) =>
  createImageBitmap(content, { premultiplyAlpha: 'premultiply' }).catch(() => createImageBitmap(content));

export class Pages {
  private readonly pages = new Map<string, Page>();
  private readonly blank = Object.assign(new Page(), { source: Texture.WHITE.source });
  /** Pages that wait for their turn to be uploaded. */
  private readonly uploads = new Map<Page, Upload>();
  /** Pages that are drawn already, but still lack their smaller versions. */
  private readonly coarse = new Map<Page, Upload>();
  /** A window stands still for a page: one long frame is then better than many short ones. */
  private isAwaited = false;
  private lastSweep = 0;

  constructor(
    private readonly downloads: Downloads,
    private readonly renderer?: WebGLRenderer,
  ) {}

  get bytes(): number {
    return [...this.pages.values()].reduce((sum, page) => sum + page.bytes, 0);
  }

  get(file: string): Page {
    let page = file ? this.pages.get(file) : this.blank;
    if (!page) this.pages.set(file, page = new Page(file));
    return page;
  }

  /** Keeps a page, or fetches it: its `source` is missing until the file has arrived and is uploaded. */
  use(page: Page): Page {
    page.isWanted = true;
    page.lastUse = timers.now;
    this.fetch(page);
    return page;
  }

  /** Whether one of the game's own pages is still to come. Nobody waits for an avatar. */
  lacks(file: string): boolean {
    const isLacking = !this.use(this.get(file)).source && !isAddress(file);
    this.isAwaited ||= isLacking;
    return isLacking;
  }

  prepare(files: readonly string[], done: (loaded: boolean) => void): void {
    const coming = files.map((file) => this.use(this.get(file))).filter((page) => !page.source);
    if (coming.some((page) => page.failed)) return done(false);
    let missing = coming.length;
    for (const page of coming)
      page.waiting.push(() => --missing || done(coming.every(({ source }) => source)));
    if (!coming.length) done(true);
  }

  /** Makes a page ready at leisure. */
  warm(file: string): void {
    const page = this.get(file);
    page.lastUse = timers.now;
    this.fetch(page);
  }

  /** Uploads a frame's share of the pages that have arrived, or so many `pixels`. */
  upload(pixels?: number): void {
    const { isAwaited } = this;
    const all = [...this.uploads];
    const wanted = all.filter(([page]) => page.isWanted);
    const isUrgent = isAwaited || wanted.length > 0;
    this.isAwaited = false;
    if (!isUrgent) this.refineOne();
    let left = pixels ?? (isAwaited ? Infinity : isUrgent ? PIXELS_A_FRAME.wanted : PIXELS_A_FRAME.ahead);
    for (const [page, upload] of isUrgent ? wanted : all) {
      if (left <= 0) return;
      left -= upload.advance(left);
      if (!upload.isDone) return;
      this.uploads.delete(page);
      page.source = upload.source;
      page.lastUse = timers.now;
      this.coarse.set(page, upload);
      page.tellWaiting();
    }
  }

  private refineOne(): void {
    const [next] = this.coarse;
    if (!next) return;
    const [page, upload] = next;
    this.coarse.delete(page);
    if (page.source === upload.source) upload.refine();
  }

  /** Frees what has not been shown for a while: looks once a second, and frees a few pages a frame. */
  sweep(): void {
    if (timers.now - this.lastSweep < 1) return;
    const held = [...this.pages.values()].filter(({ source }) => source);
    let { bytes } = this;
    let freed = 0;
    for (const page of held.sort((one, other) => one.lastUse - other.lastUse)) {
      const patience = PATIENCE.find(({ above }) => bytes > above)?.seconds ?? Infinity;
      if (timers.now - page.lastUse < patience) break;
      // The next frame goes on.
      if (freed++ === FREED_A_FRAME) return;
      bytes -= page.bytes;
      page.free();
    }
    this.lastSweep = timers.now;
  }

  private fetch(page: Page): void {
    const { file } = page;
    if (page.source || page.fetching || timers.now < page.retryFrom) return;
    page.fetching = true;
    page.failed = false;
    const arrived = (bitmap: ImageBitmap) => void this.uploads.set(page, new Upload(bitmap, this.renderer));
    const giveUp = () => {
      log.warn(`No picture at ${file}`);
      page.failed = true;
      page.fetching = false;
      page.retryFrom = timers.now + RETRY;
      page.tellWaiting();
    };
    // The game goes on without somebody's avatar; its own pictures it insists on.
    if (isAddress(file)) download(file).then(decode).then(arrived, giveUp);
    else assets.persist(file, (failed) => void this.downloads.read(file, decode).then(arrived, failed));
  }
}
