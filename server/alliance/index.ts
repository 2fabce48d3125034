import { boss } from './boss/index.ts';
import { campWar } from './campWar/index.ts';
import { friends } from './friends/index.ts';
import { mail } from './mail/index.ts';
import { membership } from './membership/index.ts';
import { technology } from './technology/index.ts';

export const allianceFeatures = [
  mail,
  friends,
  membership,
  technology,
  boss,
  campWar,
];
