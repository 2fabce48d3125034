/** Wins whose answer went down with the connection, on a server that doesn't say whether it has counted them. */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { controller, loseReply, startGame } from '#testing';
import { fightChallenge } from '#testing/expedition';
import { speakPlainly } from '#testing/plainServer';

/** What the battles of these modes change. */
function books() {
  const { pinfo: { coin, yxCoin, jjCoin, zbCoin, zmCoin, expNum }, signData, starSaverData } = g_DataMgr;
  const { slID, slFreeCount, ygkdBar, ygkdData, ygjkBar, ygjkData } = starSaverData;
  return structuredClone({
    items: { coin, yxCoin, jjCoin, zbCoin, zmCoin, expNum },
    tries: { boss: signData.bossTZNum, slID, slFreeCount, ygkdBar, ygkdData, ygjkBar, ygjkData },
  });
}

test.each(['bossChallenge', 'trial', 'cavern'] as const)(
  'a win in %s is shown and leaves the books as those of a freshly loaded page',
  (mode) => {
    const game = fightChallenge(startGame({ account: 'stage300' }), mode), before = books();
    speakPlainly(game);
    loseReply(game, () => (controller().setGameOver(true), game.wait(0.2)));
    game.until(() => game.find('gameOver/buttons')).wait(5);
    const after = books();
    expect(after.items).not.toEqual(before.items);
    game.reload();
    expect(after).toEqual(books());
  },
);
