/*
 * Runs the panel of one mount, whose table row arrives as `data`. What the row fixes is written
 * once at creation, while level, stage, shards, stats and buttons are read from the shared `zuoqi`
 * record whenever `init` runs. Button presses send requests or call the growth functions and
 * change nothing in the record here; the 'updatezqItem' event brings the panel up to date. The
 * head has two states, the paddock and the offer of the next stage: `setHouseJJ` opens the offer
 * and `init` closes it.
 */
import type { MountRow } from '#content/tables/lord/mounts';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { g_heroRes, g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet } from '#engine';
import { setCell, setChildren, setColour, setPrice, setStars } from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { LEVELS_A_STAGE, MOUNT_STAGES } from '#rules/lord/mounts';
import { gearCard, setGearCard, SuitTips, suitWith } from '#shared/lord/index';
import { manorPlaces } from '#shared/manor/index';
import { advance, askToReset, isAdvanceDue, levelUp } from './growth.ts';
import { zuoqi } from './record.ts';
import { cardOf, sourceOf } from './pieces.ts';
import { mountPrefab } from './zuoqiInfo.prefab.tsx';

const lesson = guideSteps({ ride: 320 });

/**
 * Looked up by quality less one: quality 1 takes '#3CEC3B' and quality 6, the last that has a
 * colour, '#ffec1f'.
 */
const nameColours = ['#3CEC3B', '#2db8c4', '#da23c2', '#ebad17', '#ff1111', '#ffec1f'];

/** One mount: what it gives, and all that can be done with it. */
export class zuoqiInfo extends BaseUI<MountRow> {
  readonly prefab = mountPrefab;

  /**
   * The same path that drawFigure loads, so the two have to change together.
   */
  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath];
  }

  protected override onCreated(): void {
    const { nodes, data: mount } = this;
    const { id, name, quality, skillid } = mount;
    nodes.title.setString(name);
    setColour(nodes.title, nameColours[quality - 1]);
    nodes.quality.setSpriteFrame(g_skinAtlas.pzk, `zqoz_${quality}`);
    nodes.skill.setString(G.gc.zqskill[skillid].entry);
    nodes.source.setString(sourceOf(mount));
    // The cell gets an amount of 0 because the number held stands beside it, in the line `shards`
    // that init writes.
    setCell(nodes.shard, [id, 0]);
    setColour(nodes.hp, '#72E86A');
    setColour(nodes.speed, '#C18CFF');
    const suit = suitWith('baseC', id);
    nodes.btn_suit.active = suit !== undefined;
    // Running init on this event also folds an open offer of advancement back into the paddock.
    this.follow(['updatezqItem'], this.init);
    this.onButtons({
      btn_cd: this.ride,
      btn_xx: () => request('Dismount', { id }),
      // One button serves two steps. While an advance is due it just opens the offer, and `btn_jj`
      // there sends the advance; otherwise the press goes to levelUp.
      btn_qh: () => isAdvanceDue(id) ? this.setHouseJJ() : levelUp(mount),
      btn_jj: () => advance(id),
      btn_cz: () => askToReset(mount),
      // The button is inactive without a suit; the check also narrows the type for SuitTips.
      btn_suit: () => suit && SuitTips.show(suit),
      btn_TM: () => manorPlaces.get('btn_studfarm')?.open((show) => this.whileOpen(show)),
    });
    // A player who has skipped the ranch has nothing to mount.
    if (nodes.btn_cd.activeInHierarchy) lesson.ride.offer(nodes.btn_cd);
    else lesson.ride.giveUp();
  }

  /**
   * Draws all that depends on the player's record. It can run many times on the same nodes, so it
   * sets both states of whatever it switches.
   */
  private init(): void {
    const { nodes, data: { id } } = this;
    const stage = zuoqi.getZuoqijj(id);
    const { hp, aspd } = zuoqi.statsOf(id);
    nodes.top.active = true;
    nodes.advance.active = false;
    // The cap grows by LEVELS_A_STAGE with the stage: stage 0 allows one such step, stage 2 allows
    // three.
    nodes.level.setString(`等级:${zuoqi.levelOf(id)}/${LEVELS_A_STAGE * (stage + 1)}`);
    nodes.stage.setString(`阶数：${stage}阶`);
    // A mount that the player does not own has no record and shows x0.
    nodes.shards.setString(`x${zuoqi.getzuoqi(id)?.sNum ?? 0}`);
    nodes.hp.setString(Math.trunc(hp));
    nodes.speed.setString(Math.trunc(aspd));
    setStars(nodes.stars, stage, MOUNT_STAGES - 1);
    this.setButton();
    this.drawFigure();
  }

  /**
   * Ownership chooses between the buttons and the line that tells the source. `btn_cd` may be
   * active by itself inside an inactive `group`, which is why onCreated asks for activeInHierarchy
   * before it offers the lesson.
   */
  private setButton(): void {
    const { nodes, data: mount } = this;
    const cost = zuoqi.costOf(mount);
    nodes.group.active = zuoqi.getzuoqi(mount.id) !== undefined;
    nodes.source.active = !nodes.group.active;
    nodes.btn_xx.active = zuoqi.equipHorse === mount.id;
    nodes.btn_cd.active = !nodes.btn_xx.active;
    setPrice(nodes.btn_qh, { of: itemType.horseSoul, amount: cost, text: `x${cost}` });
  }

  /** The mount that is ridden carries the lord; another stands by itself. */
  private drawFigure(): void {
    const { id, skinID } = this.data;
    const { skinID: dress, relicId } = g_DataMgr.zhugData;
    this.nodes.figure.require(Puppet).load(g_heroRes[0].spinePath, (puppet) => {
      const isRidden = zuoqi.equipHorse === id;
      // Both scales are set since the same puppet is drawn again after mounting or dismounting; a
      // figure shrunk to 1.15 would otherwise keep that size.
      puppet.node.scale = isRidden ? 1.15 : 1.75;
      if (isRidden) Tool.dressLord(puppet, dress, relicId, id);
      else puppet.setSkin(skinID);
      // 'idle3' opens on track 0, and the looping animation queued on the same track follows it.
      puppet.setAnimation(0, 'idle3');
      puppet.addAnimation(0, isRidden ? 'walk' : 'idle', true);
    });
  }

  /** Turns the head of the panel into the offer of the next stage. */
  private setHouseJJ(): void {
    const { nodes, data: mount } = this;
    const { id } = mount;
    const stage = zuoqi.getZuoqijj(id);
    // The second entry of the cost is the number of shards. Where it is missing the amount becomes
    // 0, and the button below then says that the top stage is reached instead of showing a price.
    const { lock, u_classcost: [, amount = 0] } = zuoqi.stageRowOf(id);
    nodes.top.active = false;
    nodes.advance.active = true;
    // The index serves as the step in stages: at stage 2 `present` gets the card of stage 2 and
    // `next` that of stage 3.
    [nodes.present, nodes.next].forEach((place, ahead) => {
      const cell = gearCard.instantiate();
      setGearCard({ ...gearCard.bind(cell), cell }, cardOf(mount, stage + ahead));
      setChildren(place, [cell]);
    });
    nodes.lordLevel.setString(`需要主公等级${lock}`);
    setPrice(nodes.btn_jj, {
      of: id,
      amount,
      held: zuoqi.getzuoqi(id)?.sNum,
      text: amount ? `x${amount}` : '已满阶',
    });
  }

  /**
   * The sound and the end of the lesson wait for the reply, so a ride that is not granted leaves
   * the lesson open.
   */
  private ride(): void {
    request('RideMount', { id: this.data.id }, () => {
      vv.gameMgr.playEffect('sound/majiao');
      lesson.ride.done();
    });
  }
}
