/*
 * Lays out the player card and the slot of a single general. The card's `slots` grid and `actions`
 * row start out empty: `heroLook` puts one `generalSlot` into the grid for each general it can
 * show, and other features may put buttons into the row. `figureRoom` is the space to which it
 * fits each figure.
 */
import { definePrefab, Prefab } from '#engine';
import { Art, Avatar, Buttons, Column, Empty, Grid, Heading, Line, Page, Rays, Row, Tag, tones } from '#kit';

/** The room of a general's figure within its slot. */
export const figureRoom = { width: 176, height: 176 };

/** One number on the card's plate. */
const Score = ({ name, of }: { name: string; of: string }) => (
  <Row gap="hair">
    <Line size="body" tone="cream">{of}</Line>
    <Line name={name} size="headline" tone="gold" grow={1} />
  </Row>
);

/**
 * The listed names are the nodes that `heroLook` fills. `slots` and `nobody` share the place below
 * the heading, and the code shows one or the other. `actions` stays hidden until it is known to
 * hold a button.
 */
export const heroLookPrefab = definePrefab(
  'prefab/hall/heroLook',
  ['head', 'playerName', 'level', 'power', 'stage', 'slots', 'nobody', 'actions'],
  () => (
    <Page title="主公详情" height="fit">
      <Art of="plate_plum" width={608} height={208}>
        <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
          <Rays x={-200} size={1100} color="#fff1c4" opacity={150} />
        </node>
        <Avatar name="head" size={144} rim="gold" x={-200} y={10} />
        <Tag name="level" x={-200} y={-66} />
        <Column gap="hair" justify="center" stretch={{ left: 204, right: 20, top: 12, bottom: 12 }}>
          <Line name="playerName" size="title" tone="cream" mayCut />
          <Score name="power" of="战力" />
          <Score name="stage" of="关卡" />
        </Column>
      </Art>
      <Heading>上阵武将</Heading>
      <Grid name="slots" across={3} gap="small" justify="center" />
      <Empty name="nobody" title="没有武将上阵" words="这位主公正在唱空城计。" />
      <Buttons name="actions" active={false} />
    </Page>
  ),
);

/**
 * The likeness sits in a clipping node, so a figure can't spill over the frame. With 8 taken off
 * each side of 194, that node is 178 wide, just above the 176 of `figureRoom`. Flag, rank and
 * captions come after it and so lie over the figure.
 */
export const generalSlot = new Prefab(
  ['plate', 'likeness', 'flag', 'rank', 'generalName', 'generalLevel'],
  () => (
    <node width={194} height={264}>
      <sprite name="plate" stretch />
      <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
        <puppet name="likeness" y={-56} />
      </node>
      <sprite name="flag" width={44} height={44} sizing="contain" stretch={{ right: 10, top: 10 }} />
      <Line name="rank" size="note" tone="cream" width={80} stretch={{ left: 14, top: 12 }} />
      <Column gap="none" justify="center" height={72} stretch={{ left: 8, right: 8, bottom: 8 }}>
        <Art of="rounded" color={tones.ink} stretch />
        <Line name="generalName" size="body" tone="cream" align="center" />
        <Line name="generalLevel" size="note" tone="gold" align="center" />
      </Column>
    </node>
  ),
);
