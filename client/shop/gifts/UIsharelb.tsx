import { BaseUI } from '#core/screens/BaseUI';
import { definePrefab } from '#engine';
import { Page, Poster } from '#kit';
import { type AwardPair, itemType } from '#rules/items';
import { setTasksInOrder, TaskList } from '#shared/activity/index';
import { splb } from '#shared/welfare/splb';

const { yxCoin: jade, zmCoin: recruits } = itemType;

const tiers: [players: number, reward: AwardPair[]][] = [
  [1, [[jade, 100], [recruits, 1]]],
  [3, [[jade, 300], [recruits, 3]]],
  [5, [[jade, 500], [recruits, 5]]],
  [10, [[jade, 1000], [recruits, 10]]],
];

const prefab = definePrefab('prefab/ui/hallUI/UIinviteLadder', ['tiers'], () => (
  <Page title="呼朋引伴" height="fit">
    <Poster colour="jade" general={9} title="桃园招新" words={'三个人结义太冷清，\n再叫几个来。'} />
    <TaskList name="tiers" height={600} />
  </Page>
));

/** An invite list with fixed tiers, which the server doesn't pay. No button leads here; `UI_sharelb` is the one in use. */
export class UIsharelb extends BaseUI {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const invited = Math.max(0, ...Object.values(splb.inviteTask).map((task) => task?.num ?? 0));
    setTasksInOrder(
      this.nodes.tiers,
      tiers.map(([target, reward]) => ({
        text: `累计邀请${target}名好友`,
        progress: invited,
        target,
        taken: false,
        reward,
        claim() {},
      })),
    );
  }
}
