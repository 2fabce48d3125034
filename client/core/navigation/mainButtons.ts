/** Every button of the main screen: its place, its order there, and when it is shown. Features fill them in `mainEntries`. */
import type { UnlockKey } from '#rules/unlocks';
import { NEWCOMER_SECONDS } from '#rules/welfare';
import { GameMode } from '../battleModes.ts';
import { G } from '../G.ts';
import { g_DataMgr } from '../g_DataMgr.ts';
import { type PlatformName, session } from '../session.ts';
import { type Condition, isUnlockModel, unmetPart } from './unlocks.ts';
import { vv } from '../vv.ts';

/**
 * Where a button stands: on the beam at the foot, in one of the two columns, in a tray that slides out of them, or as
 * the plus of a purse.
 */
export type ButtonPlace = 'shelf' | 'left' | 'right' | 'fold' | 'events' | 'purse';

export interface ButtonRule extends Condition {
  place: ButtonPlace;
  unlock?: UnlockKey;
  /** The button wears a padlock until this feature is unlocked too. */
  lockedUntil?: UnlockKey;
  modes?: readonly number[];
  only?: readonly PlatformName[];
  never?: readonly PlatformName[];
  /** The button is hidden while the event of that other button runs. */
  yieldsTo?: 'btn_boboji';
  when?(): boolean;
}

const { idle, stage, bossChallenge, trial, cavern, campGate } = GameMode;
const field = [idle, stage];
const hall = [...field, trial];
/** The modes that leave the side columns standing. */
const unhurried = [...hall, bossChallenge, cavern];

export const isNewcomer = (): boolean => G.time < g_DataMgr.pinfo.createTime + NEWCOMER_SECONDS;

const building = { place: 'shelf', unlock: 'JubaoTower', modes: field } as const;
const folded = { place: 'fold', guideNum: 36, modes: unhurried } as const;
const paidEvent = { place: 'events', unlock: 'Zillionaire', offBuy: true, modes: hall } as const;
const ofHost = { place: 'right', gkNum: 10, modes: hall } as const;

const rules = {
  btn_zg: { place: 'shelf', gkNum: 7 },
  btn_tj: { place: 'shelf', guideNum: 18, modes: unhurried },
  btn_zm: { place: 'shelf', guideNum: 2, gkNum: 1, modes: unhurried },
  btn_cz: building,
  btn_zt: { ...building, lockedUntil: 'GoExpedition' },
  btn_lianmeng: { ...building, lockedUntil: 'Alliance' },
  btn_manor: { ...building, lockedUntil: 'studfarm' },

  btn_taskjump: { place: 'left', gkNum: 2, guideNum: 13, when: () => g_DataMgr.pinfo.guideNum <= 14 },
  btn_xsfl: { place: 'left', unlock: 'FirstCharge', offBuy: true },
  btn_splb: { place: 'left', unlock: 'DailyWelfare', modes: unhurried },
  btn_mxlb: { place: 'left', unlock: 'MengNew', offBuy: true, modes: hall, when: isNewcomer },
  btn_manghe: { place: 'left', unlock: 'manghe', modes: unhurried },
  btn_Activity: { place: 'left', unlock: 'Activity', modes: hall },
  btn_limitedTime: { place: 'left', unlock: 'LimitedTime', modes: hall },
  btn_customBox: { place: 'left', unlock: 'Activity', offBuy: true, modes: hall },

  btn_jban: { place: 'right', guideNum: 33 },
  btn_warehouse: { place: 'right', gkNum: 20, modes: hall },
  btn_chat: { place: 'right', unlock: 'CrossServiceChat' },
  btn_sevenDay: { place: 'right', unlock: 'sevenDay', modes: [...unhurried, campGate] },
  btn_videoLb: {
    place: 'right',
    unlock: 'VideoGift',
    modes: hall,
    never: ['x7', 'Brind'],
    yieldsTo: 'btn_boboji',
  },
  btn_sharelb: { place: 'right', guideNum: 33, never: ['tt', 'x7', 'HUAWEI_Runtime', 'OPPO', 'Brind'] },
  btn_side: { place: 'right', guideNum: 33, only: ['tt'] },
  btn_gm: { place: 'right', guideNum: 33, only: ['tt'] },
  btn_gameHub: { ...ofHost, only: ['wx'] },
  btn_Collect: { ...ofHost, only: ['wx'] },
  btn_vivoGame: { place: 'right', guideNum: 35, modes: hall, only: ['qg', 'HUAWEI_Runtime'] },
  btn_fanli: { ...ofHost, only: ['Brind'] },

  btn_task: { ...folded, gkNum: 3 },
  btn_sign: { ...folded, unlock: 'SignIn' },
  btn_shops: { ...folded, gkNum: 5, offBuy: true },
  btn_heis: { ...folded, gkNum: 16 },
  btn_map: { ...folded, gkNum: 9 },
  btn_spcj: { ...folded, gkNum: 8 },
  btn_rank: { ...folded, gkNum: 12 },
  btn_friend: { ...folded, gkNum: 13 },
  btn_email: { ...folded, gkNum: 12 },
  btn_set: { ...folded, gkNum: 6 },

  btn_journey: { place: 'events', unlock: 'Journey', modes: hall },
  btn_sevenRank: { place: 'events', unlock: 'Journey', modes: hall },
  btn_precious: { ...paidEvent, unlock: 'Precious' },
  btn_golden: { ...paidEvent, unlock: 'Golden' },
  btn_zillionaire: paidEvent,
  btn_boboji: { place: 'events', unlock: 'FirstCharge', modes: hall },
  btn_Smasheggs: paidEvent,
  btn_twistEgg: paidEvent,
  btn_hidden: paidEvent,
  btn_uncharted: paidEvent,

  /** The gold exchange. */
  btn_add: { place: 'purse', guideNum: 36 },
} satisfies Record<string, ButtonRule>;

export type MainButtonName = keyof typeof rules;

export const mainButtons: Readonly<Record<MainButtonName, ButtonRule>> = rules;
export const mainButtonNames = Object.keys(rules) as MainButtonName[];

/** All of a button's rule that doesn't depend on another feature. */
export function isRuleMet(name: MainButtonName): boolean {
  const rule = mainButtons[name];
  const { unlock, modes, only, never, when } = rule;
  return !unmetPart(rule)
    && (!unlock || isUnlockModel(unlock))
    && (modes?.includes(vv.gameMgr.gameModel) ?? true)
    && (only?.includes(session.platformName) ?? true)
    && !never?.includes(session.platformName)
    && (when?.() ?? true);
}
