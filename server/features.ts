import { alliance } from './alliance/index.ts';
import { bag } from './account/bag/index.ts';
import { battle } from './battle/index.ts';
import { link } from './core/link.ts';
import type { Feature } from './core/feature.ts';
import { events } from './events/index.ts';
import { floors } from './modes/floors/index.ts';
import { friends } from './alliance/friends/index.ts';
import { handbook } from './generals/roster/handbook.ts';
import { generals } from './generals/roster/index.ts';
import { hud } from './battle/hud/index.ts';
import { lord } from './lord/profile/index.ts';
import { mail } from './alliance/mail/index.ts';
import { modes } from './modes/index.ts';
import { platform } from './platform/index.ts';
import { pvp } from './pvp/index.ts';
import { recruit } from './generals/recruit/index.ts';
import { settings } from './account/settings/index.ts';
import { perks } from './account/settings/perks.ts';
import { shop } from './shop/store/index.ts';
import { tasks } from './shop/tasks/index.ts';

/** What the server consists of, one line a feature. Their hooks run in this order. */
export const features: readonly Feature[] = [
  link,
  generals,
  handbook,
  recruit,
  lord,
  platform,
  battle,
  hud,
  settings,
  perks,
  mail,
  bag,
  floors,
  tasks,
  shop,
  modes,
  pvp,
  alliance,
  friends,
  events,
];
