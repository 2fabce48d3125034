/*
 * Sets up the gates' pass as a shared pass window, which gets its content from `facts`. Progress
 * comes from the prestige in `gates.score`, the rows from the `campBattle` table, and the claims
 * from the `gates` feature itself. Claims and purchases change that feature in record.ts, whose
 * event is the one that this window follows.
 */
import { showPurchase } from '#core/rewards/showPurchase';
import { vv } from '#core/vv';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { GATE_PASS_GOODS } from '#rules/gates';
import { type PassFacts, passProgress, passWindow, showReplyAward } from '#shared/activity/index';
import { gates, passThresholds } from './record.ts';

const TITLE = '天关宝藏';
/** With no more rewards claimed than this, the list opens at its start. */
const ROWS_IN_VIEW = 4;

function facts(): PassFacts {
  const rows = vv.gameMgr.campBattle;
  const thresholds = passThresholds();
  // Counts the free rewards alone. With 5 claimed the list opens at row 5, with 4 or fewer at row
  // 1.
  const claimed = gates.simpleReward.length;
  return {
    ...passProgress(thresholds, gates.score),
    road: {
      progressText: `声望 ${gates.score}`,
      // Grades count from 1, so grade 1 reads the first threshold.
      stepText: (grade) => `${thresholds[grade - 1]}点`,
    },
    opensAt: claimed > ROWS_IN_VIEW ? claimed : 1,
    rewards: rows.map(({ campAward, buyAward }) => ({ simpleReward: [campAward], seniorReward: buyAward })),
    claims: gates,
    price: `${rows[0].price}元`,
    claim: () => request('ClaimGatePass', {}, showReplyAward),
    buy: () =>
      purchase(
        GATE_PASS_GOODS,
        undefined,
        () => showPurchase(TITLE),
      ),
  };
}

/** The pass that the gates' prestige fills. */
export const UI_tgbz = passWindow({
  path: 'prefab/ui/ctg/UItgbz',
  title: TITLE,
  poster: { colour: 'blue', general: 9, title: '过关斩鸡', words: '闯天关，攒声望。\n名头越响，宝箱越沉。' },
  facts,
  events: ['updateTglbRed'],
});
