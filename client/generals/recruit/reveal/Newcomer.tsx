/*
 * Builds the scene that introduces one new general: the figure grows first, the name and the stars
 * are stamped on, and a sentence closes it. The parts start unseen and carry their own delays, so
 * nothing waits for another part to finish and the order rests on those numbers alone. Building
 * the scene already starts its tweens and its sound, so it should be made only when it is to be
 * shown.
 */
import { G } from '#core/G';
import { g_audios, g_skinAtlas } from '#core/resPath';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { type Node, tween } from '#engine';
import { Centre, Confetti, Line, Rays, Ribbon, Stars } from '#kit';
import { generalType } from '#rules/items';
import { lightOf } from '../Deck.tsx';
import { lightPaths } from './prefetch.ts';

/**
 * Nations count from 1, so nation 1 reads index 0; jobs work the same way.
 */
const nations = ['魏国', '蜀国', '吴国', '群雄'];
const jobs = ['战士', '射手', '策士'];

/** Lets a node fall onto its place from the front, like a seal. */
function stamped(node: Node, delay: number): Node {
  // The scale set by the caller is where the node lands: the name row, made at 1.5, starts at 4.5.
  const { scale } = node;
  Object.assign(node, { scale: 3 * scale, opacity: 0 });
  tween(node).delay(delay).to(0.14, { scale, opacity: 255 }, 'quadIn').start();
  return node;
}

const Badge = ({ of }: { of: string }) => <sprite frame={`${g_skinAtlas.pzk}/${of}`} />;

/** The one sentence that tells who the new general is. It appears last. */
export function Saying({ id, y, delay }: { id: number; y: number; delay: number }): Node {
  // A general without a row gets an empty line instead of an error.
  const words = vv.gameMgr.stringList.heroNameStr.find((row) => row.id === id)?.saying;
  const line = (
    <Line name="saying" tone="gold" align="center" width={680} y={y - 20} opacity={0}>{words}</Line>
  );
  tween(line).delay(delay).to(0.25, { y, opacity: 255 }, 'quadOut').start();
  return line;
}

/** A new general steps into the light; his name and his stars follow. */
export function Newcomer({ id }: { id: number }): Node {
  const { name, quality, nation, job } = G.gc.hero[id];
  // Grows to 2 inside a node scaled by 1.6, so it ends at 3.2 times its size.
  const figure = <puppet name="figure" scale={0} />;
  const stars = <Stars name="star" lit={quality} height={60} y={-330} />;
  Tool.setWjSpain(figure, generalType(id), 'idle');
  tween(figure).to(0.2, { scale: 2 }, 'backOut').start();
  // Must agree with the delay of the saying below. The fifth star starts at 0.35 + 0.28 = 0.63 and
  // lands at 0.77; for quality 5 the saying begins at 0.45 + 0.35 = 0.8.
  stars.children.forEach((star, index) => stamped(star, 0.35 + 0.07 * index));
  vv.gameMgr.playEffect(g_audios.gxhd);
  return (
    <node y={40}>
      <Rays y={110} size={2200} color={lightOf(quality)} />
      {quality > 3 && (
        <puppet name="guang" path={lightPaths.halo} skin={`t${quality - 2}`} clip="animation" y={110} />
      )}
      <Confetti />
      <Ribbon colour="gold" width={400} y={500}>新武将</Ribbon>
      <sprite frame="image/recruit/dais" y={-110} />
      <node y={-90} scale={1.6}>{figure}</node>
      {stamped(
        <Centre gap="medium" y={-235} scale={1.5}>
          <Badge of={`z${quality}`} />
          <Line name="name" size="title" tone="cream">{name}</Line>
        </Centre>,
        0.2,
      )}
      {stars}
      <Centre gap="hair" y={-410}>
        <Badge of={`nation_${nation}`} />
        <Line tone="cream">{nations[nation - 1]}</Line>
        <node width={20} />
        <Badge of={`job_${job}`} />
        <Line tone="cream">{jobs[job - 1]}</Line>
      </Centre>
      <Saying id={id} y={-490} delay={0.45 + 0.07 * quality} />
    </node>
  );
}
