/*
 * Runs the page where one general wears star souls: selecting, setting, replacing and taking off.
 * The state of the slots lives outside, behind the functions of slots.ts, and the page keeps only
 * the selected key. Changes go out as requests, and slot events bring them back to draw, which
 * redraws all slots and then the details. Filling a slot is left to another window, which calls
 * back here for the animation.
 */
import { G } from '#core/G';
import { PDA } from '#core/PDA';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { getAttrStr } from '#core/util/text';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { setButtonColour, setColour, slamIn } from '#kit';
import { featureServices } from '#shared/featureServices';
import { HallPage } from '#shared/generals/recruitHall';
import { colourOf, titleOf } from './pieces.tsx';
import {
  canFillSlot,
  disAllStarSoul,
  disStarSoul,
  getMingwenAttr,
  getWearMinwenId,
  isSlotOpen,
  isWearMingwen,
  slotEvents,
  soulColumns,
  soulsOf,
} from './slots.ts';
import { mingwenPrefab, slotKeys } from './UI_Mingwen.prefab.tsx';
import { UI_TujianMW } from './UI_TujianMW.tsx';
import { UI_ZhuangbeiMW } from './UI_ZhuangbeiMW.tsx';

/**
 * Plain spaces keep the attributes apart, since they all go into a single line of text.
 */
const BETWEEN_ATTRIBUTES = ' '.repeat(15);

/** The star souls that one general wears. */
export class UI_Mingwen extends UIController<{ wjID: number }> {
  readonly prefab = mingwenPrefab;
  /** The key of the selected slot, or 0. */
  private selected = 0;
  /**
   * The chart's nodes by name. It must be filled in onCreated before partsOf is used.
   */
  private onChart: Record<string, Node> = {};

  protected override onCreated(): void {
    const { nodes, data: { wjID } } = this;
    const tookOff = () => vv.gameMgr.playEffect('sound/starLands');
    this.onChart = nodes.chart.nameMap();
    nodes.head.setSpriteFrame(g_skinAtlas.hIcon, `head_${wjID}`);
    nodes.wearer.setString(G.gc.hero[wjID].name);
    // The plus buttons are bound once here, while the icons need a new handler at each drawing.
    for (const key of slotKeys) this.onButtonEvent(this.partsOf(key).jia, () => this.pickFor(key));
    this.onButtons({
      btn_mwTujian: () => UI_TujianMW.show(),
      btn_toZhanxing: () => featureServices.openRecruitHall?.(HallPage.astrology),
      btn_replace: () => this.pickFor(this.selected),
      btn_takeOff: () => disStarSoul(this.selected, wjID, tookOff),
      // The grey button can still be pressed, so without a worn soul the request is held back
      // here.
      btn_takeOffAll: () => isWearMingwen(wjID) && disAllStarSoul(wjID, tookOff),
      btn_zongAttr: this.showTotals,
      btnms: () => nodes.totals.active = false,
    });
    this.onRedEvent(nodes.freeDraw, () => PDA.Astrology.hasFreeDraw, ['starSoulDailyFree_Change']);
    this.follow(slotEvents(wjID), this.draw);
  }

  /**
   * Each slot has its own map, because names such as icon occur in all of them.
   */
  private partsOf(key: number) {
    return this.onChart[`slot${key}`].nameMap();
  }

  private select(key: number): void {
    // A second tap on the selected slot clears the selection, which brings back the hint and the
    // button for taking off everything.
    this.selected = key === this.selected ? 0 : key;
    this.draw();
  }

  /**
   * Serves an empty slot and a replacement alike. The callback is wrapped so that no animation
   * runs on a page that has been closed meanwhile.
   */
  private pickFor(key: number): void {
    UI_ZhuangbeiMW.show({
      caoId: key,
      wjId: this.data.wjID,
      okcall: this.whileOpen(() => this.celebrate(key)),
    });
  }

  /** The star soul drops into its socket, and the whole row shivers. */
  private celebrate(key: number): void {
    vv.gameMgr.playEffect('sound/soulSet');
    slamIn(this.partsOf(key).icon);
    // Slots of the same typs form the row. The shiver spreads from the new soul: its own slot
    // starts after 0.12 seconds, one three places away after 0.27.
    for (const other of slotKeys.filter((one) => G.gc.xhunlock[one].typs === G.gc.xhunlock[key].typs)) {
      tween(this.onChart[`slot${other}`]).delay(0.12 + 0.05 * Math.abs(other - key)).to(0.08, { scale: 1.16 })
        .to(0.2, { scale: 1 }).start();
    }
  }

  private draw(): void {
    const { nodes, data: { wjID } } = this;
    const soul = this.selected ? G.gc.davids[getWearMinwenId(wjID, this.selected)] : undefined;
    // The selected soul may just have been taken off. The key must be cleared before the slots are
    // drawn, or an empty slot would keep its glow.
    if (!soul) this.selected = 0;
    for (const key of slotKeys) this.drawSlot(key);
    nodes.totalLevel.setString(`总等级：${soulsOf(wjID).reduce((sum, { lv }) => sum + lv, 0)}`);
    // The hint and the button for taking off everything show only without a selection; the buttons
    // for a single soul show only with one.
    nodes.hint.active = nodes.btn_takeOffAll.active = !soul;
    setButtonColour(nodes.btn_takeOffAll, isWearMingwen(wjID) ? 'blue' : 'grey');
    for (const node of [nodes.btn_takeOff, nodes.btn_replace, nodes.soulName, nodes.soulAttr])
      node.active = !!soul;
    // The old name and attributes may stay in their nodes, as these were hidden just above.
    if (!soul) return;
    nodes.soulName.setString(titleOf(soul));
    setColour(nodes.soulName, colourOf(soul));
    nodes.soulAttr.setString(getAttrStr(soul).join(BETWEEN_ATTRIBUTES));
  }

  private drawSlot(key: number): void {
    const { wjID } = this.data;
    const { typs, lv } = G.gc.xhunlock[key];
    const isOpen = isSlotOpen(wjID, key);
    const worn = getWearMinwenId(wjID, key);
    const { jia, icon, locked, selected, red } = this.partsOf(key);
    const link: Node | undefined = this.onChart[`link${key}`];
    // A closed slot gets the picture of type 0, whatever its own type is.
    this.onChart[`slot${key}`].setSpriteFrame(`image/mingwen/type_${isOpen ? typs : 0}`);
    locked.active = !isOpen;
    locked.setString(`${lv}级`);
    // An open slot without a soul shows the plus. The icon depends on the worn soul alone.
    jia.active = isOpen && !worn;
    icon.active = worn !== 0;
    if (worn) Tool.setMingwenIcon(icon, worn);
    // Bound after the picture is set, since that takes the icon's handler away.
    this.onButtonEvent(icon, () => this.select(key));
    selected.active = key === this.selected;
    red.active = canFillSlot(wjID, key);
    // The first slot of each row has no beam, so there is nothing more to draw for it.
    if (!link) return;
    // The line to the slot before shines between two star souls.
    const shines = worn && getWearMinwenId(wjID, key - 1);
    link.color = shines ? '#ffe27a' : '#ffffff';
    link.opacity = shines ? 255 : 50;
  }

  private showTotals(): void {
    const { totals } = this.nodes;
    const sums = getMingwenAttr(this.data.wjID);
    const facts = totals.nameMap();
    // Each column here needs a node named attr_ and the column in the dialog, or the lookup fails.
    for (const column of soulColumns) {
      const sum = sums[column];
      // Range is a plain number and the others are percentages: 12 becomes +12%, a range of 3
      // becomes +3, and a sum of 0 stays a bare 0.
      facts[`attr_${column}`].setString(sum > 0 ? `+${sum}${column === 'range' ? '' : '%'}` : '0');
    }
    totals.active = true;
  }
}
