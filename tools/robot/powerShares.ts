/*
 * Splits the power and the harm of an account into percentages by where they come from. The lord's
 * shares are asked of each feature, while the generals' shares come from computing their power
 * again with parts left out and taking the differences. Harm is estimated from battle stats, with
 * one source taken away at a time. All three reports end in the same formatter, which leaves out
 * whatever adds nothing.
 */
import { statOfColumn } from '#rules/generals/bonus';
import { totalPower } from '#rules/generals/power';
import { battleStats, type StatSources } from '#rules/generals/stats';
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
import { playerStatSources } from '#shared/generals/generalRoster';
import { featureBonus } from '#shared/generals/statBonuses';

const gear = { skins, weapons, assists, mounts, titles, elements, wings, suits };

/**
 * Dropping the shares that are not above zero also avoids a division by zero when nothing adds to
 * a total of 0. A power of 30 in 120 prints as 25 %; rounding can make the sum miss 100.
 */
const inPercent = (shares: Record<string, number>, total: number): string =>
  Object.entries(shares).filter(([, power]) => power > 0)
    .map(([way, power]) => `${way} ${Math.round(100 * power / total)} %`).join(', ');

/** What each way of growing adds to the lord's power for duels. */
export function lordShares(account: Account): string {
  // A feature without `lordPower` counts as 0, so the formatter drops it.
  const shares = Object.entries({ level: profile, ...gear })
    .map(([way, feature]) => [way, feature.lordPower?.(account) ?? 0]);
  return inPercent(Object.fromEntries(shares), account.zgPower);
}

/** What each way of growing adds to the seated generals' power. */
export function powerShares(account: Account): string {
  const team = account.generals.seats.map(({ id }) => ownedGeneral(account, id));
  const sum = (power: (general: typeof team[number]) => number) =>
    team.reduce((all, one) => all + power(one), 0);
  // The four sums put back one layer at a time, so the order matters: each share is the step from
  // one sum to the next. Sums of 100, 150, 165 and 180 with an account power of 200 give shares of
  // 100, 50, 15, 15 and 20, which add up to the whole.
  const bare = sum((one) => totalPower(tables, one.wjId, { ...raisedOf(one), equipList: [], curSkinId: 0 }));
  const equipped = sum((one) => totalPower(tables, one.wjId, { ...raisedOf(one), curSkinId: 0 }));
  const dressed = sum((one) => totalPower(tables, one.wjId, raisedOf(one)));
  const adorned = sum(powerOf);
  const shares = {
    'levels and ranks': bare,
    equipment: equipped - bare,
    skins: dressed - equipped,
    'souls and tokens': adorned - dressed,
    technology: account.power - adorned,
  };
  return inPercent(shares, account.power);
}

function harmASecond(sources: StatSources): number {
  const { attack, aspd, crit, critdmg } = battleStats(sources);
  // The average over critical and plain hits; a chance above 100 counts as 100. Attack 100, speed
  // 2, chance 25 and critical damage 200 give 100 * 2 * (1 + 0.25 * 1) = 250.
  return attack * aspd * (1 + Math.min(crit, 100) / 100 * (critdmg / 100 - 1));
}

/** The sources of a general's stats without what technology, titles, star souls and tokens add. */
function withoutFeatures(sources: StatSources): StatSources {
  const { general: { id, job, nation }, row: { aspd } } = sources;
  // The subtraction below must work on a copy, because the caller still measures the full sources
  // afterwards.
  const bonus = { ...sources.bonus };
  const added = featureBonus({ id, job, nation, aspd });
  for (const stat of Object.values(statOfColumn)) bonus[stat] -= added[stat];
  return { ...sources, bonus };
}

const bare = { attack: 0, crit: 0, critdmg: 0, aspd: 0, range: 0, penetrate: 0 };

/** How much less harm the seated generals would do without each way of growing. The page must be open. */
export function harmShares({ generals }: Account): string {
  // Seats for which there are no stat sources drop out here.
  const team = generals.seats.flatMap(({ id }) => playerStatSources(id) ?? []);
  // Every change starts from the full sources, not from the previous change. As the stats multiply
  // each other, these shares need not add up to 100 %.
  const lost = (change: (sources: StatSources) => StatSources) =>
    team.reduce((sum, sources) => sum + harmASecond(sources) - harmASecond(change(sources)), 0);
  const shares = {
    equipment: lost((sources) => ({ ...sources, equipment: bare })),
    skins: lost((sources) => ({ ...sources, skin: bare })),
    'technology, souls and tokens': lost(withoutFeatures),
  };
  return inPercent(shares, team.reduce((sum, sources) => sum + harmASecond(sources), 0));
}
