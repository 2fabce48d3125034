import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Page } from '#kit';
import type { RankingData } from '#protocol/messages/pvp/leaderboards';
import { myself, Podium, RankList, RankRow, setPodium, setRankRow, setRanks } from '#shared/ranks/index';

const UNIT = '层数';

const rankPrefab = definePrefab(
  'prefab/ui/trial/uirank',
  ['podium', 'listPar', 'myRank', 'btn_close'],
  () => (
    <Page title="试炼排行" close="btn_close">
      <Podium name="podium" colour="plum" />
      <RankList name="listPar" />
      <RankRow name="myRank" kind="chosen" />
    </Page>
  ),
);

/** Who has climbed highest. */
export class UI_TrialRank extends UIController<readonly RankingData[]> {
  readonly prefab = rankPrefab;

  protected override onCreated(): void {
    const { podium, listPar, myRank } = this.nodes;
    const players = this.data.map((row, place) => ({
      ...row,
      nikeName: row.nikeName || `主公${place}`,
      scoreText: String(row.slId),
    }));
    const place = players.findIndex(({ id }) => id === g_DataMgr.pinfo.playerId);
    const unranked = { ...myself(0), scoreText: String(g_DataMgr.starSaverData.slID) };
    setPodium(podium, players, UNIT);
    setRanks(listPar, players, UNIT);
    setRankRow(myRank, players[place] ?? unranked, place + 1, UNIT);
    this.onButtons({ btn_close: this.hide });
  }
}
