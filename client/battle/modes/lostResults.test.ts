/** Results whose answer went down with the connection. */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { breakAt, controller, loseReply, startGame } from '#testing';
import { fightChallenge, joinWar } from '#testing/expedition';
import { hidePrivateFields } from '#testing/plainServer';

/** What the battles of these modes change. */
function books() {
  const { pinfo: { coin, yxCoin, jjCoin, zbCoin, zmCoin, expNum, qinLong }, signData, starSaverData } =
    g_DataMgr;
  const { slID, slFreeCount, ygkdBar, ygkdData, ygjkBar, ygjkData } = starSaverData;
  // The clone freezes the numbers at this moment. Without it, a snapshot would share the live
  // arrays and objects, and a later change would show up in both sides of a comparison.
  return structuredClone({
    items: { coin, yxCoin, jjCoin, zbCoin, zmCoin, expNum, qinLong, prestige: PDA.ctg.score },
    tries: { boss: signData.bossTZNum, slID, slFreeCount, ygkdBar, ygkdData, ygjkBar, ygjkData },
  });
}

const modes = ['bossChallenge', 'trial', 'cavern', 'campGate'] as const;

// Four modes, each on two kinds of server, make eight cases.
test.each(modes.flatMap((mode) => [[mode, 'says'], [mode, "doesn't say"]] as const))(
  'a win in %s is shown, on a server that %s whether it counts, and leaves the books as those of a freshly loaded page',
  (mode, says) => {
    // A payer has several tries against a boss: of the last one, nothing is left to count twice.
    const payer = startGame({
      account: 'stage2000',
      prepare: ({ account }) => account.actions.fenPaid = 1e7,
    });
    const game = fightChallenge(payer, mode);
    const before = books();
    if (says !== 'says') hidePrivateFields(game);
    loseReply(game, () => (controller().setGameOver(true), game.wait(0.2)));
    game.until(() => game.find('gameOver/buttons')).wait(5);
    const after = books();
    // Proves that the win changed something, since the comparison below would also pass if nothing
    // had been booked at all.
    expect(after.items).not.toEqual(before.items);
    game.reload();
    // After the reload, books() reads what the login brought, so any try or reward that the page
    // counted twice or missed makes the two differ.
    expect(after).toEqual(books());
  },
);

test('a run in the war goes on after each of its answers is lost, for one challenge', () => {
  const game = fightChallenge(joinWar(), 'war');
  // A finished wave still has its number, so it reads as undefined until the next one is being
  // fought.
  const wave = () => controller().outcome ? undefined : controller()._curLevel;
  // The index sets the wave to wait for: the first lost answer leads to wave 2, the second to wave
  // 3.
  for (const [next, lost] of (['WarWaveWon', 'StartWarWave'] as const).entries()) {
    breakAt(lost)(game);
    controller().setGameOver(true);
    game.wait(0.2).server.moveClock(1200);
    game.until(() => wave() === next + 2);
  }
  breakAt('EndWarRun')(game);
  controller().setGameOver(false);
  game.until(() => game.find('gameOver/btn_true'));
  // Two waves were won before the loss, hence 2 cleared.
  const { cleared, challenges } = game.account.campWar;
  expect({ cleared, challenges, points: game.account.actions.warPoints }).toEqual({
    cleared: 2,
    challenges: 4,
    points: 736,
  });
});
