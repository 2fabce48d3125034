/*
 * Keeps a sum of what the floors' boxes hold on show, and collects it with a single request.
 * updataShow works the shares out anew from the tower's state, once at the opening and then four
 * times a second, so the figures grow while the dialog is open. The award shown at the end comes
 * from the server's reply, not from these figures.
 */
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { nameOfItem, setCell, setTone } from '#kit';
import { request } from '#net/request';
import { reportVideo } from '#platform/analytics';
import { sharesOf } from '#rules/floors';
import { featureServices } from '#shared/featureServices';
import { collectPrefab, yieldRow } from './TCyjlq.prefab.tsx';
import { bonuses, boxNow, builtFloors } from './tower.ts';

/** Sums up what all floors have made, and collects it at once. */
export class TCyjlq extends BaseUI {
  readonly prefab = collectPrefab;

  protected override onCreated(): void {
    reportVideo('聚宝塔', 1);
    this.updataShow();
    this.schedule(this.updataShow, 0.25);
    this.onButtons({
      btn_gojiaz: () => featureServices.productionBonus?.openScreen(),
      btn_lq: () =>
        request('TowerGetAllAward', { isMore: false }, ({ award }) => {
          Tool.showAward(award);
          this.hide();
        }),
    });
  }

  private updataShow(): void {
    const { yields } = this.nodes;
    const percents = bonuses();
    sharesOf(builtFloors().map((floor) => [floor, boxNow(floor)]), percents).forEach((shares, index) => {
      // Takes the row that stands at this index and adds one only where none exists, so repeated
      // calls do not pile up rows.
      const nodes = yieldRow.bind(yields.children[index] ?? yields.addChild(yieldRow.instantiate()));
      setCell(nodes.item, [shares.item, 0]);
      nodes.itemName.setString(nameOfItem(shares.item));
      nodes.base.setString(shares.base);
      for (const bonus of ['vip', 'production'] as const) {
        nodes[bonus].setString(`+${shares[bonus]}`);
        nodes[`${bonus}Percent`].setString(`${percents[bonus]}%`);
        setTone(nodes[bonus], shares[bonus] > 0 ? 'good' : 'soft');
      }
    });
  }
}
