import type { LordSkillRow } from '#content/tables/lord/skills';
import { GameMode } from '#core/battleModes';
import { lordSkillRow } from '#shared/lord/lordSkills';
import { controllers } from '#core/controllers';
import { vv } from '#core/vv';
import { chance, Component, distance, type Node, type Point, type Touch } from '#engine';
import { castLordSkill, cooldownOf, endLordSkills } from '../../units/lord/casts.ts';
import type { game } from '../game.ts';
import { skillCD } from './skillCD.tsx';

const lockTips = ['通过关卡2开启', '主公30级开启', '主公60级开启'];
/** Automatic casts are at least this far apart, in seconds of battle time. */
const AUTO_GAP = 2;

export interface SlotListener {
  /** An empty slot was tapped: the player wants to choose a skill. */
  choose(): void;
  /** A skill was tapped that is ready. */
  chosen?(): void;
  /** The player has placed a skill on the field. */
  aimed?(): void;
}

/** The lord's three skill slots. Its node is a row, which the main screen places. */
export class LordSlots extends Component {
  readonly slots: skillCD[];
  /** The slot whose skill waits for a tap on the field. */
  private pending: skillCD | undefined = undefined;
  /** Enough time has passed since the last automatic cast. */
  private _AutoSkillTime = true;

  constructor(private readonly battle: game, private readonly listener: SlotListener) {
    super();
    this.slots = lockTips.map((_, index) => new skillCD(battle, index));
    (<row name="skillNode" gap={12}>{this.slots.map(({ node }) => node)}</row>).addComponent(this);
    for (const slot of this.slots) slot.node.on('click', () => this.onBtnSkill(slot));
    this.aimLayer.on('touchend', this.onAimed, this);
    // A press that another finger breaks off where it began aims at nothing.
    this.aimLayer.on('touchcancel', (touch) => distance(touch, touch.start) > 0 && this.onAimed(touch), this);
    this.setSkillBtn();
  }

  private get aimLayer(): Node {
    return this.battle.nodes.aimLayer;
  }

  setSkillBtn(): void {
    for (const slot of this.slots) slot.updataSkillId();
  }

  /** Cancels a pending cast, and those that are still playing. */
  setSkillOff(): void {
    this.setPending(undefined);
    endLordSkills(this.battle);
  }

  /** One pass of automatic casting. The draw may land behind the last enemy, and then the pass casts nothing. */
  setAutoSkill(): void {
    const { isAutoSkill, running, mode, _monsterArr, speedRate } = this.battle;
    if (!isAutoSkill || !running || mode === GameMode.idle || !this._AutoSkillTime) return;
    const slot = this.slots.find(({ isReady, flashing }) => isReady && !flashing);
    const row = slot && lordSkillRow(slot._skillId);
    const target = row && _monsterArr.length > 0 ? _monsterArr[chance.int(0, _monsterArr.length)] : undefined;
    if (!slot || !row || !target) return;
    this.showSkill(slot, row, target.node);
    this._AutoSkillTime = false;
    this.scheduleOnce(() => this._AutoSkillTime = true, AUTO_GAP / speedRate);
  }

  private onBtnSkill(slot: skillCD): void {
    if (this.battle.outcome) return;
    if (slot._skillId < 0) return vv.configMgr.addTips(lockTips[slot.index]);
    if (slot._skillId === 0) return this.listener.choose();
    const row = lordSkillRow(slot._skillId);
    if (!row || !slot.isReady) return;
    if (row.sfType === 1) this.setPending(slot);
    else this.showSkill(slot, row);
    this.listener.chosen?.();
  }

  private onAimed(touch: Touch): void {
    const slot = this.pending;
    const row = slot && lordSkillRow(slot._skillId);
    if (!slot || !row) return this.setPending(undefined);
    this.showSkill(slot, row, this.battle.gameNode.toLocal(touch));
    this.listener.aimed?.();
  }

  private showSkill(slot: skillCD, row: LordSkillRow, place?: Point): void {
    this.setPending(undefined);
    castLordSkill(this.battle, row, place);
    slot.setCD(cooldownOf(row));
  }

  private setPending(slot: skillCD | undefined): void {
    this.pending?.select(false);
    this.pending = slot;
    slot?.select(true);
    this.aimLayer.active = !!slot;
    // The tutorial says in its own words that the skill needs a place.
    this.battle.nodes.aimHint.active = !controllers.g_UIControl?._guideObj;
  }
}
