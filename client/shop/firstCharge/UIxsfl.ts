import { setWjSkin } from '#core/display/figures';
import { showPurchase } from '#core/rewards/showPurchase';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { emphasised, setBoard, setNamedCell, setTone } from '#kit';
import { dayOfBox, NO_BOX, tierOf } from '#rules/firstCharge';
import { defaultSkinOf, generalOfSkin, isGeneralSkin } from '#rules/items';
import { featureServices } from '#shared/featureServices';
import { newbie } from './record.ts';
import { boxPrefab } from './UIxsfl.prefab.tsx';

const rowsOf = (tier: number) => Object.values(vv.gameMgr.novice[tier]);

/** 吕布, who stands in where a tier gives no skin. */
const STAND_IN = 7;

/**
 * The skin in which a tier's general is shown: the one that the tier gives on its last day, or else the stand-in's.
 */
const skinOf = (tier: number) =>
  rowsOf(tier).flatMap(({ lvArr1 }) => lvArr1).map(([type]) => type).findLast(isGeneralSkin)
    ?? defaultSkinOf(STAND_IN);

/** The first-charge box: one tier with its three days. */
export class UIxsfl extends BaseUI {
  readonly prefab = boxPrefab;
  protected override readonly pausesBattle = true;
  private shownTier = 0;

  protected override onCreated(): void {
    this.follow(['NewbieChange'], this.draw);
    this.onButtons({
      btn_buy: () => newbie.buyFirstCharge(() => showPurchase('开启首充')),
      btn_lq: () => newbie.toGetNewbieBox(({ award }) => Tool.showAward(award)),
      btn_generalInfo: () => featureServices.showSkills?.(generalOfSkin(skinOf(this.shownTier))),
    });
  }

  private introduce(tier: number): void {
    const { effect, tierTitle, describe } = this.nodes;
    const skin = skinOf(tier);
    this.shownTier = tier;
    setWjSkin(effect, skin, 'appear', false, () => setWjSkin(effect, skin, 'shouchong'));
    tierTitle.setSpriteFrame('firstCharge', `title_${tier}`);
    describe.setString(emphasised(rowsOf(tier)[0].describe));
  }

  private draw(): void {
    const { nodes } = this;
    const { newbieBox, getNewbieAward: isTaken } = newbie;
    if (newbieBox === NO_BOX) return this.hide();
    const tier = tierOf(newbieBox);
    const day = dayOfBox(newbieBox);
    const rows = rowsOf(tier);
    const nextDay = isTaken ? day + 1 : day;
    if (tier !== this.shownTier) this.introduce(tier);

    nodes.btn_buy.active = day === 0;
    nodes.btn_buy.setString(rows[0].PriceShows);
    nodes.btn_lq.active = day > 0;
    nodes.btn_lq.setString(isTaken ? '明日再来' : '领取');
    nodes.btn_lq.setInteractable(!isTaken);
    nodes.days.children.forEach((column, index) => {
      const { marker, first, second, fangkuang } = column.nameMap();
      const isPast = index + 1 < nextDay;
      const isNext = index + 1 === nextDay;
      setBoard(column, isPast ? 'done' : isNext ? 'chosen' : 'plain');
      setTone(marker, isNext ? 'strong' : 'ink');
      [first, second].forEach((cell, place) =>
        setNamedCell(cell, rows[index].lvArr1[place], { state: isPast ? 'taken' : undefined })
      );
      fangkuang.active = isNext && !isTaken;
    });
  }
}
