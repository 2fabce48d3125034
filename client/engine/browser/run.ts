/** Runs the engine in the page. */
import { assets } from '../assets/assets.ts';
import { boot } from '../boot.ts';
import { chance, whim } from '../chance.ts';
import { VIEW } from '../geometry.ts';
import { type Host, setHost } from '../host.ts';
import { Screen } from '../pixi/Screen.ts';
import { stage } from '../stage.ts';
import { STEP } from '../time/timers.ts';
import { guarded } from '../tree/queues.ts';
import { paintTree } from '../views/paintTree.ts';
import { createAudio } from './audio.ts';
import { loadFonts } from './fonts.ts';
import { editText, listenToPointer } from './input.ts';
import { http, readJson, socket } from './network.ts';
import { hideNotice, showNotice } from './notice.ts';
import { createStorage } from './storage.ts';

declare global {
  /** Set by config.js, which lies beside the page. */
  var gameSettings: Host['settings'] | undefined;
}

const STEP_MILLISECONDS = STEP * 1000;
/** A display of sixty frames a second is never exactly on time, and must still get a step in every frame. */
const SLACK = 3;

/** The game in its page. */
export class BrowserRun {
  /** While false, nothing is stepped or drawn. */
  running = true;
  private due = 0;

  constructor(readonly screen: Screen) {}

  draw(): void {
    this.screen.draw((painter) => paintTree(stage.scene, painter));
  }

  readonly onFrame = (time: number): void => {
    requestAnimationFrame(this.onFrame);
    if (!this.running || time < this.due - SLACK) return;
    this.due = Math.max(this.due + STEP_MILLISECONDS, time);
    guarded(() => stage.step());
    guarded(() => this.draw());
  };
}

/** `additions` are what the layers above have declared in `Host`. */
export async function runInBrowser(firstScene: string, additions: Partial<Host> = {}): Promise<BrowserRun> {
  const settings = globalThis.gameSettings ?? {}, assetsUrl = settings.assetsUrl ?? 'assets/';
  const canvas = document.querySelector('canvas')!;
  // The fragment is a setting too, and settings are read only as the page opens.
  addEventListener('hashchange', () => location.reload());
  const screen = await Screen.open(canvas, assetsUrl, settings.renderer !== 'canvas');
  const run = new BrowserRun(screen), audio = createAudio(assetsUrl);
  setHost({
    settings: { ...settings, addressFragment: location.hash.slice(1) },
    audio,
    socket,
    http,
    storage: createStorage(),
    now: () => Date.now(),
    log: (level, ...values) => console[level](...values),
    readJson: (file, done) => readJson(assetsUrl + file, done),
    preparePages: (pages, done) => screen.pages.prepare(pages, done),
    loadFonts: (fonts, done) => void loadFonts(assetsUrl, fonts).then(() => done(true), () => done(false)),
    editText: (editing) => editText(canvas, editing),
    exit() {
      run.running = false;
      audio.stopMusic();
      showNotice('游戏已结束，主公慢走。', { label: '重新开始', go: () => location.reload() });
    },
    ...additions,
  });
  chance.seed(Math.random() * 2 ** 32);
  whim.seed(Math.random() * 2 ** 32);

  listenToPointer(canvas);
  new ResizeObserver(() => screen.setDensity(canvas.clientWidth * devicePixelRatio / VIEW.width)).observe(
    canvas,
  );
  document.addEventListener('visibilitychange', () => stage.emit(document.hidden ? 'hide' : 'show'));

  const retry = () => {
    showNotice('加载中...');
    assets.retryFailed();
  };
  const offerRetry = () => showNotice('资源加载失败，请检查网络。', { label: '重试', go: retry });
  assets.on('failed', offerRetry);
  boot(() => {
    assets.off('failed', offerRetry);
    stage.loadScene(firstScene, hideNotice);
  });
  requestAnimationFrame(run.onFrame);
  return run;
}
