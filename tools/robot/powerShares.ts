import { totalPower } from '#rules/generals/power';
import type { Account } from '#server/core/account';
import { ownedGeneral, powerOf, raisedOf } from '#server/generals/roster/roster';
import { tables } from '#server/generals/roster/tables';

/** What each way of growing adds to the seated generals' power, in percent. */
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
  return Object.entries(shares).filter(([, power]) => power > 0)
    .map(([way, power]) => `${way} ${Math.round(100 * power / account.power)} %`).join(', ');
}
