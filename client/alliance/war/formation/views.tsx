/** The two windows of the formation that are only looked at. */
import { UIController } from '#core/screens/UIController';
import { definePrefab } from '#engine';
import { Centre, Column, Dialog, Line, Page, points, setChildren } from '#kit';
import type { Formation } from '../record.ts';
import { teamBoards } from './teams.tsx';

const targetPrefab = definePrefab('prefab/ui/lianmeng/UITargetCamp', ['leagueName', 'teams'], () => (
  <Page title="敌方阵容" ribbon="plum" height="fit" gap="small">
    <Line name="leagueName" size="headline" tone="strong" align="center" />
    <Column name="teams" gap="small" />
  </Page>
));

/** The opponent's formation. */
export class UI_TargetCamp extends UIController<{ name: string; formation: Formation }> {
  readonly prefab = targetPrefab;

  /**
   * Both the name and the formation are handed in, so nothing is fetched here. The `false` leaves
   * out the plus signs, and no handlers are attached to the slots.
   */
  protected override onCreated(): void {
    this.nodes.leagueName.setString(this.data.name);
    setChildren(this.nodes.teams, teamBoards(this.data.formation, false));
  }
}

/**
 * The text counts positions from 1, so its 1 to 3 are the places 0 to 2 of the front row in
 * `teamBoards`. If that split changes, this text has to follow.
 */
const explanation =
  '1：1至3号位是*前排*，4至6号位是*后排*\n2：前排倒下之前，后排不会受到普通攻击\n3：双方同号的队伍交手，*三局两胜*';

/**
 * The list of names is empty because the window has no node that its class needs to reach.
 */
const formationPrefab = definePrefab('prefab/ui/lianmeng/UIFormation', [], () => (
  <Dialog title="阵型说明">
    <Centre>
      <sprite frame="allianceWar/plan" />
    </Centre>
    {points(explanation)}
  </Dialog>
));

/** Shows where the six positions stand in a fight. */
export class UIFormation extends UIController {
  readonly prefab = formationPrefab;
}
