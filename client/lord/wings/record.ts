import type { WingLevelRow } from '#content/tables/lord/wings';
import { G } from '#core/G';
import { lordLook } from '#core/lordLook';
import { defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { refresh } from '#net/request';
import type { WingEntry } from '#protocol/messages/lord/wings';
import { LAST_WING_LEVEL } from '#rules/lord/wings';
import { announceGear } from '#shared/lord/gear';

export const levelsOf = (id: number): WingLevelRow[] =>
  Object.values(G.gc.wingLev).filter(({ wingId }) => wingId === id);

/** `PDA.Wings`, as the message `Wings` explains it. Awarded wings come with its signal, not with their award. */
class WingData {
  WingMap: Record<number, WingEntry | undefined> = {};
  /** The worn wings, or 0. */
  inUse = 0;

  /** The wings that are owned, but for those of a newer server that this client doesn't know. */
  get owned(): WingEntry[] {
    return Object.values(this.WingMap).flatMap((entry) =>
      entry && entry.cfgId in G.gc.wingCodex ? entry : []
    );
  }

  /** The row of the worn wings at their level. */
  getWingSx(): WingLevelRow | undefined {
    const worn = this.WingMap[this.inUse];
    return worn && levelsOf(worn.cfgId)[worn.level - 1];
  }

  canGrow(id: number): boolean {
    return this.owned.some(({ cfgId, level }) => cfgId === id && level < LAST_WING_LEVEL);
  }

  /** Whether these wings can grow, and there is something for them to devour. */
  getWingRed(id: number): boolean {
    return this.canGrow(id)
      && this.owned.some(({ cfgId, chip, level }) => chip > 0 || (cfgId !== id && level > 1));
  }
}

declare module '#core/PDA' {
  interface Features {
    Wings: WingData;
  }
}

export const wings = defineFeature('Wings', () => new WingData());

function change(fields: Partial<WingData>): void {
  const wornBefore = wings.inUse;
  Object.assign(wings, fields);
  announceGear({ looks: wings.inUse !== wornBefore });
}

onLogin(() => {
  lordLook.wing = () => wings.inUse;
  refresh('Wings');
});

G_onMessage.on('Wings', ({ WingMap, inUse }) => {
  for (const entry of Object.values(WingMap)) entry.level = Math.min(entry.level, LAST_WING_LEVEL);
  change({ WingMap, inUse });
});
G_onMessage.on('WearWings', ({ wingId }) => change({ inUse: wingId }));
book('DevourWings', ({ coin }) => ({ cost: { coin } }));
