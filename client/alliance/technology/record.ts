/** The levels of the player's technologies, and what they give his generals. */
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { perRun } from '#engine';
import { book } from '#net/books';
import { G_onMessage } from '#net/G_onMessage';
import { onLogin } from '#net/login';
import { isLocked, jobs, keysOf, type TechnologyKey } from '#rules/alliance/technology';
import { statOfColumn } from '#rules/generals/bonus';
import { alliance } from '#shared/alliance/index';
import { addBonusSource } from '#shared/generals/statBonuses';

/** Below this level of the alliance, no dot outside the window calls for a technology. */
const RED_DOT_LEVEL = 5;

export const redEvents = ['technology_change', 'coin_change', 'leagueCoin_change'] as const;

export const levelsOf = (job: number): readonly number[] => alliance.technology[job - 1] ?? [];

export const bonusAt = (job: number, key: TechnologyKey, level: number): number =>
  G.gc.lmskill[job][key] * level / 100;

/** The gold and the medals of the level after this one; nothing at the top. */
export function costAfter(level: number) {
  const row = G.gc.lmlv[level + 1];
  return row ? [row.levelcost, row.breakcost] : undefined;
}

export const checkSkillRedByJob = (job: number): boolean =>
  levelsOf(job).some((level, index, levels) =>
    !isLocked(levels, index) && costAfter(level)?.every((cost) => Tool.isEnough(cost))
  );

export const checkSkillRed = (): boolean => alliance.level >= RED_DOT_LEVEL && jobs.some(checkSkillRedByJob);

addBonusSource((bonus, { job }) => {
  const row = G.gc.lmskill[job];
  if (!alliance.isMember() || !row) return;
  keysOf(row).forEach((key, index) => {
    bonus[statOfColumn[key]] += bonusAt(job, key, levelsOf(job)[index] ?? 0);
  });
});

/** The technologies that count at present; `seated` keeps those with which the seated generals were last computed. */
const inForce = () => alliance.isMember() ? alliance.technology.join() : '';
const seated = perRun(() => ({ with: '' }));

/** Computes the seated generals anew if other technologies count now. They also come and go with the membership. */
function refreshGenerals(): void {
  if (seated.with === inForce()) return;
  seated.with = inForce();
  controllers.g_gameContol?.updateSZwj();
}

function take(
  { technology, techResetNum = alliance.techResetNum }: { technology: number[][]; techResetNum?: number[] },
): void {
  alliance.technology = technology.map((levels) => levels.filter((level) => level !== -1));
  alliance.techResetNum = techResetNum;
  G.event.emit('technology_change');
  refreshGenerals();
}

onLogin(({ leagueData }) => {
  G.event.hold('enterLeague_change', refreshGenerals, alliance);
  take({ technology: leagueData.technology.map(({ value }) => value) });
});

book('UpTechnologyData', ({ coin, leagueCoin }) => ({ cost: { coin, leagueCoin } }));
book('ResetTechnologyData', ({ yxCoin }) => ({ cost: { yxCoin } }));
for (const call of ['GetLeagueTechnologyData', 'UpTechnologyData', 'ResetTechnologyData'] as const)
  G_onMessage.on(call, take);
