/**
 * What the tray of the elements tells on demand: all attributes, or one tier. A tap anywhere closes either window.
 */
import type { ElementRow } from '#content/tables/lord/elements';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Board, Column, Dialog, Grid, Note, setChildren, Veil } from '#kit';
import { elementTypes } from '#rules/lord/elements';
import { attributeLines } from './wording.ts';

const allPrefab = definePrefab('prefab/ui/zhugong/sxAll', ['skill', 'btn_back'], () => (
  <Dialog title="属性加成">
    <Column name="skill" gap="small" />
  </Dialog>
));

/** The attributes of all five elements. */
export class AllElements extends UIController {
  readonly prefab = allPrefab;

  protected override onCreated(): void {
    setChildren(
      this.nodes.skill,
      elementTypes.map((type) => (
        <Board padding={[12, 8]} gap="hair">
          <sprite frame={`gear/orb_${type}`} width={64} height={64} />
          <Grid across={2} gap="none" grow={1}>
            {attributeLines(type).map((line) => <Note tone="ink" width={224} height={36}>{line}</Note>)}
          </Grid>
        </Board>
      )),
    );
    this.onButtonEvent(this.node, this.hide);
  }
}

const tipsPrefab = definePrefab('prefab/ui/zhugong/sxtips', ['lines'], () => (
  <Veil shade={0.3}>
    <Board name="lines" kind="chosen" column gap="hair" width={480} padding={20} />
  </Veil>
));

/** The three levels of a tier, above the cell whose middle is at the height `y`. */
export class TierTips extends UIController<{ tier: readonly ElementRow[]; y: number }> {
  readonly prefab = tipsPrefab;

  protected override onCreated(): void {
    const { tier, y } = this.data;
    this.nodes.lines.y = y + 140;
    setChildren(
      this.nodes.lines,
      tier.filter(({ des }) => des).map(({ wxName, order, des }) => (
        <Note tone="ink">{`${wxName}${order}级:${des}`}</Note>
      )),
    );
    this.onButtonEvent(this.node, this.hide);
  }
}
