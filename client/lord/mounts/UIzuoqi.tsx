import { G } from '#core/G';
import { guideSteps } from '#core/guide';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Column, Currency, Line, List, Row, Spring } from '#kit';
import { itemType } from '#rules/items';
import { FIRST_MOUNT } from '#rules/lord/mounts';
import { gearCard, setGearCard } from '#shared/lord/index';
import { zuoqi } from './record.ts';
import { cardOf, sourceOf } from './pieces.ts';
import { UI_ZQFenjie } from './UI_ZQFenjie.tsx';
import { zuoqiInfo } from './zuoqiInfo.ts';

const lesson = guideSteps({ choose: 319 });

const prefab = definePrefab('prefab/ui/zuoqi/UIzuoqi', ['owned', 'btn_add', 'list'], () => (
  <Column gap="small" width={608} stretch>
    <Row height={84}>
      <Line name="owned" />
      <Spring />
      <Currency of={itemType.horseSoul} plus="btn_add" />
    </Row>
    <List name="list" across={3} />
  </Column>
));

/** The tab of the lord's window that lists all mounts. */
export class UIzuoqi extends UIController {
  readonly prefab = prefab;
  override readonly isView = true;

  protected override onCreated(): void {
    const mounts = Object.values(G.gc.mount);
    const list = new TableView(this.nodes.list, {
      cellPrefab: gearCard,
      setItemFun: (card, row: (typeof mounts)[number]) => {
        const entry = zuoqi.getzuoqi(row.id);
        const isRidden = zuoqi.equipHorse === row.id;
        setGearCard(card, {
          ...cardOf(row, zuoqi.getZuoqijj(row.id)),
          ...entry
            ? { level: `lv${zuoqi.levelOf(row.id)}` }
            : { locked: sourceOf(row).replace(':', ':\n'), stars: undefined },
          ...isRidden && { worn: '骑乘', red: zuoqi.zuoqiRed() },
        });
        this.onButtonEvent(card.cell, () => zuoqiInfo.show(row));
      },
    });
    this.follow(['updatezqItem', 'horseSoul_change'], () => {
      this.nodes.owned.setString(`已拥有 ${zuoqi.known.length}/${mounts.length}`);
      list.show(mounts);
    });
    this.onButtons({ btn_add: () => UI_ZQFenjie.show() });
    lesson.choose.offer(() => list.cellAt(mounts.findIndex(({ id }) => id === FIRST_MOUNT))?.cell);
  }
}
