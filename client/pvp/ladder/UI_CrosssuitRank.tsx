/*
 * Lists the ladder's leading fighters by power, with the player's own row beneath. It works from
 * the LadderRanking reply handed over at opening and sends no request itself.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import type { ReplyOf } from '#protocol/calls';
import { myself, RankList, RankRow, setRankRow, setRanks } from '#shared/ranks/index';

const UNIT = '战力';

const prefab = definePrefab('prefab/ui/crosssuit/UICrosssuitRank', ['ranks', 'ownRow'], () => (
  <Page title="跨服排行">
    <Poster colour="blue" general={7} title="天梯百强" words={'人中吕布排第几？\n先打上去再说。'} />
    <RankList name="ranks" />
    <RankRow name="ownRow" kind="chosen" />
  </Page>
));

/** The head of the ladder, rank by rank. */
export class UI_CrosssuitRank extends UIController<ReplyOf<'LadderRanking'>> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { gameZgPkTopBasicData: rows, selfRanking } = this.data;
    // A row without a server name stands for a garrison general: it gets a fixed caption and no id
    // or server, while a player's row carries both.
    const fighters = rows.map(({ ranking, userID, serverId, serverName, name, headIcon, power }) => ({
      place: ranking,
      nikeName: name,
      headIcon,
      score: power,
      ...serverName ? { id: userID, serverIndex: serverId } : { detail: '守关武将' },
    }));
    setRanks(this.nodes.ranks, fighters, UNIT);
    // The player's power comes from the local data and the place from the reply, so this row is
    // filled even if the player isn't in the list above.
    setRankRow(this.nodes.ownRow, myself(g_DataMgr.zhugData.jjcData.zgPower), selfRanking, UNIT);
  }
}
