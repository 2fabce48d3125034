/*
 * Plays the tutorial in a simulated game by following the finger, and checks that the player
 * reaches step 40 with the same generals on the client and in the account. `playThrough` records
 * each new step and may inject a mishap there, `expectFinished` compares the end state, and the
 * helpers for lost messages and cut connections supply the mishaps. The last two tests look at the
 * overlay itself.
 */
import { describe, expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideHook } from '#core/guide';
import { centreOf, stage as engineStage, touch } from '#engine';
import { connection } from '#net/connection';
import {
  controller,
  followFinger,
  followTutorial,
  type Game,
  playToStep,
  seesFinger,
  startGame,
} from '#testing';

// dprint-ignore
const firstHour = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 24, 25, 26, 27, 28, 29, 33, 35, 36, 37, 38];

/** These steps only lead out of a window that has done its part, so a new login passes them. */
const waysBack = [4, 9, 15, 28, 35, 38];

const shown = () => guideHook.listener?.shown;

/** Plays from a new account to the end of the opening lessons; `mishap` comes once at every step. */
function playThrough(mishap?: (game: Game) => void, offers = false) {
  const game = startGame({ account: 'new', offers });
  const seen: number[] = [];
  const isThrough = () => {
    // An offer may come between two lessons, but never over the finger.
    if (offers && game.find('UIxsfl')) {
      expect(seesFinger(game)).toBe(false);
      game.tap('UIxsfl/btn_back');
    }
    // Showing step 38 already moves `guideNum` to 40, so the number alone would end the run with
    // that step still undone. The missing finger tells that it has been carried out.
    return g_DataMgr.pinfo.guideNum === 40 && !seesFinger(game);
  };
  followTutorial(game, isThrough, () => {
    const step = shown();
    // A reload can bring the same step back. Without the check against `seen`, the mishap would
    // strike again each time and the run might never get past that step.
    if (step === undefined || seen.includes(step)) return false;
    seen.push(step);
    mishap?.(game);
    return true;
  });
  return { game: game.wait(1), seen };
}

function expectFinished({ account }: Game): void {
  // `sort` without a comparator orders numbers as text, which suits ids of one digit; ids 2 and 10
  // would come out as 10, 2.
  const seated = (seats: { id: number }[]) => seats.map(({ id }) => id).sort();
  expect([seated(account.generals.seats), seated(g_DataMgr.pinfo.curSZArr)]).toEqual([[1, 2, 3], [1, 2, 3]]);
  expect([1, 2, 3].map((id) => g_DataMgr.generalRecord(id)?.getType)).toEqual([1, 1, 1]);
  expect(account.floors.seats).toHaveLength(1);
  expect(g_DataMgr.pinfo.xsTaskNum).toBe(account.hud.xsTaskNum);
}

/** Follows the finger while nothing gets through in one direction. */
function followInVain(game: Game, way: 'toServer' | 'toClient'): Game {
  const before = game.network[way];
  // An empty list means that nothing is passed on in this direction. The old function is put back
  // after the tap, so only what is sent during it gets lost.
  game.network[way] = () => [];
  followFinger(game);
  game.network[way] = before;
  return game;
}

function cutConnection(game: Game): void {
  game.network.cut();
  game.wait(0.1).until(() => connection.loadOpen).wait(0.5);
}

describe('a player who only follows the finger', { timeout: 120_000 }, () => {
  test('sees every step once, can pay for all of them, and ends with three generals', () => {
    const { game, seen } = playThrough();
    const { account } = game;
    expect(seen).toEqual(firstHour);
    expectFinished(game);
    // The lesson at step 36 needs 7 cleared stages and the one at step 40 needs 30, so play comes
    // to rest with `gkNum` at 7 and `guideNum` at 40.
    expect([account.guideNum, account.gkNum, account.generals.owned[3]?.level, account.lord.skillLevels[1]])
      .toEqual([40, 7, 1, 2]);
  });

  test('is not disturbed by the offers that open by themselves', () => {
    const { game, seen } = playThrough(undefined, true);
    expect(seen).toEqual(firstHour);
    expectFinished(game);
  });

  test('gets there when every stage is lost once', () => {
    const game = startGame({ account: 'new' });
    const lost = new Set<number>();
    followTutorial(game, () => {
      const { running, outcome, _curLevel: stage, _monsterArr } = controller();
      // A stage is lost only while it runs undecided with monsters on the field, and `lost` lets
      // its second attempt go on undisturbed.
      if (stage && running && !outcome && _monsterArr.length > 0 && !lost.has(stage)) {
        lost.add(stage);
        controller().setGameOver(false);
      }
      return g_DataMgr.pinfo.guideNum === 40 && !seesFinger(game);
    });
    expectFinished(game.wait(1));
    // One loss for each of the 7 stages that the opening lessons require.
    expect(lost.size).toBe(7);
  });

  test.each<[string, (game: Game) => unknown]>([
    ['the page is reloaded at every step', (game) => game.reload()],
    ['the page is reloaded after every deed', (game) => followFinger(game) && game.reload()],
    ['every reply is lost and the page reloaded', (game) => followInVain(game, 'toClient').reload()],
    ['the connection is cut at every step', cutConnection],
    ['every request is lost with the connection', (game) => cutConnection(followInVain(game, 'toServer'))],
    ['every reply is lost with the connection', (game) => cutConnection(followInVain(game, 'toClient'))],
    ['every answer takes three seconds', (game) => game.network.latency = 1.5],
  ])('gets there when %s', (_, mishap) => {
    const { game, seen } = playThrough(mishap);
    expectFinished(game);
    // Order and extra steps don't count here, and the steps in `waysBack` may be absent, since a
    // mishap can carry the player past them.
    expect(seen).toEqual(expect.arrayContaining(firstHour.filter((step) => !waysBack.includes(step))));
  });
});

test('the shade grows light over what has been learnt, and still keeps fingers off', () => {
  const game = playToStep(9).wait(0.5);
  const LIGHT = 80;
  // One value for each of the four shades around the hole.
  expect(game.get('guide/blockBg').children.map(({ opacity }) => opacity)).toEqual(Array(4).fill(LIGHT));
  // The touch in the middle of the button must land on a child of `blockBg`, not on the button
  // beneath.
  expect(touch.targetAt(centreOf(game.get('btn_sj').getWorldBox()))?.parent?.name).toBe('blockBg');
});

test("the recruiter's bubble waits while the guide speaks", () => {
  const game = playToStep(3).wait(0.5);
  const bubble = engineStage.scene.nameMap().shuohua;
  expect(bubble.opacity).toBe(0);
  followFinger(game);
  game.until(() => bubble.opacity === 255);
});
