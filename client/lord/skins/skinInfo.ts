/*
 * Runs the panel in which a skin is viewed, worn, raised, reset or bought. `onCreated` sets what
 * the row fixes for good, and `initSkin` draws what depends on level, balance and the worn skin,
 * again on the events it follows. The buttons check what they can locally and then send a request;
 * the record's handlers store the reply, while the callbacks here add just sound, movement and
 * awards.
 */
import type { LordSkinRow } from '#content/tables/lord/skins';
import { g_DataMgr } from '#core/g_DataMgr';
import { jjcg, prefetchBanners } from '#core/growth/jjcg';
import { showReset } from '#core/growth/TCchongz';
import { g_heroRes, g_prefabPath, g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { setPrice } from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { skinRefund, skinStats } from '#rules/lord/skins';
import { bounce, setGearStage, setStatLines, SuitTips, suitWith } from '#shared/lord/index';
import { isWorn, levelOfSkin, nextStepOf } from './record.ts';
import { FIGURE_SCALE, skinPrefab } from './skinInfo.prefab.tsx';

const statWords = [['hp', '生命值:'], ['atk', '攻击力:'], ['armor', '防御:']] as const;

const tip = (words: string) => vv.configMgr.addTips(words);

/** One skin: to be looked at, worn and raised, or with `exchanges` to be bought. */
export class skinInfo extends BaseUI<{ row: LordSkinRow; exchanges?: boolean }> {
  readonly prefab = skinPrefab;

  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    const { row } = this.data;
    const suit = suitWith('baseA', row.id);
    prefetchBanners();
    Tool.setLordSpain(nodes.figure, row.id, g_DataMgr.zhugData.relicId, 0, FIGURE_SCALE);
    nodes.name.setString(row.name);
    nodes.effect.setString(row.skill);
    nodes.effectText.setString(vv.gameMgr.skillList.find(({ id }) => id === row.Skill)?.describe ?? '');
    // Without a suit for this skin the button is hidden, and its handler does nothing.
    nodes.btn_suit.active = suit !== undefined;
    this.follow(['updateHeroSx', 'skinCoin_change'], this.initSkin);
    this.onButtons({
      btn_cancel: this.hide,
      btn_cd: () => this.wear(true),
      btn_xx: () => this.wear(false),
      btn_qh: this.raise,
      btn_dh: this.exchange,
      btn_cz: this.reset,
      btn_suit: () => suit && SuitTips.show(suit),
    });
  }

  private initSkin(): void {
    const { nodes } = this;
    const { row, exchanges = false } = this.data;
    const owned = levelOfSkin(row.id);
    // A skin that is not owned has level 0 but is presented as it would be at level 1.
    const level = owned || 1;
    const stats = skinStats(row, level - 1);
    const { cost } = nextStepOf(row);
    setGearStage(nodes.stage, row.quality, `LV:${level}`);
    setStatLines(
      nodes.stats,
      statWords.filter(([stat]) => stats[stat] > 0).map(([stat, words]) => [stat, words + stats[stat]]),
    );
    // Wearing, raising and resetting need an owned skin, so all of their buttons go together.
    nodes.detail.active = nodes.btn_cz.active = owned > 0;
    nodes.btn_cd.active = !isWorn(row);
    nodes.btn_xx.active = isWorn(row);
    setPrice(nodes.btn_qh, { of: itemType.skinCoin, amount: cost, text: `x${cost}` });
    // Once the purchase is recorded, `owned` is no longer 0, and the next drawing swaps this row
    // for `detail`.
    nodes.exchange.active = exchanges && !owned;
    setPrice(nodes.coins, {
      of: itemType.skinCoin,
      amount: row.js,
      text: `${g_DataMgr.pinfo.skinCoin}/${row.js}`,
    });
  }

  private wear(isPutOn: boolean): void {
    request(
      'PutOnSkin',
      { id: this.data.row.id, isPutOn },
      this.whileOpen(() => {
        // Taking a skin off has neither sound nor movement.
        if (!isPutOn) return;
        vv.gameMgr.playEffect('sound/gearWear');
        bounce(this.nodes.dais);
      }),
    );
  }

  private raise(): void {
    const { row } = this.data;
    const { cost, lock } = nextStepOf(row);
    // A cost of 0 means that no step is left, so this comes before the coins, of which 0 would
    // always be enough.
    if (!cost) return tip('皮肤已满级');
    if (!Tool.isEnough([itemType.skinCoin, cost], true)) return;
    if (g_DataMgr.zhugData.level < lock) return tip(`主公等级达到${lock}级才能升级`);
    request('UpSkin', { id: row.id }, ({ knapsack }) => {
      // The panel may have been closed while the request was under way, and then there is no node
      // left to animate.
      if (!this.node) return;
      vv.gameMgr.playEffect('sound/levelup');
      bounce(this.nodes.dais);
      new jjcg(this.node).showEquip(1, [knapsack.glv], 1);
    });
  }

  private exchange(): void {
    const { id, unlock, exchange: [, price] } = this.data.row;
    if (g_DataMgr.zhugData.level < unlock) return tip('皮肤还未解锁');
    if (!Tool.isEnough([itemType.skinCoin, price], true)) return;
    request(
      'ExchangeSkin',
      { id },
      () => UIManager.showPrefab(g_prefabPath.getBuy, (splash) => splash.initGetHeroSkin([id, 1])),
    );
  }

  private reset(): void {
    const { row } = this.data;
    const level = levelOfSkin(row.id);
    // Level 1 is the lowest, so there is nothing to give back; level 0, a skin not owned, is
    // turned away too.
    if (level <= 1) return tip('已达到最低养成，无法重置');
    showReset({
      question: '是否立即重置该皮肤，重置返还消耗材料的80%',
      name: row.name,
      frame: `${g_skinAtlas.pzk}/zb_${row.quality - 1}`,
      icon: `${g_skinAtlas.prop}/bprop_${row.base}`,
      facts: [`等级：${level}`, `等阶${level}`],
      refund: [[itemType.skinCoin, skinRefund(vv.gameMgr.skinUpExpend, row, level)]],
      // The award shown is the `gain` booked from the server's reply, not the `refund` worked out
      // above for the question.
      reset: (done) =>
        request('ResetSkin', { id: row.id }, (_reply, { gain }) => {
          done();
          Tool.showAward(gain);
        }),
    });
  }
}
