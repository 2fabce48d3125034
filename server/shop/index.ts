import { blindBoxes } from './blindBoxes/index.ts';
import { customPacks } from './customPacks/index.ts';
import { dailyWelfare } from './dailyWelfare/index.ts';
import { gifts } from './gifts/index.ts';
import { goldExchange } from './goldExchange/index.ts';
import { limitedPacks } from './limitedPacks/index.ts';
import { market } from './market/index.ts';
import { newcomer } from './newcomer/index.ts';
import { sevenDays } from './sevenDays/index.ts';
import { signIn } from './signIn/index.ts';
import { store } from './store/index.ts';
import { tasks } from './tasks/index.ts';
import { wheel } from './wheel/index.ts';

export const shopFeatures = [
  store,
  goldExchange,
  market,
  limitedPacks,
  dailyWelfare,
  sevenDays,
  blindBoxes,
  newcomer,
  wheel,
  customPacks,
  gifts,
  signIn,
  tasks,
];
