/** Moments that chance seldom brings about. A run of its own begins in each. */
import { grading } from '#content/tables/pvp/arena';
import type { Context } from '#server/core/context';
import { board } from '#server/pvp/arena/board';
import { ownPlayer } from '#server/shared/index';
import { goToWar, warDays } from '#testing/allianceWar';
import type { AccountName } from './accounts.ts';

interface Scene {
  account: AccountName;
  /** Milliseconds since 1970. */
  now: number;
  prepare?(context: Context): unknown;
  /**
   * The ways that the run walks before its first fault, in this order, each on a freshly loaded page. They are written
   * like the stops of the browser's tour.
   */
  ways: string[];
}

const WAR = 'btn_lianmeng btn_war';
const DRAGON = 'btn_zt btn_zlbz';
const WORLD_BOSS = 'btn_zt btn_yjrq btn_world';
const DIG = 'btn_manor btn_yiji';
const STAR_SOULS = 'btn_tj UItujian/cards/card btn_mingwen';

const DRAGON_TOKEN = 3005;
const CASTS = 12;

/** One win below the second tier, with a lord who loses to nobody there. */
function awaitPromotion(context: Context): void {
  board.add(context, grading.gradeList[1].integral - 1 - board.scoreOf(context, ownPlayer(context)));
  context.account.lord.level = 1000;
}

export const scenes = {
  firstDay: { account: 'stage30', now: warDays.rest, ways: ['btn_sevenRank btn_wanfa'] },
  /** Windows that lie deep, or behind an event of three days. */
  sideWindows: {
    account: 'stage2000',
    now: warDays.rest,
    // The best tokens are listed first, and five of a kind can be merged.
    prepare: (context) => context.grant([[DRAGON_TOKEN, 5]]),
    ways: [
      ...['btn_rank', 'btn_explain'].map((button) => `btn_boboji ${button}`),
      ...['btn_wanfa', 'btn_rank', 'btn_shop', 'btn_raid'].map((button) => `${DRAGON} ${button}`),
      ...['btn_shop', 'btn_rankAward'].map((button) => `${WORLD_BOSS} ${button}`),
      ...['btn_buy', 'btn_shop', 'btn_exp'].map((button) => `${DIG} ${button}`),
      ...['btn_mwTujian btn_fenjie', 'chart/jia'].map((buttons) => `${STAR_SOULS} ${buttons}`),
      'btn_tj UItujian/cards/card btn_token tokenCell btn_hecheng btn_yjhc',
      'btn_zt btn_wzzl btn_wanfa',
      'btn_zt btn_crosssuit btn_wanfa',
      'btn_manor btn_yutang btn_map',
      // One cast or another brings up a bottle with a riddle. Each glance at it gives the line time.
      ...Array<string>(CASTS).fill(`btn_manor btn_yutang btn_diaoyu${' Viewanswer?'.repeat(8)}`),
    ],
  },
  warSignUp: {
    account: 'stage600',
    now: warDays.signUp,
    ways: [
      `${WAR} btn_signUp btn_camp slot_0_0 member`,
      `${WAR} btn_camp btn_formation`,
      'btn_lianmeng btn_overview btn_notice',
    ],
  },
  war: {
    account: 'stage600',
    now: warDays.challenge,
    prepare: goToWar,
    ways: [`${WAR} btn_target`, `${WAR} btn_challenge UILianmengPk/btnback`, `${WAR} btn_record`],
  },
  promotion: {
    account: 'stage300',
    now: warDays.rest,
    prepare: awaitPromotion,
    ways: ['btn_zt btn_pk btn_tz zgpk/btnback'],
  },
} satisfies Record<string, Scene>;

export type SceneName = keyof typeof scenes;

export const sceneOf = (name: SceneName | undefined): Scene | undefined => name && scenes[name];
