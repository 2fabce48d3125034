/** The boss invasion. Its four parts each keep a slice of their own, and fill the login's `worldBossData` together. */
import { bountyPass } from './bountyPass.ts';
import { dailyBoss } from './dailyBoss.ts';
import { essenceShop } from './essenceShop.ts';
import { worldBoss } from './worldBoss.ts';

export const invasion = [dailyBoss, worldBoss, bountyPass, essenceShop];
