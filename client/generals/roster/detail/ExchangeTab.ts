/*
 * Runs the page that turns a general's spare cards into soul coins. The window calls draw() when
 * the tab opens and again on its update events. The plus, minus and all buttons go through
 * choose(), which stores the new number and draws again. Pressing btn_sdh sends that number with
 * the general's id, and a tip reports the coins that come back.
 */
import { G } from '#core/G';
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setButtonColour, setCell } from '#kit';
import { SOUL_COIN } from '#rules/generals/growth';
import { generalType } from '#rules/items';
import { resolveCards, setAutoResolve } from '../requests.ts';
import type { DetailTab, DetailWindow } from './DetailTab.ts';

/** Spare cards become soul coins, by hand or as they arrive. */
export class ExchangeTab implements DetailTab {
  readonly page: Node;
  /** How many cards are chosen for the exchange: all of them, whenever their number has changed. */
  private _dhNum = 0;
  private held = 0;

  constructor(private readonly ui: DetailWindow) {
    this.page = ui.nodes.exchangePage;
    ui.onButtons({
      btn_jia: () => this.choose(this._dhNum + 1),
      btn_jian: () => this.choose(this._dhNum - 1),
      btn_quan: () => this.choose(this.held),
      btn_sdh: () => this.exchange(),
      check: () => setAutoResolve(ui._wjID, !ui.record.isDuiHuan),
    });
  }

  draw(): void {
    const { nodes, record: { chipNum, isDuiHuan }, _wjID: id } = this.ui;
    const { dhnum } = G.gc.hero[id];
    // A changed card count selects everything again, so a choice can't outlive the stock it was
    // made from: with 12 cards and 5 chosen, a drop to 7 sets both fields to 7.
    if (chipNum !== this.held) this._dhNum = this.held = chipNum;
    const chosen = this._dhNum;
    setCell(nodes.given, [generalType(id), chosen]);
    setCell(nodes.gained, [SOUL_COIN, chosen * dhnum]);
    nodes.rate.setString(`每张可得${dhnum}鸡魂币`);
    nodes.count.setString(chosen);
    nodes.btn_jia.setInteractable(chosen < chipNum);
    nodes.btn_quan.setInteractable(chosen < chipNum);
    nodes.btn_jian.setInteractable(chosen > 0);
    setButtonColour(nodes.btn_sdh, chosen > 0 ? 'amber' : 'grey');
    nodes.isAuto.active = isDuiHuan === 1;
  }

  /**
   * Does no clamping of its own. The range 0 to chipNum is kept by draw(), which switches off the
   * buttons at either end.
   */
  private choose(count: number): void {
    this._dhNum = count;
    this.draw();
  }

  private exchange(): void {
    resolveCards([{ id: this.ui._wjID, num: this._dhNum }], (jjCoin) => {
      vv.gameMgr.playEffect(g_audios.dianjin);
      vv.configMgr.addTips(`获得鸡魂币×${jjCoin}`);
    });
  }
}
