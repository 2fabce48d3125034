/*
 * Builds the node tree of the dice board: the timer, the ring of cells with the die and the
 * figure, the side buttons and the two throw buttons. The cells come from the monopoly table, one
 * node for each row, and their places from the road's geometry. The screen reaches the parts by
 * the names given to the prefab, while the walker finds the cells by names made from their ids.
 * Laps and steps stay blank here, since the screen writes them.
 */
import type { RoadRow } from '#content/tables/events/dice';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { definePrefab, type Node } from '#engine';
import { Button, Buttons, Centre, Check, Line, ScenePage, SideButton, Spring, Timer } from '#kit';
import { cellKinds, START_CELL } from '#rules/dice';
import type { AwardPair } from '#rules/items';
import { FIXED_DIE, MEDAL, RANDOM_DIE } from './record.ts';
import { BOARD_HEIGHT, placeOf, TILE_DROP } from './road.ts';

/**
 * Exported with the path below because the screen also lists both as its resources, and the two
 * uses must agree.
 */
export const DIE_PUPPET = 'skeleton_data/touzi';
export const WALKER_PUPPET = 'skeleton_data/caishen';

/**
 * One prize: its icon with the count beneath. The walker hides the node by the name `goods` while
 * the figure stands on the cell, as it does with the question mark of an event cell.
 */
function Goods({ item: [type, count] }: { item: AwardPair }): Node {
  const icon = <sprite width={66} height={66} y={16} sizing="contain" />;
  // The icon depends on the item type, so it is set on the sprite after it has been made.
  Tool.setItemIcon(icon, type, false);
  return (
    <node name="goods">
      {icon}
      <Line size="note" align="center" y={-29} width={100}>{`×${count}`}</Line>
    </node>
  );
}

/**
 * The node lies at the cell's own point and the tile 36 below it. The walker looks up `road` plus
 * the id, then `tile` and `goods`, so these names must change together with it. It also rebuilds
 * the frame `road_` plus the type when the figure moves on; the start has a frame of its own,
 * which the walker leaves alone.
 */
const Cell = ({ row: { id, latticeType, goodsGroup } }: { row: RoadRow }) => (
  <node name={`road${id}`} {...placeOf(id)}>
    <sprite
      name="tile"
      frame={`zillionaire/${id === START_CELL ? 'start' : `road_${latticeType}`}`}
      y={-TILE_DROP}
    >
      {latticeType === cellKinds.event
        ? <sprite name="goods" frame="zillionaire/question" y={4} />
        : goodsGroup.map((item) => <Goods item={item} />)}
    </sprite>
  </node>
);

/** `touzi` is the die, and `quanlb` counts the laps. */
export const zillionairePrefab = definePrefab(
  'prefab/ui/zillionaire/UIZillionaire',
  [
    'timeLb',
    'road',
    'myself',
    'touzi',
    'steps',
    'quanlb',
    'btn_jump',
    'btn_randomDice',
    'btn_fixedDice',
    'btn_back',
    'btn_regalGift',
    'btn_dailyTask',
    'btn_lapRunner',
    'btn_creditsExchange',
    'btn_plutocracy',
    'taskRed',
    'lapRed',
    'passRed',
  ],
  () => (
    <ScenePage
      title="大富翁"
      scene="image/zillionaire/table"
      purse={[RANDOM_DIE, FIXED_DIE, MEDAL]}
      gap="small"
    >
      <Centre>
        <Timer name="timeLb" />
      </Centre>
      <node height={30} />
      <node name="road" height={BOARD_HEIGHT}>
        {Object.values(G.gc.yjMonopoly).map((row) => <Cell row={row} />)}
        <Line name="quanlb" size="headline" tone="cream" align="center" y={-222} width={400} />
        <Check name="btn_jump" box="auto_g" mark="auto_k" tone="cream" y={-286}>自动骰子</Check>
        <Line name="steps" size="title" tone="gold" align="center" y={-116} width={300} />
        <puppet name="touzi" path={DIE_PUPPET} y={16} />
        <puppet name="myself" path={WALKER_PUPPET} />
      </node>
      <Spring />
      <Centre gap="huge">
        <SideButton name="btn_dailyTask" icon="task" red="taskRed">每日任务</SideButton>
        <SideButton name="btn_lapRunner" icon="compass" red="lapRed">跑圈奖励</SideButton>
        <SideButton name="btn_plutocracy" icon="crown" red="passRed">富豪之路</SideButton>
        <SideButton name="btn_creditsExchange" icon="shop">富豪商店</SideButton>
        <SideButton name="btn_regalGift" icon="gift">骰子礼包</SideButton>
      </Centre>
      <Spring />
      <Buttons>
        <Button name="btn_fixedDice" size="large" colour="blue" price={[FIXED_DIE, 1]}>指定骰子</Button>
        <Button name="btn_randomDice" size="large" price={[RANDOM_DIE, 1]}>随机骰子</Button>
      </Buttons>
    </ScenePage>
  ),
);
