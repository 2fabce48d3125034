import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { vv } from '#core/vv';
import { heldOf } from '#kit';
import { request } from '#net/request';
import { EventScreen, playToy, setMilestones } from '#shared/activity/index';
import { HAMMER, smasheggs } from './Data_smasheggs.ts';
import { UI_eggShop, UI_eggTask, UI_smasheggsRank, UII_smasheggsBuy } from './sideWindows.ts';
import { EGG_PUPPET, smasheggsPrefab } from './UI_smasheggs.prefab.tsx';

const RULES_PAGE = 13;

/** The fair with the golden egg. */
export class UI_smasheggs extends EventScreen {
  readonly prefab = smasheggsPrefab;
  protected readonly event = smasheggs;
  protected override readonly music = 'sound/newyear';

  protected override getRes(): string[] {
    return [EGG_PUPPET];
  }

  protected override onCreated(): void {
    const { points, taskRed, btn_jump, timeLb } = this.nodes;
    playToy(this.nodes.zadan, 'appear', 'loop');
    this.follow(['smasheggs_change'], () => {
      setMilestones(points, smasheggs.record.targetPoint, smasheggs.pointsRewards());
      taskRed.active = smasheggs.hasTaskReady();
    });
    this.bindSkip(btn_jump);
    this.onButtons({
      btn_one: () => this.smash(1),
      btn_ten: () => this.smash(10),
      btn_back: () => this.isPlaying || this.hide(),
      btn_dailyTask: () => UI_eggTask.show(),
      btn_buy: () => UII_smasheggsBuy.show(),
      btn_shop: () => UI_eggShop.show(),
      btn_rank: () => UI_smasheggsRank.open(),
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(timeLb);
  }

  private smash(times: 1 | 10): void {
    if (this.isPlaying) return;
    if (heldOf(HAMMER) < times) return vv.configMgr.addTips('道具不足');
    request('HitEgg', { times }, ({ award }) => this.revealDraw(award, this.nodes.zadan, times));
  }
}
