import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setKeyColour, setRefund } from '#kit';
import { EQUIP_COIN, isGrown } from '#rules/generals/growth';
import { refundOf } from '../records.ts';
import { resetGeneral } from '../requests.ts';
import type { DetailTab, UIgeneral } from './UIgeneral.tsx';

/** Back to level 1 and rank 0, with all that they cost. */
export class ResetTab implements DetailTab {
  readonly page: Node;

  constructor(private readonly ui: UIgeneral) {
    this.page = ui.nodes.resetPage;
    ui.onButtons({
      btn_reset: () =>
        isGrown(ui.record) ? resetGeneral(ui._wjID) : vv.configMgr.addTips('已最低养成，无法重置'),
    });
  }

  draw(): void {
    const { nodes, record, _wjID: id } = this.ui, refund = refundOf(id);
    nodes.resetLevel.setString(record.level + 1);
    nodes.resetRank.setString(`${record.jjLevel}阶`);
    setRefund(nodes.refund, refund);
    nodes.resetNote.active = refund.some(([type]) => type === EQUIP_COIN);
    setKeyColour(nodes.btn_reset, isGrown(record) ? 'red' : 'grey');
  }
}
