/*
 * Gathers the features of the alliance part into one array, so that they can be taken together, in
 * the order given here.
 */
import { boss } from './boss/index.ts';
import { campWar } from './campWar/index.ts';
import { chat } from './chat/index.ts';
import { friends } from './friends/index.ts';
import { mail } from './mail/index.ts';
import { membership } from './membership/index.ts';
import { technology } from './technology/index.ts';
import { war } from './war/index.ts';

export const allianceFeatures = [
  mail,
  friends,
  membership,
  technology,
  boss,
  war,
  chat,
  campWar,
];
