/*
 * Lays out the page that holds the boss list, and the row that stands for one boss in it. The list
 * starts empty, and `UIboss` fills it with one `bossItem` for each boss. The row leaves out the
 * sideways places of the dais and the facts, because `drawRow` sets them by the boss's id.
 */
import { definePrefab, Prefab } from '#engine';
import { Art, Awards, Board, Button, Figure, Line, List, Note, Row, ScenePage, Tag } from '#kit';

export const bossListPrefab = definePrefab('prefab/uipre/UIboss', ['list'], () => (
  <ScenePage scene="image/bossChallenge/field" title="Boss挑战">
    <node height={84} />
    <List name="list" gap="none" fadeTo="#41222f" fadeAbove="#683339" />
  </ScenePage>
));

/**
 * `drawRow` reaches the nodes of a row by these names, so a node it needs must be named both here
 * and in `bossItem`. `red` is the dot on the fight button.
 */
const rowNames = [
  'trail',
  'btn_boss',
  'boss',
  'beaten',
  'facts',
  'bossName',
  'bossZl',
  'award',
  'sytime',
  'btn_sweep',
  'btn_taof',
  'red',
  'suo',
  'lockText',
] as const;
/**
 * Types the nodes handed to `drawRow`, so a misspelt name fails to compile.
 */
export type BossRowName = typeof rowNames[number];

/** The boss on his dais, and beside him the recommended power `bossZl`, the tries `sytime` and the fight `btn_taof`. */
export const bossItem = new Prefab(rowNames, () => (
  <node name="bossItem" height={380}>
    <sprite name="trail" frame="bossChallenge/trail" y={-144} />
    <sprite name="btn_boss" frame="bossChallenge/dais" y={20} button={0.96}>
      <Figure name="boss" width={220} height={240} y={22} />
      <Tag name="beaten" colour="jade" y={-126}>已击败</Tag>
    </sprite>
    <node name="facts" width={424} height={316} y={18}>
      <Board column gap="hair" justify="center" stretch>
        <Line name="bossName" size="headline" tone="strong" />
        <Note name="bossZl" />
        <Awards name="award" size="tiny" justify="start" />
        <Note name="sytime" />
        <Row gap="medium">
          <Button name="btn_sweep" size="small" colour="jade" grow={1}>扫荡</Button>
          <Button name="btn_taof" size="small" colour="red" dot="red" grow={1}>讨伐</Button>
        </Row>
      </Board>
      <Board
        name="suo"
        kind="deep"
        justify="center"
        height={114}
        stretch={{ left: 8, right: 8, bottom: 8 }}
        blocks
      >
        <Art of="lock" size={56} />
        <Line name="lockText" />
      </Board>
    </node>
  </node>
));
