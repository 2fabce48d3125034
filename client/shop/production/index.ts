/** The production bonus. The floors open its window and apply it. */
import { G } from '#core/G';
import { productionPercent } from '#rules/floors';
import { featureServices } from '#shared/featureServices';
import { taJiaZ, takeBonus } from './record.ts';
import { UI_taJiaZ } from './UI_taJiaZ.tsx';

featureServices.productionBonus = {
  percent: () => productionPercent(G.gc.addclock[taJiaZ.yieldIndex], taJiaZ.inviteList.length),
  init: takeBonus,
  collected: () => takeBonus({ inviteList: [] }),
  openScreen: () => UI_taJiaZ.show(),
};
