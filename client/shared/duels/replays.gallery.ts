/*
 * Sets up named scenes of duels and team fights, each in a game of its own. `duel` and `team` make
 * the log of a fight for the account's own lord, open the window that replays it, and return the
 * game once that window is there. From this point the scenes wait, tap 跳过 or film. Their waits
 * count from the opened window, so a change to a log or to the pace of a replay moves what they
 * catch.
 */
import { zgsuit } from '#content/tables/lord/suits';
import { zgEquipList } from '#content/tables/lord/weapons';
import { Chance } from '#rules/chance';
import { fightDuel } from '#server/shared/duels/index';
import { type Gallery, type Game, startGame } from '#testing';
import { lordWith, teamFight } from '#testing/duels';
import { Film } from '#testing/shapes';
import { type DuelReplay, teamFightKind, UI_LianmengPk, zgpk } from './index.ts';

const start = () => startGame({ account: 'stage30' });
const ownId = (game: Game) => game.edit(({ globalId }) => globalId);
const suited = (index: number) => {
  const { baseA: skinId, baseB: weaponryId, baseC: horseId } = zgsuit[index];
  return { skinId, weaponryId, horseId };
};

/**
 * The fixed seed keeps the fight the same from run to run. Ranks, scores and the award are written
 * into the finished log, so they can't sway the fight. `options` come last and may replace
 * `backPlay`.
 */
function duel(look: object, options: Partial<DuelReplay> = {}, power = 12_000) {
  const game = start();
  const own = lordWith(ownId(game), look, power);
  const foe = lordWith(8, suited(9));
  own.sheet.aspd = 200;
  own.lord.assists = [10, 23, 0, 33, 5, 41];
  foe.lord.assists = [1, 2];
  const fightData = fightDuel({ chance: new Chance(3) }, own, foe);
  Object.assign(fightData.zgUserData[0], { lastScore: 2450, rankBefore: 812, rankAfter: 640 });
  fightData.zgUserData[1].lastScore = 130;
  fightData.award = { battleExp: 100, relicCoin: 20 };
  zgpk.show({ fightData, backPlay: true, ...options });
  return game.until(() => game.find('zgpk'));
}

function team(pkType: number, options: Parameters<typeof teamFight>[1]) {
  const game = start();
  UI_LianmengPk.show({ pkdata: teamFight(ownId(game), options), pkType });
  return game.until(() => game.find('UILianmengPk'));
}

/**
 * The second after a tap outlasts the 0.9 seconds in which an ended round fades, so its `fighters`
 * aren't taken for those of the next round.
 */
function skipAll(game: Game): Game {
  while (!game.wait(2).find('final')) if (game.find('fighters')) game.tap('btnback').wait(1);
  return game;
}

/** The end of a fight, from just before its last blow. */
const lastBlow = (game: Game) => new Film(8, () => game.wait(0.2));

export const gallery: Gallery = {
  'duel-matching': () => duel(suited(10), { backPlay: false }).wait(2.4),
  'duel-fight': () => duel({ ...suited(10), wing: 401201, title: 1000112 }).wait(8.4),
  'duel-last-blow': () => lastBlow(duel(suited(10), {}, 90_000).wait(10.6)),
  'duel-team-last-blow': () => lastBlow(team(teamFightKind.raid, { powers: [90_000] }).wait(26.3)),
  'duel-won': () => duel({}, { fightType: 'crosssuit' }, 90_000).tap('btnback').wait(1.5),
  'duel-lost': () => duel({}, {}, 2000).tap('btnback').wait(1.5),
  'duel-team-full': () => team(teamFightKind.war, { size: 6, powers: [12_000, 12_000, 12_000] }).wait(9),
  'duel-team-round': () => team(teamFightKind.war, { powers: [90_000, 2000] }).wait(2).tap('btnback'),
  'duel-team-war-end': () => skipAll(team(teamFightKind.war, { powers: [90_000, 2000, 2000] })),
  'duel-team-king-end': () => skipAll(team(teamFightKind.kingRoad, { powers: [90_000] })),
  ...Object.fromEntries(zgEquipList.map(({ id, base }) => [`weaponSkill-${base}`, () => {
    // The base picks one of eight skins, 502 to 509: a base of 10 gives 502 + 2 = 504.
    const game = duel({ skinId: 502 + base % 8, weaponryId: id }).wait(2.6);
    return new Film(6, () => game.wait(0.16));
  }])),
};
