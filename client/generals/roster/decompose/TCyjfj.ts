import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import type { Node, Prefab } from '#engine';
import { setCell } from '#kit';
import { SOUL_COIN } from '#rules/generals/growth';
import { type AwardPair, generalType } from '#rules/items';
import { PickTray } from '#shared/picking/index';
import { showBadge } from '../pieces.tsx';
import { resolveCards } from '../requests.ts';
import { candidateCell, chosenCell, decomposePrefab } from './TCyjfj.prefab.tsx';

/** The best quality that `btn_all` picks: the rarest cards are never swept up with the others. */
const FINEST_SWEPT = 6;
const COMMONEST = 3;

/** Turns spare cards of many generals into soul coins at once. */
export class TCyjfj extends BaseUI {
  readonly prefab = decomposePrefab;
  protected override readonly pausesBattle = true;
  private readonly tray = new PickTray(
    () =>
      g_DataMgr.generalSaveArr.filter(({ getType }) => getType === 1).map(({ id, chipNum }) => [id, chipNum]),
    (id) => G.gc.hero[id].quality,
  );
  private drawLists = (): void => {};

  protected override onCreated(): void {
    const { nodes, tray } = this;
    const spare = this.cardList(nodes.listContent, candidateCell, 1);
    const picked = this.cardList(nodes.fjcontent, chosenCell, -1);
    this.drawLists = () => {
      spare.setData(tray.spare).reload(true);
      picked.setData(tray.picked).reload(true);
    };
    this.onButtons({ btn_all: this.selectQuality, btn_fj: this.decompose });
    this.follow(['jjCoin_change'], this.refresh);
  }

  /** A list whose cards can be tapped: each tap moves one into or out of the selection, without a debounce. */
  private cardList(node: Node, cellPrefab: Prefab, step: number): TableView<AwardPair, never> {
    return new TableView(node, {
      cellPrefab,
      setItemFun: ({ cell }, [id, count]: AwardPair) => {
        setCell(cell, [generalType(id), count], { clickable: false });
        // `setCell` has taken away the handler that a reused cell had.
        cell.on('click', () => {
          this.tray.move(id, step);
          this.showMove();
        });
      },
    });
  }

  private showMove(): void {
    vv.gameMgr.playEffect('sound/shardPick');
    this.refresh();
  }

  private refresh(): void {
    const { nodes, tray } = this;
    const jjCoin = tray.worth((id) => G.gc.hero[id].dhnum);
    this.drawLists();
    nodes.trayHint.active = jjCoin === 0;
    nodes.btn_fj.active = jjCoin > 0;
    nodes.num.setString(`x${jjCoin}`);
    showBadge(nodes.quality, `z${tray.offeredGrade(FINEST_SWEPT) || COMMONEST}`);
  }

  private selectQuality(): void {
    const quality = this.tray.offeredGrade(FINEST_SWEPT);
    if (!quality) return vv.configMgr.addTips('没有可选择的武将');
    this.tray.pickGrade(quality);
    this.showMove();
  }

  private decompose(): void {
    const emptyPick = this.whileOpen(() => {
      this.tray.clear();
      this.refresh();
    });
    // After a lost reply the pick may be gone: cards that the player has kept must not take its place.
    resolveCards(this.tray.picked.map(([id, num]) => ({ id, num })), (jjCoin) => {
      emptyPick();
      Tool.showAward([[SOUL_COIN, jjCoin]]);
    }, emptyPick);
  }
}
