/** Rewards that are earned, and goods that are on sale. */
import { relicPickaxe, relicTask } from '#content/tables/events/dig';
import { baits, fishCodex } from '#content/tables/events/pond';
import { msstore } from '#content/tables/lord/ranch';
import { REBATE_TYPE } from '#rules/welfare';
import type { Action } from '#server/core/account';
import type { Context } from '#server/core/context';
import { itemType } from '#server/core/index';
import { ask, type Openings } from './opening.ts';

const PLENTY = 10_000;

/** A request of a player who has paid real money. */
const paid = <Request>(request: Request) => (context: Context): Request => {
  // Both counters rise by 1,000,000, the paid and the spent, so the same preparation serves every
  // award that is wrapped in this.
  context.bump('fenPaid', PLENTY * 100);
  context.bump('fenSpent', PLENTY * 100);
  return request;
};

/**
 * Fills the points of the day and of the week at once, so that one opening serves both awards.
 */
const busy = ({ account: { tasks: { day, week } } }: Context) => {
  day.points = week.points = PLENTY;
  return { id: 1 };
};

export const rewardOpenings: Openings = {
  GetActiveAward: busy,
  GetDayActiveAward: busy,
  GetVipAward: paid({ vipLv: 1 }),
  GetDailyPayAward: paid({ id: 1 }),
  RebateAward: paid({ type: REBATE_TYPE, taskId: 1 }),
  GetValueFund({ account }) {
    Object.assign(account.funds, { jjCoinFund: [1, 1, 1], relicCoinFund: [1, 1, 1], zbCoinFund: [1, 1, 1] });
    return { vType: 1, vId: 1, vIndex: 1 };
  },
  ChooseCustomPack: () => ({ id: 1, customizeSet: [0, 0] }),
  BlindBoxAward(context) {
    // Raised before the box is opened, and the award then names the same box.
    context.account.gkNum = PLENTY;
    ask(context, 'OpenBlindBox', { id: 1 });
    return { id: 1 };
  },
  GetStarAward({ account }) {
    Object.assign(account.handbook, { starNum: 100, sAwardID: 1 });
    return {};
  },
  InviteAward({ account }) {
    account.invites.reached = { 1: [-1, -2, -3], 2: [-1, -2, -3], 3: [-1, -2, -3] };
    return { taskId: 1 };
  },
  ClubAward({ account }) {
    account.perks.clubProgress = { 1: PLENTY };
    return { id: 1 };
  },
  ReviewAward({ account }) {
    account.perks.askTimes = 1;
    return {};
  },
  GetCdkAward: () => ({ cdk: 'DAJI666' }),
  SetUserInfo: () => ({ Name: '阿斗', HeadIcon: '' }),
  DelMail({ account: { mail } }) {
    // The mail is marked as done and read before the request to delete it. The box must hold at
    // least one mail.
    Object.assign(mail.box[0], { status: true, read: true });
    return { id: mail.box[0].id };
  },

  TowerGetAward({ account: { floors }, now }) {
    // Moves the start of every floor back by 10,000, so that something has gathered since: with
    // now at 50,000, since becomes 40,000.
    for (const floor of floors.seats) floor.since = now - PLENTY;
    return { id: floors.seats[0].id };
  },
  TowerGetAllAward({ account: { floors }, now }) {
    for (const floor of floors.seats) floor.since = now - PLENTY;
    return {};
  },
  UnlockNewTower(context) {
    context.grant([[itemType.ztCoin, 1e9]]);
    // Takes the floor with the highest id away, so that it can be unlocked anew. Both sort and
    // splice work on the account's own array: seats 1, 2, 3 become 3, 2, 1, then 2, 1 stay and 3
    // is requested.
    const [{ id }] = context.account.floors.seats.sort((one, other) => other.id - one.id).splice(0, 1);
    return { id };
  },

  ClaimAstrologyReward({ account }) {
    account.astrology.count = PLENTY;
    return {};
  },
  ClaimTitleReward({ account: { titles } }) {
    // Forgets what was claimed, so that the title being worn can be claimed again.
    titles.claimed = [];
    return { id: titles.worn };
  },

  BuyAtRanchShop(context) {
    // The shop is opened for its effect on the account; its reply isn't used.
    ask(context, 'RanchShop', {});
    return { id: 1 };
  },
  Lasso(context) {
    ask(context, 'RanchData', {});
    return { horseId: 1, ropeId: itemType.ropeNum };
  },

  ClaimRanchTask(context) {
    // The reply tells which tasks there are. The first one's entry is then overwritten as finished
    // and not yet taken.
    const [{ id }] = ask(context, 'RanchData', {}).horseTask;
    context.account.ranch.tasks[id] = { num: PLENTY, hasTaken: false };
    return { id };
  },
  BuyRopes: () => ({ id: msstore[0].id, num: 1 }),

  DigTile: (context) => ({
    position: ask(context, 'RelicDig', {}).relicTreasures[0].id,
    goodsId: relicPickaxe[0].id,
  }),
  ClaimRelicTask(context) {
    const [{ id, action }] = relicTask;
    // Raises the counter of the very action that the first task names, so this holds if the
    // table's first row changes.
    context.bump(action as Action, PLENTY);
    return { id };
  },
  CastLine(context) {
    // Grants the same bait that the request names.
    context.grant([[baits[0].id, 3]]);
    return { goodsId: baits[0].id };
  },
  AnswerBottle(context) {
    context.grant([[baits[0].id, 500]]);
    let hasBottle = false;
    // Casts until a reply brings a bottle, as the answer needs one to belong to. The loop has no
    // limit of its own, so the 500 baits granted above have to outlast it.
    while (!hasBottle) hasBottle = ask(context, 'CastLine', { goodsId: baits[0].id }).bottleId > 0;
    return { answer: '孔明' };
  },
  ClaimFishMilestones(context) {
    // The milestones count collected fish, so each fish of the codex is granted and then collected
    // before they are claimed.
    for (const { fishId } of fishCodex) {
      context.grant([[fishId, 1]]);
      ask(context, 'CollectFish', { fishId });
    }
    return {};
  },
  CollectFish(context) {
    const fishId = fishCodex[0].fishId;
    context.grant([[fishId, 1]]);
    return { fishId };
  },
};
