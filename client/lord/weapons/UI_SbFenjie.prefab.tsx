import { definePrefab, type Node, tween } from '#engine';
import { Amount, Board, Centre, Empty, Grid, Heading, ItemCell, Note, Page, Poster } from '#kit';
import { itemType } from '#rules/items';
import { OfferedGrade, PickButtons } from '#shared/picking/index';

function Furnace(): Node {
  const fire = <sprite frame="gear/fire" anchor={[0.5, 0.1]} />;
  tween(fire).to(0.45, { scaleY: 1.1, scaleX: 0.95 }, 'sineInOut').to(
    0.45,
    { scaleY: 0.94, scaleX: 1.03 },
    'sineInOut',
  )
    .repeatForever().start();
  return (
    <node y={-28} scale={0.8}>
      <node name="fire" y={30}>{fire}</node>
      <sprite frame="gear/furnace" />
    </node>
  );
}

/** Two rows of six hold a shard of every weapon. */
const Shelf = ({ name, children }: { name: string; children: Node }) => (
  <Board kind="deep" column height={240} padding={[10, 16]}>
    <Grid name={name} across={6} gap="none" lineGap={4} />
    {children}
  </Board>
);

export const ShardButton = () => (
  <node name="wpItem" width={96} height={96} button={0.92}>
    <ItemCell size="small" />
  </node>
);

export const exchangePrefab = definePrefab(
  'prefab/ui/heishi/UISbFenjie',
  [
    'fire',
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
      <Poster colour="plum" title="八卦炉" words="多余的神兵碎片，炼成金刚石，去黑市换新的。">
        <Furnace />
      </Poster>
      <Heading>我的碎片</Heading>
      <Shelf name="listContent">
        <Empty name="noShards" title="没有多余的碎片" floating stretch scale={0.76} />
      </Shelf>
      <Heading>炉中</Heading>
      <Shelf name="fjcontent">
        <Note name="noPick" align="center" floating>点击上面的碎片，投入炉中</Note>
      </Shelf>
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
