/** Hands the tables of this group to the files in which they ship. */
import { Blindbox } from './blindBoxes.ts';
import { customizePacks, purposeWeek } from './customPacks.ts';
import { dailytv } from './dailyWelfare.ts';
import { novice } from './firstCharge.ts';
import { funds } from './funds.ts';
import { inviteGamer, splbArr, videoReward } from './gifts.ts';
import { buyGold } from './goldExchange.ts';
import {
  bslz,
  elqs,
  hhequip,
  hhjihun,
  hhspecies,
  jzmb,
  lylb,
  period,
  ssskin,
  tslb,
  wdlb,
} from './limitedPacks.ts';
import { exchanges, heisArr, heishiSkin, shopArr, shopUpdate } from './market.ts';
import { uiActivity } from './newServer.ts';
import { mxGiftPack } from './newcomer.ts';
import { sevendays } from './sevenDays.ts';
import { signList } from './signIn.ts';
import { chest } from './sprees.ts';
import { accumulate, payShop, privilegeCard, vipLv, vouchersShop, welfareCard } from './store.ts';
import { taskDocuments, taskTables } from './tasks.ts';
import { xyzpGeneral, xyzpList } from './wheel.ts';

/**
 * Each property is named after its constant, so renaming a constant here renames the table. The
 * task tables are spread first, and a later property of the same name would replace one of them.
 */
export const shopTables = {
  ...taskTables,
  chest,
  exchanges,
  mxGiftPack,
  sevendays,
  Blindbox,
  customizePacks,
  ssskin,
  hhspecies,
  hhjihun,
  hhequip,
  jzmb,
  wdlb,
  lylb,
  tslb,
  bslz,
  elqs,
};

/**
 * Plain arrays of rows, kept apart from the tables above and the documents below.
 */
export const shopLists = {
  shopArr,
  heisArr,
  heishiSkin,
  signList,
  xyzpList,
  xyzpGeneral,
  splbArr,
  dailytv,
  videoReward,
  inviteGamer,
  purposeWeek,
};

/**
 * The funds add one document for each kind and tier, while `shopping` gathers several lists in
 * one. Of the limited-time packs only `period` belongs here, since it is already wrapped as a row
 * list; the others are plain tables.
 */
export const shopDocuments = {
  ...taskDocuments,
  ...funds,
  shopping: { privilegeCard, payShop, vouchersShop, welfareCard, buyGold, vipLv, shopUpdate },
  accumulate,
  period,
  novice,
  uiActivity,
};
