import { controllers } from '#core/controllers';
import { g_audios } from '#core/resPath';
import { vv } from '#core/vv';
import type { Mode } from './modes/Mode.ts';

const BOSS_SECONDS = 120;
const TICKS_AUDIBLY_BELOW = 10;

/** The countdown of a timed mode. It counts steps, so it stands still with the battle. */
export class Countdown {
  /** Seconds left. */
  left = 0;
  private kind: Mode['clock'];
  private steps = 0;

  get ranOut(): boolean {
    return this.kind !== undefined && this.left <= 0;
  }

  start(kind?: Mode['clock'], trialSeconds = BOSS_SECONDS): void {
    this.kind = kind;
    this.left = kind === 'trial' ? trialSeconds : kind ? BOSS_SECONDS : 0;
    this.steps = 0;
  }

  /** Counts one step. A trial's second is a real one; a boss's is shorter, and shorter still at a higher speed. */
  step(speedRate: number): void {
    if (this.left <= 0 || ++this.steps < (this.kind === 'trial' ? 60 : 45 / speedRate)) return;
    this.steps = 0;
    this.left--;
    if (this.kind === 'trial') controllers.g_UIControl?.updateInfo();
    else controllers.g_UIControl?.upbossTime();
    if (this.left < TICKS_AUDIBLY_BELOW) vv.gameMgr.playEffect(g_audios.daojishi);
  }
}
