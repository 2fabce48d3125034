import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import { PDA } from '#core/PDA';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { clamp, Component, cosmeticChance, lerp, type Node, tween } from '#engine';
import { Art, Note } from '#kit';
import { featureServices } from '#shared/featureServices';

/** The modes in which a notice for that scene is shown; scene 0 is everywhere. */
const modesOfScene: Record<number, number[] | undefined> = {
  1: [GameMode.war],
  2: [GameMode.idle, GameMode.stage],
};

/** The bar hangs on the wall at the lord's right, where it covers neither gate nor lane, neither him nor his words. */
const BAR = { x: 230, y: -412 };
const ENTERS_AT = 590;
const LEAVES_AT = -320;
const ROOM = 248;
const FADE_WAY = 40;
const REMINDER_SECONDS = 600;

export const NoticeBar = () => (
  <Art name="bobao" of="glass" {...BAR} width={ROOM + 24} height={40} active={false}>
    <node width={ROOM} height={40} clips>
      <node name="notice">
        <Note name="label_bobao" tone="cream" rich anchor={[0, 0.5]} />
      </node>
    </node>
  </Art>
);

/** The texts that scroll by on the notice bar, one after another. */
export class Notices extends Component {
  private readonly noticeTaskList: string[] = [];
  private nodes!: Record<string, Node>;

  override onAttach(): void {
    this.nodes = this.node.nameMap();
    G.event.on('GameTopNotice', this.onGameTopNotice, this);
    this.schedule(this.queueStandingNotice, G.remoteConf.noticeInterval, Infinity, 0.1);
    this.schedule(this.queueReminders, REMINDER_SECONDS);
  }

  onGameTopNotice({ notice, scene = 0 }: { notice: string; scene?: number }): void {
    if (scene !== 0 && !modesOfScene[scene]?.includes(vv.gameMgr.gameModel)) return;
    this.noticeTaskList.push(notice);
    if (!this.node.active) this.playNotice();
  }

  private queueStandingNotice(): void {
    const { gameTopNotice } = G.remoteConf;
    if (gameTopNotice.length === 0) return;
    const index = cosmeticChance.int(0, gameTopNotice.length - 1);
    const newest = index === 0 && PDA.Server?.regionData?.newServer?.name;
    const notice = newest ? `${X.escape(newest)}火爆开启中，新服活动多多，福利满满。` : gameTopNotice[index];
    this.onGameTopNotice({ notice });
  }

  private queueReminders(): void {
    if (featureServices.isWarOpen?.()) {
      this.onGameTopNotice({
        notice: '三国争霸战已经开启，大量妖鸡已经抵达战场，战斗刺激，奖励丰厚，不容错过~',
      });
    }
    if (featureServices.isCrossArenaOpen?.()) {
      this.onGameTopNotice({ notice: '跨服竞技场已开启，各路豪杰们，为了荣誉而战吧~' });
    }
  }

  private playNotice(): void {
    const { notice, label_bobao } = this.nodes;
    const text = this.noticeTaskList.shift();
    this.node.active = text !== undefined;
    if (text === undefined) return;
    label_bobao.setString(text);
    const leavesAt = LEAVES_AT - label_bobao.width;
    const scroll = (share: number) => {
      notice.x = lerp(ENTERS_AT, leavesAt, share);
      // The way is longer than the bar, which is never seen empty: it comes and goes with the text's ends.
      const within = Math.min(ROOM / 2 - notice.x, notice.x + label_bobao.width + ROOM / 2);
      this.node.opacity = 255 * clamp(within / FADE_WAY, 0, 1);
    };
    scroll(0);
    tween(notice).during((ENTERS_AT - leavesAt) / G.remoteConf.noticeSpeed, scroll).call(() =>
      this.playNotice()
    ).start();
  }
}
