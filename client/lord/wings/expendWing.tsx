/*
 * Lets the player pick what one pair of wings will devour. The `meal` is shared with the window
 * that opens this drawer, and marks go straight into it. After each tap the drawer redraws itself
 * from `meal.preview()` and calls `changed`, so that the opener's price and bar keep up.
 */
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Bar, Button, Buttons, Drawer, levelText, Line, List, Row, setCount } from '#kit';
import { LAST_WING_LEVEL } from '#rules/lord/wings';
import type { Material, Meal } from './Meal.ts';
import { setWingCell, wingCell } from './wingCell.tsx';

const prefab = definePrefab(
  'prefab/ui/wing/expendWing',
  ['btn_backExpend', 'from', 'bar', 'to', 'list', 'btn_tjTrue'],
  () => (
    <Drawer title="选择材料" close="btn_backExpend" height={960}>
      <Row>
        <Line name="from" />
        <Bar name="bar" height={36} grow={1} />
        <Line name="to" tone="good" />
      </Row>
      <List
        name="list"
        across={3}
        empty={{ title: '暂无升级材料', words: '多余的神翼和升过级的神翼都可以吞噬。' }}
      />
      <Buttons>
        <Button name="btn_tjTrue">确定</Button>
      </Buttons>
    </Drawer>
  ),
);

/** Marks the materials of a meal one by one. */
export class expendWing extends UIController<{ meal: Meal; changed(): void }> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes } = this;
    const { meal } = this.data;
    const list = new TableView(nodes.list, {
      cellPrefab: wingCell,
      setItemFun: (item, material: Material) => {
        const { id, level, isWorn: worn } = material;
        setWingCell(item, {
          id,
          caption: `lv${level}`,
          worn,
          marked: meal.isMarked(material),
        });
        this.onButtonEvent(item.cell, () => {
          meal.toggle(material);
          vv.gameMgr.playEffect('sound/shardPick');
          draw();
          this.data.changed();
        });
      },
    });
    // The bar spans the levels from the eater's own to the reached one. Say levels 2 and 3 need
    // 150 and 200: if food worth 170 lifts an eater with 30 experience from level 2 to 3, the bar
    // shows 200 of 350, and `to` says 4, or the last level if that is lower.
    const draw = () => {
      const { level, total, span } = meal.preview();
      list.show(meal.materials);
      nodes.from.setString(levelText(meal.eater.level));
      nodes.to.setString(levelText(Math.min(level + 1, LAST_WING_LEVEL)));
      setCount(nodes.bar, total, span);
    };
    this.follow(['updateHeroSx'], draw);
    // Both buttons merely close: the marks are already in the meal, so leaving by `btn_backExpend`
    // keeps them too.
    this.onButtons({ btn_backExpend: this.hide, btn_tjTrue: this.hide });
  }
}
