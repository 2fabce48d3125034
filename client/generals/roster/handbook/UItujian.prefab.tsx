/*
 * Builds the node trees of the handbook and animates the stars that are won there. The page holds
 * the progress board, the card list, the nation filter and an empty layer for flights, and the
 * second prefab is a single cell of that list. Both leave texts, colours and visibility to the
 * window that uses them. flyStars works on nodes handed to it and keeps no state.
 */
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import { definePrefab, type Node, type Point, Prefab, tween } from '#engine';
import {
  Art,
  Awards,
  Bar,
  Board,
  Button,
  Column,
  CONTROL,
  GeneralCard,
  Line,
  List,
  night,
  Note,
  Page,
  Row,
  Tag,
} from '#kit';
import { nationButtons, NationFilter } from '../NationFilter.tsx';

// dprint-ignore
const names = [
  'total', 'missing', 'segment', 'prize', 'btn_box', 'boxRed', 'btn_Awardjd', 'collected', 'cards', 'flights', ...nationButtons,
] as const;

/**
 * The names given here are the ones the window reaches through its nodes, so a renamed node has to
 * be renamed in the list too. The flights node starts empty and receives the stars of flyStars.
 */
export const handbookPrefab = definePrefab('prefab/uipre/UItujian', names, () => (
  <Page title="武将图鉴" gap="small">
    <Board kind="deep">
      <node name="btn_Awardjd" width={100} height={104} button={0.9}>
        <Art of="star" size={84} y={12} />
        <Line size="note" tone="strong" y={-40}>奖励一览</Line>
      </node>
      <Column gap="hair" grow={1}>
        <Line name="total" size="headline" tone="strong" />
        <Bar name="segment" colour="amber" />
        <Note name="missing" />
      </Column>
      <Column gap="hair" width={156}>
        <Awards name="prize" size="tiny" />
        <Button name="btn_box" size="small" colour="jade" red="boxRed" />
      </Column>
    </Board>
    <Row gap="hair">
      <Note size="body">武将已经收集</Note>
      <Line name="collected" tone="strong" />
    </Row>
    <List name="cards" across={3} />
    <NationFilter />
    <node name="flights" floating />
  </Page>
));

/**
 * The tag swells and shrinks in a cycle of 1.5 seconds for as long as it exists; whether it is
 * seen is decided per card.
 */
function RankUpHint(): Node {
  const hint = <Tag name="wjkjj" colour="red" y={-124} zIndex={1}>可升阶</Tag>;
  tween(hint).to(0.75, { scale: 1.2 }).to(0.75, { scale: 1 }).repeatForever().start();
  return hint;
}

/**
 * Two locks share one place, a grey and a coloured one, and a card shows at most one of them. The
 * yl picture covers the star on the button when there is none to take.
 */
export const handbookCard = new Prefab([
  'general',
  'card',
  'ysz',
  'shade',
  'suo',
  'cfSuo',
  'wjkjj',
  'btn_star',
  'yl',
], () => (
  <Column gap="medium" padding={[0, 0, 12, 0]}>
    <node name="general" width={192} height={254} button={0.97}>
      <GeneralCard name="card" size="large" />
      <Tag name="ysz" colour="jade" x={-64} y={62}>阵</Tag>
      <Art name="shade" of="rounded" color={night} opacity={110} stretch />
      <Art name="suo" of="lock" size={48} x={-60} y={56} gray />
      <Art name="cfSuo" of="lock" size={48} x={-60} y={56} />
      <RankUpHint />
    </node>
    <node height={CONTROL}>
      <Button name="btn_star" size="small" colour="jade" width={180} />
      <Art of="star" size={42} x={-52} y={5}>
        <Art name="yl" of="starMissing" size={42} />
      </Art>
    </node>
  </Column>
));

/**
 * Offsets of the first four stars around the starting point; a fifth or later star starts at the
 * point itself.
 */
const scatter = [[50, 0], [-50, 0], [0, -50], [0, 50]];

/** Stars fly one by one from a point of the world into a button, which jumps at each. */
export function flyStars(layer: Node, count: number, from: Point, into: Node): void {
  // The stars become children of the layer, so both world points are converted to its coordinates
  // first.
  const start = layer.toLocal(from);
  const end = layer.toLocal(into.toWorld());
  for (let index = 0; index < count; index++) {
    const [x, y] = scatter[index] ?? [0, 0];
    const star = layer.addChild(<Art of="star" size={72} x={start.x + x} y={start.y + y} scale={0} />);
    // A star stays invisible at scale 0 until its turn. The third one waits 0.4 seconds, flies for
    // 0.7 and lands at 1.1, so landings follow one another every 0.2 seconds.
    tween(star).delay(0.2 * index).set({ scale: 0.5 }).to(0.7, { ...end, scale: 1, angle: 180 }, 'backIn')
      .call(() => {
        // Runs on landing, before the star is destroyed, so that sound, jump and gleam coincide
        // with it.
        vv.gameMgr.playEffect(g_audios.levelup);
        tween(into).to(0.05, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
        const gleam = layer.addChild(<Art of="glow" size={160} color="#fff3b0" {...end} />);
        tween(gleam).to(0.3, { scale: 1.8, opacity: 0 }).destroyNode().start();
      }).destroyNode().start();
  }
}
