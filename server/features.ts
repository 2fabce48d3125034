import { accountFeatures } from './account/index.ts';
import { allianceFeatures } from './alliance/index.ts';
import { eventFeatures } from './events/index.ts';
import { generalFeatures } from './generals/index.ts';
import { lordFeatures } from './lord/index.ts';
import { modeFeatures } from './modes/index.ts';
import { pvpFeatures } from './pvp/index.ts';
import { shopFeatures } from './shop/index.ts';
import { hud } from './battle/hud/index.ts';
import { battle } from './battle/index.ts';
import type { Feature } from './core/feature.ts';
import { basics } from './core/basics.ts';
import { platform } from './platform/index.ts';
import { modeBattles } from './shared/modeBattles.ts';
import { past } from './shared/past.ts';
import { playerCard } from './shared/playerCard.ts';
import { activityKit } from './shared/activity/index.ts';

/** What the server consists of. Hooks run in this order; the shop's tasks come last, as they measure the others. */
export const features: readonly Feature[] = [
  basics,
  past,
  activityKit,
  modeBattles,
  ...generalFeatures,
  ...lordFeatures,
  platform,
  playerCard,
  battle,
  hud,
  ...accountFeatures,
  ...allianceFeatures,
  ...modeFeatures,
  ...pvpFeatures,
  ...eventFeatures,
  ...shopFeatures,
];
