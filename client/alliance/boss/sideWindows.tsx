/** What the fights and the ranking pay, and the book of all bosses. */
import type { AllianceBossRow } from '#content/tables/alliance/boss';
import { G } from '#core/G';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab, Prefab } from '#engine';
import { Awards, Board, Figure, Line, List, Note, Page, setAwards, setBoard, Tag } from '#kit';
import { alliance } from '#shared/alliance/index';
import { RankRewards, rewardFor, setRankRewards } from '#shared/ranks/index';
import { ownPlace } from './record.ts';

const awardPrefab = definePrefab(
  'prefab/ui/lianmeng/UIBossAward',
  ['perFight', 'places', 'ownPlace', 'ownReward'],
  () => (
    <Page title="奖励" gap="small">
      <Board kind="deep" column>
        <Line size="headline" tone="strong" align="center">◆ 每次战斗奖励 ◆</Line>
        <Awards name="perFight" size="medium" />
      </Board>
      <Note align="center">BOSS被击杀后，排名奖励通过邮件发放</Note>
      <RankRewards name="places" />
      <Board kind="chosen" height={120}>
        <Line>我的排名</Line>
        <Line name="ownPlace" size="title" tone="strong" grow={1} />
        <Awards name="ownReward" />
      </Board>
    </Page>
  ),
);

export class UI_BossAward extends UIController {
  readonly prefab = awardPrefab;

  protected override onCreated(): void {
    const { nodes } = this;
    // `setRankRewards` and `rewardFor` both take rows of this shape, so the table's `ranking` is
    // passed on as `list`.
    const rows = Object.values(G.gc.unionking).map(({ ranking, reward }) => ({ list: ranking, reward }));
    // A kill moves `alliance.bossId`, which changes the pay for a fight; a new ranking changes the
    // player's place and with it his reward. One handler redraws both.
    this.follow(['bossId_change', 'ranking_change'], () => {
      const place = ownPlace();
      // The present boss must have a row in `unionboss`: without one, reading `reward` throws.
      setAwards(nodes.perFight, G.gc.unionboss[alliance.bossId].reward);
      setRankRewards(nodes.places, rows, place);
      nodes.ownPlace.setString(place);
      // When no row covers the place, `setAwards` gets an empty list instead of undefined.
      setAwards(nodes.ownReward, rewardFor(rows, place)?.reward ?? []);
    });
  }
}

const codexPrefab = definePrefab('prefab/ui/lianmeng/UIBossIllustrations', ['bosses'], () => (
  <Page title="联盟BOSS">
    <List name="bosses" across={3} />
  </Page>
));

const codexCell = new Prefab(['figure', 'number', 'title'], () => (
  <Board name="codexEntry" column gap="hair" width={194} padding={[16, 6, 12, 6]}>
    <Figure name="figure" height={160} />
    <Line name="title" size="note" align="center" />
    <Tag name="number" stretch={{ left: 6, top: 6 }} />
  </Board>
));

export class UI_BossIllustrations extends UIController {
  readonly prefab = codexPrefab;

  protected override onCreated(): void {
    const bosses = new TableView(this.nodes.bosses, {
      cellPrefab: codexCell,
      setItemFun({ cell, figure, number, title }, { id, name, lvArr1 }: AllianceBossRow) {
        // The ids must follow the order in which the bosses are fought. With `bossId` 3, bosses 1
        // and 2 are plain, 3 is chosen, and 4 is deep, black and nameless.
        const isMet = id <= alliance.bossId;
        setBoard(cell, id === alliance.bossId ? 'chosen' : isMet ? 'plain' : 'deep');
        Tool.setMonsterSpain(figure, lvArr1[0][0]);
        figure.color = isMet ? '#ffffff' : '#000000';
        number.setString(id);
        title.setString(isMet ? name : '？？？');
      },
    });
    // After a kill the next boss turns from hidden to chosen, so the whole list is shown anew.
    // `Object.values` gives integer keys in ascending order, whatever the order of the table.
    this.follow(['bossId_change'], () => bosses.show(Object.values(G.gc.unionboss)));
  }
}
