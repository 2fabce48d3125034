/** Every feature that a browser offers: on which account, how it is opened, and how it is used once. */
import type { Call } from '#protocol/calls';
import type { preparedServers } from '#server/game';

/**
 * Taps are separated by spaces. Each is a node's name or a label's text, with "/" for "anywhere below". Of several
 * that match, the first in reading order that a tap reaches is meant. "name?" is left out unless it is there, and
 * "name=text" types into an edit box.
 */
export type Stop = [feature: string, opens: string, uses: string, answered: Call];

/**
 * One step of a stop, as `Tourist.follow` carries it out: find the target, tap it, then type the
 * text if there is one.
 */
export interface Tap {
  /**
   * Goes to `placeToTap`, which splits it at "/" and searches each part below the matches of the
   * part before. Trays are looked up by the whole string, so a button that lies in a tray must be
   * given by its bare name, without a path.
   */
  target: string;
  /** The text to type, once the edit box is tapped. */
  text: string | undefined;
  /**
   * An optional target gets a single look and is skipped if no tap reaches it then. Any other
   * target is waited for, and the tour fails if it never appears.
   */
  isOptional: boolean;
}

/**
 * Turns "btn_buy btnOK?" into a required tap on `btn_buy` and an optional one on `btnOK`. Empty
 * pieces are dropped, so the empty `opens` of the stage battle gives no taps at all and the stop
 * begins on the main screen. Since spaces separate the taps, neither a label nor a typed text can
 * contain one.
 */
export const tapsOf = (taps: string): Tap[] =>
  taps.split(' ').filter(Boolean).map((tap) => {
    // The question mark goes first, so that it ends up in neither the target nor the text:
    // "name=text?" gives `name` and `text`. Without "=" the text is undefined and nothing is
    // typed. Anything after a second "=" is lost, as only the first two parts are taken.
    const [target, text] = tap.replace(/\?$/, '').split('=');
    // Tests the original piece, because the mark has already been cut from `target` and `text`.
    return { target, text, isOptional: tap.endsWith('?') };
  });

/**
 * These constants are put into the tap strings below, so each may hold several taps separated by
 * spaces. This one opens the screen from which the trial, the arena, the ladder and others are
 * reached, and the tap written after it waits until its button can be reached.
 */
const HUB = 'btn_zt';
/**
 * `Tourist.goHome` also looks for this button, together with `btn_levelStart`, to tell that
 * nothing covers the main screen. A new name for the button has to be entered there too.
 */
const LORD = 'btn_zg';
/**
 * Two taps: the first opens the list, the second takes a card in it. Many cards match the path,
 * and `placeToTap` sorts them from top to bottom and then from left to right, so the first one
 * that a tap reaches is opened. Stops that add a button after it therefore work on that same
 * general.
 */
const GENERAL = 'btn_tj UItujian/cards/card';
/**
 * Leaves the replay of a duel. The path keeps the tap to the button inside `zgpk`, and it is not
 * optional, so the stop fails if no replay opens. `isFight` searches `uses` for "/btnback", which
 * is how the arena counts as a fight although its call, `Matching`, fits none of the patterns
 * there.
 */
const SKIP_DUEL = 'zgpk/btnback';
/**
 * Does the same for replays shown in `UILianmengPk`, as in the dragon and king's road stops. It
 * too must keep the "/btnback" ending, since neither `RaidTreasure` nor `KingMatch` would mark its
 * stop as a fight. The similar "/btn_back" of other windows does not match.
 */
const SKIP_TEAM_FIGHT = 'UILianmengPk/btnback';

/** A running event sends its first tries by mail. */
const takeMail: Stop = ['mail', 'btn_email', 'btn_getAll', 'GetAllMailAward'];

/**
 * The stops on each account, in their order: the vouchers pay for the packs, and a battle without an end comes last.
 */
// dprint-ignore
export const stops = {
  stage30: [
    ['settings', 'btn_set', 'btn_dhm inputNode=DAJI666 btn_fs', 'GetCdkAward'],
    takeMail,
    ['tasks', 'btn_task', 'UItask/btn_lq', 'GetDailyTaskAward'],
    ['signIn', 'btn_sign', 'btn_lingq', 'SignIn'],
    ['store', 'btn_shops', 'btn_zxk', 'GetPrivilege'],
    ['vouchers', 'btn_shops tab_topUp tab_voucher', '648元', 'FinishOrder'],
    ['firstCharge', 'btn_xsfl', 'btn_buy btnOK', 'VoucherPurchase'],
    ['limitedPacks', 'btn_limitedTime', 'btn_buy btnOK', 'VoucherPurchase'],
    ['dailyWelfare', 'btn_splb', 'btn_buy btnOK?', 'VoucherPurchase'],
    ['newcomer', 'btn_mxlb', 'btn_buy btnOK', 'VoucherPurchase'],
    ['customPacks', 'btn_customBox', 'pack/btnB btn_xz btn_lingqu pack/btnC btn_xz btn_lingqu btn_buy btnOK?', 'ChooseCustomPack'],
    ['sevenDays', 'btn_sevenDay', 'kelingqu', 'SevenDaysAward'],
    ['blindBoxes', 'btn_manghe', 'item0/btn_open UIManghePreview/btn_back UIManghe/btn_lingqu', 'BlindBoxAward'],
    ['videoGift', 'btn_videoLb', 'UIvideoLb/btn_lq', 'VideoGiftAward'],
    ['market', 'btn_heis', 'btn_free', 'BuyShopData'],
    ['wheel', 'btn_spcj', 'btn_videocj', 'LuckyDraw'],
    ['road', 'btn_map', 'UIyjzl/btn_get', 'YjzlGetAward'],
    ['blessing', 'btn_cz UIchuz/btn_lq btn_gojiaz', 'btn_buy btnOK', 'VoucherPurchase'],
    ['journey', 'btn_journey', 'UIJourney/btn_lq', 'JourneyTaskReward'],
    ['sevenRank', 'btn_sevenRank', 'btn_pack 1.28元 btnOK', 'VoucherPurchase'],
    ['recruit', 'btn_zm', 'UIzhaomu/btn_once', 'Recruit'],
    ['generals', GENERAL, 'btn_yj_10 btn_yysj', 'UpLevel'],
    ['handbook', 'btn_tj', 'btn_star', 'GetStar'],
    ['lordSkills', LORD, '卸下 装备', 'PutOnSkill'],
    ['stages', '', 'btn_levelStart', 'ChapterEnd'],
  ],
  stage600: [
    takeMail,
    ['lanterns', 'btn_golden', 'btn_five', 'LightLanterns'],
    ['treasureBoxes', 'btn_precious', 'chest/btn_open', 'OpenBoxes'],
    ['capsules', 'btn_twistEgg', 'btn_one', 'TurnCapsules'],
    ['newServer', 'btn_Activity', 'btn_lq', 'WeekEventAward'],
  ],
  stage1000: [
    takeMail,
    ['dice', 'btn_zillionaire', 'btn_randomDice', 'ThrowDie'],
    ['pavilion', 'btn_hidden', 'btn_choose btn_choice btn_sure btn_cell', 'OpenPavilionCell'],
    ['goldExchange', 'UIcontrol/btn_add', 'btn_free', 'BuyCoin'],
    ['floors', 'btn_cz', 'UIchuz/btn_lq TCyjlq/btn_lq', 'TowerGetAllAward'],
    ['elements', `${LORD} btn_wxTray`, 'btn_edit', 'RaiseElement'],
  ],
  stage2000: [
    takeMail,
    ['bag', 'btn_warehouse', 'btn_type4 元旦礼包 btn_open', 'OpenGiftPack'],
    ['leaderboards', 'btn_rank', 'UIRank/btn_gk', 'GetRanking'],
    ['friends', 'btn_friend', 'btn_giftAll', 'GetAllFriendGold'],
    ['chat', 'btn_chat', 'input=俺也一样 btn_send', 'SendChatContent'],
    ['equipment', `${GENERAL} btn_equip`, 'btn_equipyjsj', 'AllUpGeneralEquip'],
    ['astrology', 'btn_zm btn_xinghun', 'ViewXinghun/btn_once', 'DrawStarSouls'],
    ['starSouls', `${GENERAL} btn_mingwen`, 'chart/jia btn_wear', 'WearStarSoul'],
    ['starSoulShop', 'btn_zm btn_xinghun btn_duihuan', 'btn_buy', 'BuyStarSoul'],
    ['tokens', `${GENERAL} btn_token`, 'tokenCell btn_chuan', 'WearToken'],
    ['koiPond', 'btn_zm btn_jlc', 'koiCell UIxyc/btn_true', 'SetXycWjData'],
    ['contest', 'btn_zm btn_award', 'btn_get', 'ClaimContestGift'],
    ['skins', `${LORD} btn_pf`, '使用中 btn_qh', 'UpSkin'],
    ['weapons', `${LORD} btn_god`, 'gearCard btn_qh', 'UpWeaponry'],
    ['assists', `${LORD} btn_assist`, 'dsz btn_pz wjAssistItem/典韦', 'GeneralCheer'],
    ['titles', `${LORD} btn_chenhao`, 'chitem btn_claim', 'ClaimTitleReward'],
    ['mounts', `${LORD} btn_zuoqi`, 'gearCard btn_qh', 'LevelUpMount'],
    ['wings', `${LORD} btn_cb`, 'wingCell btn_yjtj btnOK btn_qh btnOK?', 'DevourWings'],
    ['ranch', 'btn_manor btn_studfarm UIhouseLb/btn_back?', 'cao field', 'Lasso'],
    ['dig', 'btn_manor btn_yiji', 'tile', 'DigTile'],
    ['pond', 'btn_manor btn_yutang', 'btn_diaoyu', 'CastLine'],
    ['skewers', 'btn_boboji', 'btn_fiveShot', 'EatSkewers'],
    ['alliance', 'btn_lianmeng btn_overview', 'btn_signIn', 'LeagueSign'],
    ['technology', 'btn_lianmeng btn_technology', 'btn_raise', 'UpTechnologyData'],
    ['allianceBoss', 'btn_lianmeng btn_boss', 'btn_fight', 'LeagueBossCombatVictory'],
    ['allianceWar', 'btn_lianmeng btn_war', 'btn_signUp', 'LeagueWarApply'],
    ['trial', `${HUB} btn_sl`, 'btn_tiaoz', 'TrialResult'],
    ['bossChallenge', `${HUB} btn_tzboss`, 'btn_taof', 'BossResult'],
    ['caverns', `${HUB} btn_kd`, 'btn_tzfb', 'CavernResult'],
    ['gates', `${HUB} btn_ctg`, 'btn_starTZ', 'GateResult'],
    ['dailyBoss', `${HUB} btn_yjrq`, 'UIyjrq/btn_fight', 'DailyBossResult'],
    ['worldBoss', `${HUB} btn_yjrq btn_world`, 'UIyjrq/btn_fight', 'WorldBossResult'],
    ['bountyPass', `${HUB} btn_yjrq btn_pass`, 'btn_get', 'ClaimBountyPass'],
    ['arena', `${HUB} btn_pk`, `btn_tz ${SKIP_DUEL}`, 'Matching'],
    ['arenaPass', `${HUB} btn_pk btn_tzl`, 'btn_get', 'GetBattlePassAward'],
    ['ladder', `${HUB} btn_crosssuit`, `opponent/btn_fight ${SKIP_DUEL}`, 'LadderChallenge'],
    ['dragon', `${HUB} btn_zlbz`, `btn_raid UIdragonFriend/btn_true ${SKIP_TEAM_FIGHT}`, 'RaidTreasure'],
    ['kingRoad', `${HUB} btn_wzzl`, `btn_start ${SKIP_TEAM_FIGHT}`, 'KingMatch'],
    ['campWar', `${HUB} btn_three`, 'btn_start btnOK btn_start', 'WarWaveWon'],
  ],
  stage8600: [
    takeMail,
    ['secretArea', 'btn_uncharted', 'btn_one', 'MakeWish'],
    ['eggs', 'btn_Smasheggs', 'btn_one', 'HitEgg'],
  ],
} satisfies Partial<Record<keyof typeof preparedServers, Stop[]>>;

/** Whether using the stop fights a battle or a duel. */
export const isFight = ([, , uses, call]: Stop): boolean =>
  uses.includes('/btnback') || /Result|Victory|Won|ChapterEnd/.test(call);
