/** The catalogue of protobuf requests: sent and forgotten. To hear of the reply or of a failure, use `request`. */
import type { RequestName, RequestOf } from '#protocol/calls';
import { GetToken, Login } from './login.ts';
import { notify, request, signed } from './request.ts';

/**
 * Turns a list of field names into the list of their types, in the same order. For `UpLevel` with
 * `id` and `lv` that is the type of its `id`, then that of its `lv`. A name that the request lacks
 * becomes `never`, so the function can't be called with a value for it.
 */
type Arguments<Name extends RequestName, Keys> = {
  [I in keyof Keys]: RequestOf<Name>[Keys[I] & keyof RequestOf<Name>];
};

/** Makes a function for each request in `names`, which takes the values of the fields `keys` in their order. */
function taking<const Keys extends readonly string[], Name extends RequestName>(
  keys: Keys,
  ...names: Name[]
) {
  // Pairs names and values by position: with the keys `id` and `lv`, a call with 7 and 3 sends `{
  // id: 7, lv: 3 }`. Without keys the fields are an empty object. No callback is passed, so a
  // reply reaches only its handlers and its event.
  const senderOf = (name: RequestName) => (...values: unknown[]) =>
    request(name, Object.fromEntries(keys.map((key, at) => [key, values[at]])));
  // Each sender is stored under its request's name, which is also what it sends, so the two can't
  // drift apart.
  const senders: Record<string, unknown> = Object.fromEntries(names.map((name) => [name, senderOf(name)]));
  // `Object.fromEntries` forgets which name has which arguments; the cast gives each function its
  // own list again. The compiler doesn't check it against `senderOf`.
  return senders as { [N in Name]: (...values: Arguments<N, Keys> & unknown[]) => void };
}

/**
 * The order of the keys given to `taking` is the order of the arguments for callers. Swapping two
 * keys of the same type, such as `id` and `generalId`, would send the values under each other's
 * names without a type error. A name repeated further down would replace the earlier function,
 * since later properties win.
 */
export const G_onSendMessage = {
  ...taking(
    [],
    'WxUpdatePay',
    'GetAllTowerTime',
    'GetCurShopData',
    'UpdateShopData',
    'GetSignInData',
    'Heartbeat',
  ),
  ...taking(
    [],
    'GetLuckyDrawCount',
    'LuckyDraw',
    'CheckTimeLimitBox',
    'GetStarAward',
    'ResetSkill',
    'GetCoin',
  ),
  ...taking([], 'ResolveSkin', 'GetVideoBoxStatus', 'GetCurHsShopData', 'UpdateHsShopData', 'TryJumpAd'),
  ...taking([], 'GetAllGeneral', 'GetZgData', 'TryChapter', 'UpdateH5Order', 'GetAllMail', 'GetAllMailAward'),
  ...taking([], 'DelAllMail', 'GetBossData', 'GetTrialData', 'GetValueFundList', 'GetCavernData', 'Matching'),
  ...taking([], 'GetZgPkData', 'GetZgPkHistory', 'FriendList', 'GetAllFriendGold', 'BeAddFriendList'),
  ...taking([], 'AcceptAllAddFriend', 'OpenSlBox', 'GetBattlePassInfo'),

  ...taking(['id'], 'UnlockNewTower', 'UpTower', 'TowerGetAward', 'BuyShopData', 'GeneralLeaveBattle'),
  ...taking(['id'], 'UpQuality', 'ResetGeneral', 'GetStar', 'UpSkill', 'GetVideoBoxAward', 'BuyHsShopData'),
  ...taking(['id'], 'GetRanking', 'GetGeneral', 'ReadMail', 'GetMailAward', 'DelMail', 'UpSkin', 'FriendPk'),
  ...taking(['id'], 'AllResetGeneralEquip', 'ExchangeSkin', 'JjWeaponry', 'ResetWeaponry', 'GetZgPkRanking'),
  ...taking(['id'], 'GetZgPkHistoryVideo', 'GetDailyAward', 'GetSeasonAward', 'SendFriendGold'),
  ...taking(['id'], 'GetFriendGold', 'AcceptAddFriend', 'RefuseAddFriend', 'BuyGeneralSkin'),

  ...taking(['recruitType'], 'Recruit'),
  ...taking(['isMore'], 'TowerGetAllAward'),
  ...taking(['isVideo'], 'SignIn'),
  ...taking(['guideNum'], 'NoviceGuide'),
  ...taking(['slId'], 'TryTrial'),
  ...taking(['bossId'], 'TryBoss'),
  ...taking(['generalList'], 'ResolveGeneral'),
  ...taking(['vType'], 'GetPrivilege'),
  ...taking(['bType'], 'BuyCoin'),
  ...taking(['num'], 'BuyRecruit', 'BuyPkCoin', 'BuySlCoin'),
  ...taking(['vipLv'], 'GetVipAward'),
  ...taking(['cdk'], 'GetCdkAward'),
  ...taking(['billNo'], 'CancelOrder', 'FinishOrder'),
  ...taking(['shardUserId'], 'ShareSucceed'),
  ...taking(['id', 'move'], 'MoveTower'),
  ...taking(['id', 'lv'], 'UpLevel', 'AllUpGeneralEquip', 'TryCavern', 'UpWeaponry', 'GetBattlePassAward'),
  ...taking(['id', 'isPutOn'], 'PutOnSkill', 'PutOnSkin', 'PutOnWeaponry'),
  ...taking(['id', 'isAuto'], 'SetAutoResolve'),
  ...taking(['id', 'disXyc'], 'SetXycWjData'),
  ...taking(['id', 'generalId'], 'GeneralCheer', 'DownGeneralCheer'),
  ...taking(['generalId', 'skinId'], 'UseGeneralSkin'),
  ...taking(['Name', 'HeadIcon'], 'SetUserInfo'),
  ...taking(['type', 'id'], 'GetShareAward'),
  ...taking(['id', 'index', 'lv'], 'UpGeneralEquip'),
  ...taking(['id', 'posx', 'posy'], 'GeneralIntoBattle'),
  ...taking(['share', 'video', 'double'], 'VideoCommonData'),
  ...taking(['title', 'content', 'status', 'addressor'], 'SendFeedback'),

  HarmUpdate(harmType: number, harmIndex: number, HarmValue: number): void {
    // Goes through `notify`, where the other functions written out here use `request`.
    notify('HarmUpdate', { harmType, harmIndex, HarmValue });
  },

  Login,
  GetToken,
  // Callers may leave out the server's index, which then goes out as 0.
  CheckUserInfo: (id: number, serverIndex = 0) => request('CheckUserInfo', { id, serverIndex }),
  /** Asks for the configuration of the stage that follows the `cleared` ones. */
  GetGkConfig: (cleared: number) => request('GetGkConfig', { gkNum: cleared + 1 }),

  ChapterEnd(again: boolean, gkId: number, killNum: number, maxHarm: number): void {
    // The check is made from the same three values as the message, in the order stage, kills,
    // harm. A value changed in only one of the two places would no longer match its check.
    request('ChapterEnd', { again, gkId, killNum, maxHarm, check: signed(gkId, killNum, maxHarm) });
  },
  TrialResult(again: boolean, slId: number, killNum: number, maxHarm: number): void {
    // The floor takes the place that the stage has in `ChapterEnd`; the order is otherwise the
    // same.
    request('TrialResult', { again, slId, killNum, maxHarm, check: signed(slId, killNum, maxHarm) });
  },
  CavernResult(id: number, lv: number, killNum: number, maxHarm: number): void {
    // Here `lv` goes into the check as its first value, while `id` is sent beside it.
    request('CavernResult', { id, lv, killNum, maxHarm, check: signed(lv, killNum, maxHarm) });
  },
  BossResult(bossId: number, killNum: number, maxHarm: number): void {
    // The boss comes first in the check, followed by kills and harm as in the other results.
    request('BossResult', { bossId, killNum, maxHarm, check: signed(bossId, killNum, maxHarm) });
  },

  /** A duel of two fixed fighters, to try a server's combat log. */
  ZgCombat(): void {
    // What both fighters share. It is spread before their own fields, so a field named again in a
    // fighter would override it for that fighter alone.
    const common = { skinLv: 10, weaponryLv: 10, headIcon: '', score: 100 };
    request('ZgCombat', {
      atkUser: {
        ...common,
        id: 1,
        level: 100,
        skinId: 502,
        weaponryId: 301401,
        weaponryJj: 7,
        nikeName: 'zbc',
      },
      defUser: {
        ...common,
        id: 2,
        level: 200,
        skinId: 501,
        weaponryId: 301701,
        weaponryJj: 8,
        nikeName: '857',
      },
    });
  },

  sendRequest: request,
};
