/** Gifts for videos and invitations. */
import { type AwardPair, itemType } from '#rules/items';
import { inviteTypes } from '#rules/welfare';

/** A gift for having watched `Time` videos. No button leads to their window. */
export const splbArr = [1, 3, 5, 10, 20, 30].map((
  Time,
  index,
): { id: number; Time: number; Reward: AwardPair } => ({
  id: index + 1,
  Time,
  Reward: index % 2 ? [itemType.yxCoin, 10 * Time] : [itemType.coin, 2000 * Time],
}));

/** `time` is the number of claims a day. */
export const videoReward: { id: number; time: number; reward: AwardPair[] }[] = [
  { id: 1, time: 10, reward: [[itemType.coin, 50_000], [itemType.yxCoin, 60], [itemType.zmCoin, 1]] },
];

const tasks = (type: number, name: string, vouchers: number, ...players: number[]) =>
  players.map((frequency) => ({
    type,
    name,
    frequency,
    reward: [itemType.voucher, vouchers] satisfies AwardPair,
  }));

/** `frequency` is the number of invited players who must get that far. */
export const inviteGamer = [
  ...tasks(inviteTypes.paid, '邀请新玩家充值任意金额', 200, 1),
  ...tasks(inviteTypes.stage100, '邀请新玩家通过100关', 50, 1, 2, 3),
  ...tasks(inviteTypes.stage1000, '邀请新玩家通过1000关', 100, 1, 2, 3),
].map((task, index) => ({ id: index + 1, ...task }));
