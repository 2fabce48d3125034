import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { connection, type Failure } from '#net/connection';
import { refresh, requestFight } from '#net/request';
import { type Call, codeOf, type ReplyOf, type RequestOf } from '#protocol/calls';

/** How often one fight is asked for: a server that never answers must not be asked for ever. */
const MOST_ASKS = 2;

export interface FightStart<C extends Call> {
  call: C;
  fields: RequestOf<C>;
  /** The call that fetches what `tries` counts. */
  record: Call;
  tries(): number;
  /** Begins the fight. Without the reply, it begins on what the records hold, if that is enough. */
  begin(reply?: ReplyOf<C>): void;
  /** Whether the player still waits for the fight after an outage; by default, while no other battle is on. */
  isWanted?(): boolean;
}

const isIdle = () => vv.gameMgr.gameModel === GameMode.idle;

/**
 * Asks for a fight that costs a try. If the answer is lost with the connection, the fight begins after the reconnect: by
 * itself if the try is gone, as the server has let it start then, and else by another request.
 */
export function askForFight<C extends Call>(start: FightStart<C>, asks = 1): void {
  const { call, fields, record, tries, begin, isWanted = isIdle } = start;
  const held = tries();
  // What is asked for while there is no connection never leaves, so the server can't have taken a try for it.
  const hasLeft = connection.loadOpen;
  const goOn = () => {
    if (!isWanted() || connection.isWaitingFor(codeOf(call))) return;
    if (!hasLeft) askForFight(start, asks);
    else if (tries() < held) begin();
    else if (asks < MOST_ASKS) askForFight(start, asks + 1);
  };
  const failed = (why: Failure) => {
    if (why === 'lost') G.event.once('loggedIn', () => refresh(record, undefined, goOn), start);
  };
  requestFight(call, fields, begin, failed);
}

/** Asks for the next floor of the trial tower. */
export function askForFloor(begin: () => void, isWanted?: () => boolean): void {
  const { starSaverData, pinfo } = g_DataMgr;
  askForFight({
    call: 'TryTrial',
    fields: { slId: starSaverData.slID },
    record: 'GetTrialData',
    tries: () => starSaverData.slFreeCount + pinfo.slCoin,
    begin,
    isWanted,
  });
}
