import { perRun, stage } from '#engine';

export type SceneName = 'Loading' | 'Game' | 'pk';

class SceneMgr {
  /** The scene that was last opened through here; the first loading scene opens by itself. */
  curScene: SceneName | undefined = undefined;

  openScene(name: SceneName, opened?: () => void): void {
    this.curScene = name;
    stage.loadScene(name, opened);
  }

  /** Scenes ship with the code, so they are always ready. No screen uses it. */
  preLoadScene(_name: SceneName, done?: () => void): void {
    done?.();
  }

  /** The same as `curScene`. No screen uses it. */
  getName(): SceneName | undefined {
    return this.curScene;
  }
}

export const sceneMgr = perRun(() => new SceneMgr());
