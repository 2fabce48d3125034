import { Emitter } from '../Emitter.ts';
import { guarded, host, log } from '../host.ts';
import { perRun } from '../perRun.ts';
import type { PuppetData } from '../puppet/format.ts';
import { timers } from '../time/timers.ts';
import type {
  AssetEntry,
  Atlas,
  BundleManifest,
  BundleName,
  Font,
  FontName,
  Frame,
  Sound,
  Stored,
} from './format.ts';

/** What each kind of asset is, once loaded. */
export interface AssetTypes {
  picture: Frame;
  atlas: Atlas;
  sound: Sound;
  json: unknown;
  puppet: PuppetData;
}
export type AssetKind = keyof AssetTypes;

export interface AssetEvents {
  /** A file failed several times. Whoever waits for it goes on waiting until `retryFailed` brings it. */
  failed: string;
}

/** Seconds before each further try of a file. */
const RETRY_DELAYS = [0.5, 1.5];

const framesOf = ({ skins }: PuppetData, skin = '') =>
  (skins[skin] ?? Object.values(skins)[0]).pieces.map((piece) => piece.frame);

class Assets extends Emitter<AssetEvents> {
  fonts: Record<FontName, Font> | undefined = undefined;
  private readonly manifests = new Map<BundleName, BundleManifest>();
  private readonly files = new Map<string, unknown>();
  private readonly puppets = new Map<string, PuppetData>();
  private readonly waiting = new Map<string, ((value: unknown) => void)[]>();
  private readonly failures: (() => void)[] = [];

  hasBundle(name: BundleName): boolean {
    return this.manifests.has(name);
  }

  loadBundle(name: BundleName, done: () => void): void {
    this.read(`${name}.json`, (value) => {
      const manifest = value as BundleManifest;
      this.manifests.set(name, manifest);
      this.fonts ??= manifest.fonts;
      done();
    });
  }

  /** The paths of a loaded bundle. */
  paths(bundle: BundleName): string[] {
    return Object.keys(this.manifests.get(bundle)?.assets ?? {});
  }

  /** What a loaded bundle says of a path. */
  entry(bundle: BundleName, path: string): AssetEntry | undefined {
    return this.manifests.get(bundle)?.assets[path];
  }

  /** The asset, if it is loaded. Pictures, atlases and sounds are as soon as their bundle is. */
  get<Kind extends AssetKind>(kind: Kind, bundle: BundleName, path: string): AssetTypes[Kind] | undefined {
    const entry = this.entry(bundle, path);
    return entry?.kind === kind ? this.valueIn(entry) as AssetTypes[Kind] | undefined : undefined;
  }

  /** Delivers a loaded asset at once. A path that the bundle doesn't have is logged, and calls `missing`. */
  load<Kind extends AssetKind>(
    kind: Kind,
    bundle: BundleName,
    path: string,
    done: (asset: AssetTypes[Kind]) => void,
    missing?: () => void,
  ): void {
    if (!this.hasBundle(bundle))
      return this.loadBundle(bundle, () => this.load(kind, bundle, path, done, missing));
    const entry = this.entry(bundle, path);
    const deliver = (value: unknown) => done(value as AssetTypes[Kind]);
    if (entry?.kind !== kind) {
      log.error(`load asset err: the bundle "${bundle}" has no ${kind} "${path}"`);
      missing?.();
    } else if ('file' in entry) this.readStored(entry, deliver);
    else deliver(this.valueIn(entry));
  }

  /** The loaded bundle that has a path. */
  bundleOf(path: string): BundleName | undefined {
    for (const [name, { assets }] of this.manifests) if (path in assets) return name;
    return undefined;
  }

  /** A picture of any loaded bundle by its path, or a frame by the path of its atlas, "/" and its name. */
  frame(path: string): Frame | undefined {
    const picture = this.get('picture', this.bundleOf(path) ?? 'resources', path);
    if (picture) return picture;
    const cut = path.lastIndexOf('/');
    const atlas = path.slice(0, cut);
    return this.get('atlas', this.bundleOf(atlas) ?? 'resources', atlas)?.[path.slice(cut + 1)];
  }

  /** A puppet of any bundle, if it is loaded. Every hit asks for one, so the answers are kept. */
  puppet(path: string): PuppetData | undefined {
    const known = this.puppets.get(path);
    if (known) return known;
    const data = this.get('puppet', this.bundleOf(path) ?? 'resources', path);
    if (data) this.puppets.set(path, data);
    return data;
  }

  /** Fetches the pixels of frames ahead of their being drawn: at once if somebody waits, else after what is shown. */
  prefetch(frames: readonly Frame[], done?: () => void): void {
    const pages = [...new Set(frames.map((frame) => frame.page))];
    if (done) host.preparePages(pages, done);
    else host.fetchAhead(pages, 'soon');
  }

  /** The files that a screen will need, as far as the loaded bundles say. Only a release build's do. */
  filesAhead(screen: string): string[] {
    return [...this.manifests.values()].flatMap(({ ahead }) => ahead?.[screen] ?? []);
  }

  /** Fetches what a screen will need when there is nothing else to fetch. */
  fetchAhead(screen: string, morePictures: readonly string[] = []): void {
    const frames = morePictures.flatMap((path) => {
      const puppet = this.puppet(path);
      return puppet ? framesOf(puppet) : this.frame(path) ?? [];
    });
    host.fetchAhead([...new Set([...this.filesAhead(screen), ...frames.map(({ page }) => page)])], 'idle');
  }

  /** Fetches the pixels of a puppet's skin, by default its first, ahead of its being drawn. */
  prefetchPuppet(puppet: PuppetData, skin = '', done?: () => void): void {
    this.prefetch(framesOf(puppet, skin), done);
  }

  /** Runs `attempt` until it no longer calls `failed`: a few times by itself, then when the player asks. */
  persist(file: string, attempt: (failed: () => void) => void, tries = 0): void {
    attempt(() => {
      log.warn(`load asset err: ${file}`);
      const delay = RETRY_DELAYS[tries];
      if (delay) return timers.scheduleOnce(this, () => this.persist(file, attempt, tries + 1), delay);
      this.failures.push(() => this.persist(file, attempt));
      this.emit('failed', file);
    });
  }

  get hasFailed(): boolean {
    return this.failures.length > 0;
  }

  retryFailed(): void {
    for (const retry of this.failures.splice(0)) retry();
  }

  /** What the button 重试 does. */
  retryForPlayer(): void {
    if (!host.reloadIfOutdated?.()) this.retryFailed();
  }

  private valueIn(entry: AssetEntry): unknown {
    if ('file' in entry) return this.files.get(entry.file);
    return entry.kind === 'picture' ? entry.frame : entry.kind === 'atlas' ? entry.frames : entry.sound;
  }

  private readStored({ file, pack }: Stored, done: (value: unknown) => void): void {
    if (!pack) return this.read(file, done);
    this.read(pack, (documents) => {
      this.files.set(file, (documents as Record<string, unknown>)[file]);
      done(this.files.get(file));
    });
  }

  private read(file: string, done: (value: unknown) => void): void {
    if (this.files.has(file)) return done(this.files.get(file));
    const others = this.waiting.get(file);
    if (others) return void others.push(done);
    const waiting = [done];
    this.waiting.set(file, waiting);
    this.persist(file, (failed) =>
      host.readJson(file, (value) => {
        if (value === undefined) return failed();
        this.files.set(file, value);
        this.waiting.delete(file);
        for (const deliver of waiting) guarded(() => deliver(value));
      }));
  }
}

export const assets = perRun(() => new Assets());
