/*
 * Runs the page of draws: it keeps prices, countdown and red dots current, and takes a draw from
 * the press through the request and the deck's animation to the reveal popup. From the request
 * until the cards are dealt or the draw fails, the hall is blocked through the nodes that it
 * passed as data. The reveal receives this page along with the hand and may stay open for the next
 * draw, so the steps look it up anew instead of storing it.
 */
import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { g_prefabPath } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { JADE_SHOP } from '#core/navigation/jumpTable';
import { localMidnight } from '#core/util/clock';
import { host, tween } from '#engine';
import { markOver, setChecked, setPrice, setQuiet } from '#kit';
import { generalType } from '#rules/items';
import { RECRUIT_TOKEN, RecruitType } from '#rules/recruiting';
import { type HallNodes, recruitPanels } from '#shared/generals/recruitHall';
import { DRAW_SECONDS, playDraw } from './Deck.tsx';
import { canDrawOne, draw, generalOf, type Hand, hasFreeDraw, requireTokens } from './draws.ts';
import type { getCard } from './reveal/getCard.ts';
import { prefetchCards, prefetchLights } from './reveal/prefetch.ts';
import { recruitPagePrefab } from './UIzhaomu.prefab.tsx';

/**
 * Ids of the generals on the page, keyed by the names of their nodes.
 */
const hosts = { host: 8, adviser: 26 };
const lines = [
  '抽卡一时爽，\n一直抽一直爽',
  '现在欧气满满\n要不要来一发',
  '坚持才会有惊喜，\n每天都要来几发哟',
];
/**
 * Seconds of silence after a line. With 0.2 to open, 1.5 to read and 0.2 to close, a new line
 * starts every 6.9 seconds.
 */
const PAUSE_BETWEEN_LINES = 5;

const lesson = guideSteps({ draw: 3, leave: 4 });

/**
 * Midnight comes in milliseconds and G.time in seconds, hence the division. Parts are not padded:
 * 3725 seconds left give 1, 62 % 60 = 2 and 5, so '1:2:5后免费'.
 */
function untilFreeDraw(): string {
  const left = localMidnight(() => 1) / 1000 - G.time;
  return `${Math.floor(left / 3600)}:${Math.floor(left / 60) % 60}:${left % 60}后免费`;
}

const openReveal = () => UIManager.getPopup(g_prefabPath.getCard);

/** The hall's page of draws. Other features lay their panels over it. */
export class UIzhaomu extends UIController<HallNodes> {
  readonly prefab = recruitPagePrefab;
  override readonly isView = true;

  protected override onCreated(): void {
    const { nodes } = this;
    Tool.setWjSpain(nodes.host, generalType(hosts.host));
    Tool.setWjSpain(nodes.adviser, generalType(hosts.adviser));
    prefetchLights();
    this.speak(0);
    this.follow(['zmCoin_change', 'recruit_change', 'PushDailyUpdate'], this.updateInfo);
    // No event marks the passing of a second, so the countdown needs this timer.
    this.schedule(this.updateInfo, 1);

    setChecked(nodes.jump, g_DataMgr.pinfo.zhaomuJunmp);
    nodes.jump.on('toggle', (skips) => {
      g_DataMgr.pinfo.zhaomuJunmp = skips;
      // Stored as the text 'true' or 'false'; a reader has to compare it, since the string 'false'
      // is truthy.
      host.storage.set('zhaomuJunmp', String(skips));
    });
    this.onButtons({
      btn_once: this.pressOnce,
      // When tokens are lacking, requireTokens opens the purchase dialog and returns false, so no
      // request goes out.
      btn_ten: () => requireTokens(RecruitType.ten) && this.setZMTen(),
      btn_glv: () => UIManager.showPrefab(g_prefabPath.zhgl),
      btn_adzm: () => UI_BuyAlert.show({ propId: RECRUIT_TOKEN }),
      btn_ad: () => {
        Tool.jumpTo(JADE_SHOP);
        this.ui?.hide();
      },
    });
    // A panel without a `shown` test is always laid over the page.
    recruitPanels.forEach(({ view, shown }, key) => {
      if (shown?.() ?? true) UIManager.showView(view, { parent: nodes.panels, owner: this, key });
    });
    lesson.draw.offer(nodes.btn_once);
  }

  /**
   * The reveal was given this page, so it is closed together with it.
   */
  protected override onDispose(): void {
    openReveal()?.hide();
    lesson.leave.done();
  }

  /**
   * Checks no tokens itself; pressOnce does that before it calls.
   */
  setZMOne(): void {
    this.recruit(RecruitType.one);
  }

  setZMTen(): void {
    this.recruit(RecruitType.ten);
  }

  private updateInfo(): void {
    const { btn_once, oneLa, oneRed, tenRed } = this.nodes;
    const isFree = hasFreeDraw();
    btn_once.setString(isFree ? '免费抽奖' : '来一发');
    setPrice(btn_once, [RECRUIT_TOKEN, isFree ? 0 : 1], '免费招募');
    // Comes after setPrice so that this text stands, in the same form as the 'x10' of the other
    // button.
    if (!isFree) btn_once.nameMap().num.setString('x1');
    oneLa.setString(isFree ? '本次免费' : untilFreeDraw());
    oneRed.active = canDrawOne();
    // The dot is lit for a free draw and for a held token alike, but only the free draw keeps it
    // from being quiet.
    setQuiet(oneRed, !isFree);
    tenRed.active = g_DataMgr.pinfo.zmCoin >= 10;
  }

  private speak(line: number): void {
    const { shuohua } = this.nodes;
    shuohua.setString(lines[line % lines.length]);
    tween(shuohua).to(0.2, { scale: 1 }, 'backOut').delay(1.5).to(0.2, { scale: 0 }).delay(
      PAUSE_BETWEEN_LINES,
    )
      .call(() => this.speak(line + 1)).start();
  }

  /**
   * canDrawOne has to come first, because requireTokens ignores the free draw and would offer a
   * purchase to a player with 0 tokens. In the last line it is called for its dialog alone.
   */
  private pressOnce(): void {
    if (canDrawOne()) return this.setZMOne();
    lesson.draw.giveUp();
    requireTokens(RecruitType.one);
  }

  /** Asks for a draw and hands its cards to the reveal, which may still be open from the draw before. */
  private recruit(type: RecruitType): void {
    // Goes on before the request, so that the hall takes no second press while the reply is under
    // way.
    this.block(true);
    draw(
      type,
      this.whileOpen((hand) => {
        lesson.draw.done();
        this.openZhaoMuAni(hand);
      }),
      this.whileOpen(() => {
        // A reveal left open from the draw before would have no cards to show, so it goes as well.
        this.block(false);
        openReveal()?.hide();
      }),
    );
  }

  private block(on: boolean): void {
    const { btn_back, obstruct, tabRow } = this.data;
    obstruct.active = on;
    btn_back.opacity = tabRow.opacity = on ? 60 : 255;
  }

  private openZhaoMuAni(hand: Hand): void {
    const generals = hand.cards.map(generalOf);
    prefetchCards(generals.map(({ id }) => id));
    if (g_DataMgr.pinfo.zhaomuJunmp) return this.handOver(hand);
    // An open reveal plays the draw on its own deck, otherwise the page's deck does. The best card
    // sets the quality passed on: 3, 5 and 4 give 5.
    playDraw(openReveal()?.deck ?? this.nodes.kaAni, Math.max(...generals.map(({ quality }) => quality)));
    this.scheduleOnce(() => this.handOver(hand), DRAW_SECONDS);
  }

  private handOver(hand: Hand): void {
    const open = openReveal();
    const deal = (reveal: getCard) => {
      this.block(false);
      reveal.closeCallback = this.whileOpen(() => lesson.leave.offer(markOver(this.data.btn_back, 'guanbi')));
      if (hand.cards.length === 1) reveal.initGetCard(hand, this);
      else reveal.initTen(hand, this);
    };
    // A new reveal is dealt only once showPrefab hands it over, and the hall stays blocked until
    // then.
    if (open) deal(open);
    else UIManager.showPrefab(g_prefabPath.getCard, deal);
  }
}
