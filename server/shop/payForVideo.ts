import { hasNoVideos, JADE_FOR_VIDEO } from '#rules/videos';
import { type Context, itemType } from '../core/index.ts';

/** Takes the jade that stands for a video in the builds that have none. A video itself can't be checked here. */
export function payForVideo(context: Context): void {
  if (hasNoVideos(context.account.build ?? '')) context.spend([[itemType.yxCoin, JADE_FOR_VIDEO]]);
}
