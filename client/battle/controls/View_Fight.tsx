/*
 * Shows the buttons for battle speed and automatic lord skills, and keeps their look in step with
 * the battle. The battle itself holds both settings; each tap changes them there and then redraws
 * the button from what the battle reports. The privilege rules come from PDA.Fight, and a refused
 * wish leads to an offer that can open the card shop.
 */
import { UI_Alert } from '#core/dialogs/UI_Alert';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab, VIEW } from '#engine';
import { Art, Line } from '#kit';
import type { game } from '../game.ts';
import type { LordSlots } from './LordSlots.tsx';

export const CARD_SHOP = 20002;
const SHOWN_FROM_STAGE = 5;
const AUTO_SECONDS = 0.5;

const prefab = definePrefab(
  'prefab/ui/game/ViewFight',
  ['btn_autoSkill', 'btn_auto_show', 'btn_js', 'label_speed'],
  () => (
    <node {...VIEW}>
      <sprite
        name="btn_js"
        frame="image/game/speed_close"
        x={316}
        y={-500}
        width={80}
        height={80}
        button={0.9}
      >
        <Line name="label_speed" size="body" tone="cream" align="center" y={-34} />
      </sprite>
      <Art name="btn_autoSkill" of="round_grey" x={222} y={-500} width={76} height={76} button={0.9}>
        <Art name="btn_auto_show" of="round_jade" stretch />
        <Line size="label" tone="cream" align="center" y={2}>自动</Line>
      </Art>
    </node>
  ),
);

function offerCard(content: string): void {
  UI_Alert.show({
    title: '提示',
    content,
    showCancel: true,
    cbClick: (yes) => yes && Tool.jumpTo(CARD_SHOP),
  });
}

/** The two buttons over the field: the battle's speed, and lord skills that cast themselves. */
export class View_Fight extends UIController<{ battle: game; slots: LordSlots }> {
  readonly prefab = prefab;
  override readonly isView = true;

  protected override onCreated(): void {
    const { btn_autoSkill, btn_js } = this.nodes;
    this.onButtons({ btn_autoSkill: () => this.turnAutoSkill(), btn_js: () => this.turnSpeed() });
    this.follow(['gkNum_change'], () => {
      btn_autoSkill.active = btn_js.active = g_DataMgr.pinfo.gkNum >= SHOWN_FROM_STAGE;
    });
    // The timer runs whether or not automatic casting is on, as setAutoSkill itself checks that
    // and the pause between casts.
    this.schedule(() => this.data.slots.setAutoSkill(), AUTO_SECONDS);
    this.nodes.btn_auto_show.active = this.data.battle.isAutoSkill;
    this.setJsRate();
  }

  private turnAutoSkill(): void {
    const { battle } = this.data;
    // A card is needed only to turn automatic casting on. Whoever has it on can turn it off even
    // after the card has run out.
    if (battle.isAutoSkill || PDA.Fight.hasCard) battle.turnAutoSkill(!battle.isAutoSkill);
    else offerCard('<b>商城购买特权卡可立即解锁</b>');
    this.nodes.btn_auto_show.active = battle.isAutoSkill;
  }

  private turnSpeed(): void {
    const { battle } = this.data;
    const { maxSpeed } = PDA.Fight;
    if (maxSpeed === 1) offerCard('<b>通关30关解锁, 商城购买特权卡可立即解锁</b>');
    // The speed climbs by halves and falls back to 1 at the limit: with a limit of 2.5 the taps
    // give 1.5, 2, 2.5 and 1. With a limit of 1 it stays at 1 behind the offer.
    battle.setSpeed(battle.speedRate >= maxSpeed ? 1 : battle.speedRate + 0.5);
    this.setJsRate();
  }

  private setJsRate(): void {
    const { speedRate } = this.data.battle;
    this.nodes.btn_js.setSpriteFrame(`image/game/speed_${speedRate > 1 ? 'open' : 'close'}`);
    this.nodes.label_speed.setString(`×${speedRate}`);
  }
}
