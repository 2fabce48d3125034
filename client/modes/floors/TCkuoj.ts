/*
 * Shows what a floor would yield and cost, and requests it when the player agrees. The opener
 * hands in the floor and a callback. Once the reply is there, the callback runs and then the
 * dialog closes, so nothing is announced for a request that failed to get one.
 */
import type { FloorRow } from '#content/tables/modes/floors';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_audios } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { guideSteps } from '#core/guide';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { markOver, setPrice, setTone } from '#kit';
import { request } from '#net/request';
import { expandPrefab } from './TCkuoj.prefab.tsx';
import { setWorkshop } from './Workshop.tsx';

const lesson = guideSteps({ build: 27 });

/** Asks before the next floor is built. */
export class TCkuoj extends BaseUI<{ floor: FloorRow; okcall(): void }> {
  readonly prefab = expandPrefab;

  protected override onCreated(): void {
    const { nodes, data: { floor } } = this;
    nodes.floorName.setString(`第${X.numToChinese(floor.id)}层:${floor.name}`);
    nodes.rule.setString(floor.speekArr);
    // A share of 1 stands for a full box, beside which the general stays idle.
    setWorkshop(nodes.workshop, floor, false, 1);
    // Turns the output of one cycle into that of an hour, rounded down: 5 in every 7 seconds gives
    // 3600 * 5 / 7, shown as 2571.
    setPrice(nodes.hourly, [floor.Item, Math.floor(3600 * floor.output / floor.Seconds)]);
    setPrice(nodes.btn_kuoj, floor.Stone);
    this.follow(['ztCoin_change'], () => {
      nodes.held.setString(g_DataMgr.pinfo.ztCoin);
      setTone(nodes.held.nameMap().label, Tool.isEnough(floor.Stone) ? 'good' : 'strong');
    });
    // The floor may stand already when the reply was lost with the connection.
    this.on('loggedIn', () => g_DataMgr.chuZData.czList.includes(floor.id) && this.hide());
    this.onButtons({ btn_kuoj: this.build });
    lesson.build.offer(markOver(nodes.btn_kuoj, 'kjxhNode'));
  }

  private build(): void {
    const { floor, okcall } = this.data;
    request('UnlockNewTower', { id: floor.id }, () => {
      vv.gameMgr.playEffect(g_audios.jianzao);
      okcall();
      this.hide();
    });
  }
}
