import { invites } from './invites.ts';
import { videoGift } from './videoGift.ts';

export const giftFeatures = [videoGift, invites];
