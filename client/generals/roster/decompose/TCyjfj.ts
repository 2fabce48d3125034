import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { TableView } from '#core/screens/TableView';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import type { Node, Prefab } from '#engine';
import { setCell } from '#kit';
import type { ResolveData } from '#protocol/messages/generals/roster';
import { SOUL_COIN } from '#rules/generals/growth';
import { generalType } from '#rules/items';
import { showBadge } from '../pieces.tsx';
import { recordOf } from '../records.ts';
import { resolveCards } from '../requests.ts';
import { candidateCell, chosenCell, decomposePrefab } from './TCyjfj.prefab.tsx';

/** The rarest cards are never swept up with the others. */
const sweptQualities = [3, 4, 5, 6];

const qualityOf = (id: number) => G.gc.hero[id].quality;

/** Turns spare cards of many generals into soul coins at once. */
export class TCyjfj extends BaseUI {
  readonly prefab = decomposePrefab;
  protected override readonly pausesBattle = true;
  /** Counts of cards by general, in the order in which they were first chosen. */
  private readonly chosen = new Map<number, number>();
  private lists: [candidates: TableView<ResolveData, never>, selection: TableView<ResolveData, never>] | [] =
    [];

  protected override onCreated(): void {
    const { listContent, fjcontent } = this.nodes;
    this.lists = [this.cardList(listContent, candidateCell, 1), this.cardList(fjcontent, chosenCell, -1)];
    this.onButtons({ btn_all: this.selectQuality, btn_fj: this.decompose });
    this.follow(['jjCoin_change'], this.refresh);
  }

  /** A tap on one of its cards changes the selection by `step`, without a debounce. */
  private cardList(node: Node, cellPrefab: Prefab, step: number): TableView<ResolveData, never> {
    return new TableView(node, {
      cellPrefab,
      setItemFun: ({ cell }, { id, num }: ResolveData) => {
        setCell(cell, [generalType(id), num], { clickable: false });
        cell.on('click', () => {
          this.move(id, step);
          this.refresh();
        });
      },
    });
  }

  private get candidates(): ResolveData[] {
    return g_DataMgr.generalSaveArr
      .filter(({ getType }) => getType === 1)
      .map(({ id, chipNum }) => ({ id, num: chipNum - (this.chosen.get(id) ?? 0) }))
      .filter(({ num }) => num > 0)
      .sort((one, other) => qualityOf(one.id) - qualityOf(other.id));
  }

  private get selection(): ResolveData[] {
    return [...this.chosen]
      .map(([id, num]) => ({ id, num: Math.min(num, recordOf(id).chipNum) }))
      .filter(({ num }) => num > 0);
  }

  /** The quality that "btn_all" would take; 0 for none. */
  private get _pzIndex(): number {
    const { candidates } = this;
    return sweptQualities.find((quality) => candidates.some(({ id }) => qualityOf(id) === quality)) ?? 0;
  }

  private move(id: number, cards: number): void {
    const wanted = (this.chosen.get(id) ?? 0) + cards;
    this.chosen.set(id, Math.max(0, Math.min(wanted, recordOf(id).chipNum)));
  }

  private refresh(): void {
    const { nodes, selection, lists: [upper, lower] } = this;
    const jjCoin = selection.reduce((sum, { id, num }) => sum + num * G.gc.hero[id].dhnum, 0);
    upper?.setData(this.candidates).reload(true);
    lower?.setData(selection).reload(true);
    nodes.trayHint.active = selection.length === 0;
    nodes.btn_fj.active = jjCoin > 0;
    nodes.num.setString(`x${jjCoin}`);
    showBadge(nodes.quality, `z${this._pzIndex || 3}`);
  }

  private selectQuality(): void {
    const quality = this._pzIndex;
    if (!quality) return vv.configMgr.addTips('没有可选择的武将');
    for (const { id, num } of this.candidates) if (qualityOf(id) === quality) this.move(id, num);
    this.refresh();
  }

  private decompose(): void {
    resolveCards(this.selection, (jjCoin) => {
      this.chosen.clear();
      if (this.isOpen) this.refresh();
      Tool.showAward([[SOUL_COIN, jjCoin]]);
    });
  }
}
