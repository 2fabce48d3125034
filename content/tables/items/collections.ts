/*
 * Turns rows of other tables into `Description` tuples, from which the item and tooltip rows are
 * built. Names and qualities come from the source rows, and most sentences end in a saying looked
 * up by id. Each map shifts quality onto the tuples' common scale, so the differing offsets must
 * stay as they are.
 */
import { generalOfSkin, generalType } from '#rules/items';
import { unlocks } from '#rules/unlocks';
import { generalNpc } from '../generals/cast.ts';
import { generalSkin } from '../generals/skins.ts';
import { mount } from '../lord/mounts.ts';
import { lordSkins } from '../lord/skins.ts';
import { zgEquipList } from '../lord/weapons.ts';
import { wingCodex } from '../lord/wings.ts';
import { fishCodex } from '../events/pond.ts';
import { davids, type StarSoulBonus } from '../generals/starSouls.ts';
import { token } from '../generals/tokens.ts';
import { generalSayings, sayings } from './sayings.ts';
import type { Description } from './types.ts';

// Things that have a table of their own take name and quality from there. Each table counts quality its own way.

const nations = ['魏国', '蜀国', '吴国', '群雄'];
const jobs = ['战士', '射手', '策士'];

/**
 * Nation, job and id count from 1, so nation 2 with job 1 reads 蜀国战士. `generalSayings` goes by
 * position and must keep the order of the ids.
 */
export const generals = generalNpc.map(({ id, name, quality, nation, job }): Description => [
  generalType(id),
  name,
  quality,
  `${nations[nation - 1]}${jobs[job - 1]}。${generalSayings[id - 1]}`,
]);

/**
 * Each skin must lead to a general in the cast, because the result goes straight into a sentence.
 */
const wearerOf = (skinId: number) => generalNpc.find(({ id }) => id === generalOfSkin(skinId))?.name;

export const generalSkins = generalSkin.map(({ id, name, sopt }): Description => [
  id,
  name,
  sopt + 1,
  `${wearerOf(id)}的皮肤。${sayings[id]}`,
]);

export const skins = lordSkins.map(({ id, name, quality }): Description => [
  id,
  name,
  quality - 1,
  `主公皮肤。${sayings[id]}`,
]);

export const weapons = zgEquipList.map(({ id, name, quality }): Description => [
  id,
  name,
  quality - 1,
  `主公神兵。${sayings[id]}`,
]);

export const wings = wingCodex.map(({ id, name, quality }): Description => [
  id,
  name,
  quality + 1,
  `主公神翼，通关${unlocks.wings.gkNum}关开启。${sayings[id]}`,
]);

export const mounts = mount.map(({ id, name, quality }): Description => [
  id,
  name,
  quality + 1,
  `主公坐骑。${sayings[id]}`,
]);

export const tokens = token.map(({ id, name, star }): Description => [
  id,
  name,
  star,
  `${star}星令牌，武将佩戴后提升属性。${sayings[id]}`,
]);

const fishTales = [
  '鱼塘里的常客，给条蚯蚓就上钩',
  '挑嘴得很，得有点耐心',
  '难得一见，值得请全村来看',
  '只在传说里出现过，说出去没人信',
];

/**
 * Fish types start at 2: type 2 takes the first tale and quality 3, type 5 the last tale and
 * quality 6.
 */
export const fish = fishCodex.map(({ fishId, name, type, gatherPoint }): Description => [
  fishId,
  name,
  type + 1,
  `${name}，${fishTales[type - 2]}。在图鉴中激活可得${gatherPoint}点图鉴积分。`,
]);

/**
 * The order here is the order in which a star soul's sentence lists its bonuses.
 */
const bonusNames: [key: keyof StarSoulBonus, name: string][] = [
  ['atkpro', '攻击力'],
  ['critpro', '暴击率'],
  ['critdmgpro', '暴击伤害'],
  ['penetratepro', '破甲'],
  ['aspdpro', '攻速'],
  ['range', '范围'],
  ['increaseApro', '小兵增伤'],
  ['increaseBpro', '首领增伤'],
  ['immunitypro', '免控'],
  ['CDreductionpro', 'CD减免'],
];

export const starSouls = davids.map((soul): Description => {
  // Bonuses of zero are left out. Values are stored in hundredths: 250 reads 2.5%, but for `range`
  // plain 2.5.
  const bonuses = bonusNames
    .filter(([key]) => soul[key] > 0)
    .map(([key, name]) => `${name}+${soul[key] / 100}${key === 'range' ? '' : '%'}`);
  return [
    soul.id,
    soul.name,
    soul.lv + 1,
    `${soul.lv}级${soul.colourname}色星魂，镶嵌后武将${bonuses.join('，')}。`,
  ];
});
