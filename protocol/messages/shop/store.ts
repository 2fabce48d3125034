/** The shop: privilege cards, VIP, funds and the rewards for paying. */
import { bool, int, list, message, type Value } from '../../schema.ts';
import { CommonAward } from '../common.ts';

export const OtherPackage = message({ num: int });
export type OtherPackage = Value<typeof OtherPackage>;

/**
 * A field's place is its protobuf number: `vipLv` travels as 11 and `getNewbieAward` as 18, so
 * inserting a field higher up would make older peers misread all that follow.
 */
export const PrivilegeCard = message({
  YJZLOpen: list(int),
  firstGrade: list(int),
  secondGrade: list(int),
  thirdGrade: list(int),
  getVipAward: list(int),
  monthCardGet: bool,
  monthCardNum: int,
  payMoney: int,
  perCardGet: bool,
  perCardNum: int,
  vipLv: int,
  weekCardGet: bool,
  weekCardNum: int,
  jjCoinFund: list(int),
  relicCoinFund: list(int),
  zbCoinFund: list(int),
  newbieBox: int,
  getNewbieAward: bool,
});
export type PrivilegeCard = Value<typeof PrivilegeCard>;

export const ApplyGetPrivilege = message({ vType: int });
export const ReplyGetPrivilege = message({ vType: int, award: CommonAward });

export const ApplyGetVipAward = message({ vipLv: int });
export const ReplyGetVipAward = message({ vipLv: int, award: CommonAward });

/**
 * Fields left out aren't written: `{ vType: 1, vId: 2 }` becomes the bytes 08 01 10 02, and
 * `vIndex` then reads as 0.
 */
export const ApplyGetValueFund = message({ vType: int, vId: int, vIndex: int });
export const ReplyGetValueFund = message({ award: CommonAward });

export const ApplyGetValueFundList = message({});
/**
 * These three lists are fields 1 to 3 here but 2 to 4 in `PrivilegeCard`, so the bytes of one
 * can't be decoded as the other.
 */
export const ReplyGetValueFundList = message({
  firstGrade: list(int),
  secondGrade: list(int),
  thirdGrade: list(int),
});

export const ApplyGetDailyPayAward = message({ id: int });
export const ReplyGetDailyPayAward = message({ award: CommonAward });
