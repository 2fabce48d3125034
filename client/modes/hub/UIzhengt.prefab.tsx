import { definePrefab, type Node, tween } from '#engine';
import {
  Art,
  Column,
  Figure,
  Line,
  night,
  Note,
  RedDot,
  RoundButton,
  Row,
  ScenePage,
  Scroll,
  Tag,
} from '#kit';
import { type Card, titleOf } from './cards.ts';

/** A flag that is run up as the hub opens, and then sways. */
function Flag({ x }: { x: number }): Node {
  const flag = <sprite name="qizhi" frame="hub/flag" anchor={[0.5, 0]} scale={0} />;
  tween(flag).to(0.5, { scale: 0.72 }, 'backOut').start();
  tween(flag).to(1.3, { angle: 3 }, 'sineInOut').to(1.3, { angle: -3 }, 'sineInOut').repeatForever().start();
  return <node x={x} y={538}>{flag}</node>;
}

const Camp = () => (
  <node>
    <sprite frame="image/hub/camp" />
    <Flag x={-238} />
    <Flag x={196} />
  </node>
);

export const hubPrefab = definePrefab('prefab/uipre/UIzhengt', ['content'], () => (
  <ScenePage scene={<Camp />} title="征战">
    <node height={146} />
    <Scroll name="list" fadeTo="#3e2440" fadeAbove="#5c3546">
      <Column name="content" align="center" />
    </Scroll>
  </ScenePage>
));

/** `suo` is the lock with its words `sz`, `jd` the progress, and `ykf` or `wkf` says whether it runs or rests. */
export const ModeCard = ({ card }: { card: Card }) => (
  <sprite name={card.button} frame={`hub/${card.mode}`} button={0.98}>
    <node name="role" x={236}>
      {card.lord
        ? <puppet name="lord" y={-84} />
        : <Figure general={card.general} monster={card.monster} width={180} height={184} y={10} />}
    </node>
    <Art
      name="shade"
      of="rounded"
      color={night}
      opacity={150}
      stretch={{ left: 2, right: 2, top: 2, bottom: 2 }}
    />
    <Line size="title" tone="gold" stretch={{ left: 28, top: 22 }}>{titleOf(card)}</Line>
    <Note tone="cream" stretch={{ left: 28, top: 80 }}>{card.words}</Note>
    <Row height={44} stretch={{ left: 26, bottom: 18 }}>
      <Tag name="jd" colour="blue" />
      <Tag name="ykf" colour="jade">{card.status?.[0]}</Tag>
      <Tag name="wkf">{card.status?.[1]}</Tag>
      <Line name="sz" size="body" tone="cream" />
    </Row>
    <Art name="suo" of="lock" size={84} x={236} />
    {card.rules && <RoundButton name={card.rules[1]} sign="help" scale={0.7} x={-90} y={50} />}
    <RedDot name="red" />
  </sprite>
);
