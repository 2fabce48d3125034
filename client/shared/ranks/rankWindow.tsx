import type { Screen } from '#core/screens/Screen';
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Column, Note, Page, type ShowcaseProps, Tab, Tabs } from '#kit';
import { Podium } from './Podium.tsx';
import type { Ranked } from './ranked.ts';
import { myself, RankList, RankRow, setRanking } from './RankList.tsx';
import { type RankRewardFacts, RankRewards, setRankRewards } from './RankRewards.tsx';

export interface Ranking {
  rank: readonly Ranked[];
  /** The player's place; 0 when he has none. */
  userRank: number;
}

export interface RankWindow {
  path: string;
  title: string;
  /** The colour of the plate behind the podium. */
  colour: ShowcaseProps['colour'];
  /** What the score counts: "积分". */
  unit: string;
  /** When and how the rewards are paid. */
  note: string;
  fetch(done: (ranking: Ranking) => void): void;
  ownScore(): number;
  rewards(): readonly RankRewardFacts[];
}

const names = ['btn_rank', 'btn_rankAward', 'podium', 'ranks', 'rewardPage', 'rewards', 'ownRow'] as const;

/**
 * A whole window with a podium, the ranking and its rewards. `open` of the returned class fetches the ranking first, and
 * shows nothing if the player has left the calling window meanwhile.
 */
export function rankWindow({ path, title, colour, unit, note, fetch, ownScore, rewards }: RankWindow) {
  const prefab = definePrefab(path, names, () => (
    <Page title={title}>
      <Podium name="podium" colour={colour} />
      <Tabs>
        <Tab name="btn_rank">排行榜</Tab>
        <Tab name="btn_rankAward">排行奖励</Tab>
      </Tabs>
      <RankList name="ranks" />
      <Column name="rewardPage" gap="small" grow={1}>
        <RankRewards name="rewards" />
        <Note align="center">{note}</Note>
      </Column>
      <RankRow name="ownRow" kind="chosen" />
    </Page>
  ));

  return class RankScreen extends UIController<Ranking> {
    readonly prefab = prefab;

    static open(from: Screen<unknown>): void {
      fetch(from.whileOpen((ranking) => RankScreen.show(ranking)));
    }

    protected override onCreated(): void {
      const { ranks, rewardPage } = this.nodes;
      this.onTabs({
        btn_rank: () => {
          if (!ranks.active) fetch(this.whileOpen((ranking) => this.draw(ranking)));
          ranks.active = true;
          rewardPage.active = false;
        },
        btn_rankAward: () => {
          ranks.active = false;
          rewardPage.active = true;
        },
      });
      this.draw(this.data);
    }

    private draw({ rank, userRank }: Ranking): void {
      const { nodes } = this;
      setRanking(nodes, rank, myself(ownScore()), userRank, unit);
      setRankRewards(nodes.rewards, rewards(), userRank);
    }
  };
}
