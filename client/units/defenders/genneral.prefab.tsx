/*
 * Builds the node tree of a general on the battlefield: his puppet in the middle, with effects,
 * dial, pips, stars and speech plate around it. The names listed for `definePrefab` are those
 * other code reaches through `general.nodes`, such as `tou` or `dartPar`, so the list and the tree
 * must agree. Signs that show only at times start inactive, and the code that needs them switches
 * them on.
 */
import { definePrefab } from '#engine';
import { Art } from '#kit';

const SIGNS = 'image/game/general';
const outline = { colour: '#43201a', width: 3 };
/**
 * Makes separate hidden sprites, so that callers can light them one by one by their index.
 */
const several = (count: number, frame: string) =>
  Array.from({ length: count }, () => <sprite frame={`${SIGNS}/${frame}`} active={false} />);

/** Rows are 116 apart: at full size a general would hide the chickens that pass behind it. */
const SIZE = 0.86;
/**
 * The signs above him are placed from this: stars and level at 130, pips at 144, the cry at 174.
 */
const HEAD = 130;
/** How marks sit on a general. */
export const stature = { head: HEAD, scale: 1.15 };

/**
 * `dartPar` sits inside `dart`, so it can be turned and scaled while its centre stays 30 above the
 * general's origin.
 */
export const genneralPrefab = definePrefab(
  'prefab/game/genneral',
  [
    'body',
    'ks',
    'td',
    'num',
    'star',
    'lv',
    'zuo',
    'you',
    'cdpro',
    'pro',
    'wushuang',
    'effect',
    'tou',
    'dartPar',
    'cry',
    'cryWords',
  ],
  () => (
    <node width={100} height={140} anchor={[0.5, 0.1]}>
      <node name="effect" />
      <puppet name="body" scale={SIZE} />
      <label name="lv" y={-24} size={18} outline={outline} />
      <sprite name="zuo" frame={`${SIGNS}/arrow`} x={-50} y={4} scaleX={-1} active={false} />
      <sprite name="you" frame={`${SIGNS}/arrow`} x={50} y={4} active={false} />
      <sprite name="cdpro" frame={`${SIGNS}/dial`} x={-44} y={34} active={false}>
        <sprite name="pro" frame={`${SIGNS}/ring`} fill="clockwise" progress={0} />
        <sprite name="wushuang" frame={`${SIGNS}/ready`} active={false} />
      </sprite>
      <Art name="ks" of="dot" x={47} y={-12} active={false} />
      <row name="tou" y={HEAD + 14} gap={2}>{several(5, 'pip')}</row>
      <node name="dart" y={30}>
        <node name="dartPar" />
      </node>
      <sprite name="cry" frame={`${SIGNS}/plate`} y={HEAD + 44} zIndex={102} active={false}>
        <label name="cryWords" font="display" size={22} color="#ffd84a" outline={outline} maxWidth={112} />
      </sprite>
      <node name="td" y={HEAD} zIndex={101} active={false}>
        <sprite name="level" frame={`${SIGNS}/plate`} y={16}>
          <label name="num" font="display" size={20} outline={outline} maxWidth={112} />
        </sprite>
        <row name="star" y={-8} gap={-2}>{several(7, 'star')}</row>
      </node>
    </node>
  ),
);
