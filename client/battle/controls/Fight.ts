/*
 * Derives from purchases and progress whether a card is held and how fast the battle may run. A
 * card gives 2.5 or 2, and without one progress gives 1.5 or 1.
 */
import { g_DataMgr } from '#core/g_DataMgr';

declare module '#core/PDA' {
  interface Features {
    Fight: Fight;
  }
}

const FASTER_FROM_STAGE = 30;

/** What the player's progress and privilege cards allow in battle. */
export class Fight {
  get hasCard(): boolean {
    const { perCardNum, weekCardNum, monthCardNum } = g_DataMgr.buyData;
    return perCardNum === -1 || weekCardNum + monthCardNum > 0;
  }

  get maxSpeed(): number {
    if (this.hasCard) return g_DataMgr.buyData.perCardNum === -1 ? 2.5 : 2;
    return g_DataMgr.pinfo.gkNum >= FASTER_FROM_STAGE ? 1.5 : 1;
  }
}
