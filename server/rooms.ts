import { alliance } from './alliance/index.ts';
import { bag } from './bag/index.ts';
import { battle } from './battle/index.ts';
import { link } from './core/link.ts';
import type { Room } from './core/room.ts';
import { events } from './events/index.ts';
import { floors } from './floors/index.ts';
import { friends } from './friends/index.ts';
import { handbook } from './generals/handbook.ts';
import { generals } from './generals/index.ts';
import { hud } from './hud/index.ts';
import { lord } from './lord/index.ts';
import { mail } from './mail/index.ts';
import { modes } from './modes/index.ts';
import { platform } from './platform/index.ts';
import { pvp } from './pvp/index.ts';
import { recruit } from './recruit/index.ts';
import { settings } from './settings/index.ts';
import { perks } from './settings/perks.ts';
import { shop } from './shop/index.ts';
import { tasks } from './tasks/index.ts';

/** What the server consists of, one line a room. Their hooks run in this order. */
export const rooms: readonly Room[] = [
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
