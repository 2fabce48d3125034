/*
 * Fills the board of one skill from the lord's record, and turns taps on its buttons into
 * requests. `initSkillItem` reads the record afresh and must be called after creation and again
 * after a change, since the item doesn't listen for changes itself. `putOn` and `raise` check what
 * the client can know and explain a refusal in a tip; the record changes only through the server's
 * reply.
 */
import type { LordSkillRow } from '#content/tables/lord/skills';
import { g_DataMgr } from '#core/g_DataMgr';
import { canRaise, learntLevel, raiseCost } from '#shared/lord/lordSkills';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { vv } from '#core/vv';
import { Puppet } from '#engine';
import { setBoard, setButtonColour, setPrice, setTone } from '#kit';
import { request } from '#net/request';
import { isCast } from '#rules/lord/skills';
import { lordArt } from '#shared/lord/index';
import { skillPrefab } from './skillItem.prefab.tsx';
import { canPlace, describeSkill, hasEmptySlot, isPlaced } from './skills.ts';

export const RAISED_FLASH = 'skeleton_data/appear';

const tip = (text: string) => vv.configMgr.addTips(text);

/** One skill in the lord's window. */
export class skillItem {
  readonly node = skillPrefab.instantiate();
  readonly nodes = skillPrefab.bind(this.node);

  constructor(private readonly row: LordSkillRow) {}

  /**
   * Can be called repeatedly: it sets both the shown and the hidden state of the nodes it
   * switches.
   */
  initSkillItem(): void {
    const { nodes, row } = this;
    const level = learntLevel(row);
    const learnt = level > 0;
    const placed = isPlaced(row);
    setBoard(this.node, learnt ? 'plain' : 'done');
    nodes.picture.setSpriteFrame(g_skinAtlas.skill, `${learnt ? 'skill' : 'sskill'}_${row.id}`);
    nodes.sname.setString(`${row.SkillName}:${learnt ? `${level}/${row.Max}` : 1}`);
    setTone(nodes.sname, learnt ? 'strong' : 'soft');
    nodes.kind.setString(isCast(row) ? '主动技能' : '被动技能');
    nodes.yzb.active = placed;
    nodes.sms.setString(describeSkill(row));
    nodes.jslabel.setString(`${row.unlock}级解锁`);
    nodes.suo.active = !learnt;
    nodes.js.active = learnt;
    // What follows fills the keys inside `js`, which is hidden for an unlearnt skill.
    if (!learnt) return;

    // A passive skill takes no slot, so it shows neither of the two keys.
    nodes.btn_zb.active = isCast(row) && !placed;
    nodes.btn_xx.active = isCast(row) && placed;
    setButtonColour(nodes.btn_zb, canPlace(row) ? 'amber' : 'grey');
    nodes.btn_sj.active = level < row.limitLevel;
    nodes.top.active = !nodes.btn_sj.active;
    const amount = raiseCost(row);
    const held = g_DataMgr.zhugData.skillPoint;
    setPrice(nodes.btn_sj, { of: lordArt('point'), amount, held, text: `x${amount}` });
    nodes.raiseRed.active = canRaise(row);
  }

  /**
   * Taking a skill off needs no empty slot, so only putting on is checked.
   */
  putOn(isPutOn: boolean): void {
    if (isPutOn && !hasEmptySlot()) tip('技能槽已满，无法装备！');
    else request('PutOnSkill', { id: this.row.id, isPutOn });
  }

  raise(): void {
    const { level, skillPoint } = g_DataMgr.zhugData;
    // The level is checked before the points, so a skill level with the lord gets this tip even
    // when no points are left.
    if (level <= learntLevel(this.row)) tip('技能等级不得大于主公等级!');
    else if (skillPoint === 0) tip('技能点不足，无法升级!');
    else request('UpSkill', { id: this.row.id }, () => this.celebrate());
  }

  private celebrate(): void {
    // The reply may come after the window was closed, when there is no picture left to put the
    // flash on.
    if (!this.node.isValid) return;
    vv.gameMgr.playEffect(g_audios.levelup);
    const flash = this.nodes.picture.addChild(<puppet />);
    flash.require(Puppet).load(RAISED_FLASH, (puppet) => {
      puppet.setSkin('t3');
      // The flash is a child made for this one raise, so it removes itself at the end; otherwise
      // they would pile up on the picture.
      puppet.onComplete = () => flash.destroy();
      puppet.setAnimation(0, 'animation');
    });
  }
}
