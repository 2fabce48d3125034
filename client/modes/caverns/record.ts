/** Which difficulties of the caverns are open, and their tries. */
import type { CavernRow } from '#content/tables/modes/caverns';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { G_onMessage } from '#net/G_onMessage';
import { CAVERN_DIFFICULTIES, cavernKinds } from '#rules/caverns';

declare module '#core/events' {
  interface GameEvents {
    caverns_change: void;
  }
}

G_onMessage.on('GetCavernData', (caverns) => {
  // A player who has fought nowhere yet may have no lists on the server.
  const known = Object.entries(caverns).filter(([, counters]) => counters.length > 0);
  Object.assign(g_DataMgr.starSaverData, Object.fromEntries(known));
  G.event.emit('caverns_change');
});
G_onMessage.on('DailyUpdate', () => G.event.emit('caverns_change'));

const kindOf = ({ id }: CavernRow) => cavernKinds[Math.ceil(id / CAVERN_DIFFICULTIES) - 1];

/** Whether a difficulty is open, because the one below it has been won. */
export const isOpen = (row: CavernRow): boolean =>
  g_DataMgr.starSaverData[`${kindOf(row)}Bar`][row.difficulty - 1] > 0;

export const triesLeft = (row: CavernRow): number =>
  g_DataMgr.starSaverData[`${kindOf(row)}Data`][row.difficulty - 1];

export const hasTryAtStage = (row: CavernRow): boolean =>
  row.lock <= g_DataMgr.pinfo.gkNum && triesLeft(row) > 0;
