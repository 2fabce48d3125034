/** The first-charge box: each tier has a title, and a parcel with its number for the main screen's button. */
import { atlas, centred } from '../../../recipes.ts';
import { drawn, palette, place, text } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';

const tiers = [
  ['人中吕布 · 舞狮大将', 'gift', '壹'],
  ['常山赵云 · 长坂奶爸', 'newYearPack', '贰'],
  ['绝色貂蝉 · 闭月羞花', 'springPack', '叁'],
  ['魏武曹操 · 望梅止渴', 'boxBronze', '肆'],
  ['卧龙孔明 · 木牛流马', 'boxSilver', '伍'],
  ['东莱子义 · 神亭酣战', 'boxGold', '陆'],
] as const;

const gilded = { fill: palette.gold, outline: '#5a1428' };

export const recipes = [
  atlas(
    'UITextrue',
    'firstCharge',
    () =>
      Object.fromEntries(tiers.flatMap(([title, parcel, numeral], index) => [
        [`title_${index + 1}`, centred(text(title, 0, 0, 46, gilded), 520, 68)],
        [`xs_name_${index + 1}`,
          centred(drawn(place(icons[parcel](), -4, 0, 0, 0.9)) + text(numeral, 26, 22, 44, gilded), 104)],
      ])),
  ),
];
