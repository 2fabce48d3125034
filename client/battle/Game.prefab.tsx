/*
 * Builds the node tree of the battle scene and exports the type of its named nodes, through which
 * BattleField and Seats reach the layers. The battle's layers hang under one node shifted by
 * ground; behindNode and aimLayer undo that shift, 2 - 2 and -40 + 40, and so line up with the
 * view again. changeNode and monsterNode have no offset of their own, so a general moved from one
 * to the other by Seats.showSwapLayer keeps his place on the screen.
 */
import { type NodesOf, Prefab, VIEW } from '#engine';
import { Art, Centre, Line, night } from '#kit';

/** Cells are placed by the point where a unit's feet stand; this centres them on the ground of the maps. */
const ground = { x: 2, y: -40 };

/**
 * Seats.showDropTarget shows either title, while there is no target, or hw. In hw, licon takes the
 * dragged general's head, and one arrow is active: jiant for a free seat, jiant1 for another
 * general.
 */
const SwapBanner = () => (
  <Art of="glass" width={600} height={140} y={-540}>
    <Line name="title" size="headline" tone="cream">拖到空位移动，拖到武将身上交换</Line>
    <Centre name="hw" gap="huge">
      <sprite name="licon" width={104} height={104} sizing="contain" />
      <Art name="jiant" of="sign_next" size={56} />
      <Art name="jiant1" of="sign_again" size={56} />
      <sprite name="ricon" width={104} height={104} sizing="contain" />
    </Centre>
  </Art>
);

// dprint-ignore
const names = [
  'bg', 'emblem', 'shade', 'roadNode', 'zt', 'groundNode', 'behindNode', 'monsterNode', 'gameNode', 'numberNode', 'changeNode',
  'title', 'hw', 'licon', 'ricon', 'jiant', 'jiant1', 'aimLayer', 'aimHint', 'bossAni', 'boci', 'uiControl', 'layer_fight',
  'resultNode', 'layerNode', 'guide', 'jumpSkin',
] as const;

/** The scene "Game", from back to front. */
export const gamePrefab = new Prefab(names, () => (
  <node {...VIEW}>
    <node name="Game">
      <sprite name="bg" {...VIEW}>
        <sprite name="emblem" y={-270} scaleY={0.7} opacity={110} active={false} />
      </sprite>
      <Art name="shade" of="blank" color={night} opacity={110} {...VIEW} active={false} />
      <node {...ground}>
        <node name="roadNode" />
        <node name="zt" x={-2} y={-530} />
        <node name="groundNode" />
        <node name="behindNode" x={-ground.x} y={-ground.y} {...VIEW} />
        <node name="monsterNode" />
        <node name="gameNode" />
        <node name="numberNode" />
        <node name="changeNode" active={false}>
          <SwapBanner />
        </node>
        <node name="aimLayer" x={-ground.x} y={-ground.y} {...VIEW} active={false}>
          <Line name="aimHint" size="headline" tone="gold" y={-270}>点击战场施放</Line>
        </node>
      </node>
      <puppet name="bossAni" y={200} active={false}>
        <Line name="boci" size="title" tone="gold" y={-60} />
      </puppet>
    </node>
    <node name="uiControl" {...VIEW}>
      <node name="layer_fight" zIndex={1} {...VIEW} />
    </node>
    <node name="resultNode" {...VIEW} />
    <node name="layerNode" {...VIEW} />
    <node name="guide" {...VIEW} />
    <puppet name="jumpSkin" active={false} />
  </node>
));

/**
 * Seats takes nodes from this type by name, so a renamed node has to change there too.
 */
export type GameNodes = NodesOf<typeof gamePrefab>;
