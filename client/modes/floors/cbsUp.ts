/*
 * Shows one tower floor in a popup and sends the requests that collect, move or upgrade it. The
 * full drawing runs when the floors or the wood change, and a lighter one runs every second,
 * because a box fills by time alone and raises no event for that. The buttons don't touch the
 * stored floors: the reply handlers in tower.ts write the store and emit `floors_change`, which
 * brings the drawing back here. Both drawings read level, order and box afresh from the store, so
 * the popup keeps nothing but the floor's row.
 */
import type { BoxLevelRow, FloorRow } from '#content/tables/modes/floors';
import { G_time } from '#core/GameConst';
import { g_audios } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { setPrice } from '#kit';
import { request } from '#net/request';
import { itemCapacity, yieldOf } from '#rules/floors';
import { floorPrefab } from './cbsUp.prefab.tsx';
import { bonuses, boxNow, builtFloors, canUpgrade, isFull, levelsOf, placeOf } from './tower.ts';
import { setWorkshop } from './Workshop.tsx';

const capacityLine = (floor: FloorRow, level: BoxLevelRow) =>
  `<outline color=#723333 width=2><color=#FFDE02>宝箱${level.lv}级：</c>`
  + `<color=#ffffff>容量上限${itemCapacity(floor, level)}</color>`;

/** One floor: to collect it, move it and upgrade its box. */
export class cbsUp extends BaseUI<FloorRow> {
  readonly prefab = floorPrefab;

  protected override onCreated(): void {
    const { id } = this.data;
    // Nothing else in the class calls `initCbsUp`, so the first drawing comes from here too.
    this.follow(['floors_change', 'mcCoin_change'], this.initCbsUp);
    this.schedule(this.updataShow, 1);
    this.onButtons({
      btn_lq: () =>
        request('TowerGetAward', { id }, ({ award }) => {
          Tool.showAward(award);
          this.hide();
        }),
      btn_down: () => request('MoveTower', { id, move: false }),
      btn_up: () => request('MoveTower', { id, move: true }),
      btn_sj: () => request('UpTower', { id }, this.whileOpen(() => this.celebrate())),
    });
  }

  private initCbsUp(): void {
    const { nodes, data: floor } = this;
    const { level, next } = levelsOf(floor);
    const floors = builtFloors();
    nodes.title.setString(floor.name);
    nodes.place.setString(placeOf(floor));
    nodes.rule.setString(floor.speekArr);
    Tool.setItemIcon(nodes.item, floor.Item);
    // The lowest floor can't go down nor the highest up; a lone floor can do neither. The rows are
    // compared by identity, so `data` must be the very table row that `builtFloors` returns.
    nodes.btn_down.setInteractable(floor !== floors[0]);
    nodes.btn_up.setInteractable(floor !== floors.at(-1));
    nodes.levelNow.setString(capacityLine(floor, level));
    nodes.levelNext.active = next !== undefined;
    if (next) nodes.levelNext.setString(capacityLine(floor, next));
    nodes.btn_sj.setString(next ? '升级' : '已满级');
    nodes.btn_sj.setInteractable(next !== undefined);
    // At the last level there is no next row to pay for, so the count is shown as 0.
    setPrice(nodes.btn_sj, [level.lumber[0], next ? level.lumber[1] : 0], '0');
    nodes.sjRed.active = canUpgrade(floor);
    this.updataShow();
  }

  private updataShow(): void {
    const { nodes, data: floor } = this;
    const box = boxNow(floor);
    const filled = box.stored / box.capacity;
    setWorkshop(nodes.cbj, floor, box.doubled, filled);
    nodes.yes.active = box.doubled;
    nodes.no.active = !box.doubled;
    nodes.output.setString(yieldOf(box, bonuses()));
    nodes.bar.setProgress(filled);
    // Both numbers are seconds of work, so their difference is the time until the box is full.
    nodes.bar.setString(isFull(box) ? '宝箱已满' : G_time(box.capacity - box.stored, 0));
  }

  private celebrate(): void {
    vv.gameMgr.playEffect(g_audios.levelup);
    X.skeleton.show({
      json: 'skeleton_data/jn_shengji',
      addTo: this.nodes.cbj,
      y: -40,
      onload: (player) => player.runAni(0, 'animation'),
    });
  }
}
