/*
 * Lists the player's ladder fights from the history handed over at opening and plays one on
 * request. Each fight is turned into two sides with the challenger first, as the poster promises.
 * The same test of who challenged also decides which fights are marked.
 */
import { UIController } from '#core/screens/UIController';
import { g_getBigNumAbb } from '#core/util/text';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import { request } from '#net/request';
import type { LadderFight } from '#protocol/messages/pvp/ladder';
import { globalIdOf } from '#rules/globalIds';
import { FightRecords, isOwnId, rankLine, type RecordSide, setFightRecords, zgpk } from '#shared/duels/index';
import { serverLabel } from '#shared/ranks/index';

const prefab = definePrefab('prefab/ui/crosssuit/UICrosssuitRecord', ['fights'], () => (
  <Page title="挑战记录" gap="small">
    <Poster colour="blue" general={33} title="天梯战报" words={'挑战者在左，\n守擂者在右。'} />
    <FightRecords name="fights" />
  </Page>
));

type Fighter = LadderFight['userList'][number];

/**
 * A fighter's own id isn't enough here: isOwnId is given the id that globalIdOf derives from the
 * whole fighter.
 */
const isOwn = (fighter: Fighter): boolean => isOwnId(globalIdOf(fighter));

/**
 * If the fight names no attacker, the player counts as the challenger.
 */
const isChallenger = ({ attacker }: LadderFight, fighter: Fighter): boolean =>
  attacker ? fighter.id === attacker : isOwn(fighter);

/** Both sides of a fight, the challenger's first. */
function sidesOf(fight: LadderFight): RecordSide[] {
  // A side wins if its id equals winUser; if neither matches, both are shown as lost.
  const { winUser, userList } = fight;
  // With attacker 7 and the users 3 and 7, the first isn't the challenger, so the order becomes 7,
  // 3. The reversal makes a copy and leaves the window's data as it was.
  return (isChallenger(fight, userList[0]) ? userList : userList.toReversed()).map((user) => ({
    name: user.userName,
    server: user.serverName && serverLabel(user.serverIndex),
    picture: { head: user.userIcon },
    lines: [
      `战力: ${g_getBigNumAbb(user.userPower)}`,
      rankLine(user.userRankBefore, user.userRankBefore, user.userRank),
    ],
    outcome: user.id === winUser ? 'won' : 'lost',
  }));
}

/** The player's latest fights on the ladder; those that he began stand out. */
export class UI_CrosssuitRecord extends UIController<readonly LadderFight[]> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    setFightRecords(
      this.nodes.fights,
      this.data.map((fight) => ({
        time: fight.createTime,
        sides: sidesOf(fight),
        isMarked: fight.userList.some((fighter) => isOwn(fighter) && isChallenger(fight, fighter)),
        play: () => this.play(fight.id),
      })),
    );
  }

  /**
   * The history holds no replay, so it is requested by the fight's id. This window hides itself
   * just when the reply is there, before the replay opens.
   */
  private play(id: number): void {
    request(
      'LadderReplay',
      { id },
      this.whileOpen(({ history }) => {
        this.hide();
        zgpk.show({ fightData: history, fightType: 'crosssuit' });
      }),
    );
  }
}
