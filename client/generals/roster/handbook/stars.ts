/** The handbook's stars and their milestones. */
import { G } from '#core/G';
import { g_DataMgr, type GeneralRecord } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { request } from '#net/request';
import { recordOf } from '../facts.ts';

declare module '#core/events' {
  interface GameEvents {
    /** A star or a milestone of the handbook was claimed. */
    stars_change: void;
  }
}

export const milestones = () => Object.values(G.gc.catalogue);

export const offersStar = ({ getType, starIsLq, jjLevel, jjStarLv }: Readonly<GeneralRecord>): boolean =>
  getType === 1 && starIsLq === 0 && jjLevel >= jjStarLv;

/**
 * How far the stars have come from the milestone before to the next one. After the last, its whole way stays shown.
 */
export function starProgress() {
  const { starNum, sAwardID } = g_DataMgr.starSaverData;
  const rows = milestones();
  const index = Math.min(sAwardID, rows.length) - 1;
  const complete = sAwardID > rows.length;
  const from = rows[index - 1]?.integral ?? 0;
  const { integral, achieve } = rows[index];
  return {
    complete,
    reached: !complete && starNum >= integral,
    missing: Math.max(0, integral - starNum),
    done: (complete ? integral : starNum) - from,
    size: integral - from,
    achieve,
  };
}

export const hasHandbookRed = (): boolean =>
  starProgress().reached || g_DataMgr.generalSaveArr.some(offersStar);

export function claimStar(id: number, claimed: () => void): void {
  request('GetStar', { id }, ({ starNum, general: { jjStarLv, starIsLq } }) => {
    g_DataMgr.starSaverData.starNum = starNum;
    g_DataMgr.saveGeneralData({ ...recordOf(id), jjStarLv, starIsLq });
    claimed();
    G.event.emit('stars_change');
  });
}

export function claimMilestone(): void {
  request('GetStarAward', {}, ({ award }) => {
    g_DataMgr.starSaverData.sAwardID++;
    G.event.emit('stars_change');
    Tool.showAward(award);
  });
}
