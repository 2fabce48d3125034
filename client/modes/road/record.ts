/** `PDA.Treasure`: what has been claimed on the demon-chicken road. It has nothing to do with the treasure events. */
import type { RoadRow } from '#content/tables/modes/road';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { defineFeature } from '#core/PDA';
import { vv } from '#core/vv';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { onPurchase } from '#platform/purchase';
import type { PassClaims } from '#rules/activities';
import { claimState, takenRows } from '#rules/claims';
import { ROAD_GOODS, ROWS_A_SECTION } from '#rules/road';

declare module '#core/PDA' {
  interface Features {
    Treasure: Data_Treasure;
  }
}

declare module '#core/events' {
  interface GameEvents {
    road_change: void;
  }
}

/** The last section in which `locate`, and so the red dot, looks. */
const LAST_WATCHED_SECTION = 5;

export const rowsOf = (section: number): RoadRow[] => Object.values(vv.gameMgr.Treasure[section]);

const isReached = ({ levelid }: RoadRow) => g_DataMgr.pinfo.gkNum >= levelid;

class Data_Treasure {
  /** The states of the free rewards by section and row, and those of the chests: none while a section isn't bought. */
  yjzlLqMap: number[][] = [];
  yjzlVideoLqMap: number[][] = [];

  claimsOf(section: number): PassClaims {
    const chests = this.yjzlVideoLqMap[section - 1];
    return {
      simpleReward: takenRows(this.yjzlLqMap[section - 1]),
      seniorReward: takenRows(chests),
      seniorBuy: chests?.length > 0,
    };
  }

  /** The first row that is still ahead, or has something to claim. */
  locate(): { section: number; row: RoadRow } | undefined {
    const { taken } = claimState;
    for (let section = 1; section <= LAST_WATCHED_SECTION; section++) {
      const free = this.yjzlLqMap[section - 1];
      const chests = this.yjzlVideoLqMap[section - 1];
      const isClaimed = ({ id }: RoadRow) =>
        free?.[id - 1] === taken && (chests?.[id - 1] ?? taken) === taken;
      const row = rowsOf(section).find((row) => !isReached(row) || !isClaimed(row));
      if (row) return { section, row };
    }
    return undefined;
  }

  checkGetAwardRed(): boolean {
    const pointer = this.locate();
    return pointer !== undefined && isReached(pointer.row);
  }
}

export const road = defineFeature('Treasure', () => new Data_Treasure());

onLogin(({ signData }) => {
  road.yjzlLqMap = signData.yjzlLqMap.map(({ value }) => value);
  road.yjzlVideoLqMap = signData.yjzlVideoLqMap.map(({ value }) => value);
});

G_onMessage.on('YjzlGetAward', ({ yjzlLqMap, yjzlVideoLqMap }, asked) => {
  if (!asked) return;
  road.yjzlLqMap[asked.page - 1] = yjzlLqMap;
  road.yjzlVideoLqMap[asked.page - 1] = yjzlVideoLqMap;
  G.event.emit('road_change');
});

onPurchase(ROAD_GOODS, ({ goodsId, valueFund }) => {
  // Whatever the receipt says of its chests, the section is bought.
  road.yjzlVideoLqMap[goodsId - 1] = valueFund.length > 0
    ? valueFund
    : new Array<number>(ROWS_A_SECTION).fill(0);
  G.event.emit('road_change');
});
