import { BaseUI } from '#core/screens/BaseUI';
import { countDown } from '#core/util/countdown';
import { watchVideo } from '#core/util/video';
import { vv } from '#core/vv';
import { definePrefab, type Node, tween } from '#engine';
import { Button, Buttons, Centre, Line, Page, setButtonColour, Showcase, Timer } from '#kit';
import { claim } from '#net/claims';
import { refresh } from '#net/request';
import { showReplyAward } from '#shared/activity/index';
import { Prizes, setPrizes, splb } from '#shared/welfare/index';

/** One play for each claim of the day. */
const plays = [
  '三鸡战吕布',
  '草船借鸡',
  '桃园三结鸡',
  '鸡走麦城',
  '煮酒论鸡雄',
  '千里走单鸡',
  '空城鸡',
  '苦肉鸡',
  '三顾鸡窝',
  '火烧鸡翅',
];

/** A shadow puppet that lunges towards the middle, `side` being -1 at the left. */
function Shadow({ frame, side }: { frame: string; side: number }): Node {
  const shadow = <sprite frame={frame} x={120 * side} y={-10} scaleX={-side} />;
  const lunge = tween().to(0.25, { x: 70 * side, angle: 12 * side }, 'backOut').to(0.55, {
    x: 120 * side,
    angle: 0,
  }, 'sineInOut');
  tween(shadow).delay(side < 0 ? 0 : 0.8).append(lunge.delay(0.8).repeatForever()).start();
  return shadow;
}

/** `xdcs` says how many claims are left today. */
const prefab = definePrefab(
  'prefab/ui/hallUI/UIvideoLb',
  ['play', 'prizes', 'xdcs', 'time', 'btn_lq'],
  () => (
    <Page title="视频礼包" height="fit">
      <Showcase name="play" colour="red" picture="image/welfare/theatre" caption="">
        <Shadow frame="gifts/hero" side={-1} />
        <Shadow frame="gifts/villain" side={1} />
      </Showcase>
      <Prizes name="prizes" />
      <Centre gap="medium" height={40}>
        <Line name="xdcs" size="body" />
        <Timer name="time" />
      </Centre>
      <Buttons>
        <Button name="btn_lq" size="large" colour="jade">免费领取</Button>
      </Buttons>
    </Page>
  ),
);

/** The video gift, as a shadow theatre that pays its audience. */
export class UI_videoLb extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;

  protected override onCreated(): void {
    setPrizes(this.nodes.prizes, vv.gameMgr.videoReward[0].reward);
    this.onButtons({ btn_lq: this.watch });
    this.follow(['videoLb'], this.draw);
    refresh('VideoGift');
  }

  private draw(): void {
    const { nodes } = this;
    const left = splb.dailyVideoNum;
    if (left <= 0) return this.hide();
    nodes.play.setString(`今日皮影戏《${plays[left % plays.length]}》`);
    nodes.xdcs.setString(`今日领取次数${left}/${vv.gameMgr.videoReward[0].time}`);
    const drawPause = () => {
      nodes.time.active = !splb.isVideoReady;
      setButtonColour(nodes.btn_lq, splb.isVideoReady ? 'jade' : 'grey');
    };
    drawPause();
    countDown(nodes.time, {
      until: splb.videoReadyAt,
      text: '领取倒计时：{1}',
      format: 'mm:s',
      ended: drawPause,
    });
  }

  private watch(): void {
    if (!splb.isVideoReady) return vv.configMgr.addTips('领取时间冷却中');
    watchVideo(
      { label: '每日视频领取', record: 'dailyVideo', double: false },
      () => {
        const left = splb.dailyVideoNum;
        claim('VideoGiftAward', {}, () => splb.dailyVideoNum < left, (reply) => {
          vv.gameMgr.playEffect('sound/curtain');
          showReplyAward(reply);
        });
      },
    );
  }
}
