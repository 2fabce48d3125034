import { Component, findPrefab } from '#engine';
import { G } from '../G.ts';
import { lordLook } from '../lordLook.ts';
import { g_loadPrefab } from '../resPath.ts';

/** The sign over the lord's head. A title that runs out is taken off within a second. */
export class LordTitle extends Component {
  /** The title whose sign hangs there. The same sign is never drawn anew, or its motion would begin again. */
  private shown = 0;

  override onLoad(): void {
    G.event.on('titles_change', this.refresh, this);
  }

  override onDestroy(): void {
    G.event.offOwner(this);
  }

  refresh(): void {
    const { titles } = lordLook;
    const worn = titles?.worn() ?? 0;
    this.unschedule(this.clearTitle);
    if (worn !== this.shown) this.hang(worn);
    if (!titles || !worn) return;
    if (titles.expiry(worn) > 0) this.schedule(this.clearTitle, 1);
    for (const sign of this.node.children) sign.nameMap().red.active = titles.titleRed();
  }

  private hang(title: number): void {
    this.node.destroyAllChildren();
    const row = G.gc.title[title];
    const sign = row && findPrefab(g_loadPrefab.chenghaoItem)?.instantiate();
    this.shown = sign ? title : 0;
    if (sign) this.node.addChild(sign).nameMap().chenhao.setSkin(row.skin);
  }

  private clearTitle(): void {
    const { titles } = lordLook;
    if (!titles || G.time <= titles.expiry(titles.worn())) return;
    this.unschedule(this.clearTitle);
    titles.takeOff();
  }
}
