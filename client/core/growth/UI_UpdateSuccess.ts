import { definePrefab } from '#engine';
import { g_audios } from '../resPath.ts';
import { UIController } from '../screens/UIController.ts';
import { Banner, bannerNames, bannerPaths, type Delta, deltaRow, playBanner } from './banner.tsx';
import { vv } from '../vv.ts';

export type { Delta };

export interface UpdateSuccess {
  /** The banner: 1 raised (the default), 2 enhanced, 5 the ranch, 7 a token, 8 forged. */
  type?: number;
  deltaArr?: Delta[];
}

const prefab = definePrefab('prefab/ui/public/UIUpdateSuccess', bannerNames, Banner);

/** Confirms an upgrade with its old and new values, and goes by itself. */
export class UI_UpdateSuccess extends UIController<UpdateSuccess | undefined> {
  static override isCanRepeatShow = true;
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { type, deltaArr = [] } = this.data ?? {};
    if (!this.node) return;
    vv.gameMgr.playEffect(g_audios.levelup);
    playBanner(this.node, {
      puppet: bannerPaths.result,
      skin: type || 1,
      rows: deltaArr.map(deltaRow),
      ended: () => this.hide(),
    });
  }
}
