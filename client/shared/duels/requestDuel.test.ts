/*
 * Checks when the answer to a fight opens a replay and when it only names the award in tips. Each
 * `Way` describes one window that asks for a fight: how to open it, how to enter it from within a
 * stage, and which button and call it uses. `fightWithinStage` stops while the answer is still on
 * its way, so a test can change what is open before it arrives.
 */
import { GameMode } from '#core/battleModes';
import { vv } from '#core/vv';
import { connection } from '#net/connection';
import { type Call, codeOf } from '#protocol/calls';
import { type Game, tapEntry } from '#testing';
import { goToWar, openWar } from '#testing/allianceWar';
import { openDragon, openKingRoad, openLadder } from '#testing/ladders';
import { closeOffers } from '#testing/mainScreen';
import { expect, test } from 'vitest';

const FRIDAY = 5;

interface Way {
  open(): Game;
  /** Enters the window again, from within a stage. */
  enter(game: Game): Game;
  button: string;
  call: Call;
  /** What the fight brings. */
  award: string;
}

const inHub = (card: string) => (game: Game) => tapEntry(game, 'btn_zt').tap(card).wait(1.5);

const ladder: Way = {
  open: () => openLadder(FRIDAY),
  enter: inHub('btn_crosssuit'),
  button: 'opponent/btn_fight',
  call: 'LadderChallenge',
  award: '荣耀币×20',
};
const kingRoad: Way = {
  open: openKingRoad,
  enter: inHub('btn_wzzl'),
  button: 'btn_start',
  call: 'KingMatch',
  award: '洗练石×',
};
const dragon: Way = {
  open: openDragon,
  enter: (game) => inHub('btn_zlbz')(game).tapNth('btn_raid', 0).wait(0.5),
  button: 'btn_true',
  call: 'RaidTreasure',
  award: '真龙币×',
};
const war: Way = {
  open: () => openWar('challenge', { prepare: goToWar }),
  enter: (game) => tapEntry(game, 'btn_lianmeng').tap('btn_war').wait(1),
  button: 'btn_challenge',
  call: 'LeagueWarFight',
  award: '',
};

/** Begins a stage, and from within it, on a slow line, a fight that the player wins. */
function fightWithinStage({ open, enter, button, call }: Way): Game {
  // The window is opened once at first, then again over the running stage. The slow line is set
  // last, so that it delays the fight and not the steps that lead to it.
  const game = open();
  closeOffers(game);
  enter(game.tap('btn_levelStart').until(() => vv.gameMgr.gameModel === GameMode.stage));
  game.edit(({ account }) => account.lord.level = 3000);
  game.network.latency = 2;
  return game.tap(button).until(() => connection.isWaitingFor(codeOf(call)));
}

const seesReplay = (game: Game) => ['zgpk', 'UILianmengPk'].some((name) => game.find(name));

test.each([ladder, kingRoad, dragon, war])(
  'a fight of $call names its award, and doesn’t open over a stage that has gone on',
  (way) => {
    const game = fightWithinStage(way);
    // Leaves the window while the answer is pending, so that the stage runs on. With the window
    // still open, the replay would be shown.
    closeOffers(game);
    game.until(() => !connection.isWaitingFor(codeOf(way.call))).wait(0.5);
    expect(game.sees(way.award)).toBe(true);
    expect(seesReplay(game.wait(2))).toBe(false);
  },
);

test('a fight is shown over the hub, which holds the stage, though its own window has been closed', () => {
  // Only the fight's own window is closed. The hub below still pauses the stage, so no battle
  // counts as running.
  const game = fightWithinStage(kingRoad).tap('UIkingRoad/btn_back');
  game.until(() => seesReplay(game));
});

test('a fight doesn’t open over a stage that was started before its answer', () => {
  const game = kingRoad.open();
  game.edit(({ account }) => account.lord.level = 3000);
  game.network.latency = 1.5;
  // The fight is asked for first. Both windows are then closed and the stage begun, all within the
  // 1.5 seconds before the answer.
  game.tap(kingRoad.button).tap('UIkingRoad/btn_back').tap('UIzhengt/btn_back').tap('btn_levelStart');
  game.until(() => vv.gameMgr.gameModel === GameMode.stage);
  expect(game.sees(kingRoad.award)).toBe(true);
  expect(seesReplay(game.wait(2))).toBe(false);
});
