import { type AwardPair, itemType } from './items.ts';

/** Two builds show no videos. There a draw of the wheel or a refresh of the market costs jade instead. */
export const hasNoVideos = (build: string): boolean => build === 'x7' || build === 'Brind';

export const videoPrice: AwardPair = [itemType.yxCoin, 30];

/** What is paid in a build for something that a video opens. */
export const videoCost = (build = ''): AwardPair[] => hasNoVideos(build) ? [videoPrice] : [];
