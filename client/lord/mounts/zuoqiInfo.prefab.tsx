/*
 * Builds the node tree for the panel of a single mount: a picture of it at the head, an offer of
 * advancement that shares that place, then progress, stats, skill text and action buttons. The
 * tree holds fixed captions and empty named nodes; the panel's code writes values, cards and
 * prices into those nodes when it draws. Which of the alternative parts is visible is also decided
 * there, since both heads and all the buttons stand in the tree at once.
 */
import { g_prefabPath } from '#core/resPath';
import { definePrefab } from '#engine';
import {
  Art,
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Heading,
  ItemCell,
  Line,
  Note,
  Page,
  Prose,
  Row,
  SideButton,
  Spring,
  Stars,
} from '#kit';
import { itemType } from '#rules/items';

/** The mount trots on a patch of the ranch's pasture. */
const Paddock = () => (
  <Art of="plate_jade" width={608} height={400}>
    <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
      <sprite frame="image/ranch/pasture" y={-330} />
      <puppet name="figure" x={-30} y={-140} scale={1.75} />
    </node>
    <sprite name="quality" stretch={{ left: 16, top: 16 }} sizing="natural" />
    <Line name="title" size="title" tone="cream" align="center" stretch={{ top: 18 }} />
    <Stars name="stars" height={36} stretch={{ bottom: 14 }} />
    <Column gap="none" stretch={{ right: 12, top: 14 }}>
      <SideButton name="btn_TM" icon="home">马场</SideButton>
      <SideButton name="btn_suit" icon="armour">套装</SideButton>
    </Column>
  </Art>
);

/** One stat of the mount, with its name in cream: the value has a colour that needs a dark ground. */
const Stat = ({ name, children }: { name: string; children: string }) => (
  <Row name={name} grow={1}>
    <Note tone="cream">{children}</Note>
    <Line name="label" tone="cream" align="right" grow={1} />
  </Row>
);

/**
 * Takes the place of `top` while the panel offers the next stage. Its height of 400 equals that of
 * the paddock's plate, so swapping the two leaves the rows below where they were. `present` and
 * `next` stay empty until setHouseJJ puts a gear card into each.
 */
const Advance = () => (
  <Column name="advance" gap="small" height={400} justify="center">
    <Centre gap="large">
      <node name="present" width={194} height={252} />
      <Art of="arrow" size={56} />
      <node name="next" width={194} height={252} />
    </Centre>
    <Note name="lordLevel" align="center" />
    <Buttons>
      <Button name="btn_jj" price="free">进阶</Button>
    </Buttons>
  </Column>
);

/**
 * The panel's code reaches these nodes as `nodes.…`, so a new name in the tree has to be changed
 * here and there as well. `group` and `source` exclude each other, as do `btn_cd` and `btn_xx`
 * within the group.
 */
export const mountPrefab = definePrefab(g_prefabPath.zuoqiInfo, [
  'btn_back',
  'top',
  'figure',
  'quality',
  'title',
  'stars',
  'btn_TM',
  'btn_suit',
  'advance',
  'present',
  'next',
  'lordLevel',
  'btn_jj',
  'level',
  'stage',
  'shard',
  'shards',
  'hp',
  'speed',
  'skill',
  'source',
  'group',
  'btn_cz',
  'btn_cd',
  'btn_xx',
  'btn_qh',
], () => (
  <Page title="坐骑" purse={[itemType.horseSoul]} height="fit" gap="small">
    <Column name="top">
      <Paddock />
    </Column>
    <Advance />
    <Board>
      <Column gap="hair">
        <Line name="level" />
        <Line name="stage" />
      </Column>
      <Spring />
      <Note>碎片</Note>
      <ItemCell name="shard" size="tiny" />
      <Line name="shards" />
    </Board>
    <Heading>骑乘属性</Heading>
    <Board kind="glass" gap="huge" padding={[8, 24]}>
      <Stat name="hp">生命值</Stat>
      <Stat name="speed">速度</Stat>
    </Board>
    <Heading>坐骑技能</Heading>
    <Board kind="deep">
      <Prose name="skill" tone="ink" rich grow={1} />
    </Board>
    <Line name="source" tone="soft" align="center" />
    <Buttons name="group">
      <Button name="btn_cz" colour="red" width={160}>重置</Button>
      <Button name="btn_cd" colour="jade" width={160}>装备</Button>
      <Button name="btn_xx" colour="blue" width={160}>卸下</Button>
      <Button name="btn_qh" price="free" width={200}>强化</Button>
    </Buttons>
  </Page>
));
