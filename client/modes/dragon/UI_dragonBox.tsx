/*
 * Shows the day's treasures as cards, with ways to raid them, to renew them for jade, and to reach
 * the ranking and the shop. `draw` builds all cards anew from `dragonBox.record` whenever
 * `dragonBox_change` comes, so a card keeps no state of its own. A raid only opens the friend
 * window, which is told the treasure's place and table id. Renewing sets a flag that makes the
 * next drawing bring the cards in with a pop.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { definePrefab, type Node, tween } from '#engine';
import {
  Board,
  Button,
  Column,
  Grid,
  ItemCell,
  Line,
  Note,
  popIn,
  Row,
  ScenePage,
  setChildren,
  setColour,
  SideButton,
  Spring,
} from '#kit';
import { refresh, request } from '#net/request';
import { renewal } from '#rules/dragon';
import { itemType } from '#rules/items';
import { dragonBox, type Treasure } from './record.ts';
import { UI_dragonRank, UI_dragonShop } from './sideWindows.ts';
import { UI_dragonFriend } from './UI_dragonFriend.tsx';

const RULES_PAGE = 12;

/**
 * Read at `boxQuality - 1`, so a quality of 1 gives the green entry and 4 the red one. A quality
 * outside 1 to 4 has no entry, and its card can't be built.
 */
const grades = [
  { colour: '#01A700', words: '可获得一般道具,\n极小概率获得极品道具' },
  { colour: '#BE27FF', words: '可获得一般道具,\n小概率获得极品道具' },
  { colour: '#E9801B', words: '可获得一般道具,\n一般概率获得极品道具' },
  { colour: '#FF0000', words: '可获得大量道具\n大概率获得极品道具' },
];

/**
 * Needs a `cfgId` that the table knows, which `draw` checks beforehand. `place` is the treasure's
 * index in the record, not among the cards on show.
 */
function TreasureCard(treasure: Treasure, place: number): Node {
  const { boxQuality, boxName } = G.gc.dragonTreasure[treasure.cfgId];
  const { colour, words } = grades[boxQuality - 1];
  const chest = <sprite frame={`${g_skinAtlas.pzk}/dragonBox_${boxQuality}`} width={102} height={126} />;
  const title = <Line size="headline" align="center">{boxName}</Line>;
  const raid = (
    <Button name="btn_raid" size="small" colour="red" width={186}>
      {treasure.hasDefeated ? '已夺得' : '夺宝'}
    </Button>
  );
  // Friends may add the power that the player lacks, so nothing warns of a strong guard.
  const powerTone = g_DataMgr.pinfo.power < treasure.power ? 'ink' : 'good';
  setColour(title, colour);
  // A treasure already won keeps its button, which then reads 已夺得 and takes no tap.
  raid.setInteractable(!treasure.hasDefeated);
  // Bound to the button itself, since the cards are made during `draw` and their buttons are not
  // among the prefab's names.
  Tool.setClickEvent(raid, () => UI_dragonFriend.show({ place, cfgId: treasure.cfgId }));
  // Only a chest still to be won rocks, between 2 and -2 degrees, with 0.9 seconds for each swing.
  if (!treasure.hasDefeated)
    tween(chest).to(0.9, { angle: 2 }, 'sineInOut').to(0.9, { angle: -2 }, 'sineInOut').repeatForever()
      .start();
  return (
    <Board
      name="treasure"
      kind={treasure.hasDefeated ? 'done' : 'plain'}
      column
      gap="hair"
      width={340}
      padding={[12, 16]}
    >
      <Row>
        {chest}
        <Column gap="hair" grow={1}>
          {title}
          {raid}
        </Column>
      </Row>
      <Note align="center" lines={2} lineHeight={1.15}>{words}</Note>
      <Row justify="center" gap="medium">
        {treasure.guard.map(({ skinId: [skin, level] }) => (
          <node width={86} height={100}>
            <ItemCell size="tiny" item={[skin, 0]} clickable={false} y={14} />
            <Note align="center" y={-38}>{`lv:${level}`}</Note>
          </node>
        ))}
      </Row>
      <Line size="body" tone={powerTone} align="center">{`推荐战力：${g_getBigNumAbb(treasure.power)}`}</Line>
    </Board>
  );
}

/**
 * `treasures` is an empty grid, two cards wide, that `draw` fills.
 */
const prefab = definePrefab(
  'prefab/ui/dragonTreasure/UIdragonBox',
  ['treasures', 'renewals', 'btn_wanfa', 'btn_rank', 'btn_shop', 'btn_refresh'],
  () => (
    <ScenePage title="真龙宝藏" scene="image/dragon/cave" help="btn_wanfa" gap="small">
      <Spring />
      <Grid name="treasures" across={2} />
      <Row gap="medium">
        <SideButton name="btn_rank" icon="rank">排行</SideButton>
        <SideButton name="btn_shop" icon="shop">商店</SideButton>
        <Line name="renewals" size="note" tone="cream" align="right" grow={1} />
        <Button name="btn_refresh" width={232} price={[itemType.yxCoin, renewal.price]}>刷新宝藏</Button>
      </Row>
    </ScenePage>
  ),
);

/** The day's treasures. */
export class UI_dragonBox extends UIController {
  readonly prefab = prefab;
  /** True while the cards to be drawn are new treasures, which pop in. */
  private isRenewed = true;

  protected override onCreated(): void {
    this.follow(['dragonBox_change'], this.draw);
    this.onButtons({
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
      btn_rank: () => UI_dragonRank.open(this),
      btn_shop: () => UI_dragonShop.show(),
      btn_refresh: () =>
        request('RenewTreasures', {}, () => {
          // `draw` reads this flag and clears it, so the cards pop in only if it is set by the
          // time they are drawn.
          this.isRenewed = true;
          vv.gameMgr.playEffect('sound/hoard');
        }),
    });
    // The treasures are fetched anew, since their guards' levels follow the player's own power.
    refresh('DragonTreasure');
  }

  private draw(): void {
    const { treasure, refreshToday } = dragonBox.record;
    // An entry missing from the table is left out, but `place` still counts it: if the second of
    // three is unknown, the third keeps place 2.
    const cards = treasure.flatMap((entry, place) =>
      entry.cfgId in G.gc.dragonTreasure ? [TreasureCard(entry, place)] : []
    );
    setChildren(this.nodes.treasures, cards);
    // The value grows with the cards on show: 0, 0.04, 0.08 and so on.
    if (this.isRenewed) cards.forEach((card, index) => popIn(card, 0.04 * index));
    // Cleared after one drawing, so that later changes, such as a treasure won, replace the cards
    // without the pop.
    this.isRenewed = false;
    // The first number is the renewals still left today, not those used.
    this.nodes.renewals.setString(`今日次数:${renewal.timesADay - refreshToday}/${renewal.timesADay}`);
  }
}
