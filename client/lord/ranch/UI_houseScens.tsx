/*
 * Runs the ranch scene, from the finger on the field to the reward popup. A touch sets the aim,
 * letting go starts a throw, and when the rope lands the horse at that point is looked up and the
 * server is told. Its reply then drives the hit, the flying brands, the experience and the popup
 * of a catch. `isThrowing` admits one throw at a time, and the field, levels and counts are read
 * from the shared record `ranch`.
 */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UI_UpdateSuccess } from '#core/growth/UI_UpdateSuccess';
import { guideSteps } from '#core/guide';
import { selfOpeningOffers } from '#core/mainEntries';
import { g_audios, g_heroRes } from '#core/resPath';
import { UI_obtained } from '#core/rewards/index';
import { UIController } from '#core/screens/UIController';
import { getUITC, saveUITC } from '#core/store/device';
import { vv } from '#core/vv';
import type { Node, Point, Touch } from '#engine';
import { heldOf, Purse, runTimer, setBoard, setPurseIcon } from '#kit';
import { refresh, request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import type { AwardPair } from '#rules/items';
import { brands, type Rope, ropes } from '#rules/lord/ranch';
import { nextMidnight } from '#shared/activity/index';
import { mountQualities } from '#shared/lord/mountQualities';
import { View_houseTask } from '#shared/manor/index';
import { Catches } from './Catches.tsx';
import { effectPaths, floatUp, flyBrands } from './effects.tsx';
import { Herd } from './Herd.ts';
import { CREST, type house } from './house.tsx';
import { ranchPrefab } from './houseScens.prefab.tsx';
import { fetchRanch, ranch } from './record.ts';
import { offerRopes, ropeLooks } from './ropes.ts';
import { Thrower } from './Thrower.tsx';
import { UI_HoserShop } from './UI_HoserShop.tsx';
import { UI_houseLb } from './UI_houseLb.tsx';

const lesson = guideSteps({ chooseRope: 313, throwRope: 314, leave: 316 });
const STEP_AFTER_THE_LESSON = 317;
/**
 * The first rope in the list is the one that the tutorial measures horses against.
 */
const [PLAIN_ROPE] = ropes;

/** Seconds after a throw's reply: until the next throw, and until the popup of a catch. */
const REST_SECONDS = 1.5;
const HAUL_SECONDS = 0.5;
const EXPERIENCE_AT = { x: 0, y: 440 };

/** The ranch: wild horses wander over a field, and the lord throws ropes at them. */
export class UI_houseScens extends UIController {
  static override getServerData = fetchRanch;

  readonly prefab = ranchPrefab;
  protected override readonly pausesBattle = true;
  private herd!: Herd;
  private thrower!: Thrower;
  private catches!: Catches;
  private rope: Rope | undefined = undefined;
  /** True from a throw until a moment after its reply. */
  private isThrowing = false;
  /** Where the finger is, while it is down. */
  private aim: Point | undefined = undefined;
  /**
   * Starts at the level held on opening, so that only a level reached while the scene is open is
   * celebrated.
   */
  private celebratedLevel = ranch.racecourseLv;
  /**
   * Read while the object is built, before `onCreated` starts the ranch's own music; any later it
   * would remember the wrong track.
   */
  private readonly formerMusic = vv.gameMgr._curMusicPath ?? 1;

  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath, ...Object.values(effectPaths)];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    if (controllers.g_gameContol) controllers.g_gameContol._isScene = 'machang';
    vv.gameMgr.playBGMusic(g_audios.houser);
    this.thrower = nodes.lasso.addComponent(new Thrower(nodes.btn_role));
    this.catches = new Catches(nodes.caught);
    // The lesson is offered before the herd is placed, because the horses ask through the callback
    // below whether they must stand still.
    lesson.chooseRope.offer(nodes.cao);
    this.herd = new Herd(nodes.horses, () => lesson.chooseRope.isShown || lesson.throwRope.isShown);
    this.herd.place(ranch.racecourseBuyStata, false);
    // The interval must stay at one second, as horses count their `ticks` in seconds.
    this.schedule(() => this.herd.tick(), 1);
    this.schedule(this.drawAim, 0);

    // The purses are added in the order of `brands`, on which `purseOf` depends.
    for (const type of brands) setPurseIcon(nodes.purses.addChild(<Purse />), type);
    this.follow(['PinfoChange'], this.drawHoldings);
    this.follow(['studfarm_red'], this.drawStanding);
    this.follow(['dayChange', 'PushDailyUpdate'], () => runTimer(nodes.time, nextMidnight()));
    for (const event of ['ranchDay_change', 'loggedIn'] as const) this.on(event, this.catchUp);
    this.bindControls();
    this.choose(undefined);
    // Must come after the standing has been drawn, since it looks at whether the pack button is
    // active.
    this.offerPack();
  }

  protected override onDispose(): void {
    if (controllers.g_gameContol) controllers.g_gameContol._isScene = undefined;
    // The old track returns only if the ranch's is still playing; music that something else has
    // started meanwhile is left alone.
    if (vv.gameMgr._curMusicPath === g_audios.houser) vv.gameMgr.playBGMusic(this.formerMusic);
    lesson.leave.done();
  }

  private bindControls(): void {
    const { nodes } = this;
    const { field } = nodes;
    // Touches are turned into the coordinates of the `horses` layer, where the horses' own
    // positions lie, so the two can be compared directly.
    const onField = (touch: Touch) => nodes.horses.toLocal(touch);
    for (const event of ['touchstart', 'touchmove'] as const)
      field.on(event, (touch) => this.aim = onField(touch));
    // A cancelled touch drops the aim without throwing, unlike a finger that is let go.
    field.on('touchcancel', () => this.aim = undefined);
    field.on('touchend', (touch) => {
      this.aim = undefined;
      this.throwAt(onField(touch));
    });
    for (const rope of ropes) this.onButtonEvent(nodes[ropeLooks[rope].button], () => this.tapRope(rope));
    this.onButtons({
      btn_role: () => this.choose(undefined),
      btn_shuax: this.renew,
      // The shop opens only from the reply to `RanchShop`, so that its stalls are drawn from a
      // fresh record.
      btn_houseShop: () => refresh('RanchShop', {}, this.whileOpen(() => UI_HoserShop.show())),
      btn_task: () => View_houseTask.show({ type: 1, tasks: () => ranch.tasks(), events: ['studfarm_red'] }),
      btn_lb: () => UI_houseLb.show(),
      btn_wh: () => nodes.rules.active = true,
      rules: () => nodes.rules.active = false,
    });
  }

  // ---- Drawing

  private purseOf(brand: number): Node {
    // Turns a brand's id into a child index, which works as long as the ids in `brands` are
    // consecutive and ascending: the id one above the first gives child 1.
    return this.nodes.purses.children[brand - brands[0]];
  }

  private drawHoldings(): void {
    for (const type of brands) this.purseOf(type).setString(`x${heldOf(type)}`);
    for (const rope of ropes) this.nodes[ropeLooks[rope].button].setString(`x${heldOf(rope)}`);
  }

  private drawStanding(): void {
    const { nodes } = this;
    const { ex, Refresh, probability } = ranch.level;
    nodes.level.setString(`等级：${ranch.racecourseLv}`);
    // A level whose `ex` is 0 has nothing to fill and shows a full bar, which also avoids dividing
    // by zero. Otherwise 30 of 120 gives 0.25.
    nodes.experience.setProgress(ex ? ranch.racecourseExp / ex : 1);
    nodes.experience.setString(`经验:${ranch.racecourseExp}/${ex}`);
    mountQualities.forEach(({ name }, index) =>
      nodes.odds.children[index].setString(`${name}:${probability[index]}%`)
    );
    nodes.left.setString(`${ranch.getHouseNum()}/${ranch.racecourseBuyStata.length}`);
    nodes.renewals.setString(`刷新次数:${ranch.racecourseUpdateNum}/${Refresh}`);
    nodes.shopRed.active = ranch.horseUpdateNum > 0;
    nodes.taskRed.active = ranch.zuoqiTaskRed();
    nodes.btn_lb.active = ranch.nextPack >= 0 && Boolean(g_DataMgr.pinfo.offBuy);
  }

  /** A finger hides what it points at, so a ring shows the rope's reach, and the horse within it lights up. */
  private drawAim(): void {
    const { nodes, thrower, isThrowing } = this;
    // Without a chosen rope there is no aim, even while a finger is down, so neither the ring nor
    // a lit horse promises a throw.
    const aim = this.rope && this.aim;
    nodes.aim.active = aim !== undefined;
    nodes.aim.opacity = isThrowing ? 90 : 255;
    if (aim) nodes.aim.position = aim;
    thrower.isResting = isThrowing;
    thrower.isAiming = aim !== undefined && !isThrowing;
    // While a rope is under way no horse is marked, because a throw would not be accepted; the
    // ring stays, but faded.
    this.herd.markAimedAt(isThrowing ? undefined : aim);
  }

  // ---- Throwing

  private tapRope(rope: Rope): void {
    const { damage } = G.gc.lassorope[PLAIN_ROPE];
    const hasRope = heldOf(rope) > 0;
    // The lesson needs a horse that one plain rope catches, so its health must equal that rope's
    // damage exactly. If there is no such horse, or the tapped rope has run out, the lesson skips
    // ahead to the way out.
    if (lesson.chooseRope.isShown) {
      const easy = this.herd.horses.find(({ hp }) => hp === damage);
      if (!easy || !hasRope) return this.giveUpLesson();
      lesson.throwRope.offer(easy.node);
    }
    if (hasRope) this.choose(rope);
    else offerRopes(rope);
  }

  private giveUpLesson(): void {
    lesson.throwRope.giveUp();
    lesson.leave.offer(this.nodes.btn_back);
  }

  private choose(chosen: Rope | undefined): void {
    this.rope = chosen;
    this.thrower.hold(chosen);
    // Runs over all ropes rather than the chosen one, so the halo of the former choice goes out;
    // `undefined` clears them all.
    for (const rope of ropes) {
      const { plate, chosen: halo } = this.nodes[ropeLooks[rope].button].nameMap();
      halo.active = rope === chosen;
      setBoard(plate, halo.active ? 'chosen' : 'plain');
    }
  }

  private throwAt(point: Point): void {
    const { rope } = this;
    if (!rope) return vv.configMgr.addTips('请先选择绳索');
    if (heldOf(rope) <= 0) return vv.configMgr.addTips('绳索数量不足');
    // A tap during a throw is dropped silently, whereas the other refusals tell the player why.
    // The flag is set before the rope flies, so a quick second tap cannot get through.
    if (this.isThrowing) return;
    if (ranch.getHouseNum() === 0) return vv.configMgr.addTips('没有可供套取的坐骑');
    this.isThrowing = true;
    vv.gameMgr.playEffect('sound/lassoThrow');
    // The horse is looked up when the rope lands, not when the finger lifts, for the horses keep
    // moving in between. The thrower gets the position of the horse that was met, or undefined for
    // a miss.
    this.thrower.throwAt(point, () => this.land(rope, point)?.node.position);
  }

  /** `rope` is the one that was thrown, whichever has been chosen since. */
  private land(rope: Rope, point: Point): house | undefined {
    const horse = this.herd.horseAt(point);
    const release = () => this.isThrowing = false;
    vv.gameMgr.playEffect(horse ? 'sound/lassoHit' : 'sound/lassoMiss');
    if (!horse) floatUp(this.nodes.marks, point, 'miss', '#dfe8f2');
    const replied = this.whileOpen((reply: ReplyOf<'Lasso'>, { gain }: { gain: AwardPair[] }) => {
      this.showThrow(reply, horse, gain);
      this.scheduleOnce(release, REST_SECONDS);
    });
    // The server counts places from 1 and takes 0 for a miss: the horse at index 2 is sent as 3. A
    // miss is sent as well.
    request('Lasso', { horseId: horse ? horse.place + 1 : 0, ropeId: rope }, replied, release);
    return horse;
  }

  private showThrow(
    { ropeId, racecourseChangeStata: changed, award }: ReplyOf<'Lasso'>,
    horse: house | undefined,
    gain: AwardPair[],
  ): void {
    const { marks } = this.nodes;
    const { damage, ex } = G.gc.lassorope[ropeId];
    // Gains can hold other things too; only brands count as a sign of a catch.
    const won = gain.filter(([type]) => brands.some((brand) => brand === type));
    // The horse may have left the field between the landing and the reply, for instance when the
    // herd was placed anew, so its node is checked before use.
    if (changed && horse?.node.isValid) {
      const { x, y } = horse.node;
      // Must run before `takeHit` overwrites the health. A horse that survives shows the rope's
      // full damage, a caught one only what it had left: 30 health hit by a rope of 50 shows 30.
      floatUp(marks, { x, y: y + CREST }, changed.num > 0 ? damage : horse.hp);
      horse.takeHit(changed.num, this.nodes.btn_role);
      for (const brand of won) flyBrands(marks, { x, y }, brand, this.purseOf(brand[0]));
    }
    this.showField();
    const caught = changed && won.length > 0 ? G.gc.lassohorse[changed.id] : undefined;
    // The rope's experience counts even for a miss, and a catch adds the breed's: 5 for the rope
    // and 20 for the horse show EXP+25.
    floatUp(marks, EXPERIENCE_AT, `EXP+${ex + (caught?.ex ?? 0)}`, '#9bf078');
    // After a catch the level is checked once the haul is closed, so that the two popups do not
    // cover each other.
    if (!caught) return this.checkLevel();
    vv.gameMgr.playEffect('sound/majiao');
    this.catches.add(caught.id, award);
    this.scheduleOnce(() => this.showHaul(), HAUL_SECONDS);
  }

  private showHaul(): void {
    if (lesson.throwRope.isShown) lesson.throwRope.done();
    const onClose = this.whileOpen(() => {
      this.checkLevel();
      lesson.leave.offer(this.nodes.btn_back);
    });
    UI_obtained.show({ haul: this.catches.takeHaul(), onClose });
  }

  // ---- The field

  private renew(): void {
    // Read before the request, since the renewal itself may raise the level and with it this
    // value.
    const { exp } = ranch.level;
    request(
      'RenewRanch',
      {},
      this.whileOpen(() => {
        floatUp(this.nodes.marks, EXPERIENCE_AT, `EXP+${exp}`, '#9bf078');
        vv.gameMgr.playEffect('sound/majiao');
        this.herd.place(ranch.racecourseBuyStata, true);
        this.checkLevel();
      }),
    );
  }

  /** Shows the server's field if it is another one: after a midnight, a lost reply, or a renewal during a throw. */
  private showField(): void {
    if (!this.herd.shows(ranch.racecourseBuyStata)) this.herd.place(ranch.racecourseBuyStata, true);
  }

  /**
   * Only replaces the herd if the fetched field differs, so horses that are still right keep
   * walking where they are.
   */
  private catchUp(): void {
    fetchRanch(this.whileOpen(() => this.showField()));
  }

  private checkLevel(): void {
    const level = ranch.racecourseLv;
    if (level <= this.celebratedLevel) return;
    // Remembered before the popup opens, so that the same level is not announced twice.
    this.celebratedLevel = level;
    UI_UpdateSuccess.show({ type: 5, deltaArr: [{ key: 'lv', old: level - 1, new: level }] });
  }

  /** Opens the window of the pack by itself, once a day. */
  private offerPack(): void {
    const isFree = g_DataMgr.pinfo.guideNum >= STEP_AFTER_THE_LESSON && selfOpeningOffers.allowed;
    if (!isFree || !this.nodes.btn_lb.active || getUITC().houserBox) return;
    // The mark is saved before the window opens, so even a window closed at once counts as shown.
    saveUITC('houserBox');
    UI_houseLb.show();
  }
}
