/*
 * Fights the alliance's boss through the real windows and compares the client with the lair that
 * the server keeps for all members. The tests set the boss's health beforehand, let the fight run
 * or end it by hand, and leave through the end screen. They cover what can happen meanwhile:
 * another member's kill, a removal from the alliance and a lost reply.
 */
import { expect, test } from 'vitest';
import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { lairOf, wound } from '#server/alliance/boss/lair';
import { membersOf, ownAlliance } from '#server/alliance/membership/index';
import { itemType } from '#server/core/index';
import { CommonAward } from '#protocol/messages/common';
import { controller, type Game, loseReply, startGame } from '#testing';
import { hidePrivateFields } from '#testing/plainServer';
import { challengeBoss, fightAllianceBoss, openHall } from '#testing/alliance';
import { UI_GameOverBoss } from './UI_GameOverBoss.tsx';

/**
 * Returns a copy, so that what a test has read stays as it was when the fight goes on.
 */
const lair = (game: Game) => game.edit((context) => structuredClone(lairOf(context, ownAlliance(context))));

const leaveEnd = (game: Game) =>
  game.tap('UIGameOverBoss/btn_ok').until(() => game.find('btn_fight')).wait(0.5);

/**
 * Fits only fights that start at 1e7 health, where any loss at all brings the boss below the
 * limit.
 */
function untilWounded(game: Game): Game {
  return game.until(() => controller()._monsterArr.some((boss) => boss._curHP < 1e7), 30);
}

test('a fight wounds the shared boss, pays, ranks the player and leads back to its window', () => {
  const game = untilWounded(fightAllianceBoss(1e7));
  const medals = g_DataMgr.pinfo.leagueCoin;
  controller().setGameOver(false);
  const harm = Number(game.until(() => game.find('harm')).texts('harm')[0]);
  expect(harm).toBeGreaterThan(0);
  // The end screen shows the same whole number that was reported, so exactly that much must be
  // missing from the shared boss.
  expect(lair(game).hp).toBe(1e7 - harm);
  expect(g_DataMgr.pinfo.leagueCoin).toBeGreaterThan(medals);

  leaveEnd(game);
  expect(controller().mode).toBe(GameMode.idle);
  expect(game.sees('无排名')).toBe(false);
  // The first try was free, so the button now names the price of the second.
  expect(game.texts('btn_fight')).toEqual(['挑战', '-20']);
});

test('who is removed from the alliance during his fight is not told that the boss has fallen', () => {
  const game = startGame();
  const award = CommonAward.create({});
  // `hasFallen` is true on purpose: with a `bossId` of 0 the end screen must hide the health line
  // that would say so.
  const lost = { bossId: 0, bossHp: 0, bossMaxHp: 0, hasFallen: true };
  UI_GameOverBoss.show({ ...lost, fought: 1, allHarm: 300, award, comeBack() {} });
  expect([game.wait(0.5).sees('300'), game.sees('已击败')]).toEqual([true, false]);
});

test('the four tries cost 120 jade, and there is no fifth', () => {
  const game = openHall().tap('btn_boss');
  const jade = g_DataMgr.pinfo.yxCoin;
  // The first try is free and the second costs 20, so the last two make up the other 100.
  for (let left = 4; left > 0; left--) {
    challengeBoss(game.until(() => game.sees(`挑战次数(${left}/4)`)));
    controller().setGameOver(false);
    leaveEnd(game);
  }
  expect(game.tap('btn_fight').sees('挑战次数不足')).toBe(true);
  expect(g_DataMgr.pinfo.yxCoin).toBe(jade - 120);
  expect(game.account.items[itemType.yxCoin]).toBe(jade - 120);
});

// At 1 health the player's own blow kills, at 1e7 another member's does. The last boss keeps its
// id after a kill, so `startFight` has to recognise it by the harm done or by the fresh health in
// the reply.
test.each([1, 1e7])('the last boss is told beaten though it comes again, at %d health', (hp) => {
  const game = openHall({
    prepare: (context) => void Object.assign(lairOf(context, ownAlliance(context)), { kills: 200, hp }),
  });
  // The boss must stand on the field before the other member strikes, or the kill would not fall
  // into the fight.
  challengeBoss(game.tap('btn_boss')).until(() => controller()._monsterArr.length > 0, 30);
  if (hp > 1) {
    game.edit((context) => {
      const alliance = ownAlliance(context);
      wound(context, alliance, membersOf(context, alliance)[1], hp);
    });
  }
  expect(game.until(() => game.find('harm'), 60).texts('UIGameOverBoss/health')).toEqual([
    '魔化·孙权 已击败',
  ]);
});

test("another member's kill ends the fight at once, and the next boss stays whole", () => {
  const game = untilWounded(fightAllianceBoss(1e7));
  const { kills } = lair(game);
  game.edit((context) => {
    const alliance = ownAlliance(context);
    wound(context, alliance, membersOf(context, alliance)[1], 1e7);
  });
  game.until(() => game.sees('当前boss已被联盟成员击杀'));
  // The harm done to the fallen boss must not be taken from its successor, and the late report
  // must not add a second kill.
  expect(leaveEnd(game).texts('UILianmengBoss/bossHp')).toEqual(['100%']);
  expect(lair(game).kills).toBe(kills + 1);
});

test.each(['ours', 'any other'])('a kill whose reply is lost counts once on %s server', (whose) => {
  const game = fightAllianceBoss(1);
  const { kills } = lair(game);
  if (whose !== 'ours') hidePrivateFields(game);
  // The fight is won while the reply is being lost. However the client settles that, the server
  // may count one kill and one fight, and the medals must agree at both ends.
  loseReply(game, () => game.until(() => controller().outcome, 30).wait(0.2));
  leaveEnd(game);
  expect(lair(game).kills).toBe(kills + 1);
  expect(game.account.actions.allianceBossFight).toBe(1);
  expect(g_DataMgr.pinfo.leagueCoin).toBe(game.account.items[itemType.leagueCoin]);
});
