/** The gifts for videos and invitations. */
import { int, json } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** The time of the last claim, and the claims that are left today. */
const videoGift = { dailyVideoTime: int, dailyVideoNum: int };

export const VideoGift = json(100052, { reply: videoGift });
export const VideoGiftAward = json(100053, { reply: { ...videoGift, award: CommonAward } });

export const InviteAward = json(100142, {
  request: { taskId: int },
  reply: { taskId: int, award: CommonAward },
});
