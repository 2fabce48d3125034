/** In the third stage, the tutorial teaches moving a general when a chicken gets past all of them. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { boxesMeet } from '../geometry.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

declare module '#core/events' {
  interface GameEvents {
    /** Sent twice a second while an unmolested chicken nears a last row of seats on which nobody stands. */
    enemySlipsThrough: void;
  }
}

const STAGES_CLEARED = 2;
const LAST_SEATS = 7;
const watched = { row: 6, column: 5 };

export function watchForChaseHint(unit: EnemyUnit): void {
  if (g_DataMgr.pinfo.gkNum === STAGES_CLEARED) unit.schedule(() => setMoveRoad(unit), 0.5);
}

function setMoveRoad({ field, node, _isattMonter }: EnemyUnit): void {
  if (_isattMonter || !boxesMeet(node, field._roadObjArr[watched.row][watched.column].node)) return;
  if (g_DataMgr.pinfo.curSZArr.every(({ posx }) => posx !== LAST_SEATS)) G.event.emit('enemySlipsThrough');
}
