/** The shop's staff: a banker for each fund, a seller for each kind of spree, the porter and the doorman; and its vouchers. */
import { atlas } from '../../../recipes.ts';
import { palette, place } from '../../board/index.ts';
import { type DrawerName, icons } from '../../icons/index.ts';
import { keeper } from '../keepers.ts';
import { voucherBundles } from './vouchers.ts';

/**
 * The thing is passed to keeper among what stands before him, so it is painted over the bird and
 * keeps its own size: the keeper's scale does not reach it.
 */
const beside = (icon: DrawerName, x = 68, y = -36, size = 0.66) => place(icons[icon](), x, y, 8, size);

/**
 * Every keeper here gets the same frame of 240 by 220, whatever his scale, so a scale of 0.85 or
 * 1.05 changes how much of the frame he fills and not the room he takes. Where no scale is given,
 * as for banker_strengthen, it is 0.9. The keys become the names of the frames, next to vouchers_1
 * to vouchers_13, so a new key must differ from those.
 */
export const recipes = [atlas('UITextrue', 'store', () => ({
  ...voucherBundles(),
  banker_fund: keeper(
    { eyes: 'greedy', beak: 'smile', gear: ['glasses', 'abacus', 'moneyBelt'] },
    0.9,
    beside('soulCoin'),
  ),
  banker_cutter: keeper(
    { eyes: 'worried', beak: 'grit', feathers: '#cfd8ee', gear: ['minerHelmet', 'plaster'] },
    0.85,
    beside('gem'),
  ),
  banker_strengthen: keeper({
    eyes: 'proud',
    beak: 'shut',
    feathers: '#e8b98a',
    gear: ['smithBand', 'smithApron', 'hammer'],
  }),

  gift1: keeper({ eyes: 'happy', beak: 'smile', gear: ['cookApron', 'ladle'] }, 0.9, beside('bun')),
  gift2: keeper(
    { eyes: 'weary', beak: 'tongue', shape: [0.8, 1.05], gear: ['courierCap', 'sweat'] },
    0.85,
    beside('gift'),
  ),
  gift3: keeper(
    { eyes: 'asleep', beak: 'drool', tilt: 12, feathers: '#e4d4f4', gear: ['nightCap'] },
    0.85,
    beside('springPack'),
  ),
  gift4: keeper({ eyes: 'tearful', beak: 'squawk', gear: ['goldChain'] }, 0.9, beside('boxGold')),

  porter: keeper({ eyes: 'strained', beak: 'grit', gear: ['towel', 'sweat', 'goldSack'] }, 1, beside('gift')),
  doorman: keeper({
    eyes: 'proud',
    beak: 'goldtooth',
    tail: palette.gold,
    gear: ['peakedCap', 'officerRobe', 'moustache'],
  }, 1.05),
}))];
