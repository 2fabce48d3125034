/*
 * Turns the player's fight history into records with two sides each and lets him watch a fight
 * again. The history comes with `data`, but the log of a fight is requested when its play button
 * is used. The reply's log then goes to `watch`, a callback from whoever opened the window.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Note, Page, Poster } from '#kit';
import { request } from '#net/request';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import type { ZgPkHistory } from '#protocol/messages/pvp/arena';
import { FightRecords, getTier, type RecordSide, setFightRecords, withChange } from '#shared/duels/index';

const prefab = definePrefab('prefab/pk/UIpkplayback', ['fights'], () => (
  <Page title="战斗记录" gap="small">
    <Poster colour="red" general={48} title="胜负簿" words={'赢了裱起来，\n输了翻过去。'} />
    <FightRecords name="fights" />
    <Note align="center">被挑战的战斗也在其中</Note>
  </Page>
));

/** Both sides of a fight, the player's first. */
function sidesOf({ winUser, userList }: ZgPkHistory): RecordSide[] {
  // Just the first entry is compared, so the player is taken to be one of the two. `toReversed`
  // makes a copy and leaves the order in the history as it is.
  const isOwnFirst = userList[0].id === g_DataMgr.pinfo.playerId;
  return (isOwnFirst ? userList : userList.toReversed()).map((user) => ({
    name: user.userName,
    server: '',
    picture: { head: user.userIcon },
    lines: [withChange('胜点', user.userScore, user.userChangeScore), getTier(user.userScore).name],
    outcome: user.id === winUser ? 'won' : 'lost',
  }));
}

/** The player's latest fights; those that he won stand out. */
export class UIpkplayback extends BaseUI<{ history: ZgPkHistory[]; watch(log: ReplyZgCombat): void }> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    setFightRecords(
      this.nodes.fights,
      this.data.history.map((fight) => ({
        time: fight.createTime,
        sides: sidesOf(fight),
        isMarked: fight.winUser === g_DataMgr.pinfo.playerId,
        play: () => this.play(fight.id),
      })),
    );
  }

  private play(id: number): void {
    request(
      'GetZgPkHistoryVideo',
      { id },
      this.whileOpen(({ history }) => {
        // Hides the window before the replay begins. `watch` is read from `data` afterwards, so
        // `data` has to outlast `hide`.
        this.hide();
        this.data.watch(history);
      }),
    );
  }
}
