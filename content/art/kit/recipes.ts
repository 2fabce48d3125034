import { atlas, centred } from '../../recipes.ts';
import { type Art, drawn, finer, group } from '../board/index.ts';
import { icons, signs } from '../icons/index.ts';
import { controls } from './controls.ts';
import { frames } from './frames.ts';
import { hud } from './hud.ts';
import { lights } from './lights.ts';
import { marks } from './marks.ts';
import { meadow } from './meadow.ts';
import { sleeper } from './sleeper.ts';
import { variants } from './surfaces.ts';

const pick = <Set, Name extends keyof Set>(set: Set, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, set[name]])) as Pick<Set, Name>;

/** What `<Icon of="…">` can show. Add a name here to use another drawing in a window. */
function iconPieces() {
  const shown = {
    ...pick(signs, ['bag', 'calendar', 'chat', 'edit', 'friend', 'gear', 'gift', 'home', 'mail', 'mailOpen']),
    ...pick(signs, ['rank', 'share', 'shop', 'task', 'video']),
    ...pick(icons, ['astroTally', 'starShard', 'tokenIron']),
    ...pick(icons, [
      'bun',
      'crown',
      'hourglass',
      'sword',
      'helmet',
      'recruit',
      'heart',
      'chest',
      'drum',
    ]),
    ...pick(icons, ['hammer', 'lantern', 'compass', 'shield', 'ingot', 'coinBag', 'key', 'goldHammer']),
    ...pick(icons, ['seal', 'fiveStone', 'feather', 'armour', 'wishStone', 'xuanKey', 'fishCoin']),
    ...pick(icons, ['coin', 'coins', 'jade', 'voucher', 'drumstick']),
    ...pick(icons, ['dieRandom', 'skewer', 'luckyCoin', 'mapTally', 'newYearPack', 'springPack',
      'dragonPearl']),
  };
  return variants('icon', shown, (draw) => ({ ...centred(drawn(draw()), 100), bleed: 4, density: 1.2 }));
}

/** An icon that stands large in the middle of a feast. */
const trophy = (draw: () => Art) => ({
  ...centred(group(drawn(finer(draw(), 0.6)), 0, 0, 2.6), 260),
  bleed: 10,
});

const pieces = () => ({ ...frames(), ...controls(), ...marks(), ...hud(), ...iconPieces() });

/** Large and seldom seen, so on a page of their own. */
const rarities = () => ({
  ...lights(),
  sleeper: sleeper(),
  meadow: meadow(),
  ...variants('trophy', { gift: icons.gift, crown: icons.crown }, trophy),
});

/** The name of a frame of the atlas "kit". */
export type KitPicture = keyof ReturnType<typeof pieces> | keyof ReturnType<typeof rarities>;

export const recipes = [atlas('UITextrue', 'kit', pieces), atlas('UITextrue', 'kit', rarities)];
