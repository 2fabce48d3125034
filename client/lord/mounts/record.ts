/** `PDA.zuoqi`: the mounts that the player owns, and the one that the lord rides. */
import type { MountRow } from '#content/tables/lord/mounts';
import { keepItems } from '#core/awards/credit';
import { pairsOf } from '#core/awards/format';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineFeature } from '#core/PDA';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import type { HorseData } from '#protocol/messages/common';
import { isMount } from '#rules/items';
import {
  LAST_MOUNT_LEVEL,
  mountStageAt,
  type MountStageRow,
  mountStats,
  soulCostOf,
} from '#rules/lord/mounts';
import { unlocks } from '#rules/unlocks';
import { announceGear } from '#shared/lord/gear';

declare module '#core/PDA' {
  interface Features {
    zuoqi: MountData;
  }
}

declare module '#core/events' {
  interface GameEvents {
    /** A mount was gained, raised, mounted or left, or its shards have changed. */
    updatezqItem: void;
  }
}

class MountData {
  horseData: HorseData[] = [];
  /** The mount that is ridden, or 0. */
  equipHorse = 0;

  /** The entry of a mount that is owned. */
  getzuoqi(id: number): HorseData | undefined {
    return this.horseData.findLast(({ sID }) => sID === id);
  }

  /** The mounts that are owned, but for those of a newer server that this client doesn't know. */
  get known(): HorseData[] {
    return this.horseData.filter(({ sID }) => sID in G.gc.mount);
  }

  /** The entry of the mount that is ridden, if that is known. */
  get ridden(): HorseData | undefined {
    return this.known.find(({ sID }) => sID === this.equipHorse);
  }

  /** The level of a mount. One that is not owned is shown at level 1, and one beyond the last level at that. */
  levelOf(id: number): number {
    return Math.min(this.getzuoqi(id)?.sLv ?? 1, LAST_MOUNT_LEVEL);
  }

  /** The stage of a mount, from 0. */
  getZuoqijj(id: number): number {
    return mountStageAt(this.levelOf(id));
  }

  stageRowOf(id: number): MountStageRow {
    return G.gc.mountAdv[id + this.getZuoqijj(id)];
  }

  statsOf(id: number) {
    return mountStats(this.stageRowOf(id), this.levelOf(id));
  }

  /** The horse soul for a mount's next level. */
  costOf({ id, quality }: MountRow): number {
    return soulCostOf(G.gc.mountup[this.levelOf(id)], quality);
  }

  zuoqiRed(): boolean {
    const { gkNum, horseSoul } = g_DataMgr.pinfo;
    const { equipHorse } = this;
    if (gkNum < unlocks.studfarm.gkNum) return false;
    if (!this.ridden) return equipHorse === 0;
    const cost = this.costOf(G.gc.mount[equipHorse]);
    return cost > 0 && horseSoul >= cost;
  }
}

export const zuoqi = defineFeature('zuoqi', () => new MountData());

function announce(looks = false): void {
  G.event.emit('updatezqItem');
  announceGear({ looks });
}

function ride(id: number): void {
  zuoqi.equipHorse = id;
  announce(true);
}

onLogin(({ horseData, saddleHorseData }) => {
  zuoqi.horseData = horseData;
  ride(saddleHorseData.equipHorse);
});

function add(sID: number, shards: number, shardsOfNew: number): void {
  const owned = zuoqi.getzuoqi(sID);
  if (owned) owned.sNum += shards;
  else if (shards >= 0) zuoqi.horseData.push({ sID, sLv: 1, sNum: shardsOfNew });
  announce();
}

// In an award, a mount's first copy is the mount itself, so a new mount has no shards.
keepItems(isMount, (sID, count) => add(sID, count, 0));

book('LevelUpMount', ({ horseSoul }) => ({ cost: { horseSoul } }));
book('DecomposeMounts', ({ horses }) => ({ cost: horses }));
book('ResetMount', ({ horseSoul, award }) => ({ gain: [...pairsOf({ horseSoul }), ...pairsOf(award)] }));

// A mount that was caught or bought at the ranch comes with the shards that its entry has.
for (const call of ['Lasso', 'BuyAtRanchShop'] as const) {
  G_onMessage.on(call, ({ award: { horseData = [] } }) => {
    for (const { sID, sNum } of horseData) add(sID, sNum, sNum);
  });
}

G_onMessage.on('RideMount', ({ id }) => ride(id));
G_onMessage.on('Dismount', () => ride(0));
for (const call of ['LevelUpMount', 'AdvanceMount', 'ResetMount'] as const) {
  G_onMessage.on(call, ({ horseData }) => {
    Object.assign(zuoqi.getzuoqi(horseData.sID) ?? {}, horseData);
    announce();
  });
}
