/*
 * Lays out the page of the five elements: the tray with its orbs, the attributes beside it, the
 * tiers below, then prices and buttons. It holds no game state; the controller fills the named
 * nodes. The controller also relies on the order of children: orbs in the order of `elementTypes`,
 * and in each orb the rays before the sprite.
 */
import { definePrefab, type Node, tween } from '#engine';
import { Board, Button, Buttons, Centre, Column, Line, List, Page, Price, Rays, Row, Spring } from '#kit';
import { itemType } from '#rules/items';
import { elementTypes } from '#rules/lord/elements';

const ORBIT = 106;

/**
 * `by` adds the angle anew in each round, and a full turn ends where it began, so the motion has
 * no seam. The node is returned for use inside the markup.
 */
function turning(node: Node, seconds: number, angle: number): Node {
  tween(node).by(seconds, { angle }).repeatForever().start();
  return node;
}

function Orb({ type }: { type: number }): Node {
  // Type 1 sits at the top and the others follow clockwise. With five types the step is 72
  // degrees, so type 2 lies at about x 101, y 33.
  const angle = 2 * Math.PI * (type - 1) / elementTypes.length;
  return (
    <node
      name={`element${type}`}
      width={92}
      height={92}
      x={ORBIT * Math.sin(angle)}
      y={ORBIT * Math.cos(angle)}
      button
    >
      <Rays size={230} />
      <sprite frame={`gear/orb_${type}`} />
    </node>
  );
}

const Tray = () => (
  <node width={352} height={372}>
    {turning(<sprite frame="gear/ring" />, 90, 360)}
    <sprite frame="gear/tray" />
    <node name="heart">{turning(<sprite frame="gear/yinyang" />, 8, -360)}</node>
    <node name="btn_jmsht">{elementTypes.map((type) => <Orb type={type} />)}</node>
  </node>
);

export const trayPrefab = definePrefab(
  'prefab/ui/zhugong/UIFiveelements',
  [
    'heart',
    'btn_jmsht',
    'element',
    'xzsx',
    'btn_sxAll',
    'tiers',
    'gold',
    'stones',
    'btn_chongz',
    'btn_edit',
    'btn_back',
  ],
  () => (
    <Page title="五行盘" purse={[itemType.coin, itemType.wxStone]} gap="small">
      <Row align="stretch" gap="hair">
        <Tray />
        <Board column gap="hair" padding={[12, 12]} grow={1}>
          <Line name="element" size="title" align="center" />
          <Column name="xzsx" gap="hair" />
          <Spring />
          <Button name="btn_sxAll" size="small" colour="blue">属性加成</Button>
        </Board>
      </Row>
      <List name="tiers" across={2} />
      <Centre gap="huge" height={48}>
        <Price name="gold" />
        <Price name="stones" />
      </Centre>
      <Buttons>
        <Button name="btn_chongz" colour="red">一键重置</Button>
        <Button name="btn_edit">升级</Button>
      </Buttons>
    </Page>
  ),
);
