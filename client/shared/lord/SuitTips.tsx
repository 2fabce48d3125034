/*
 * Shows which pieces of one suit the lord wears and which of its two effects that brings into
 * force. `suitWith` finds a suit row by one of its pieces, and `SuitTips` takes such a row as its
 * data. The window compares the row with `wornPieces` once, as it is created, so a later change of
 * gear doesn't reach an open window.
 */
import type { SuitRow } from '#content/tables/lord/suits';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Board, Centre, Dialog, NamedCell, Prose, setColour, setNamedCell } from '#kit';
import { wornPieces } from './gear.ts';

/**
 * Indexed by grade from 0. Mounts subtract 1 from their quality and skins and weapons subtract 3,
 * so a mount of quality 3 and a skin of quality 5 both take the third colour.
 */
const qualityColours = ['#3CEC3B', '#2db8c4', '#da23c2', '#ebad17', '#ff1111', '#ffec1f'];
const ACTIVE = '#5cf400';
const IDLE = '#5e5d5d';

const prefab = definePrefab('prefab/ui/zhugong/suitTips', ['pieces', 'effects'], () => (
  <Dialog title="套装效果">
    <Centre name="pieces">{[0, 1, 2].map(() => <NamedCell width={168} />)}</Centre>
    <Board kind="glass">
      <Prose name="effects" size="body" tone="cream" rich grow={1} />
    </Board>
  </Dialog>
));

/** The first suit with this skin (`baseA`), weapon (`baseB`, by its prime id) or mount (`baseC`). */
export const suitWith = (column: 'baseA' | 'baseB' | 'baseC', id: number): SuitRow | undefined =>
  vv.gameMgr.zgList.zgsuit.find((suit) => suit[column] === id);

/** The three pieces of a suit and its two effects, each in colour while it is in use. */
export class SuitTips extends UIController<SuitRow> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { baseA, baseB, baseC, describeA, describeB } = this.data;
    const worn = wornPieces();
    const pieces = [
      { inUse: worn.horseId === baseC, grade: G.gc.mount[baseC].quality - 1, ...G.gc.mount[baseC] },
      { inUse: worn.skinId === baseA, grade: G.gc.skinList[baseA].quality - 3, ...G.gc.skinList[baseA] },
      {
        inUse: worn.weaponryId === baseB,
        grade: G.gc.heroEquip[baseB].quality - 3,
        ...G.gc.heroEquip[baseB],
      },
    ];
    // Cells and pieces are matched by position, so the prefab must not hold more cells than
    // `pieces` has entries.
    this.nodes.pieces.children.forEach((named, index) => {
      const { id, name, inUse, grade } = pieces[index];
      const [cell, caption] = named.children;
      setNamedCell(named, [id, 0], { clickable: false, state: inUse ? 'chosen' : undefined });
      cell.opacity = inUse ? 255 : 140;
      caption.setString(name);
      setColour(caption, inUse ? qualityColours[grade] : IDLE);
    });
    const count = pieces.filter(({ inUse }) => inUse).length;
    // With two pieces worn the first effect is green and the second grey; the second needs all
    // three.
    const effect = (text: string, needs: number) =>
      `<color=${count >= needs ? ACTIVE : IDLE}>${text}</color>`;
    this.nodes.effects.setString(effect(describeA, 2) + effect(describeB, 3));
    this.onButtonEvent(this.node, this.hide);
  }
}
