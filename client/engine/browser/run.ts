/** Runs the engine in the page. */
import { assets } from '../assets/assets.ts';
import { boot } from '../boot.ts';
import { chance, cosmeticChance } from '../chance.ts';
import { VIEW } from '../geometry.ts';
import { guarded, type Host, setHost } from '../host.ts';
import { Screen } from '../pixi/Screen.ts';
import { stage } from '../stage.ts';
import type { Node } from '../tree/Node.ts';
import { pathToCover } from '../views/Cover.ts';
import { isDrawable, NeedsCollector } from '../views/needs.ts';
import { paintTree } from '../views/paintTree.ts';
import { createAudio } from './audio.ts';
import { Downloads } from './Downloads.ts';
import { editText, listenToPointer } from './input.ts';
import { http, socket } from './network.ts';
import { hideNotice, showNotice, showWaiting } from './notice.ts';
import { Pace } from './Pace.ts';
import { createStorage } from './storage.ts';

declare global {
  /** Set by config.js, which lies beside the page. */
  var gameSettings: Host['settings'] | undefined;
}

/** A new scene waits so long for its pictures, while the last frame of the old one stays on the canvas. */
const SCENE_WAIT_SECONDS = 30;

/** The game in its page. */
export class BrowserRun {
  /** While false, nothing is stepped or drawn. */
  running = true;
  /** Runs as the first frame of each scene is drawn. */
  onSceneShown = () => {};
  /** The canvas's width on the page. */
  width = 0;
  private readonly pace = new Pace();
  private scene = stage.scene;
  private wait = { until: 0, failures: 0 };
  private frames = 0;

  constructor(readonly screen: Screen, private readonly downloads: Downloads) {}

  /** How many of a tree's pictures and characters can't be drawn yet. */
  missingIn(root: Node): number {
    return this.screen.countMissing(new NeedsCollector().add(root));
  }

  draw(): void {
    const { screen, width } = this;
    screen.pages.upload();
    // Not as soon as the size changes, since that empties the canvas.
    if (width) screen.setDensity(width * devicePixelRatio / VIEW.width);
    screen.draw((painter) => paintTree(stage.scene, painter));
    // What lies beneath a cover keeps its textures, to be whole the moment that the cover goes.
    if (++this.frames % 60 === 0 && pathToCover(stage.scene).length > 0) isDrawable(stage.scene);
    screen.pages.sweep();
  }

  onFrame(time: number): void {
    const steps = this.pace.stepsAt(time);
    if (!this.running || this.scene.awaitsPictures) this.screen.pages.upload(Infinity);
    if (!this.running || steps === 0) return;
    if (!this.scene.awaitsPictures) guarded(() => stage.frame(steps));
    guarded(() => this.isSceneReady(time) && this.draw());
  }

  private isSceneReady(time: number): boolean {
    const { scene } = stage;
    const { failures } = this.downloads;
    if (scene !== this.scene) {
      this.scene = scene;
      scene.awaitsPictures = true;
      this.wait = { until: time + SCENE_WAIT_SECONDS * 1000, failures };
      showWaiting(true);
    }
    if (!scene.awaitsPictures) return true;
    // After a failure the game must run, to try again and to ask the player.
    if (time < this.wait.until && failures === this.wait.failures && !isDrawable(scene)) return false;
    scene.awaitsPictures = false;
    showWaiting(false);
    this.onSceneShown();
    return true;
  }
}

/** `additions` are what the layers above have declared in `Host`. */
export async function runInBrowser(firstScene: string, additions: Partial<Host> = {}): Promise<BrowserRun> {
  const settings = globalThis.gameSettings ?? {};
  const assetsUrl = settings.assetsUrl ?? 'assets/';
  const canvas = document.querySelector('canvas')!;
  const downloads = new Downloads(assetsUrl);
  // The fragment is a setting too, and settings are read only as the page opens.
  addEventListener('hashchange', () => location.reload());
  const screen = await Screen.open(canvas, downloads, settings.renderer);
  const run = new BrowserRun(screen, downloads);
  const audio = createAudio(assetsUrl, (work, urgency) => downloads.inTurn(work, urgency));
  setHost({
    settings: { ...settings, addressFragment: location.hash.slice(1) },
    audio,
    socket,
    http,
    storage: createStorage(),
    now: () => Date.now(),
    log: (level, ...values) => console[level](...values),
    readJson: (file, done) =>
      void downloads.read(file, async (content) => JSON.parse(await content.text())).catch(() => {}).then(
        done,
      ),
    preparePages: (pages, done) => screen.pages.prepare(pages, done),
    fetchAhead(files, urgency) {
      const { pages } = screen;
      for (const file of files)
        downloads.fetchAhead(
          file,
          urgency,
          urgency === 'soon' ? () => pages.warm(file) : undefined,
        );
    },
    countMissing: (needs) => screen.countMissing(needs),
    loadFonts: (fonts, done) => void screen.fonts.load(fonts).then(() => done(true), () => done(false)),
    editText: (editing) => editText(canvas, editing),
    reloadIfOutdated() {
      if (downloads.isOutdated) location.reload();
      return downloads.isOutdated;
    },
    exit() {
      run.running = false;
      audio.stopMusic();
      showNotice('游戏已结束，主公慢走。', { label: '重新开始', go: () => location.reload() });
    },
    ...additions,
  });
  chance.seed(Math.random() * 2 ** 32);
  cosmeticChance.seed(Math.random() * 2 ** 32);

  listenToPointer(canvas);
  new ResizeObserver(() => run.width = canvas.clientWidth).observe(canvas);
  document.addEventListener('visibilitychange', () => stage.emit(document.hidden ? 'hide' : 'show'));

  const retry = () => {
    showNotice('加载中...');
    assets.retryForPlayer();
  };
  const offerRetry = () => showNotice('资源加载失败，请检查网络。', { label: '重试', go: retry });
  assets.on('failed', offerRetry);
  boot(() => {
    assets.off('failed', offerRetry);
    run.onSceneShown = hideNotice;
    stage.loadScene(firstScene);
  });
  requestAnimationFrame(function onFrame(time) {
    requestAnimationFrame(onFrame);
    run.onFrame(time);
  });
  return run;
}
