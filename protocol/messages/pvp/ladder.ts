/** The cross-server ladder. */
import { int, json, list, message, text, type Value } from '../../schema.ts';
import { ReplyZgCombat } from '../combatLog.ts';
import { CommonAward } from '../common.ts';

export const MoreServerPkData = message({
  ascensionCoin: int,
  gloryCoin: int,
  universalFragment: int,
  pkShop: list(int),
  likeNum: int,
});
export type MoreServerPkData = Value<typeof MoreServerPkData>;

/** `userID` counts on the server `serverId`. A defending general has neither `name` nor `serverName`. */
const LadderRow = message({
  userID: int,
  serverId: int,
  serverName: text,
  ranking: int,
  name: text,
  power: int,
  headIcon: text,
  skinId: int,
  weaponryId: int,
  horseId: int,
  wing: int,
  likeNum: int,
});
export type LadderRow = Value<typeof LadderRow>;

/** `attacker` is missing where the player himself was the challenger. */
const LadderFight = message({
  id: int,
  attacker: int,
  createTime: int,
  winUser: int,
  userList: list(message({
    id: int,
    serverName: text,
    serverIndex: int,
    userName: text,
    userIcon: text,
    userPower: int,
    userRank: int,
    userRankBefore: int,
  })),
});
export type LadderFight = Value<typeof LadderFight>;

const target = { targetServerIndex: int, targetUserId: int };

export const LadderRanking = json(100105, {
  reply: { gameZgPkTopBasicData: list(LadderRow), selfRanking: int },
});

/** The top three, then those whom the player may challenge, with himself among them. */
export const LadderOpponents = json(100106, { reply: { gameZgPkTopBasicData: list(LadderRow) } });

export const LadderChallenge = json(100107, { request: target, reply: { zgPkCombat: ReplyZgCombat } });

/** `yxCoin` is the jade spent. */
export const BuyLadderTickets = json(100109, { request: { num: int }, reply: { yxCoin: int, num: int } });

/** `likeNum` is all that the target has received. */
export const LadderLike = json(100110, { request: target, reply: { likeNum: int, award: CommonAward } });

export const LadderHistory = json(100113, { reply: { history: list(LadderFight) } });
export const LadderReplay = json(100114, { request: { id: int }, reply: { history: ReplyZgCombat } });

/** The purchases that are left in the glory shop, by row. */
export const LadderShop = json(100115, { reply: { pkShop: list(int) } });

/** `type` is one of `ladderShops`; the reply's two counters are what was spent. */
export const LadderExchange = json(100116, {
  request: { type: int, id: int },
  reply: { gloryCoin: int, universalFragment: int, award: CommonAward },
});
