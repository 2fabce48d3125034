import type { Award } from '#core/awards/format';
import { g_DataMgr } from '#core/g_DataMgr';
import { showReward } from '#core/rewards/showReward';
import { session } from '#core/session';
import { type AwardEntry, Tool } from '#core/Tool';
import { type Node, Puppet, timers } from '#engine';
import { heldOf } from '#kit';
import { claim } from '#net/claims';
import { signed } from '#net/request';
import { G_WXADMgr } from '#platform/ads';
import { reportVideo } from '#platform/analytics';
import { countVideo } from '#platform/videoReports';
import type { AwardPair } from '#rules/items';
import { stagesInChapter } from '#rules/stages';
import { hasNoVideos } from '#rules/videos';
import { BOX, BOX_RAYS, type ResultNodes } from './gameOver.prefab.tsx';
import { showPropAward } from './report.tsx';

const VIDEO = '关卡再领一次';
const LID_SECONDS = 0.6;
/** What the second claim reports in place of a battle's kills and hardest hit. */
const NO_BATTLE = { killNum: 0, maxHarm: 1000 };

/** The end screen, as the box sees it. */
export interface BoxHolder {
  readonly isOpen: boolean;
  hide(): void;
  /** Leads on to the next stage; also after the screen has closed. */
  nextStage(): void;
  continueByItself(on: boolean): void;
}

const hostHasNoVideos = () => hasNoVideos(session.platformName);

export const opensWithoutVideo = (): boolean => hostHasNoVideos() || g_DataMgr.buyData.jumpAdNum !== 0;

/** Plays a puppet's "appear", and then the clip `then` for good. */
export function appear(node: Node, path: string, skin: string, then: string, appeared?: () => void): void {
  node.require(Puppet).load(path, (puppet) => {
    puppet.setSkin(skin);
    puppet.onComplete = () => {
      puppet.onComplete = undefined;
      puppet.setAnimation(0, then, true);
      appeared?.();
    };
    puppet.setAnimation(0, 'appear');
  });
}

/** The box of every tenth stage, which pays the stage's award once more. */
export class StageBox {
  /** The player has asked for the video, so nothing may go on behind it. */
  private byHand = false;
  /** A video or a skip has paid for the box, so a claim that fails can be repeated for free. */
  private paid = false;
  private claimed = false;
  private prizes: readonly AwardPair[] = [];

  constructor(
    private readonly screen: BoxHolder,
    private readonly nodes: ResultNodes,
    private readonly stage: number,
    private readonly automatic: boolean,
  ) {}

  setBossBox(prizes: readonly AwardEntry[]): void {
    const { nodes, stage } = this;
    if (nodes.box.active) return;
    this.prizes = prizes.map(({ propType, getNum }) => [propType, getNum]);
    reportVideo(VIDEO, 2);
    nodes.result.active = false;
    nodes.box.active = true;
    nodes.video.active = !hostHasNoVideos();
    nodes.boxLb.setString(`通关${stage + 10}关获得下一个宝箱`);
    showPropAward(nodes.boxAwards, prizes, 'cream');
    appear(nodes.bossBoxani, BOX_RAYS, '', 'loop');
    appear(nodes.baoxiang, BOX, stage % stagesInChapter === 0 ? 't2' : 't1', 'idle', () => {
      if (this.automatic && !this.byHand) this.openByItself();
    });
  }

  openForVideo(): void {
    if (this.claimed) return;
    reportVideo(VIDEO, 2);
    if (this.paid || !session.G_isMobile) return this.open();
    this.byHand = true;
    this.screen.continueByItself(false);
    G_WXADMgr.createVideo(VIDEO, ({ completed }) => {
      if (!completed) return;
      reportVideo(VIDEO, 4);
      countVideo(true);
      this.open();
    });
  }

  private openByItself(): void {
    this.screen.continueByItself(true);
    if (hostHasNoVideos()) return this.open(0);
    if (this.claimed || !opensWithoutVideo()) return;
    G_WXADMgr.spendSkip((spent) => {
      if (!spent) return;
      // In place of a video, a skip counts as one that was watched.
      g_DataMgr.starSaverData.videoCount++;
      countVideo(true);
      this.open();
    });
  }

  /** Opens the box and claims the award. What has been paid for is claimed even if the screen closes meanwhile. */
  private open(seconds = LID_SECONDS): void {
    if (this.claimed) return;
    this.claimed = this.paid = true;
    if (this.screen.isOpen) {
      const box = this.nodes.baoxiang.require(Puppet);
      box.onComplete = undefined;
      box.setAnimation(0, 'open');
    }
    timers.scheduleOnce(this, this.onShowVideo, seconds);
  }

  private onShowVideo(): void {
    const { prizes, stage: gkId } = this;
    const check = signed(gkId, NO_BATTLE.killNum, NO_BATTLE.maxHarm);
    const goals = prizes.map(([type, count]) => [type, heldOf(type) + count]);
    const hasArrived = () => goals.every(([type, count]) => heldOf(type) >= count);
    claim(
      'ChapterEnd',
      { again: true, gkId, ...NO_BATTLE, check },
      hasArrived,
      ({ award }) => this.pay(award),
      () => hasArrived() ? this.pay(prizes) : this.claimed = false,
    );
  }

  private pay(award: Award): void {
    const { screen } = this;
    if (!screen.isOpen) return Tool.showAwardTips(award);
    screen.hide();
    showReward({
      entries: Tool.fmtAwardData(award),
      autoClose: this.automatic,
      gameOver: () => screen.nextStage(),
    });
  }
}
