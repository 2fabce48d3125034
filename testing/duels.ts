/** Fights for the tests and the gallery of the replays. */
import { mylord } from '#content/tables/lord/levels';
import { mount } from '#content/tables/lord/mounts';
import { lordSkins } from '#content/tables/lord/skins';
import { zgsuit } from '#content/tables/lord/suits';
import { zgEquipList } from '#content/tables/lord/weapons';
import type { TeamFight } from '#protocol/messages/combatLog';
import { Chance } from '#rules/chance';
import { baseSheet, lordPower } from '#rules/lord/sheet';
import { type Contender, fightTeams } from '#server/shared/duels/index';
import type { LordLook } from '#server/shared/players';

/** A lord whose level alone gives him about that `power`. */
export function lordWith(globalId: number, look: Partial<LordLook> = {}, power = 12_000): Contender {
  const powerAt = (level: number) => lordPower(baseSheet(mylord[0], level));
  const level = Math.max(1, Math.round((power - powerAt(0)) / (powerAt(1) - powerAt(0))));
  const plain = { skinId: 501, weaponryId: 0, horseId: 0, wing: 0, title: 0 };
  return {
    globalId,
    name: '江东第一小霸王孙伯符本人'.slice(0, 4 + globalId % 9),
    headIcon: '',
    lord: { level, bonuses: [], look: { ...plain, ...look } },
    sheet: baseSheet(mylord[0], level),
    lordPower: powerAt(level),
  };
}

/** A lord with a look by chance: half of them wear a whole suit, the others whatever they found. */
export function anyLord(globalId: number, chance: Chance, power?: number): Contender {
  const suit = chance.pick(zgsuit);
  const orNone = (rows: { id: number }[]) => chance.pick([{ id: 0 }, ...rows]).id;
  const look = chance.percent(50)
    ? { skinId: suit.baseA, weaponryId: suit.baseB, horseId: suit.baseC }
    : { skinId: chance.pick(lordSkins).id, weaponryId: orNone(zgEquipList), horseId: orNone(mount) };
  const lord = lordWith(globalId, look, power);
  lord.lord.bonuses.push({ attributes: { 8: chance.pick([0, 1500]), 9: chance.pick([0, 0, 60]) } });
  return lord;
}

const league = (leagueId: number, name: string, scoreRankAfter: number, scoreAfter: number) => ({
  leagueId,
  name,
  headIcon: `${leagueId % 3 + 1}-${scoreRankAfter / 4}`,
  level: 3,
  power: 98_765_432,
  scoreRankBefore: 5,
  scoreRankAfter,
  scoreBefore: 100,
  scoreAfter,
});

/** A record that serves every kind of team fight. `powers` are those of the own lords, one for each round. */
export function teamFight(ownId: number, { size = 3, powers = [12_000], seed = 1 } = {}): TeamFight {
  const chance = new Chance(seed);
  const team = (first: number, power?: number) =>
    Array.from({ length: size }, (_, index) => anyLord(first + index, chance, power));
  const { replyZgCombat, winUser } = fightTeams(
    { chance },
    { teams: powers.map((power) => team(ownId, power)), winUser: ownId, leagueId: ownId },
    { teams: powers.map(() => team(11)), winUser: 7, leagueId: 7 },
  );
  return {
    replyZgCombat,
    winUser,
    award: { yxCoin: 50, relicCoin: 120 },
    scoreChane: winUser === ownId ? 25 : -10,
    leagueData: [league(7, '天下第一养鸡场', 4, 130), league(ownId, '桃园结义', 8, 80)],
    myLeagueId: ownId,
    targetLeagueId: 7,
  };
}
