/*
 * Connects the egg fair's layout to its record and to the server. A draw button calls the
 * inherited `draw`, while `request` and `refuse` supply the game's own call and its message for
 * too few items. Changes to the record redraw the milestones and the task mark.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { vv } from '#core/vv';
import { request } from '#net/request';
import { type Drawn, DrawScreen, type DrawTimes, setMilestones } from '#shared/activity/index';
import { HAMMER, smasheggs } from './record.ts';
import { UI_eggShop, UI_eggTask, UI_smasheggsRank, UII_smasheggsBuy } from './sideWindows.ts';
import { EGG_PUPPET, smasheggsPrefab } from './UI_smasheggs.prefab.tsx';

const RULES_PAGE = 13;

/** The fair with the golden egg. */
export class UI_smasheggs extends DrawScreen {
  readonly prefab = smasheggsPrefab;
  protected readonly event = smasheggs;
  protected override readonly music = 'sound/newyear';
  protected readonly coin = HAMMER;

  protected override getRes(): string[] {
    return [EGG_PUPPET];
  }

  protected override onCreated(): void {
    const { zadan, points, taskRed, btn_jump, timeLb } = this.nodes;
    // The puppet is handed over to the shared draw screen, which has no other way here to know
    // which node to play.
    this.setToy(zadan);
    // Milestones and the red mark both derive from the record, so they are set together on its
    // change event.
    this.follow(['smasheggs_change'], () => {
      setMilestones(points, smasheggs.record.targetPoint, smasheggs.pointsRewards());
      taskRed.active = smasheggs.hasTaskReady();
    });
    this.bindSkip(btn_jump);
    this.onButtons({
      btn_one: () => this.draw(1),
      btn_ten: () => this.draw(10),
      btn_dailyTask: () => UI_eggTask.show(),
      btn_buy: () => UII_smasheggsBuy.show(),
      btn_shop: () => UI_eggShop.show(),
      // Ranking is opened with this screen as its argument, unlike the other windows, which are
      // simply shown.
      btn_rank: () => UI_smasheggsRank.open(this),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(timeLb);
  }

  protected request(times: DrawTimes, drawn: Drawn): void {
    // `drawn` goes along as the reply handler, so the result of the draw returns to the shared
    // screen.
    request('HitEgg', { times }, drawn);
  }

  protected refuse(): void {
    vv.configMgr.addTips('道具不足');
  }
}
