/** The emblems of the daily tasks and of the kinds of achievement, by their ids, and the signs of activity. */
import { atlas, centred } from '../../../recipes.ts';
import { type Art, drawn, group, mapValues } from '../../board/index.ts';
import { icons, signs } from '../../icons/index.ts';

const { coins, gift, recruit, demonEgg, coinBag, dieRandom, duelTicket, boxGold, ingotMedal, sword } = icons;
const { crown, soulBag, lantern, helmet, armour, drum, ingot, drumstick, skewer } = icons;

const daily = [
  signs.share,
  signs.calendar,
  coins,
  gift,
  recruit,
  demonEgg,
  coinBag,
  dieRandom,
  duelTicket,
  boxGold,
];
const feats = [
  ingotMedal,
  sword,
  crown,
  recruit,
  soulBag,
  lantern,
  demonEgg,
  helmet,
  armour,
  signs.calendar,
  drum,
  ingot,
];

const byId = (prefix: string, drawers: (() => Art)[]) =>
  Object.fromEntries(drawers.map((draw, index) => [`${prefix}_${index + 1}`, draw]));

const emblems = {
  ...byId('daily', daily),
  ...byId('feat', feats),
  points_today: drumstick,
  points_week: skewer,
};

export const recipes = [
  atlas(
    'UITextrue',
    'tasks',
    () => mapValues(emblems, (draw) => ({ ...centred(group(drawn(draw()), 0, 0, 0.6), 60), bleed: 4 })),
  ),
];
