/** Who has dealt the most damage, and what the world boss's board pays. */
import type { Screen } from '#core/screens/Screen';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import { refresh } from '#net/request';
import {
  myself,
  Podium,
  type Ranked,
  RankList,
  RankRewards,
  RankRow,
  setRanking,
  setRankRewards,
  spelledOut,
} from '#shared/ranks/index';
import { type InvaderKind, invasion } from './record.ts';

const UNIT = '伤害';

const rankPrefab = definePrefab('prefab/ui/xs/UIYjrqRank', ['podium', 'ranks', 'ownRow'], () => (
  <Page title="伤害排行">
    <Podium name="podium" colour="red" />
    <RankList name="ranks" />
    <RankRow name="ownRow" kind="chosen" />
  </Page>
));

type Row = Ranked & { name: string };

/**
 * The rows arrive through `show`, already fetched and each with a `score`, so the window itself
 * sends no request and treats both boards alike.
 */
export class UI_YjrqRank extends UIController<{ rows: Row[]; ownHarm: number; selfRank: number }> {
  readonly prefab = rankPrefab;

  static open(from: Screen<unknown>, kind: InvaderKind): void {
    // The player's own rank is read when the reply arrives, not at the tap, so it is as fresh as
    // the record is by then.
    const show = from.whileOpen((rows: Row[], ownHarm: number) =>
      UI_YjrqRank.show({ rows, ownHarm, selfRank: invasion[kind].selfRank })
    );
    // The boards measure different things: the daily one ranks the best single fight, the world
    // one the sum of all fights. Each reply names its figure differently, so both are copied to
    // `score`, and the player's own figure must be of the same kind as the rows'.
    if (kind === 'daily') {
      refresh(
        'DailyBossRanking',
        {},
        ({ rankList }) =>
          show(rankList.map((row) => ({ ...row, score: row.bossMaxHarm })), invasion.daily.bossMaxHarm),
      );
    } else {
      refresh(
        'WorldBossRanking',
        {},
        ({ rankList }) =>
          show(
            rankList.map((row) => ({ ...row, score: row.worldBossAllHarm })),
            invasion.world.worldBossAllHarm,
          ),
      );
    }
  }

  protected override onCreated(): void {
    const { rows, ownHarm, selfRank } = this.data;
    // `||` also catches an empty name, which `??` would let through. Such a player is named after
    // the row's index, which counts from 0.
    const players = rows.map((row, place) => ({ ...row, nikeName: row.name || `主公${place}` }));
    setRanking(this.nodes, players, myself(ownHarm), selfRank, UNIT);
  }
}

const awardPrefab = definePrefab('prefab/ui/hallUI/UIRankAward', ['rewards'], () => (
  <Page title="排行奖励" height={1260}>
    <Poster
      colour="plum"
      monster={132}
      title="论伤行赏"
      words={'按本周的总伤害排名，\n周日23:00后邮件发放。'}
    />
    <RankRewards name="rewards" />
  </Page>
));

export class UI_RankAward extends UIController {
  readonly prefab = awardPrefab;

  protected override onCreated(): void {
    // Nothing is fetched here. The rewards come from the configuration and the rank from the
    // record, so the rank is the one that the last reply about the world boss brought.
    const rows = vv.gameMgr.BOSSreward.rankAward.map(spelledOut);
    setRankRewards(this.nodes.rewards, rows, invasion.world.selfRank);
  }
}
