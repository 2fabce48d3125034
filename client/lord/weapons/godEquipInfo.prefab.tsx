/*
 * Lays out the panel of one divine weapon. It holds two pages, `strengthen` and `rankUp`, of which
 * `godEquipInfo` shows one at a time, while the effect text and the row of buttons below serve
 * both.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab, type Node, tween } from '#engine';
import { Art, Button, Buttons, Centre, Column, Dialog, ItemCell, Line, Price, Prose, Stars } from '#kit';
import { itemType } from '#rules/items';
import { gearCard, GearStage, StatLines } from '#shared/lord/index';

/** The weapon floats above its stage. */
function Floating(): Node {
  // The endless float moves this sprite, and the panel's bounce acts on the `dais` around it, so
  // neither disturbs the other.
  const weapon = <sprite name="weapon" width={240} height={240} sizing="contain" />;
  // One sway takes 3 seconds, between 8 above and 6 below the middle.
  tween(weapon).to(1.5, { y: 8, angle: 2 }, 'sineInOut').to(1.5, { y: -6, angle: -2 }, 'sineInOut')
    .repeatForever()
    .start();
  return <node name="dais" y={50}>{weapon}</node>;
}

/**
 * `initGodJj` picks the two cards by their place among the children of `cards`: first the present
 * rank, then the arrow, then the next rank. Keep that order.
 */
export const weaponPrefab = definePrefab(
  g_prefabPath.godEquipInfo,
  [
    'name',
    'strengthen',
    'stage',
    'dais',
    'weapon',
    'ranks',
    'shards',
    'btn_cz',
    'btn_suit',
    'stats',
    'rankUp',
    'cards',
    'rankCost',
    'effect',
    'buttons',
    'btn_cd',
    'btn_xx',
    'btn_qh',
    'btn_openJJ',
    'btn_back',
  ],
  () => (
    <Dialog title="神兵" titleName="name" purse={[itemType.relicCoin]}>
      <Column name="strengthen" gap="small">
        <GearStage>
          <Floating />
          <Stars name="ranks" height={36} y={-100} />
          <ItemCell name="shards" size="small" stretch={{ right: 16, bottom: 76 }} />
        </GearStage>
        <StatLines name="stats" width={536} />
      </Column>
      <Column name="rankUp">
        <Centre name="cards" gap="medium">
          {gearCard.instantiate()}
          <Art of="arrow" size={56} />
          {gearCard.instantiate()}
        </Centre>
        <Centre>
          <Line>进阶消耗</Line>
          <Price name="rankCost" size="headline" />
        </Centre>
      </Column>
      <Prose name="effect" tone="ink" />
      <Buttons name="buttons">
        <Button name="btn_cd" colour="jade">装备</Button>
        <Button name="btn_xx" colour="blue">卸下</Button>
        <Button name="btn_qh" price="free">强化</Button>
        <Button name="btn_openJJ">进阶</Button>
      </Buttons>
    </Dialog>
  ),
);
