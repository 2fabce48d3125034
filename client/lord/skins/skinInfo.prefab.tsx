/*
 * Lays out the panel of a single skin: the figure on its stage, then stats and effect, and two
 * groups of buttons at the foot. `detail` serves a skin that is owned and `exchange` one that is
 * to be bought, so `skinInfo.ts` shows at most one of them. The listed names are the nodes it can
 * reach.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab } from '#engine';
import { Button, Buttons, Column, Dialog, Heading, Price, Prose } from '#kit';
import { itemType } from '#rules/items';
import { GearStage, StatLines } from '#shared/lord/index';

/**
 * Not applied in this layout: `skinInfo.ts` passes it along when it dresses the `figure` puppet.
 */
export const FIGURE_SCALE = 1.6;

export const skinPrefab = definePrefab(
  g_prefabPath.skinInfo,
  [
    'name',
    'stage',
    'dais',
    'figure',
    'btn_cz',
    'btn_suit',
    'stats',
    'effect',
    'effectText',
    'detail',
    'btn_cd',
    'btn_xx',
    'btn_qh',
    'exchange',
    'coins',
    'btn_cancel',
    'btn_dh',
    'btn_back',
  ],
  () => (
    <Dialog title="皮肤" titleName="name" purse={[itemType.skinCoin]} gap="small">
      <GearStage>
        <node name="dais" y={-108}>
          <puppet name="figure" />
        </node>
      </GearStage>
      <StatLines name="stats" width={536} />
      <Heading name="effect" />
      <Prose name="effectText" tone="ink" align="center" />
      <Buttons name="detail" padding={[12, 0, 0, 0]}>
        <Button name="btn_cd" colour="jade">穿戴</Button>
        <Button name="btn_xx" colour="blue">卸下</Button>
        <Button name="btn_qh" price="free">升级</Button>
      </Buttons>
      <Column name="exchange">
        <Price name="coins" size="headline" />
        <Buttons>
          <Button name="btn_cancel" colour="blue">取消</Button>
          <Button name="btn_dh">兑换</Button>
        </Buttons>
      </Column>
    </Dialog>
  ),
);
