/*
 * Runs the astrology page. Opening it fetches the record, and each change event redraws the
 * progress, the free draw and the price through `setContent`. A tap on a draw goes through
 * `canDraw` and the request, and the reply then leads either straight to the result or through
 * `playDraw`, which animates first. The tick for skipping is kept in the device's storage, not in
 * the account's record.
 */
import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { G } from '#core/G';
import { guideSteps } from '#core/guide';
import { g_audios } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { countDown } from '#core/util/countdown';
import { vv } from '#core/vv';
import { JADE_SHOP } from '#core/navigation/jumpTable';
import { host, Puppet } from '#engine';
import { heldOf, setChecked, setCount, setPrice } from '#kit';
import type { StarSoulData } from '#protocol/messages/common';
import { astrologyReward } from '#rules/generals/starSouls';
import { generalType } from '#rules/items';
import { cardsOf, RecruitType } from '#rules/recruiting';
import { nextMidnight } from '#shared/activity/index';
import { featureServices } from '#shared/featureServices';
import type { HallNodes } from '#shared/generals/recruitHall';
import { Astrology } from './record.ts';
import { gatherStars } from './meteors.tsx';
import { soulsOf, UI_GetXinghun } from './UI_GetXinghun.tsx';
import { UI_ZXGailv } from './UI_ZXGailv.tsx';
import { astrologyPrefab, TOKEN } from './View_Xinghun.prefab.tsx';

const GRACE_SECONDS = 2;
const SPHERE = 'skeleton_data/zhanxing';
const SKIP_KEY = 'isSkipAnima1';
const STARGAZER = 56;
/**
 * The stars gather within 1.35 seconds and the result opens at 1.5, which leaves a short pause
 * after the last one.
 */
const DRAW_SECONDS = 1.5;

const lesson = guideSteps({ draw: 402 });

/**
 * Read from storage at each call, so a tick changed while a draw is under way still counts when
 * its reply arrives.
 */
const skips = (): boolean => Boolean(host.storage.get(SKIP_KEY));
/**
 * A free draw covers a single draw only: with no tokens and one free draw, `one` is allowed and
 * `ten` is not.
 */
const canDraw = (type: RecruitType) =>
  heldOf(TOKEN) >= cardsOf(type) || (type === RecruitType.one && Astrology.hasFreeDraw);

/** The hall's page of astrology. */
export class View_Xinghun extends UIController<HallNodes> {
  readonly prefab = astrologyPrefab;
  override readonly isView = true;

  protected override getRes(): string[] {
    return [SPHERE];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    nodes.sphere.require(Puppet).load(SPHERE, () => this.turnSphere('appear'));
    Tool.setWjSpain(nodes.stargazer, generalType(STARGAZER));
    setChecked(nodes.jump, skips());
    nodes.jump.on('toggle', (on) => host.storage.set(SKIP_KEY, on ? 'true' : ''));
    this.onButtons({
      btn_once: () => this.draw(RecruitType.one),
      btn_ten: () => this.draw(RecruitType.ten),
      btn_getSuipian: () =>
        Astrology.getAstrologyAward(({ astrologyCoin }) => Tool.showAward({ astrologyCoin })),
      btn_addAstrologyCoin: () => UI_BuyAlert.show({ propId: TOKEN }),
      btn_glv: () => UI_ZXGailv.show(),
      btn_duihuan: () => featureServices.openStarSoulShop?.(),
      btn_addYxCoin: () => {
        Tool.jumpTo(JADE_SHOP);
        this.ui?.hide();
      },
    });
    this.follow(['starSoulDailyFree_Change'], this.setContent);
    this.follow([], this.fetch);
  }

  /**
   * Sets the countdown and asks for the record. When the countdown ends, `renew` calls this method
   * again 2 seconds later, which sets the next countdown, so a page left open overnight renews
   * itself.
   */
  private fetch(): void {
    // The free draw comes back at the server's midnight, not at the device's, and the server may be a moment late.
    const renew = () => this.scheduleOnce(this.fetch, GRACE_SECONDS);
    countDown(this.nodes.timeCount_free, { until: nextMidnight(), text: '{1}后免费', ended: renew });
    // The guide waits for the reply because `canDraw` depends on the free draws in it. If no draw
    // is possible the step is given up, so the player is not led to a button that would only offer
    // a purchase.
    Astrology.getAstrologyData(this.whileOpen(() => {
      if (canDraw(RecruitType.one)) lesson.draw.offer(this.nodes.btn_once);
      else lesson.draw.giveUp();
    }));
  }

  /**
   * The count may exceed the goal: with 27 draws towards a reward at 20 the tag for claiming is
   * shown, as it is at exactly 20. A free draw hides both the countdown and the price.
   */
  private setContent(): void {
    const { nodes } = this;
    const { starSoulCount, hasFreeDraw } = Astrology;
    setCount(nodes.pro_jiangli, starSoulCount, astrologyReward.draws);
    nodes.kelingq.active = starSoulCount >= astrologyReward.draws;
    nodes.free.active = nodes.red_once.active = hasFreeDraw;
    nodes.timeCount_free.active = !hasFreeDraw;
    nodes.btn_once.setString(hasFreeDraw ? '免费占星' : '来一发');
    setPrice(nodes.btn_once, hasFreeDraw ? undefined : { of: TOKEN, amount: 1, text: 'x1' });
  }

  private turnSphere(clip: 'appear' | 'click'): void {
    const sphere = this.nodes.sphere.require(Puppet);
    sphere.setAnimation(0, clip);
    // Queued behind the clip, so the sphere falls back to its loop once `appear` or `click` has
    // played.
    sphere.addAnimation(0, 'loop', true);
  }

  private draw(type: RecruitType): void {
    // The purchase dialog ends this attempt; after buying, the player taps the draw again.
    if (!canDraw(type)) return UI_BuyAlert.show({ propId: TOKEN, targetNum: cardsOf(type) });
    lesson.draw.done();
    Astrology.astrologyStarSoul(type, ({ starSoulData: award }) => {
      // If the page was closed before the reply came there is no sky left to play on, so the
      // result is shown at once, without animation.
      if (skips() || !this.isOpen) UI_GetXinghun.show({ award, isSkipAnima: true });
      else this.playDraw(award);
    });
  }

  /**
   * The two events bracket the animation, and whatever reacts to the first waits for the second.
   * The result is shown before the second goes out.
   */
  private playDraw(award: StarSoulData[]): void {
    vv.gameMgr.playEffect(g_audios.chouka);
    G.event.emit('clickAnimaPlaying', true);
    this.turnSphere('click');
    gatherStars(this.nodes.sky, soulsOf(award).map(({ sLv }) => sLv), DRAW_SECONDS - 0.15);
    this.scheduleOnce(() => {
      UI_GetXinghun.show({ award, isSkipAnima: false });
      G.event.emit('clickAnimaPlaying', false);
    }, DRAW_SECONDS);
  }
}
