/** The floors building. */
import { bool, int, list, message, text, type Value } from '../../schema.ts';
import { CommonAward, CommonData } from '../common.ts';

/**
 * The login's `czData`. `yieldIndex` and `inviteList` come again with `ReplyGetAllTowerTime`, and
 * `xslbTime` with the daily push.
 */
export const CzData = message({
  czList: list(int),
  czLvData: list(CommonData),
  czTimeData: list(CommonData),
  leaveTime: int,
  loucID: int,
  onlineTime: int,
  shopTime: int,
  xslbTime: int,
  yieldIndex: int,
  inviteList: list(text),
});
export type CzData = Value<typeof CzData>;

/**
 * One floor's state in a single record, `seat` included, where `CzData` spreads the floors over
 * several lists.
 */
export const TowerOneLayerData = message({ id: int, lv: int, time: int, awardNum: int, seat: int });
export type TowerOneLayerData = Value<typeof TowerOneLayerData>;

export const ApplyUnlockNewTower = message({ id: int });
export const ReplyUnlockNewTower = message({ id: int });

export const ApplyUpTower = message({ id: int });
export const ReplyUpTower = message({ id: int, mcCoin: int, level: int });

/** `move`: true one seat up, false one seat down. */
export const ApplyMoveTower = message({ id: int, move: bool });
/**
 * A floor that moves by a seat displaces its neighbour, so the reply has the list and not one new
 * seat.
 */
export const ReplyMoveTower = message({ czList: list(int) });

export const ApplyTowerGetAward = message({ id: int });
export const ReplyTowerGetAward = message({ id: int, award: CommonAward });

export const ApplyTowerGetAllAward = message({ isMore: bool });
/**
 * Has one award for the whole claim and names no floors. `ApplyGetAllTowerTime` is the call that
 * brings the state of each.
 */
export const ReplyTowerGetAllAward = message({ award: CommonAward });

export const ApplyGetAllTowerTime = message({});
export const ReplyGetAllTowerTime = message({
  AllLayerData: list(TowerOneLayerData),
  yieldIndex: int,
  inviteList: list(text),
});
