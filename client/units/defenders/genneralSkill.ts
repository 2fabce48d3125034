/** What windows and cells ask about the seated generals, and the switch of the floating numbers. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { playerRoster } from '#shared/generals/generalRoster';
import { defineFeature } from '#core/PDA';
import { hooks } from '#core/services';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { isClassicSkin } from '#rules/generals/roster';
import { getJoBan } from '#rules/generals/team';

declare module '#core/PDA' {
  interface Features {
    genneralSkill: GenneralSkill;
  }
}

const NUMBERS_KEY = 'setPiaozi';

class GenneralSkill {
  /** Floating damage numbers are shown. */
  piaozi = true;

  /** Sets the switch and keeps it for this server; without a value, reads it back. */
  setHarmPiaozi(shown = X.getServerData(NUMBERS_KEY) !== 'false'): void {
    this.piaozi = shown;
    X.setServerData(NUMBERS_KEY, shown);
  }

  /** How many of the seated generals count for each bond, by bond id. */
  getJoBan(): Record<number, number> {
    return getJoBan(playerRoster());
  }

  /** Whether there is nobody to put on this seat: it is taken, or every owned general is seated. */
  getWjSz(row: number, column: number): boolean {
    const seats = g_DataMgr.pinfo.curSZArr;
    const owned = g_DataMgr.generalSaveArr.filter(({ getType }) => getType === 1).length;
    return seats.length >= owned || seats.some(({ posx, posy }) => posx === row && posy === column);
  }

  /** Every seat looks again at whether to show that it is free. */
  setRoadSz(): void {
    for (const seat of controllers.g_gameContol?._ztArr ?? []) seat.getSz();
  }

  /** The name of the puppet skin that a general wears. */
  getwjSkin(id: number): string {
    const skinId = g_DataMgr.generalRecord(id)?.curSkinId ?? 1;
    return isClassicSkin(skinId) ? 't1' : vv.gameMgr.skin[skinId]?.skinName ?? 't1';
  }
}

export const genneralSkill = defineFeature('genneralSkill', () => new GenneralSkill());

hooks.on('seatsChanged', () => genneralSkill.setRoadSz());
