/*
 * Runs the lucky wheel's window: takes payment for a draw, asks the server for the result and
 * turns the light to it. `payAndDraw` picks the way to pay by platform, and each way that succeeds
 * leads to `draw`. The reply then goes through `spin`, which steps the light round, to `stop`,
 * which shows the prize. `isAsking` and `isPlaying` together hold off a second draw and the back
 * button. The counts are redrawn when `signData` changes, while the centre waits for the wheel to
 * stop.
 */
import { setWjSpain } from '#core/display/figures';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet } from '#engine';
import { setPrice } from '#kit';
import { claim } from '#net/claims';
import { G_WXADMgr } from '#platform/ads';
import { report, reportVideo } from '#platform/analytics';
import { countVideo } from '#platform/videoReports';
import { type AwardPair, isGeneral } from '#rules/items';
import { privilegesAt, UNLIMITED } from '#rules/store';
import { hasNoVideos, videoPrice } from '#rules/videos';
import { CENTRE, DAILY_DRAWS } from '#rules/wheel';
import { featuredRow } from './record.ts';
import { LAMPS, SLOT_DEGREES, wheelPrefab } from './UIchouj.prefab.tsx';

const VIDEO = '幸运抽奖';
const LAPS = 5;
const STEP_SECONDS = 0.015;
const REST_SECONDS = 0.5;
/** A host may never say that it has no video, and must not keep the player in the window. */
const VIDEO_PATIENCE = 3;

/** The generals of the term by their grades, a line each. */
function termLines(): string {
  const names = vv.gameMgr.xyzpGeneral.filter(({ term }) => term === featuredRow().term).map(({ name }) =>
    name
  );
  const line = (grade: string, from: number, to: number) =>
    names.slice(from, to).map((name) => `${grade}武将${name}`).join('、');
  return [line('史诗', 0, 2), line('传说', 2, 4), line('神话', 4, 7)].join('\n');
}

/** How long it is until the month ends in the device's time zone. */
function timeToNextTerm(): string {
  const now = new Date(G.time * 1000);
  // In December the month index 12 rolls over to January of the next year.
  const nextMonth = new Date(now.getFullYear(), now.getMonth() + 1, 1);
  // Rounded up, so a part of a minute counts as a whole one: 1500.5 minutes become 1501, shown as
  // 1 day, 1 hour and 1 minute.
  const minutes = Math.ceil((nextMonth.getTime() - now.getTime()) / 60_000);
  const hours = Math.floor(minutes / 60);
  return `${Math.floor(hours / 24)}天${hours % 24}时${minutes % 60}分后刷新`;
}

function footnote(): string {
  const skips = g_DataMgr.buyData.jumpAdNum;
  if (session.G_isMobile || hasNoVideos(session.platformName) || skips === UNLIMITED)
    return '鸡腿指哪儿，就吃哪儿。';
  return skips > 0 ? `每抽用1次广告跳过，还剩${skips}次` : '今日的广告跳过次数已用完';
}

export class UIchouj extends BaseUI {
  readonly prefab = wheelPrefab;
  protected override readonly pausesBattle = true;
  /** True from a tap until the wheel turns, or it is clear that it won't. */
  private isAsking = false;

  private get isDrawing(): boolean {
    return this.isAsking || this.isPlaying;
  }

  protected override getRes(): string[] {
    return [LAMPS];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    const drawTime = () => nodes.refresh.setString(timeToNextTerm());
    report('video', { name: VIDEO, type: 1, unitId: 'video' });
    this.playLamps('a1', 1);
    setPrice(nodes.btn_videocj, hasNoVideos(session.platformName) ? videoPrice : 'video');
    this.drawSlots();
    // The reply to a draw emits `wheel_change` before the light has come to rest, so only the
    // counts follow it. If the centre followed it too, the next featured row would appear before
    // the prize was revealed.
    this.follow(['wheel_change', 'PushDailyUpdate'], this.drawCounts);
    this.follow(['PushDailyUpdate'], this.drawCentre);
    drawTime();
    this.schedule(drawTime, 1);
    this.onButtons({
      btn_videocj: this.payAndDraw,
      btn_shuom: () => nodes.rules.active = true,
      rulesBg: () => nodes.rules.active = false,
      btn_back: () => this.isDrawing || this.hide(),
    });
  }

  private drawSlots(): void {
    vv.gameMgr.xyzpList.forEach((row, index) => {
      const { icon, count, chance, prize } = this.nodes.slots.children[index].nameMap();
      icon.setSpriteFrame(g_skinAtlas.prop, `prop_${row.icon}`);
      count.setString(row.getNum);
      chance.setString(`${row.glv / 10}%`);
      prize.setString(row.name);
    });
  }

  private drawCounts(): void {
    const most = DAILY_DRAWS + privilegesAt(vv.gameMgr.vipLv, g_DataMgr.buyData.vipLv).wheelDraws;
    this.nodes.times.setString(`今日抽奖次数:${g_DataMgr.signData.xycjNum}/${most}`);
    this.nodes.skips.setString(footnote());
    this.nodes.order.setString(termLines());
  }

  private drawCentre(): void {
    const { general, featured, generalName, tokens } = this.nodes;
    const { hreo, name } = featuredRow();
    general.active = featured.active = isGeneral(hreo);
    tokens.active = !isGeneral(hreo);
    generalName.setString(name);
    if (isGeneral(hreo)) setWjSpain(general, hreo, 'idle');
  }

  private playLamps(clip: 'a1' | 'a2', speed: number): void {
    const lamps = this.nodes.lamps.require(Puppet);
    lamps.timeScale = speed;
    lamps.setAnimation(0, clip, true);
  }

  private payAndDraw(): void {
    report('video', { name: VIDEO, type: 2, unitId: 'video' });
    if (this.isDrawing) return;
    if (g_DataMgr.signData.xycjNum <= 0) return vv.configMgr.addTips('今日抽奖次数已用完，请明天再来');
    if (hasNoVideos(session.platformName)) {
      if (Tool.isEnough(videoPrice, true)) this.draw();
    } else if (session.G_isMobile) this.watchVideo();
    else if (g_DataMgr.buyData.jumpAdNum !== 0) {
      this.isAsking = true;
      G_WXADMgr.spendSkip((spent) => spent ? this.draw() : this.release(), () => this.release());
    }
  }

  private watchVideo(): void {
    this.isAsking = true;
    // If the host stays silent, the window is freed after 3 seconds. An answer that comes later
    // still draws, since `draw` raises the flag anew.
    this.scheduleOnce(this.release, VIDEO_PATIENCE);
    G_WXADMgr.createVideo(VIDEO, ({ completed }) => {
      this.unschedule(this.release);
      if (!completed) return this.release();
      reportVideo(VIDEO, 4);
      countVideo(false);
      this.draw();
    });
  }

  private release(): void {
    this.isAsking = false;
  }

  private draw(): void {
    this.isAsking = true;
    const { signData } = g_DataMgr;
    const draws = signData.xycjNum;
    // The count from before the request is kept because the reply's handler takes one off: 10
    // draws becoming 9 make this test true. The reply names the slot to stop on, and `done` is
    // called only once the wheel has stopped there.
    claim('LuckyDraw', {}, () => signData.xycjNum < draws, ({ id }, { gain }) => {
      this.release();
      this.reveal(gain, (done) => this.spin(id, () => this.stop(gain, done)));
    }, () => this.release());
  }

  private light(target: number): void {
    const { slots, centreLight, pointer } = this.nodes;
    slots.children.forEach((slot, index) => slot.nameMap().light.active = index === target);
    centreLight.active = target === CENTRE;
    // The minus turns the drumstick clockwise, the way the slots go round. For the centre it makes
    // a full turn and points to the top again.
    pointer.angle = -target * SLOT_DEGREES;
  }

  private spin(target: number, stopped: () => void): void {
    // Five laps and then on to the target: with 12 slots, slot 3 is reached at step 63. The
    // centre's number equals `CENTRE`, which leaves a remainder of 0, so its turn ends after 60
    // steps.
    const lastStep = LAPS * CENTRE + target % CENTRE;
    let steps = 0;
    const step = () => {
      // The last step passes the target itself, as the remainder would light slot 0 where the
      // centre is meant.
      this.light(++steps === lastStep ? target : steps % CENTRE);
      if (steps < lastStep) return;
      this.unschedule(step);
      vv.gameMgr.playEffect('sound/wheelStop');
      this.scheduleOnce(stopped, REST_SECONDS);
    };
    vv.gameMgr.playEffect('sound/wheelSpin');
    this.playLamps('a2', 2);
    this.light(0);
    this.schedule(step, STEP_SECONDS);
  }

  private stop([[prize]]: readonly Readonly<AwardPair>[], showPrize: () => void): void {
    this.playLamps('a1', 1);
    // The reply has already set the featured row, and now that the light rests the centre may
    // catch up with it.
    if (isGeneral(prize)) this.drawCentre();
    showPrize();
  }
}
