import type { AwardPair } from '#rules/items';
import type { AwardEntry } from '../awards/entry.ts';
import { showAward } from '../awards/show.ts';
import { setLordSpain, setWjSkin } from '../display/figures.ts';
import { G } from '../G.ts';
import { BaseUI } from '../screens/BaseUI.ts';
import { splashPrefab } from './getBuy.prefab.tsx';
import { BANNER, playBanner, Prize } from './pieces.tsx';
import { vv } from '../vv.ts';

/** The splash after a purchase. Open it, then call one of its `init…`. */
export class getBuy extends BaseUI {
  readonly prefab = splashPrefab;
  /** The items that the reward popup shows when the splash has closed. */
  private _getAward: readonly AwardPair[] = [];

  protected override getRes(): string[] {
    return [BANNER];
  }

  protected override onCreated(): void {
    playBanner(this.nodes.eff);
    this.scheduleOnce(() => {
      this.nodes.djdestroy.active = true;
      this.onButtons({ block: this.hide });
    }, 1);
  }

  /** By whatever road the splash closes, what was bought is shown. */
  protected override onDispose(): void {
    if (this._getAward.length) showAward(this._getAward);
  }

  /** Names what was bought. The items are shown when the splash closes. */
  initgetAward(title: string, items: readonly AwardPair[] = []): void {
    this.nodes.get.active = true;
    this.nodes.typeName.setString(title);
    this._getAward = items;
  }

  initGetSkin([skinId]: readonly number[]): void {
    this.showFigure(vv.gameMgr.skin[skinId].name);
    setWjSkin(this.nodes.role, skinId, 'idle');
  }

  /** Shows the lord in a skin, or on a mount. */
  initGetHeroSkin([id]: readonly number[], isMount = false): void {
    this.showFigure((isMount ? G.gc.mount : G.gc.skinList)[id].name);
    if (isMount) setLordSpain(this.nodes.role, undefined, undefined, id);
    else setLordSpain(this.nodes.role, id);
  }

  /** Shows the first entry, and closes after a second. */
  initGetAward([{ propType, getNum }]: readonly AwardEntry[]): void {
    const { eff, getAward } = this.nodes;
    eff.setSkin('t2');
    getAward.active = true;
    getAward.addChild(<Prize item={[propType, getNum]} scale={1.9} clickable />);
    this.scheduleOnce(this.hide, 1);
  }

  private showFigure(name: string): void {
    this.nodes.wjskin.active = true;
    this.nodes.name.setString(name);
  }
}
