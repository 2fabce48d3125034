import { blindBoxes } from './blindBoxes/index.ts';
import { customPacks } from './customPacks/index.ts';
import { dailyWelfare } from './dailyWelfare/index.ts';
import { firstCharge } from './firstCharge/index.ts';
import { giftFeatures } from './gifts/index.ts';
import { goldExchange } from './goldExchange/index.ts';
import { limitedPacks } from './limitedPacks/index.ts';
import { market } from './market/index.ts';
import { newcomer } from './newcomer/index.ts';
import { newServer } from './newServer/index.ts';
import { production } from './production/index.ts';
import { sevenDays } from './sevenDays/index.ts';
import { signIn } from './signIn/index.ts';
import { storeFeatures } from './store/index.ts';
import { tasks } from './tasks/index.ts';
import { wheel } from './wheel/index.ts';

export const shopFeatures = [
  ...storeFeatures,
  goldExchange,
  firstCharge,
  market,
  limitedPacks,
  dailyWelfare,
  sevenDays,
  blindBoxes,
  newcomer,
  wheel,
  customPacks,
  newServer,
  production,
  ...giftFeatures,
  signIn,
  tasks,
];
