/*
 * Shows the ranking, its rewards and its packs, all reached from the same stage-150 account.
 */
import { type Gallery, startGame, tapEntry } from '#testing';

const open = () => tapEntry(startGame({ account: 'stage150' }), 'btn_sevenRank').wait(1);

export const gallery: Gallery = {
  'sevenRank-power': open,
  'sevenRank-rewards': () => open().tap('btn_award').tap('UISevenRankAward/btn_stage').wait(1),
  'sevenRank-packs': () => open().tap('btn_pack').wait(1),
};
