/*
 * Draws the camp gates and starts the climb in an open one. Opening the window asks the server for
 * the gates; the reply is written in record.ts, whose event redraws all cards. When a gate's
 * countdown ends the gates are fetched again, so opening and shutting follow from the server's
 * windows and not from a local switch.
 */
import { GameMode, modeFeatures } from '#core/battleModes';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { isRunning } from '#core/util/clock';
import { countDown } from '#core/util/countdown';
import { vv } from '#core/vv';
import type { Node } from '#engine';
import { setColour } from '#kit';
import { requestFight } from '#net/request';
import { LAST_GATE_LEVEL } from '#rules/gates';
import { startModeBattle } from '#shared/expedition/index';
import { climbFrom, fetchGates, type Gate, gates } from './record.ts';
import { gatesPrefab } from './UI_ctg.prefab.tsx';
import { UI_tgbz } from './UI_tgbz.ts';

const RULES_PAGE = 9;
/** Seconds until the gates are fetched again, while the server reports a window that has ended. */
const ASK_AGAIN_AFTER = 10;

/** What each gate favours, by its `type` from 1. */
const favours = [
  '魏国：攻击力+10%，暴击率+10%',
  '蜀国：攻击力+10%，暴击伤害+10%',
  '吴国：攻击力+10%，技能CD-10%',
  '群雄：攻击力+10%，攻速+10%',
];

export class UI_ctg extends UIController {
  readonly prefab = gatesPrefab;

  protected override onCreated(): void {
    fetchGates();
    this.follow(['updateTglbRed'], () => {
      this.nodes.tkred.active = gates.getRed();
      // Cards count from 0 and gate types from 1. A type that the server didn't send gives
      // undefined, and its card is drawn shut.
      this.nodes.gk.children.forEach((card, index) => this.drawGate(card, gates.data[index + 1]));
    });
    this.onButtons({ btn_tgbz: () => UI_tgbz.show(), btn_wf: () => UI_Wanfa.show(RULES_PAGE) });
  }

  private drawGate(card: Node, gate: Gate | undefined): void {
    const { gk_k, gk_g, btn_starTZ, jindu, endTime } = card.nameMap();
    const open = gate !== undefined && isRunning(gate);
    gk_k.active = open;
    gk_g.active = !open;
    btn_starTZ.setInteractable(open);
    if (!gate) return;
    this.onButtonEvent(btn_starTZ, () => this.start(gate));
    jindu.setString(`当前进度${gate.level}`);
    // All cards share this one line. Should several gates be open, the highest type is drawn last
    // and stays, which is also the one that `openGate` picks.
    if (open) this.nodes.jiacheng.setString(favours[gate.type - 1]);

    const until = open ? gate.endTime : gate.startTime;
    // A countdown whose end has already passed would fetch at once, redraw and fetch again without
    // pause. The delay limits that to one request in ten seconds.
    const ended = until > G.time ? fetchGates : () => this.scheduleOnce(fetchGates, ASK_AGAIN_AFTER);
    setColour(endTime, open ? '#4effae' : '#FF0000');
    countDown(endTime, { until, text: open ? '关闭倒计时：{1}' : '开启倒计时：{1}', ended });
  }

  private start({ type, level }: Gate): void {
    if (level >= LAST_GATE_LEVEL) return vv.configMgr.addTips('已通关');
    // `level` is the last one passed, so a gate at 0 starts with level 1.
    requestFight('StartGate', { type, level: level + 1 }, (reply) => {
      // The climb has to be in place before the battle starts, as the battle takes its level from
      // it. `endcall` then fetches the gates, which redraws the progress.
      modeFeatures.campGate = climbFrom(reply);
      vv.gameMgr.playEffect('sound/gateOpen');
      startModeBattle(this, { gameModel: GameMode.campGate, maptype: 1, endcall: fetchGates });
    });
  }
}
