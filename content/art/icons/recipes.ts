/**
 * The atlases of icons. Each recipe has pages of its own, so what is seen together stands together, and the
 * eighty fish are fetched only by whoever goes fishing.
 */
import { atlas, centred, type Drawing, picture, type Recipe } from '#content/recipes';
import { type Art, box, drawn, form, group, ink, join, lightOf, lit, mapValues, oval, palette, patch, soft,
  stroke } from '../board/index.ts';
import { headRing, jobSign, nationCorner, nationSign, rankCrown, rankMedal } from './badges.ts';
import { equipmentIcons } from './equipment/index.ts';
import { barrier, freeSeatHint, seat } from './field.ts';
import { fish } from './fish/index.ts';
import { fitted } from './fit.ts';
import { band, nameInColour, plate, starRow, tierGround, treasureCard } from './frames.ts';
import { icons } from './index.ts';
import { itemIcons } from './items.ts';
import { greyed, lettered } from './pieces.ts';
import { attacks, attackSign, talentSign } from './skills/attacks.ts';
import { bossDeeds, bossSigns } from './skills/bosses.ts';
import { elementFrame, elements, elementSkill } from './skills/elements.ts';
import { greatSkills, lordSkills } from './skills/great.ts';
import { skillIcon } from './skills/medallion.ts';
import { soul, soulLevel, soulList } from './souls.ts';
import { status, type StatusName } from './statuses.ts';

/**
 * Frame name to drawing. The names are the keys of one object, so when two sets are spread
 * together, a repeated name keeps the later drawing.
 */
type Frames = Record<string, Drawing>;

/**
 * Both ends are included: range(3, 7) gives 3, 4, 5, 6, 7. A last number below the first gives an
 * empty list.
 */
const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** `${prefix}${key}` for each key. */
const each = <Key extends string | number>(
  prefix: string,
  keys: readonly Key[],
  draw: (key: Key) => Drawing,
): Frames => Object.fromEntries(keys.map((key) => [`${prefix}${key}`, draw(key)]));

/**
 * Keys come back as strings, hence the conversion. Whole-number keys are listed in rising order,
 * however the table is written. A key that is a word would turn into NaN, so this suits tables
 * keyed by number alone.
 */
const numbersOf = (table: object) => Object.keys(table).map(Number);

/**
 * Art is drawn on a field of 100 units around the origin, so a size of 44 scales it by 0.44. The
 * bleed is 4 in 100 rounded up to a whole number: 4 for size 100, 2 for size 44.
 */
const icon = (art: Art, size = 100): Drawing => ({
  ...centred(group(drawn(art), 0, 0, size / 100), size),
  bleed: Math.ceil(size * 0.04),
});

/**
 * Goes from type to icon name to drawing. Each type must stand in itemIcons, or there is no
 * function to call and the build throws.
 */
const items = (types: number[]) => each('prop_', types, (type) => icon(icons[itemIcons[type]]()));

/**
 * The art is scaled for 130, but the frame is widened to run from -80 to 80. The two overrides
 * must follow the spread, or the square measures would win.
 */
const heap = (art: Art): Drawing => ({ ...icon(art, 130), left: -80, width: 160 });

const heaps = (): Frames => ({
  ...each('buy_', [1, 2, 3, 4, 5, 6] as const, (level) => heap(icons[`jadeHeap${level}`]())),
  buy_8: heap(icons.coinBag()),
});

/**
 * Makes r0 and r3 to r7. `seat` can be passed bare because `each` calls it with the key and
 * nothing else, where a plain map would add the index.
 */
const fieldPieces = (): Frames => ({
  ...each('r', [0, ...range(3, 7)], seat),
  icon7: barrier(),
  isHave: freeSeatHint(),
});

/**
 * By quality, 2 to 7. The `z` bands read 3 to 7; the `zqoz_` bands read the whole table by adding
 * one to their grade.
 */
const qualityWords: Record<number, string> = {
  2: '优秀',
  3: '稀有',
  4: '史诗',
  5: '传说',
  6: '神话',
  7: '至尊',
};
/**
 * Order matters: token 3000 takes the first name and 3006 the seventh.
 */
const tokenNames = ['黑铁令牌', '青铜令牌', '黄金虎符', '朱雀令牌', '玄武令牌', '圣龙令牌', '帝王圣令'];
/** In the colours after which the suits of equipment are named. */
const tierPlates = [2, 3, 4, 5, 6, 9, 7, 10];
/**
 * `as const` keeps the numbers as literal types, so `each` hands the drawing functions 1, 2, 3 or
 * 4 rather than just any number.
 */
const nations = [1, 2, 3, 4] as const;
const jobs = [1, 2, 3] as const;
const podium = [1, 2, 3] as const;

/**
 * Frame numbers count from 1 or 2 while the lists count from 0, hence the subtractions: equip_6
 * reads tierPlates[5], which is plate 9, and wing_4 reads index 2, which is plate 7. `job_` and
 * `zy` give the same drawing under two names.
 */
const cellsAndBadges = (): Frames => ({
  ...each('zb_', range(2, 7), (quality) => plate(quality, 120)),
  ...each('tokenPz_', range(1, 7), (quality) => plate(quality, 120)),
  ...each('equip_', range(1, 8), (tier) => plate(tierPlates[tier - 1], 120)),
  ...each('wing_', range(2, 5), (grade) => plate([3, 4, 7, 6][grade - 2], 120)),
  ...each('z', range(3, 7), (quality) => band(quality, 90, 50, qualityWords[quality])),
  ...each('nation_', nations, (nation) => icon(nationSign(nation), 44)),
  ...each('g', nations, (nation) => icon(nationCorner(nation), 44)),
  ...each('job_', jobs, (job) => icon(jobSign(job), 44)),
  ...each('zy', jobs, (job) => icon(jobSign(job), 44)),
  ...each('rank_', podium, (rank) => icon(rankMedal(rank), 64)),
  ...each('crown_', podium, (rank) => icon(rankCrown(rank), 64)),
  ...each('rankBg_', podium, (rank) => icon(headRing(rank), 120)),
});

/**
 * The grades of `zqoz_` start one below the qualities, so grade 1 takes the band and word of
 * quality 2, and grade 6 those of quality 7.
 */
const cards = (): Frames => ({
  ...each('tj', range(2, 7), (quality) => ({ ...plate(quality, 220, 290), density: 1.6 })),
  // Skins and weapons of the lord count their quality one higher.
  ...each('god_', range(3, 8), (quality) => plate(quality - 1, 200, 260)),
  ...each('wjskinpz_', range(3, 7), (quality) => plate(quality, 200, 260)),
  ...each('wjskinTitle_', range(3, 7), (quality) => band(quality, 200, 60)),
  ...each('zqoz_', range(1, 6), (grade) => band(grade + 1, 120, 50, qualityWords[grade + 1])),
});

/**
 * Token 3000 gets colour 1 and name 0, token 3006 colour 7 and name 6. The three skill grades jump
 * through the band colours: 2, 4, 5.
 */
const tokenPieces = (): Frames => ({
  ...each('token_', range(3000, 3006), (type) => nameInColour(type - 2999, tokenNames[type - 3000])),
  ...each('star_', range(1, 7), starRow),
  ...each('skillQuality_', range(1, 3), (grade) => band([2, 4, 5][grade - 1], 300, 60)),
});

const tierColours = ['#d9b45a', '#b9713f', '#e8934e', '#b9c9dc', '#ffc23a', '#e2483a'];
/**
 * Each pair is the number for treasureCard and the name of the icon on it. Position decides the
 * frame: dragonBox_4 is the pearl with number 6.
 */
const treasures = [[2, 'boxWood'], [3, 'boxSilver'], [5, 'boxGold'], [6, 'dragonPearl']] as const;

const grounds = (): Frames => ({
  ...each('tierbg_', range(1, 6), (tier) => tierGround(tierColours[tier - 1])),
  ...each(
    'dragonBox_',
    range(1, 4),
    (grade) => treasureCard(treasures[grade - 1][0], icons[treasures[grade - 1][1]]()),
  ),
});

/**
 * Both sets run over the same ids, so every skill has its grey twin.
 */
const skillsOfTheLord = (): Frames => ({
  ...each('skill_', numbersOf(lordSkills), (id) => icon(skillIcon(lordSkills[id]))),
  ...each('sskill_', numbersOf(lordSkills), (id) => icon(greyed(skillIcon(lordSkills[id])))),
});

/**
 * An entry in `attacks` yields two frames, attack_ and talent_, under the same number. The great
 * skills bring ids of their own.
 */
const skillsOfGenerals = (): Frames => ({
  ...each('attack_', numbersOf(attacks), (id) => icon(attackSign(id))),
  ...each('talent_', numbersOf(attacks), (id) => icon(talentSign(id))),
  ...each('great_', numbersOf(greatSkills), (id) => icon(skillIcon(greatSkills[id]))),
});

/**
 * bossSigns gives the three deeds first and the sign of what beats the boss last, so boss_125_4 is
 * the latter. Changing that order would change what a frame name shows.
 */
const skillsOfBosses = (): Frames =>
  Object.fromEntries(
    numbersOf(bossDeeds).flatMap((boss) =>
      bossSigns(boss).map((art, i) => [`boss_${boss}_${i + 1}`, icon(art)])
    ),
  );

/**
 * An element's number is its place among the keys of `elements`, so reordering that table would
 * give type_1_1 to another element.
 */
const fiveElements = (): Frames =>
  Object.fromEntries(
    Object.keys(elements).flatMap((element, i) =>
      range(1, 3).flatMap((grade) => [
        [`type_${i + 1}_${grade}`, icon(elementFrame(element, grade), 120)],
        [`typeSkill_${i + 1}_${grade}`, icon(elementSkill(element, grade))],
      ])
    ),
  );

const duelStates: Record<number, StatusName> = {
  3: 'frozen',
  4: 'stunned',
  6: 'armourBroken',
  7: 'attackUp',
  8: 'attackDown',
  9: 'hasted',
  10: 'slowed',
};

const [helps, guards, hinders] = ['#ffd24a', '#8fe6ff', '#c9a8ff'];
/**
 * These ids are numbered apart from duelStates: 4 is a raised attack here and 'stunned' there. 5
 * and 7 share one word and colour.
 */
const floatingWords: Record<string, [word: string, colour: string]> = {
  4: ['攻击提升', helps],
  5: ['护盾', guards],
  6: ['反伤', '#a6e07a'],
  7: ['护盾', guards],
  8: ['攻击降低', hinders],
  9: ['攻速提升', helps],
  10: ['攻速降低', hinders],
  11: ['破甲', hinders],
  12: ['反击', '#ff9a6a'],
  miss: ['闪避', '#ffffff'],
};

/**
 * The words are walked with Object.keys, not numbersOf, because 'miss' is among the ids and would
 * become NaN.
 */
const buffs = (): Frames => ({
  ...each('buff_', numbersOf(duelStates), (id) => icon(status(duelStates[id]), 40)),
  ...each(
    'piaozi_',
    Object.keys(floatingWords),
    (id) => centred(lettered(floatingWords[id][0], 0, 0, 27, floatingWords[id][1], ink).paint, 120, 44),
  ),
});

/**
 * A name may stand here several times; each row becomes an atlas recipe of its own. The functions
 * put off the drawing until a recipe is made. Fish are numbered from 4001, so prop_4080 is fish
 * 80.
 */
const atlases: [name: string, make: () => Frames][] = [
  ['prop', () => items(numbersOf(itemIcons).filter((type) => type < 1000))],
  ['prop', () => ({ ...items(numbersOf(itemIcons).filter((type) => type > 1000)), ...heaps() })],
  ['prop', () => each('prop_', range(4001, 4080), (type) => icon(fitted(fish(type - 4000))))],
  ['pzk', fieldPieces],
  ['pzk', cellsAndBadges],
  ['pzk', cards],
  ['pzk', () => ({ ...tokenPieces(), ...grounds() })],
  ['skill', skillsOfTheLord],
  ['skill', skillsOfGenerals],
  ['skill', skillsOfBosses],
  ['wjequip', () => mapValues(equipmentIcons(), (art) => icon(fitted(art)))],
  ['fiveSkill', fiveElements],
  ['pkBuff', buffs],
  // Loaded at the start, though no screen asks it for a frame.
  ['zbicon', () => ({ blank: centred('', 2) })],
];

/**
 * Drawn from the corner at (0, 0), not around the middle as icons are. The pale streak runs from x
 * 14 to x 486, leaving at each end the same 14 that `slice` names, so it stays out of the rounded
 * ends.
 */
const healthBar = (colour: string): Drawing => ({
  svg: lit(box(0, 0, 500, 30, 12), colour, 5) + patch(box(14, 5, 472, 5, 2), '#ffffff', 0.4).paint,
  width: 500,
  height: 30,
  slice: [12, 14, 12, 14],
});

/** The signs of a tape recorder: one arrowhead plays, two wind forward. */
const speedButton = (colour: string, arrowheads: number[]) =>
  icon(
    join(
      form(oval(0, 0, 44), colour),
      stroke(oval(0, 0, 37), 3, lightOf(colour)),
      ...arrowheads.map((x) => form(soft([[x - 15, -27], [x + 19, -6], [x - 15, 15]], 4), '#fff6df')),
    ),
    80,
  );

/**
 * Keys are paths below `image/`. The souls take theirs from the names in soulList, and in the `lv`
 * names the hue counts by position: red 1, green 2, blue 3.
 */
const pictures: Record<string, () => Drawing> = {
  'game/speed_close': () => speedButton('#5f9fd0', [3]),
  'game/speed_open': () => speedButton(palette.jade, [14, -9]),
  'game/camp_wei': () => icon(nationSign(1), 280),
  'game/camp_shu': () => icon(nationSign(2), 280),
  'game/camp_wu': () => icon(nationSign(3), 280),
  'yjrq/hp_hong': () => healthBar('#e2483a'),
  'yjrq/hp_huang': () => healthBar('#ffc62e'),
  'yjrq/hp_lv': () => healthBar('#72b85a'),
  'yjrq/hp_zi': () => healthBar('#a866cf'),
  ...Object.fromEntries(
    Object.entries(soulList).map(([name, look]) => [`mingwen/${name}`, () => icon(soul(look))]),
  ),
  ...Object.fromEntries(
    (['red', 'green', 'blue'] as const).flatMap((hue, i) =>
      range(1, 5).map((level) => [`mingwen/lv${i + 1}_${level}`, () => icon(soulLevel(hue, level), 40)])
    ),
  ),
};

/**
 * The strings become part of the recipes' paths, so `textrue` has to stay spelled as it is for as
 * long as anything asks for it that way.
 */
export const recipes: Recipe[] = [
  ...atlases.map(([name, make]) => atlas('preBundle', `textrue/${name}`, make)),
  ...Object.entries(pictures).map(([path, make]) => picture('resources', `image/${path}`, make)),
];
