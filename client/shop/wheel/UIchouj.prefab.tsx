/*
 * Lays out the wheel's window as a tree of named nodes and leaves all behaviour to UIchouj. That
 * class reaches the nodes by the names in the list, fills in texts and icons, switches lights and
 * panels, and answers the buttons. The slots are built `CENTRE` times in order, and the class
 * finds each by its place among the children. Names inside a slot repeat from slot to slot, so
 * they are not in the list and are looked up within their own slot.
 */
import { definePrefab } from '#engine';
import {
  Board,
  Button,
  Buttons,
  Centre,
  Column,
  Figure,
  Heading,
  Line,
  Note,
  Prose,
  ScenePage,
  Timer,
  Veil,
} from '#kit';
import { itemType } from '#rules/items';
import { CENTRE } from '#rules/wheel';

/**
 * The puppet below and the window's `getRes` both take this path, so a change here reaches both.
 */
export const LAMPS = 'skeleton_data/choujiang';
/**
 * The step between neighbouring slots, used both to place them and to turn the pointer, so that
 * the drumstick points at the lit slot. With 12 slots it would be 30 degrees.
 */
export const SLOT_DEGREES = 360 / CENTRE;
const RING_RADIUS = 266;

/** One slot of the wheel. They go round clockwise from the top. */
function Slot({ index }: { index: number }) {
  // In radians, as Math.sin and Math.cos need. Sine gives x and cosine gives y, so index 0 lies at
  // (0, 266), straight above the centre, and a slot a quarter of the way round lies at (266, 0).
  const angle = index * SLOT_DEGREES * Math.PI / 180;
  return (
    <sprite
      frame={`wheel/dish_${index % 2}`}
      x={RING_RADIUS * Math.sin(angle)}
      y={RING_RADIUS * Math.cos(angle)}
    >
      <sprite name="light" frame="wheel/dish_lit" active={false} />
      <Note name="chance" align="center" y={47} />
      <sprite name="icon" width={60} height={60} sizing="contain" y={8} />
      <Line name="count" size="note" tone="cream" align="center" x={16} y={-12} />
      <Note name="prize" tone="ink" align="center" y={-45} />
    </sprite>
  );
}

/** `btn_shuom` shows the panel `rules`, and `btn_videocj` draws. */
export const wheelPrefab = definePrefab(
  'prefab/uipre/UIchouj',
  [
    'lamps',
    'slots',
    'pointer',
    'centreLight',
    'general',
    'tokens',
    'featured',
    'generalName',
    'times',
    'skips',
    'refresh',
    'btn_videocj',
    'btn_shuom',
    'btn_back',
    'rules',
    'rulesBg',
    'order',
  ],
  () => (
    <node width={740} height={1600}>
      <ScenePage
        scene="image/wheel/fair"
        title="幸运抽奖"
        help="btn_shuom"
        purse={[itemType.coin, itemType.yxCoin]}
      >
        <Centre>
          <Timer name="refresh" />
        </Centre>
        <node floating y={110}>
          <sprite frame="wheel/disc" />
          <puppet name="lamps" path={LAMPS} />
          <node name="pointer" zIndex={1}>
            <sprite frame="wheel/drumstick" y={164} />
          </node>
          <sprite frame="wheel/hub" />
          <sprite name="centreLight" frame="wheel/hub_lit" active={false} />
          <Figure name="general" width={190} height={170} y={36} />
          <sprite name="tokens" frame="textrue/prop/prop_7" width={170} height={170} />
          <Column name="featured" gap="none" width={180} y={-84}>
            <Note tone="cream" align="center">热门武将:</Note>
            <Line name="generalName" size="headline" tone="gold" align="center" />
          </Column>
          <node name="slots">{Array.from({ length: CENTRE }, (_, index) => <Slot index={index} />)}</node>
        </node>
        <Column floating width={560} y={-590}>
          <Board column gap="hair">
            <Line name="times" size="headline" tone="strong" align="center" />
            <Note name="skips" align="center" />
          </Board>
          <Buttons>
            <Button name="btn_videocj" size="large" height={112} price="video">抽奖</Button>
          </Buttons>
        </Column>
      </ScenePage>
      <Veil name="rules" active={false}>
        <node name="rulesBg" stretch button={1} />
        <Board column width={660} padding={32}>
          <Heading>抽奖说明</Heading>
          <Prose tone="ink">
            {'1.次数每日刷新。\n2.vip等级可提升额外抽奖次数。\n3.热门武将获得概率翻倍 当前武将获取之后刷新，每月换新.\n4.本期武将顺序为：'}
          </Prose>
          <Prose name="order" tone="strong" />
        </Board>
      </Veil>
    </node>
  ),
);
