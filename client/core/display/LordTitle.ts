import { Component, findPrefab } from '#engine';
import { G } from '../G.ts';
import { lordLook } from '../lordLook.ts';
import { g_loadPrefab } from '../resPath.ts';

/** The sign over the lord's head. A title that runs out is taken off within a second. */
export class LordTitle extends Component {
  override onLoad(): void {
    G.event.on('titles_change', this.refresh, this);
  }

  override onDestroy(): void {
    G.event.offOwner(this);
  }

  refresh(): void {
    const { titles } = lordLook;
    const worn = titles?.worn();
    this.node.destroyAllChildren();
    this.unschedule(this.clearTitle);
    if (!titles || !worn) return;
    if (titles.expiry(worn) > 0) this.schedule(this.clearTitle, 1);
    const row = G.gc.title[worn], sign = row && findPrefab(g_loadPrefab.chenghaoItem)?.instantiate();
    if (!sign) return;
    const { chenhao, red } = this.node.addChild(sign).nameMap();
    chenhao.setSkin(row.skin);
    red.active = titles.titleRed();
  }

  private clearTitle(): void {
    const { titles } = lordLook;
    if (!titles || G.time <= titles.expiry(titles.worn())) return;
    this.unschedule(this.clearTitle);
    titles.takeOff();
  }
}
