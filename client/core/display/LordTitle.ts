import { Component, findPrefab, host } from '#engine';
import { G } from '../G.ts';
import { lordLook } from '../lordLook.ts';
import { g_loadPrefab } from '../resPath.ts';

/** The sign over the lord's head. A title that runs out is taken off within a second. */
export class LordTitle extends Component {
  refresh(): void {
    lordLook.titles?.whenKnown(() => this.isValid && this.setChengHao());
  }

  private setChengHao(): void {
    const { titles } = lordLook;
    const worn = titles?.worn();
    this.node.destroyAllChildren();
    this.unschedule(this.clearTitle);
    if (!titles || !worn) return;
    if (titles.expiry(worn) > 0) this.schedule(this.clearTitle, 1);
    const sign = findPrefab(g_loadPrefab.chenghaoItem)?.instantiate();
    if (!sign) return;
    const { chenhao, red } = this.node.addChild(sign).nameMap();
    chenhao.setSkin(G.gc.title[worn].skin);
    red.active = titles.titleRed(worn);
  }

  private clearTitle(): void {
    const { titles } = lordLook;
    if (!titles || host.now() / 1000 <= titles.expiry(titles.worn())) return;
    this.unschedule(this.clearTitle);
    titles.takeOff(() => this.refresh());
  }
}
