/** The VIP level. The server only names the new one, so each feature adds what it brings. */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { vv } from '#core/vv';
import { hooks } from '#core/services';
import { Emitter, perRun } from '#engine';
import { G_onMessage } from '#net/G_onMessage';
import type { PushOf } from '#protocol/calls';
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

function rise(vip: PushOf<'PushVipUp'>): void {
  const { buyData } = g_DataMgr;
  const rows = vv.gameMgr.vipLv;
  const before = privilegesAt(rows, buyData.vipLv);
  const now = privilegesAt(rows, vip.vipLv);
  Object.assign(buyData, vip);
  const growth = privilegeNames.map((name) => [name, now[name] - before[name]]);
  levels.emit('up', Object.fromEntries(growth) as Privileges);
  G.event.emit('getVipAward_change');
}

/** A rise of which the server has told before the tables came, which say what it brings. */
const early = perRun((): { vip: PushOf<'PushVipUp'> | undefined } => ({ vip: undefined }));

G_onMessage.on('PushVipUp', (vip) => {
  if (vv.gameMgr.vipLv) rise(vip);
  else early.vip = vip;
});

hooks.on('documentFiled', () => {
  if (!early.vip || !vv.gameMgr.vipLv) return;
  rise(early.vip);
  early.vip = undefined;
});
