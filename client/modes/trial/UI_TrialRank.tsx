/*
 * Shows the trial's leaderboard from rows that were fetched before the screen opened. On creation
 * they are turned into display rows, the player's own is looked up by id, and podium, list and own
 * row are filled in a single call to `setRanking`.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Page } from '#kit';
import type { RankingData } from '#protocol/messages/pvp/leaderboards';
import { myself, Podium, RankList, RankRow, setRanking } from '#shared/ranks/index';

const UNIT = '层数';

const rankPrefab = definePrefab(
  'prefab/ui/trial/uirank',
  ['podium', 'ranks', 'ownRow', 'btn_close'],
  () => (
    <Page title="试炼排行" close="btn_close">
      <Podium name="podium" colour="plum" />
      <RankList name="ranks" />
      <RankRow name="ownRow" kind="chosen" />
    </Page>
  ),
);

/** The players who have climbed highest. */
export class UI_TrialRank extends UIController<readonly RankingData[]> {
  readonly prefab = rankPrefab;

  protected override onCreated(): void {
    const players = this.data.map((row, place) => ({
      ...row,
      nikeName: row.nikeName || `主公${place}`,
      scoreText: String(row.slId),
    }));
    // Without an own row this is -1: `players[place]` is then undefined, `unranked` takes its
    // place, and the rank handed on is 0.
    const place = players.findIndex(({ id }) => id === g_DataMgr.pinfo.playerId);
    const unranked = { ...myself(0), scoreText: String(g_DataMgr.starSaverData.slID) };
    setRanking(this.nodes, players, players[place] ?? unranked, place + 1, UNIT);
    this.onButtons({ btn_close: this.hide });
  }
}
