/*
 * Lays out the page on which shards of weapons are melted: the furnace with the picked shards
 * above, the spare ones below, then the quality on offer, the gain and the buttons. Both grids
 * start empty, and `UI_SbFenjie` fills them with `ShardButton`s. It also drops shards into
 * `falling` and aims them at `FURNACE_X`.
 */
import { definePrefab, type Node, tween } from '#engine';
import {
  Amount,
  Board,
  Centre,
  Empty,
  Figure,
  Flag,
  Grid,
  Heading,
  ItemCell,
  Note,
  Page,
  Prose,
  Showcase,
} from '#kit';
import { itemType } from '#rules/items';
import { OfferedGrade, PickButtons } from '#shared/picking/index';

/** Where the shards fall, beside the smith. */
export const FURNACE_X = 80;

/**
 * The flicker scales the inner sprite, while the page bounces the outer node named `fire`. Kept
 * apart, the two animations don't fight over one node's scale.
 */
function Furnace(): Node {
  const fire = <sprite frame="gear/fire" anchor={[0.5, 0.18]} />;
  // Each flicker lasts 0.9 seconds. The flame gets narrower as it grows taller and wider as it
  // sinks.
  tween(fire).to(0.45, { scaleY: 1.1, scaleX: 0.95 }, 'sineInOut').to(
    0.45,
    { scaleY: 0.94, scaleX: 1.03 },
    'sineInOut',
  )
    .repeatForever().start();
  // The furnace comes after the fire and so covers its lower part. The fire's node lies at -118 +
  // 1.3 × 30 = -79, a little below the -50 at which falling shards end.
  return (
    <node x={FURNACE_X} y={-118} scale={1.3}>
      <node name="fire" y={30}>{fire}</node>
      <sprite frame="gear/furnace" />
    </node>
  );
}

const HUANG_YUEYING = 30;

/** Two rows of six hold a shard of every weapon. */
const ACROSS = 6;

/**
 * `fillShelf` reaches the item cell as the button's first child, so nothing may be put before it.
 */
export const ShardButton = () => (
  <node name="wpItem" width={96} height={96} button={0.92}>
    <ItemCell size="small" />
  </node>
);

/**
 * `falling` stands after the furnace and the grid of picked shards, so that shards drop in front
 * of both.
 */
export const exchangePrefab = definePrefab(
  'prefab/ui/heishi/UISbFenjie',
  [
    'fire',
    'falling',
    'listContent',
    'noShards',
    'fjcontent',
    'noPick',
    'fjLabel',
    'pzzi',
    'btn_all',
    'btn_fj',
    'btn_back',
  ],
  () => (
    <Page title="神兵分解" purse={[itemType.adamaCoin]} height="fit" gap="small">
      <Showcase colour="plum" height={500}>
        <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
          <Figure general={HUANG_YUEYING} width={220} height={230} x={-166} y={-122} />
        </node>
        <Furnace />
        <Grid
          name="fjcontent"
          across={ACROSS}
          gap="none"
          lineGap={0}
          justify="center"
          stretch={{ left: 16, right: 16, top: 44 }}
        />
        <Prose name="noPick" tone="cream" align="center" width={480} lines={2} y={120}>
          {'多余的神兵碎片，投进八卦炉，\n炼成金刚石，去黑市换新的。'}
        </Prose>
        <node name="falling" />
        <Flag colour="blue">炉中</Flag>
      </Showcase>
      <Heading>我的碎片</Heading>
      <Board kind="deep" column height={240} padding={[10, 16]}>
        <Grid name="listContent" across={ACROSS} gap="none" lineGap={4} />
        <Empty name="noShards" title="没有多余的碎片" floating stretch scale={0.76} />
      </Board>
      <Centre height={44} gap="medium">
        <Centre width={256}>
          <OfferedGrade name="pzzi" />
        </Centre>
        <Centre width={256}>
          <Note size="body">可获得</Note>
          <Amount name="fjLabel" size="headline" />
        </Centre>
      </Centre>
      <PickButtons all="一键选择" melt="分解" />
    </Page>
  ),
);
