import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineFeature } from '#core/PDA';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import type { ReplyOf } from '#protocol/calls';

declare module '#core/PDA' {
  interface Features {
    Manghe: Manghe;
  }
}
declare module '#core/events' {
  interface GameEvents {
    blindBoxIndex_change: void;
  }
}

/** The blind boxes. */
class Manghe {
  /** Each box lists its generals by item type, and is empty while it is closed. */
  blindBoxData: number[][] = [];
  blindBoxIndex = 0;

  /** The stage that earns the present boxes; none after the last. */
  get level(): number | undefined {
    return G.gc.Blindbox[this.blindBoxIndex]?.level;
  }

  isFirstOpen(): boolean {
    return this.blindBoxData.every((box) => box.length === 0);
  }

  checkMainRed(): boolean {
    return g_DataMgr.pinfo.gkNum >= (this.level ?? Infinity);
  }
}

export const manghe = defineFeature('Manghe', () => new Manghe());

function take({ blindBoxData, blindBoxIndex }: ReplyOf<'BlindBoxes'>): void {
  Object.assign(manghe, { blindBoxData, blindBoxIndex });
  G.event.emit('blindBoxIndex_change');
}

onLogin(({ commonManageData: { blindBoxData, blindBoxIndex } }) =>
  take({ blindBoxIndex, blindBoxData: blindBoxData.map(({ value }) => value) })
);
for (const call of ['BlindBoxes', 'OpenBlindBox', 'BlindBoxAward'] as const) G_onMessage.on(call, take);
