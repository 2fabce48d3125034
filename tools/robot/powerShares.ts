import { totalPower } from '#rules/generals/power';
import type { Account } from '#server/core/account';
import { ownedGeneral, powerOf, raisedOf } from '#server/generals/roster/roster';
import { tables } from '#server/generals/roster/tables';
import { assists } from '#server/lord/assists/index';
import { elements } from '#server/lord/elements/index';
import { mounts } from '#server/lord/mounts/index';
import { profile } from '#server/lord/profile/index';
import { skins } from '#server/lord/skins/index';
import { suits } from '#server/lord/suits/index';
import { titles } from '#server/lord/titles/index';
import { weapons } from '#server/lord/weapons/index';
import { wings } from '#server/lord/wings/index';

const gear = { skins, weapons, assists, mounts, titles, elements, wings, suits };

const inPercent = (shares: Record<string, number>, total: number): string =>
  Object.entries(shares).filter(([, power]) => power > 0)
    .map(([way, power]) => `${way} ${Math.round(100 * power / total)} %`).join(', ');

/** What each way of growing adds to the lord's power for duels. */
export function lordShares(account: Account): string {
  const shares = Object.entries({ level: profile, ...gear })
    .map(([way, feature]) => [way, feature.lordPower?.(account) ?? 0]);
  return inPercent(Object.fromEntries(shares), account.zgPower);
}

/** What each way of growing adds to the seated generals' power. */
export function powerShares(account: Account): string {
  const team = account.generals.seats.map(({ id }) => ownedGeneral(account, id));
  const sum = (power: (general: typeof team[number]) => number) =>
    team.reduce((all, one) => all + power(one), 0);
  const bare = sum((one) => totalPower(tables, one.wjId, { ...raisedOf(one), equipList: [], skinList: [] }));
  const equipped = sum((one) => totalPower(tables, one.wjId, { ...raisedOf(one), skinList: [] }));
  const dressed = sum((one) => totalPower(tables, one.wjId, raisedOf(one))), adorned = sum(powerOf);
  const shares = {
    'levels and ranks': bare,
    equipment: equipped - bare,
    skins: dressed - equipped,
    'souls and tokens': adorned - dressed,
    technology: account.power - adorned,
  };
  return inPercent(shares, account.power);
}
