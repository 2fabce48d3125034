/*
 * Expands a compact list of costumes into full skin rows, and describes the one suit that four of
 * them form. Each costume gives only an id, a name, a quality and a source; bonuses, power, puppet
 * skin and badge are derived from these and from the wearer's job in `generalNpc`. The same list
 * answers which skins a source hands out, so shown texts and actual gifts can't drift apart.
 */
import { generalNpc } from './cast.ts';
import type { GeneralSkinRow, Job, SkinSuitRow } from './types.ts';

const sources = {
  market: '黑市兑换',
  firstCharge: '首充福利获得',
  sprees: '超值礼包获得',
  vip: 'VIP福利获得',
  limitedPacks: '限时福利获得',
  events: '限时活动获得',
};
type Source = keyof typeof sources;

/**
 * An id is 1000 times the sum of 100 and the general's id, plus a variant: 109004 belongs to
 * general 9. Both the wearer and the puppet's skin are read from it.
 */
const costumes: [id: number, name: string, quality: number, source: Source][] = [
  [103002, '荷塘仙子', 3, 'market'],
  [104002, '洛水凌波', 3, 'market'],
  [107002, '超能战神', 3, 'market'],
  [107003, '舞狮大将', 4, 'firstCharge'],
  [109002, '夜读春秋', 3, 'market'],
  [109004, '青龙', 5, 'limitedPacks'],
  [110002, '长坂奶爸', 4, 'firstCharge'],
  [110003, '常山飞雪', 5, 'vip'],
  [111002, '闭月', 4, 'firstCharge'],
  [113002, '曲误周郎', 3, 'market'],
  [120002, '虎痴掌勺', 3, 'market'],
  [120004, '白虎', 5, 'limitedPacks'],
  [123002, '望梅止渴', 4, 'firstCharge'],
  [123003, '割须弃袍', 4, 'sprees'],
  [126002, '木牛流马', 4, 'firstCharge'],
  [127002, '老当益壮', 3, 'market'],
  [127004, '玄武', 5, 'limitedPacks'],
  [133002, '神亭酣战', 4, 'firstCharge'],
  [136002, '火锅女王', 4, 'limitedPacks'],
  [136004, '朱雀', 5, 'limitedPacks'],
  [144002, '江东小霸王', 4, 'limitedPacks'],
  [152002, '四世三公', 4, 'limitedPacks'],
  [153002, '弓腰新娘', 5, 'vip'],
  [154002, '千里追风', 5, 'vip'],
  [155002, '江东猛虎', 5, 'vip'],
  [156002, '盆中钓鲈', 5, 'vip'],
  [157002, '星夜观天', 4, 'sprees'],
  [158002, '乐不思蜀', 4, 'events'],
  [159002, '谁敢杀我', 4, 'events'],
  [163002, '陷阵之志', 5, 'vip'],
];

/** A feature that is named as a source takes its skins from here, so that the name stays true. */
export const skinsFrom = (source: Source): number[] =>
  costumes.filter((costume) => costume[3] === source).map(([id]) => id);

/**
 * `illustrate` and `illustrateColor` follow the order of `base`, so reorder all three together.
 */
const beasts: SkinSuitRow = {
  id: 1,
  name: '神兽套装',
  type: 1,
  base: [109004, 120004, 136004, 127004],
  critA: 10,
  penetrateA: 10,
  illustrate: ['青龙', '白虎', '朱雀', '玄武'],
  illustrateColor: ['<color=#00ffa8>', '<color=#b72bff>', '<color=#ff3c00>', '<color=#deff00>'],
};
/**
 * Keyed by skin id, as the badge numbers don't follow the order of the suit.
 */
const BADGES: Record<number, number> = { 109004: 2, 120004: 1, 136004: 4, 127004: 3 };

type Bonus = 'critdmg' | 'aspd' | 'penetrate' | 'crit';

/** Beside attack, a costume gives what its wearer's job likes best. 超能战神 and the beasts have their own. */
const jobBonus: Record<Job, Bonus> = { 1: 'crit', 2: 'aspd', 3: 'penetrate' };
/**
 * Looked up before `jobBonus`, so an entry here replaces the job's bonus and doesn't add to it.
 */
const ownBonus: Record<number, Bonus | undefined> = {
  107002: 'critdmg',
  109004: 'critdmg',
  120004: 'penetrate',
  136004: 'crit',
  127004: 'aspd',
};

/** About the power of the levels that would make the wearer strike as much harder, from stage 1000 on. */
const POWER_A_GRADE = 6000;

/**
 * 109004 has quality 5, hence grade 3: 15 attack, 15 `critdmg`, power 18000, badge 2 and suit 1.
 * The computed key must come after the zeros, or they would overwrite the bonus. Quality 2 would
 * give no bonus at all.
 */
export const generalSkin: GeneralSkinRow[] = costumes.map(([id, name, sopt, source]) => {
  const base = Math.floor(id / 1000);
  const grade = sopt - 2;
  const isBeast = beasts.base.includes(id);
  return {
    id,
    name,
    base,
    sopt,
    atk: 5 * grade,
    aspd: 0,
    critdmg: 0,
    crit: 0,
    penetrate: 0,
    [ownBonus[id] ?? jobBonus[generalNpc[base - 101].job]]: 5 * grade,
    icon: '',
    source: sources[source],
    fight: POWER_A_GRADE * grade,
    skin: id,
    skinName: id % 10 === 2 ? 't2' : 't3',
    max: BADGES[id] ?? 0,
    type: isBeast ? beasts.id : 0,
  };
});

export const SkinSuit = [beasts];
