/*
 * Runs the panel of one divine weapon: wearing it, raising its level or rank, and resetting it.
 * `data.id` is the prime id and stays fixed, whereas the `WeaponryId` of the player's weapon names
 * the row of its present rank. `draw` reads the weapon afresh and shows either the strengthening
 * page or the rank-up page. It runs on `updateHeroSx` and when `turnTo` changes the page. The
 * requests leave the stored weapon alone, and the tutorial's lessons are offered along the way.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { jjcg, prefetchBanners } from '#core/growth/jjcg';
import { showReset } from '#core/growth/TCchongz';
import { g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { ownedWeapon } from '#core/store/weapons';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Clickable, type Node } from '#engine';
import { setCell, setPrice, setStars } from '#kit';
import { request } from '#net/request';
import type { Weaponry } from '#protocol/messages/common';
import { type AwardPair, itemType } from '#rules/items';
import { isPercent } from '#rules/lord/sheet';
import { LEVELS_A_RANK, WEAPON_RANKS, weaponRefund, weaponStats } from '#rules/lord/weapons';
import {
  bounce,
  gearCard,
  setGearCard,
  setGearStage,
  setStatLines,
  SuitTips,
  suitWith,
} from '#shared/lord/index';
import { weaponPrefab } from './godEquipInfo.prefab.tsx';
import { lesson } from './lesson.ts';
import { isWorn, nextStepOf, pictureOf, stepsOf } from './record.ts';

/**
 * The order here is the order on the panel. Stats that a weapon lacks are left out when it is
 * drawn.
 */
const statWords = [
  ['atk', '攻击力:'],
  ['crit', '暴击率:'],
  ['critdmg', '暴击伤害:'],
  ['aspd', '攻速:'],
  ['armor', '防御:'],
  ['penetrate', '破甲:'],
] as const;

/**
 * Rank 1 has no star, so there is one star fewer than there are ranks.
 */
const STARS = WEAPON_RANKS - 1;

/**
 * A rank without a row in the string list gives an empty text.
 */
function effectText(rankId: number, separator: string): string {
  const row = vv.gameMgr.stringList.godEquipstr.find(({ id }) => id === rankId);
  return row ? `${row.strName}:${row.skill}${separator}${row.entry}` : '';
}

/**
 * Leaves out items with a count of 0, so that neither the refund nor the award lists them.
 */
const some = (...pairs: AwardPair[]) => pairs.filter(([, count]) => count > 0);

/** One divine weapon, by its prime `id`. `zhugBack` is the back button of the lord's window. */
export class godEquipInfo extends BaseUI<{ id: number; zhugBack?: Node }> {
  readonly prefab = weaponPrefab;
  /**
   * Whether the rank-up page is wanted. `draw` may take it back.
   */
  private showsRankUp = false;

  /** The player's weapon. One that he lacks stands at level 0 and rank 0. */
  private get weapon(): Weaponry {
    const { id } = this.data;
    return ownedWeapon(id) ?? { WeaponryId: id, Level: 0, JjLevel: 0, ChipNum: 0 };
  }

  protected override onCreated(): void {
    const { nodes } = this;
    const { id } = this.data;
    const suit = suitWith('baseB', id);
    prefetchBanners();
    nodes.name.setString(G.gc.heroEquip[id].name);
    nodes.weapon.setSpriteFrame(pictureOf(id));
    nodes.btn_suit.active = suit !== undefined;
    this.follow(['updateHeroSx'], this.draw);
    this.onButtons({
      btn_back: this.goBack,
      btn_cd: () => this.wear(true),
      btn_xx: () => this.wear(false),
      btn_qh: this.raise,
      btn_openJJ: () => this.turnTo(true),
      btn_cz: this.reset,
      btn_suit: () => suit && SuitTips.show(suit),
    });
    // The lesson on wearing makes sense only for a weapon that is owned and not yet worn.
    // Otherwise it is given up.
    if (ownedWeapon(id) && !isWorn(id)) lesson.wear.offer(nodes.btn_cd);
    else lesson.wear.giveUp();
  }

  private turnTo(rankUp: boolean): void {
    this.showsRankUp = rankUp;
    this.draw();
  }

  private draw(): void {
    const { nodes, weapon } = this;
    const owned = weapon.JjLevel > 0;
    // Iron above 0 means that the next step is a level, and 0 on an owned weapon that a rank is
    // due. The `&&=` below also stores its result: once a new rank makes iron cost again, the
    // panel falls back to the strengthening page and stays there.
    const iron = owned ? nextStepOf(weapon).iron : 0;
    // The weapon may have its new rank by now: a reconnect brings it when the reply was lost.
    const showsRankUp = this.showsRankUp &&= iron === 0;
    nodes.strengthen.active = !showsRankUp;
    nodes.rankUp.active = showsRankUp;
    if (showsRankUp) this.initGodJj(weapon);
    else this.drawStrengthen(weapon);
    nodes.buttons.active = owned;
    nodes.btn_cd.active = !showsRankUp && !isWorn(weapon.WeaponryId);
    nodes.btn_xx.active = !showsRankUp && isWorn(weapon.WeaponryId);
    // One button serves both steps: on the rank-up page it raises the rank, on the other page the
    // level. When no level can be bought there, `btn_openJJ` takes its place and leads to the
    // rank-up page.
    nodes.btn_qh.active = showsRankUp || iron > 0;
    nodes.btn_openJJ.active = !nodes.btn_qh.active;
    nodes.btn_qh.setString(showsRankUp ? '进阶' : '强化');
    // A rank costs shards, which `rankCost` shows, so the button then carries no price.
    setPrice(nodes.btn_qh, iron ? { of: itemType.relicCoin, amount: iron, text: `x${iron}` } : undefined);
  }

  private drawStrengthen({ WeaponryId, Level, JjLevel, ChipNum }: Weaponry): void {
    const { nodes } = this;
    const rank = G.gc.heroEquip[WeaponryId];
    // A weapon that isn't owned has level 0, and is shown with the stats of level 1.
    const stats = weaponStats(rank, Math.max(1, Level));
    // Each rank allows `LEVELS_A_RANK` more levels, so the limit is that number times the rank. A
    // weapon that isn't owned reads 0/0.
    setGearStage(nodes.stage, rank.quality, `等级:${Level}/${LEVELS_A_RANK * JjLevel}　阶数:${JjLevel}`);
    setStars(nodes.ranks, JjLevel - 1, STARS);
    setCell(nodes.shards, [WeaponryId, ChipNum]);
    // Turned on after `setCell`, so that the number of shards is seen whatever the count, even at
    // 0.
    nodes.shards.nameMap().num.active = true;
    setStatLines(
      nodes.stats,
      statWords.filter(([stat]) => stats[stat] > 0)
        .map(([stat, words]) => [stat, `${words}${stats[stat]}${isPercent(stat) ? '%' : ''}`]),
    );
    nodes.effect.setString(effectText(WeaponryId, '\n'));
  }

  private initGodJj({ WeaponryId, JjLevel, ChipNum }: Weaponry): void {
    const { nodes } = this;
    // The second entry of `classcost` is the number of shards needed. Where it is missing, 0 is
    // used and the price reads "0".
    const { name, quality, classcost: [, needed = 0], nextclass } = G.gc.heroEquip[WeaponryId];
    const [before, , after] = nodes.cards.children;
    // The cards differ in their stars alone: at rank 2 the left one has 1 lit and the right one 2.
    // They are pictures here, so their taps are switched off.
    for (const [cell, lit] of [[before, JjLevel - 1], [after, JjLevel]] as const) {
      cell.require(Clickable).interactable = false;
      setGearCard(
        { ...gearCard.bind(cell), cell },
        { name, quality, picture: pictureOf(WeaponryId), stars: [lit, STARS] },
      );
    }
    setPrice(nodes.rankCost, {
      of: WeaponryId,
      amount: needed,
      held: ChipNum,
      text: needed ? `${ChipNum}/${needed}` : '0',
    });
    // Previews the effect of the next rank. A row without a `nextclass` shows its own.
    nodes.effect.setString(effectText(nextclass || WeaponryId, ''));
  }

  /**
   * From the rank-up page, back leads to the strengthening page first. From there it closes the
   * panel, after offering the lesson that points at the window's own back button.
   */
  private goBack(): void {
    if (this.showsRankUp) return this.turnTo(false);
    if (this.data.zhugBack) lesson.leaveWindow.offer(this.data.zhugBack);
    this.hide();
  }

  private wear(isPutOn: boolean): void {
    request(
      'PutOnWeaponry',
      { id: this.data.id, isPutOn },
      this.whileOpen(() => {
        // Taking a weapon off ends here. The sound, the bounce and the next lesson belong to
        // putting it on.
        if (!isPutOn) return;
        vv.gameMgr.playEffect('sound/weaponDraw');
        bounce(this.nodes.dais);
        lesson.leavePanel.offer(this.nodes.btn_back);
      }),
    );
  }

  /** Asks for the weapon's next step. The server decides between a level and a rank. */
  private raise(): void {
    const { lock } = nextStepOf(this.weapon);
    // The lord's level must reach the step's lock: with a lock of 20, level 19 gets the tip and
    // level 20 goes on.
    if (g_DataMgr.zhugData.level < lock) return vv.configMgr.addTips(`主公等级需要达到${lock}级`);
    request('UpWeaponry', { id: this.data.id, lv: 1 }, ({ weaponry }) => {
      // The panel may be gone when the reply comes, and the effects below need its nodes.
      if (!this.node) return;
      vv.gameMgr.playEffect('sound/datie');
      bounce(this.nodes.dais);
      new jjcg(this.node).showEquip(1, [weaponry.Level], 1);
    });
  }

  private reset(): void {
    const { weapon } = this;
    const { id } = this.data;
    const { Level, JjLevel } = weapon;
    const { name, quality } = G.gc.heroEquip[id];
    // At level 1 and rank 1 nothing has been spent yet. This also stops a weapon that isn't owned,
    // so `JjLevel - 1` below can't be negative.
    if (Level <= 1 && JjLevel <= 1) return vv.configMgr.addTips('已达到最低养成，无法重置');
    // Ranks have consecutive ids from the prime one on. At rank 3 this gives the rows `id` and `id
    // + 1`, the ranks already passed, and at rank 1 an empty list.
    const earlierRanks = Array.from({ length: JjLevel - 1 }, (_, rank) => G.gc.heroEquip[id + rank]);
    // This refund is a forecast for the question. After the reset, the award shown is taken from
    // the server's reply.
    const { iron, shards } = weaponRefund(stepsOf(weapon), earlierRanks, Level);
    showReset({
      question: '是否立即重置该神兵，重置返还消耗材料的80%',
      name,
      frame: `${g_skinAtlas.pzk}/zb_${quality - 1}`,
      icon: pictureOf(id),
      facts: [`等级：${Level}`, `阶数：${JjLevel}`],
      refund: some([itemType.relicCoin, iron], [id, shards]),
      reset: (done) =>
        request('ResetWeaponry', { id }, ({ relicCoin, adamaCoin }) => {
          done();
          Tool.showAward(some([itemType.relicCoin, relicCoin], [id, adamaCoin]));
        }),
    });
  }
}
