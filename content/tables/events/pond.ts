/** The manor's fish pond. */
import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface FishRow {
  id: number;
  /** Its class, 1 to 4. */
  type: number;
  /** Its item type. */
  fishId: number;
  name: string;
  gatherPoint: number;
}

const fishByClass = [
  `塘鳢鱼 鲫鱼 草鱼 鲢鱼 鳙鱼 泥鳅 麦穗鱼 白条鱼 鳑鲏 黄颡鱼 鲮鱼 鳊鱼 棒花鱼 马口鱼 罗非鱼
    虾虎鱼 青鳉 船丁鱼 银鱼 黄鳝 鲶鱼 鲤鱼 青鱼 赤眼鳟 花鳅 宽鳍鱲`,
  `鲈鱼 鳜鱼 乌鳢 翘嘴鲌 武昌鱼 鳡鱼 虹鳟 香鱼 刀鱼 河鳗 狗鱼 斗鱼 胭脂鱼 雅鱼 铜鱼
    江团 光唇鱼 石斑鱼 太阳鱼 红尾鲴 细鳞鲑 岩原鲤`,
  `鲥鱼 河豚 松江鲈 金线鲃 哲罗鲑 大马哈鱼 银龙鱼 红白锦鲤 丹顶锦鲤 狮头金鱼 蝶尾金鱼 七彩神仙
    罗汉鱼 孔雀鱼 月光鱼 珍珠鳞 鸭嘴鲟 巨骨舌鱼`,
  '金龙鱼 血红龙 黄金锦鲤 龙门鲤 文鳐鱼 横公鱼 赤鲑 何罗鱼 冉遗鱼 蠃鱼 阴阳鱼 鳌鱼 鸡冠鱼王 北冥幼鲲',
];

export const fishCodex = fishByClass
  .flatMap((names, index) => names.split(/\s+/).map((name) => ({ name, type: index + 1 })))
  .map(({ name, type }, index): FishRow => ({
    id: index + 1,
    type,
    fishId: 4001 + index,
    name,
    gatherPoint: [5, 10, 20, 50][type - 1],
  }));

/** The riddle in a drifting bottle. */
export interface BottleRow extends Record<`rewards${'A' | 'B' | 'C' | 'D'}`, AwardPair[]> {
  id: number;
  type: number;
  topic: string;
  answer: string;
  mistake: string;
}

export const angling = {
  fishCodex,
  currentBottle: noRows<BottleRow>(),
  codexRewards: noRows<{ id: number; integral: number; achieve: AwardPair[] }>(),
};
