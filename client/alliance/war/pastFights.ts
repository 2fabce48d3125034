/*
 * Turns the war's records into rows for the shared list of duels and opens it, once the records
 * are loaded.
 */
import { request } from '#net/request';
import type { WarRecord } from '#protocol/messages/alliance/war';
import { serverOfId } from '#rules/globalIds';
import { type TeamRecord, UI_LMPKRecord } from '#shared/duels/index';
import { examineRecord, loadRecords, war } from './record.ts';

const teamRecordOf = ({ id, timestamp, winner, PKLeagueData }: WarRecord): TeamRecord => ({
  time: timestamp,
  winner,
  sides: PKLeagueData.map((side) => ({
    id: side.leagueId,
    serverIndex: serverOfId(side.leagueId),
    name: side.name || '主公',
    picture: { flag: side.headIcon },
    rankBefore: side.scoreRankBefore,
    rankAfter: side.scoreRankAfter,
    scoreBefore: side.scoreBefore,
    scoreAfter: side.scoreAfter,
  })),
  // The fight itself is requested only when the list calls this, by the record's id.
  fetch: (done) => request('LeagueWarReplay', { id }, (pkdata) => done({ pkdata })),
});

/** Opens the list of the alliance's past fights, unless `isWanted` has ceased to hold when they arrive. */
export function showPastFights(isWanted: () => boolean): void {
  loadRecords(() => {
    if (!isWanted()) return;
    // This has to follow the loading, because arriving records set the flag anew. A caller who has
    // gone leaves them unseen.
    examineRecord();
    UI_LMPKRecord.show((war.recordList ?? []).map(teamRecordOf));
  });
}
