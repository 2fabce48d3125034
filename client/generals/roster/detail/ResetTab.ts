/*
 * Shows what a reset would change and return, and sends the request for it. The tab compares the
 * present level and rank with the lowest ones and lists the refund from refundOf(). The separate
 * initWjReset() offers the same refund in a dialog when a general is taken off the field, and
 * works from the id alone, without a window.
 */
import { G } from '#core/G';
import { showReset } from '#core/growth/TCchongz';
import { g_skinAtlas } from '#core/resPath';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { levelText, rankText, setButtonColour, setChange, setRefund } from '#kit';
import { EQUIP_COIN, isGrown } from '#rules/generals/growth';
import { recordOf, refundOf } from '../facts.ts';
import { leaveBattle, resetGeneral } from '../requests.ts';
import type { DetailTab, DetailWindow } from './DetailTab.ts';

/** Puts a general back to level 1 and rank 0, and returns all that they cost. */
export class ResetTab implements DetailTab {
  readonly page: Node;

  constructor(private readonly ui: DetailWindow) {
    this.page = ui.nodes.resetPage;
    ui.onButtons({
      btn_reset: () =>
        isGrown(ui.record) ? resetGeneral(ui._wjID) : vv.configMgr.addTips('已最低养成，无法重置'),
    });
  }

  draw(): void {
    const { nodes, record, _wjID: id } = this.ui;
    const refund = refundOf(id);
    // The stored level counts from 0 and is shown from 1, so a stored 29 reads as level 30. Ranks
    // are shown as they are stored, hence the 0 on the next line.
    setChange(nodes.resetLevel, levelText(record.level + 1), levelText(1));
    setChange(nodes.resetRank, rankText(record.jjLevel), rankText(0));
    setRefund(nodes.refund, refund);
    nodes.resetNote.active = refund.some(([type]) => type === EQUIP_COIN);
    setButtonColour(nodes.btn_reset, isGrown(record) ? 'red' : 'grey');
  }
}

/** Takes a general off the field, with or without a reset as the player chooses. */
export function initWjReset(id: number): void {
  const { name, quality } = G.gc.hero[id];
  const { level, jjLevel } = recordOf(id);
  showReset({
    question: '是否立即重置该武将，重置将获得以下资源',
    name,
    frame: `${g_skinAtlas.pzk}/zb_${quality}`,
    icon: `${g_skinAtlas.hIcon}/head_${id}`,
    facts: [`等级:${level + 1}`, `段位:${jjLevel}阶`],
    refund: refundOf(id),
    // Leaving the field waits in the callback of the reset, and done is handed on to leaveBattle,
    // so the two requests run in that order.
    reset: (done) => resetGeneral(id, () => leaveBattle(id, done)),
    keep: (done) => leaveBattle(id, done),
  });
}
