/*
 * Builds the node tree of one lord, which `heroPk` binds by name and then drives. What must turn
 * with the lord sits in `figure`, apart from `overhead`, so mirroring him leaves his bar and
 * numbers readable.
 */
import { definePrefab } from '#engine';
import { Art, Line } from '#kit';
import { LORD } from './looks.ts';

const names = [
  'figure',
  'body',
  'effect',
  'overhead',
  'hp',
  'hplost',
  'hpbule',
  'hpred',
  'hpnum',
  'buffNode',
  'skillcd',
  'skillCd',
  'weapon',
  'jiantou',
  'words',
  'piaozi',
] as const;

/**
 * Leaves a rim of 3 on each side, so the fills measure 164 by 28 in the bar of 170 by 34. The
 * amber one comes first and lies beneath the others, showing where they have shrunk.
 */
const inBar = { left: 3, right: 3, top: 3, bottom: 3 };

/** A lord around his feet. `hpbule` fills the player's side's bars, `hpred` the foes'; `jiantou` marks whose turn it is. */
export const fighterPrefab = definePrefab('prefab/game/heroPk', names, () => (
  <node>
    <node name="figure">
      <puppet name="body" path={LORD} />
    </node>
    <node name="effect" />
    <node name="overhead">
      <Art name="hp" of="bar" width={170} height={34}>
        <Art name="hplost" of="bar_amber" fill="left" stretch={inBar} />
        <Art name="hpbule" of="bar_blue" fill="left" stretch={inBar} />
        <Art name="hpred" of="bar_red" fill="left" stretch={inBar} />
        <Line name="hpnum" size="note" tone="cream" align="center" />
      </Art>
      <sprite name="skillcd" frame="duel/ringGround" x={-104}>
        <sprite name="skillCd" frame="duel/ring" fill="clockwise" />
        <sprite name="weapon" width={44} height={44} />
      </sprite>
      <row name="buffNode" y={40} height={40} gap={2} />
      <sprite name="jiantou" frame="duel/arrow" y={84} active={false} />
    </node>
    <node name="words" zIndex={101} />
    <node name="piaozi" zIndex={102} />
  </node>
));
