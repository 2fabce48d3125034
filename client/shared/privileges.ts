/** The VIP level. The server only names the new one, so each feature adds what it brings. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { Emitter } from '#engine';
import { G_onMessage } from '#net/G_onMessage';
import { privilegeNames, type Privileges, privilegesAt } from '#rules/store';

declare module '#core/events' {
  interface GameEvents {
    getVipAward_change: void;
  }
}

const levels = new Emitter<{ up: Privileges }>();

/** Has `add` write what a higher level adds to the day's counts. A feature calls this once, as it loads. */
export function onVipUp(add: (growth: Privileges) => void): void {
  levels.on('up', add);
}

G_onMessage.on('PushVipUp', (vip) => {
  const { buyData } = g_DataMgr;
  const rows = vv.gameMgr.vipLv;
  const before = privilegesAt(rows, buyData.vipLv);
  const now = privilegesAt(rows, vip.vipLv);
  Object.assign(buyData, vip);
  const growth = privilegeNames.map((name) => [name, now[name] - before[name]]);
  levels.emit('up', Object.fromEntries(growth) as Privileges);
  G.event.emit('getVipAward_change');
});
