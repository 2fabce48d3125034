/*
 * Shows the opening-week ranking as two races, by power and by stage, with the general to be won,
 * the list of players and the player's own row. A tab calls `showRace`, which stores the race,
 * puts up its prize at once and asks for its list; the answer goes through `draw` to the rows.
 * `race` is shared by all of these steps: it picks the score field and the unit, and tells a late
 * answer from a current one.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Centre,
  Column,
  Figure,
  Line,
  popIn,
  Rays,
  ScenePage,
  setChildren,
  SideButton,
  Tab,
  Tabs,
  Timer,
} from '#kit';
import { refresh } from '#net/request';
import type { RankingData } from '#protocol/messages/pvp/leaderboards';
import { itemType } from '#rules/items';
import { type SevenRace, sevenRaces } from '#rules/sevenRank';
import { closeWithFirstWeek } from '#shared/activity/firstWeek';
import { myself, RankList, RankRow, setRankRow, setRanks } from '#shared/ranks/index';
import { UI_SevenRankAward, UI_SevenRankPack } from './sideWindows.tsx';

const RULES_PAGE = 10;

/** The field of a row, and of the player's own record, that a race measures. */
const scoreFields = { 战力: 'power', 关卡: 'gkNum' } as const;

const Gate = () => (
  <sprite frame="image/sevenRank/gate">
    <Rays y={390} size={520} />
  </sprite>
);

const prefab = definePrefab(
  'prefab/ui/sevenRank/UISevenRank',
  [
    'timeLb',
    'prize',
    'prizeName',
    'btn_power',
    'btn_stage',
    'btn_award',
    'btn_pack',
    'btn_wanfa',
    'ranks',
    'ownRow',
    'btn_back',
  ],
  () => (
    <ScenePage
      title="开服冲榜"
      scene={<Gate />}
      purse={[itemType.yxCoin, itemType.coin]}
      help="btn_wanfa"
      gap="small"
    >
      <Centre>
        <Timer name="timeLb" />
      </Centre>
      <node height={380}>
        <node name="prize" y={40} />
        <Line name="prizeName" size="headline" tone="gold" align="center" y={-146} width={400} />
        <Column gap="small" width={88} x={296} y={-70}>
          <SideButton name="btn_award" icon="chest">奖励</SideButton>
          <SideButton name="btn_pack" icon="gift">礼包</SideButton>
        </Column>
      </node>
      <Tabs>
        <Tab name="btn_power">战力冲榜</Tab>
        <Tab name="btn_stage">关卡冲榜</Tab>
      </Tabs>
      <RankList name="ranks" />
      <RankRow name="ownRow" kind="chosen" />
    </ScenePage>
  ),
);

/** The golden list at the palace gate, with the general whom the first three win. */
export class UI_SevenRank extends UIController {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private race: SevenRace = sevenRaces[0];

  protected override onCreated(): void {
    // Fills the player's row before any list has come; place 0 stands for not being on the list.
    this.drawOwnRow(0);
    this.onTabs({
      btn_power: () => this.showRace(sevenRaces[0]),
      btn_stage: () => this.showRace(sevenRaces[1]),
    });
    this.onButtons({
      btn_award: () => UI_SevenRankAward.show(),
      btn_pack: () => UI_SevenRankPack.show(),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    closeWithFirstWeek(this, this.nodes.timeLb);
  }

  private showRace(race: SevenRace): void {
    this.race = race;
    // The old figure is replaced as a whole, so switching back and forth leaves one general on
    // show.
    setChildren(this.nodes.prize, [popIn(<Figure general={race.general} width={320} height={280} />)]);
    this.nodes.prizeName.setString(`前三名得 ${G.gc.hero[race.general].name}`);
    vv.gameMgr.playEffect('sound/listGong');
    // The player may change tabs before the answer arrives. Comparing the race asked for with the
    // current one drops a late list, which would otherwise appear under the wrong tab and be read
    // by the wrong score field.
    refresh(
      'GetRanking',
      { id: race.board },
      this.whileOpen(({ rank }) => race === this.race && this.draw(rank)),
    );
  }

  /**
   * A row without a name is called by its place, so index 2 becomes 主公3. The player's own place is
   * found by id: index 4 gives 5, and no match gives -1 + 1 = 0.
   */
  private draw(rank: readonly RankingData[]): void {
    const { unit } = this.race;
    const players = rank.map((row, index) => ({
      ...row,
      nikeName: row.nikeName || `主公${index + 1}`,
      score: row[scoreFields[unit]],
    }));
    setRanks(this.nodes.ranks, players, unit);
    this.drawOwnRow(rank.findIndex(({ id }) => id === g_DataMgr.pinfo.playerId) + 1);
  }

  /**
   * The score comes from the player's own data and not from the list, so it is right for someone
   * who is not ranked too.
   */
  private drawOwnRow(place: number): void {
    const { pinfo } = g_DataMgr;
    const { unit } = this.race;
    setRankRow(this.nodes.ownRow, { ...myself(pinfo[scoreFields[unit]]), id: pinfo.playerId }, place, unit);
  }
}
