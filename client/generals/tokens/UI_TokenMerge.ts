import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet, tween } from '#engine';
import { setCell } from '#kit';
import type { TokenEntry } from '#protocol/messages/generals/tokens';
import { TOKENS_A_MERGE } from '#rules/generals/tokens';
import { heroToken } from './record.ts';
import { isRefined, NOT_FIVE, setSmallTokens, setTokenCell } from './pieces.tsx';
import { UI_allTokenMerge } from './UI_allTokenMerge.tsx';
import { mergePrefab, slotPlaces } from './UI_TokenMerge.prefab.tsx';

const FORGING = 'skeleton_data/lingpai';
/** How long the clip of the puppet `FORGING` takes until the five tokens meet. */
const GATHER_SECONDS = 0.6;

/** Merges five free tokens of the kind of the one that it is opened with. */
export class UI_TokenMerge extends UIController<TokenEntry> {
  readonly prefab = mergePrefab;
  /** The ids of the selected tokens, in the order of their selection. */
  private mergeNum: number[] = [];
  /** True from the tap on the merge button to its answer; meanwhile the selection stands. */
  private isHeCheng = false;

  /** The free tokens that can be merged. What was refined is lost in a merge, so refined ones come last. */
  private get materials(): TokenEntry[] {
    const free = heroToken.free(this.data.cfgId);
    return [...free.filter((token) => !isRefined(token)), ...free.filter(isRefined)];
  }

  private get freeIds(): number[] {
    return this.materials.map(({ id }) => id);
  }

  protected override getRes(): string[] {
    return [FORGING];
  }

  protected override onCreated(): void {
    const yields = this.data.cfgId + 1;
    setTokenCell(this.nodes.result, yields);
    Object.values(G.gc.token).forEach(({ id }, place) =>
      setCell(this.nodes.kinds.children[place], [id, 0], { state: id === yields ? 'chosen' : undefined })
    );
    for (const slot of this.nodes.slots.children) setTokenCell(slot, this.data.cfgId);
    this.onButtons({
      btn_yjtj: () => this.select([...new Set([...this.mergeNum, ...this.freeIds])]),
      btn_hc: this.merge,
      btn_yjhc: this.mergeAll,
    });
    this.follow(['heroToken_change'], this.draw);
  }

  private select(ids: readonly number[]): void {
    if (this.isHeCheng) return;
    this.mergeNum = ids.slice(0, TOKENS_A_MERGE);
    this.draw();
  }

  private draw(): void {
    const { nodes, freeIds } = this;
    const chosen = this.mergeNum = this.mergeNum.filter((id) => freeIds.includes(id));
    nodes.slots.children.forEach((slot, place) => slot.active = place < chosen.length);
    nodes.result.opacity = chosen.length === TOKENS_A_MERGE ? 255 : 150;
    setSmallTokens(
      nodes.list,
      this.materials.map((token) => ({
        token,
        isTicked: chosen.includes(token.id),
        tapped: () =>
          this.select(
            chosen.includes(token.id) ? chosen.filter((id) => id !== token.id) : [...chosen, token.id],
          ),
      })),
    );
  }

  private merge(): void {
    if (this.isHeCheng) return;
    if (this.mergeNum.length < TOKENS_A_MERGE) return vv.configMgr.addTips(NOT_FIVE);
    const { slots, lingpai } = this.nodes;
    const group = this.mergeNum;
    this.isHeCheng = lingpai.active = true;
    for (const slot of slots.children)
      tween(slot).to(GATHER_SECONDS, { x: 0, y: 0, scale: 0.5 }, 'backIn').set({ scale: 0 }).start();
    lingpai.require(Puppet).load(FORGING, (puppet) => {
      puppet.setAnimation(0, 'a2');
      puppet.onComplete = () => {
        lingpai.active = false;
        this.send(group);
      };
    });
  }

  private send(group: number[]): void {
    const release = this.whileOpen((selection: number[]) => {
      this.isHeCheng = false;
      this.nodes.slots.children.forEach((slot, place) =>
        Object.assign(slot, slotPlaces[place], { scale: 1 })
      );
      this.select(selection);
    });
    heroToken.mergeToken([group], ({ award }) => {
      Tool.showAward(award, undefined, 't1');
      release([]);
    }, () => release(group));
  }

  private mergeAll(): void {
    if (this.isHeCheng) return;
    const { materials } = this;
    const count = Math.floor(materials.length / TOKENS_A_MERGE);
    if (!count) return vv.configMgr.addTips(NOT_FIVE);
    this.select([]);
    UI_allTokenMerge.show({
      yields: this.data.cfgId + 1,
      groups: Array.from({ length: count }, () => materials.splice(0, TOKENS_A_MERGE)),
    });
  }
}
