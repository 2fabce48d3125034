/*
 * Shows a button for each face of the die, with a preview of the cell to which that face leads,
 * and hands the chosen face to whoever opened the dialog. The previews are worked out from the
 * record's position as the buttons are built. Tapping a face moves the halo and stores the number;
 * only the confirm button passes it on, so closing by the block leaves the caller without a call.
 */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Art, Button, Buttons, Column, Grid, ItemCell, Line, Note } from '#kit';
import { cellAfter, cellKinds, DIE_FACES, START_CELL } from '#rules/dice';
import { LooseDialog } from '#shared/activity/index';
import { zillionaire } from './record.ts';

const prefab = definePrefab(
  'prefab/ui/zillionaire/UISelectPoints',
  ['lay_point', 'btn_confirm', 'block'],
  () => (
    <LooseDialog title="指定骰子">
      <Note align="center">想走几步就走几步，财神不会告状</Note>
      <Grid name="lay_point" across={3} gap="medium" justify="center" />
      <Buttons>
        <Button name="btn_confirm">确定</Button>
      </Buttons>
    </LooseDialog>
  ),
);

/** A face of the die, above what the cell holds to which it leads. */
function Choice({ point }: { point: number }) {
  // A position of 0 counts as the start cell. The road is a ring, so from cell 23 a three leads
  // over 24 and 1 to cell 2.
  const { id, latticeType, goodsGroup } =
    G.gc.yjMonopoly[cellAfter(zillionaire.record.position || START_CELL, point)];
  // False on a cell with goods, where the preview falls back to the first of its prizes.
  const words = id === START_CELL ? '起点' : latticeType === cellKinds.event && '随机事件';
  return (
    <Column name={`point${point}`} width={150} gap="small" button={0.95}>
      <node height={112}>
        <sprite frame={`zillionaire/face${point}`}>
          <Art name="chosen" of="halo" stretch />
        </sprite>
      </node>
      <node height={72}>
        {words
          ? <Line align="center">{words}</Line>
          : <ItemCell size="tiny" item={goodsGroup[0]} clickable={false} />}
      </node>
    </Column>
  );
}

/** Chooses the face of a fixed die, and calls back with it. */
export class UI_SelectPoints extends UIController<(point: number) => void> {
  readonly prefab = prefab;
  private point = 1;

  protected override onCreated(): void {
    for (let point = 1; point <= DIE_FACES; point++)
      this.onButtonEvent(this.nodes.lay_point.addChild(<Choice point={point} />), () => this.choose(point));
    // Marks face 1 from the beginning, so that confirming without a tap still passes a real face.
    this.choose(1);
    this.onButtons({
      block: () => this.hide(),
      btn_confirm: () => {
        this.hide();
        this.data(this.point);
      },
    });
  }

  private choose(point: number): void {
    this.point = point;
    this.nodes.lay_point.children.forEach((choice, index) =>
      choice.nameMap().chosen.active = index + 1 === point
    );
  }
}
