/*
 * Runs the trial screen on the progress in `starSaverData` and the floors in `slLevelList`. Each
 * `trial_change` redraws the tower and the progress from these records, so nothing is drawn
 * straight from a reply. A challenge goes through the ticket check and the floor request into a
 * battle, and its end asks for the records again, which leads back to the redraw.
 */
import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { BaseUI } from '#core/screens/BaseUI';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { tween } from '#engine';
import { setColour, setCount, setPrice, slamIn } from '#kit';
import { refresh } from '#net/request';
import { itemType } from '#rules/items';
import { FLOORS_A_BOX, floorsAround, FREE_TRIALS, TOP_TRIAL_FLOOR, trialTiers } from '#rules/trial';
import { askForFloor, startModeBattle } from '#shared/expedition/index';
import { knownFloor } from './record.ts';
import { setStorey, STOREY_HEIGHT } from './Storey.tsx';
import { UI_TrialRank } from './UI_TrialRank.tsx';
import { trialPrefab } from './UIyjsl.prefab.tsx';

const RULES_PANEL = 1;

/** One 屠魔令. */
const TICKET = [itemType.slCoin, 1] as const;

const lesson = guideSteps({ challenge: 42 });

export class UIyjsl extends BaseUI {
  readonly prefab = trialPrefab;
  /** The floor to play, as it was last drawn. */
  private shownFloor = Infinity;

  protected override onCreated(): void {
    this.follow(['trial_change'], () => {
      this.drawTower();
      this.drawProgress();
    });
    // A login doesn't bring the floors, which the tower may still lack when the connection broke after a win.
    this.on('loggedIn', () => refresh('GetTrialData'));
    this.onButtons({
      btn_tiaoz: this.challenge,
      btn_rank: () => refresh('GetRanking', { id: 4 }, this.whileOpen(({ rank }) => UI_TrialRank.show(rank))),
      btn_adzm: () => UIManager.showPrefab('prefab/global/buy', undefined, { ticket: 'trial' }),
      btn_wf: () => UIManager.showPrefab('prefab/hall/TCwf', (rules) => rules.setShow(RULES_PANEL)),
    });
    lesson.challenge.offer(this.nodes.btn_tiaoz);
  }

  private drawTower(): void {
    const { tower } = this.nodes;
    const { slID } = g_DataMgr.starSaverData;
    // `slID` is the floor to play, not the last one cleared. At 11 the children get floors 10, 11
    // and 12; at 1 they get 1, 2 and 3.
    floorsAround(slID).forEach((floor, place) => setStorey(tower.children[place], floor, slID));
    // The initial `Infinity` keeps the first drawing from counting as a climb.
    if (slID > this.shownFloor && tower.activeInHierarchy) {
      // After floor 9 is won, it moves from the middle to the lowest child. Raised by one storey,
      // it appears where it stood before and then slides down.
      tower.y = STOREY_HEIGHT;
      tween(tower).to(0.6, { y: 0 }, 'backOut').start();
      slamIn(tower.children[0].nameMap().ytg);
      vv.gameMgr.playEffect('sound/trialClimb');
    }
    // A floor drawn while the screen is hidden isn't noted, so the climb is still played at the
    // next visible drawing.
    if (tower.activeInHierarchy) this.shownFloor = slID;
  }

  private drawProgress(): void {
    const { titleLb, prodi, klq, btn_tiaoz } = this.nodes;
    const { slID, slBoxType, slFreeCount } = g_DataMgr.starSaverData;
    // Past the top, or before the floor is known, the last known floor lends its tier name.
    const title = (knownFloor(slID) ?? vv.gameMgr.slLevelList.at(-1))?.name;
    const tier = trialTiers.find(({ name }) => name === title) ?? trialTiers[0];
    titleLb.setString(tier.name);
    setColour(titleLb, tier.colour);
    klq.active = slBoxType;
    // At `slID` 55 this is 54 % 10 = 4. A tenth floor brings the remainder back to 0, so a waiting
    // box is shown as a full bar instead.
    setCount(prodi, slBoxType ? FLOORS_A_BOX : (slID - 1) % FLOORS_A_BOX, FLOORS_A_BOX);
    btn_tiaoz.setInteractable(slID <= TOP_TRIAL_FLOOR);
    btn_tiaoz.setString(slFreeCount > 0 ? '免费挑战' : '挑战');
    setPrice(
      btn_tiaoz,
      slFreeCount > 0 ? 'free' : TICKET,
      `(${slFreeCount}/${FREE_TRIALS})`,
    );
  }

  private challenge(): void {
    const { slID, slFreeCount } = g_DataMgr.starSaverData;
    // The lesson counts as done with the tap, even if the missing ticket ends the challenge on the
    // next line.
    lesson.challenge.done();
    if (slFreeCount <= 0 && !Tool.isEnough(TICKET, true)) return;
    askForFloor(() => {
      vv.gameMgr.curSLid = slID;
      startModeBattle(this, {
        gameModel: GameMode.trial,
        maptype: 1,
        endcall: () => refresh('GetTrialData'),
      });
    });
  }
}
