/** What tells the six pages of the limited packs apart. */
import type { LimitedPackRow } from '#content/tables/shop/limitedPacks';
import { setLordSpain, setWjSkin } from '#core/display/figures';
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { type Node, Puppet } from '#engine';
import { Keeper, nameOfItem, type ShowcaseProps } from '#kit';
import { generalOfSkin, generalOfType, isGeneralSkin } from '#rules/items';
import { type PackType, packTypes } from '#rules/limitedPacks';
import { type UnlockKey, unlocks } from '#rules/unlocks';

/** How an entry is shown. */
export interface Exhibit {
  name: string;
  /** One line below the picture. */
  words: string;
  /** Fills the showcase's figure, or adds to the showcase. */
  stage(figure: Node, showcase: Node): void;
  /** The general whose skills can be watched. */
  general?: number;
}

export interface Family {
  type: PackType;
  tab: string;
  caption: string;
  colour: ShowcaseProps['colour'];
  scene: string;
  /** "{1}" takes the packs of the entry that are bought. */
  tip?: string;
  /** The entries, each as the list of its packs. */
  entries(): LimitedPackRow[][];
  /** `prize` is the last thing in the entry's last pack. */
  exhibit(entry: number, prize: number, offered: LimitedPackRow | undefined): Exhibit;
}

type Table = Record<number, LimitedPackRow>;
const ofTables = (...tables: Table[]) => tables.map((table) => Object.values(table));
const ofPeriod = (...firstIds: number[]) =>
  firstIds.map((id) => [id, id + 1, id + 2].map((pack) => vv.gameMgr.period[pack]));

/** While the feature that uses a thing is locked, the line below its picture says which stage opens it. */
const wordsFor = (thing: string, feature: UnlockKey, words: string) =>
  X.isUnlockModel(feature) ? words : `通关${unlocks[feature].gkNum}关开启${thing}`;

/** Shows the general whom an entry's last pack holds. He wears his skin once the pack with it is on offer. */
const generalWith = (...sayings: string[]): Family['exhibit'] => (entry, prize, offered) => {
  const general = generalOfType(prize);
  const skin = offered?.kim.find(([type]) => isGeneralSkin(type))?.[0];
  return {
    name: nameOfItem(prize),
    words: sayings[entry],
    general,
    stage: (figure) => skin ? setWjSkin(figure, skin) : Tool.setWjSpain(figure, prize),
  };
};

const beasts = ['qinglong', 'baihu', 'zhuque', 'xuanwu'];

/** A beast's emblem, which hovers beside whoever wears its skin. */
function Beast({ entry }: { entry: number }): Node {
  const beast = <puppet x={-212} y={120} />;
  beast.require(Puppet).load(
    `skeleton_data/${beasts[entry]}`,
    (puppet) => puppet.setAnimation(0, 'animation', true),
  );
  return beast;
}

/** All families, in the order of their tabs. */
export const families: Family[] = [
  {
    type: packTypes.myths,
    tab: 'btn_outPrint',
    caption: '神话武将',
    colour: 'plum',
    scene: 'heaven',
    tip: '购买完成即可领取神话皮肤（{1}/3）',
    entries: () => ofPeriod(131, 141, 151),
    exhibit: generalWith('玉玺？没见过，别乱说。', '嫁妆是一百张弓。', '箭先到，人随后，包邮。'),
  },
  {
    type: packTypes.beasts,
    tab: 'btn_giftBeast',
    caption: '神兽皮肤',
    colour: 'plum',
    scene: 'heaven',
    entries: () => Object.values(G.gc.ssskin).map((pack) => [pack]),
    exhibit: (entry, skin) => ({
      name: vv.gameMgr.skin[skin].name,
      words: `${G.gc.hero[generalOfSkin(skin)].name}皮肤  ${
        Tool.getAttrStr(vv.gameMgr.skin[skin], '{1}+{2}%').slice(0, 2).join('  ')
      }`,
      stage(figure, showcase) {
        setWjSkin(figure, skin, 'idle');
        showcase.addChild(<Beast entry={entry} />);
      },
    }),
  },
  {
    type: packTypes.weapons,
    tab: 'btn_shenbingWelfare',
    caption: '神兵福利',
    colour: 'red',
    scene: 'armoury',
    entries: () => ofTables(G.gc.tslb, G.gc.bslz, G.gc.elqs),
    exhibit: (entry, weapon) => ({
      name: G.gc.heroEquip[weapon].name,
      words: wordsFor(
        '神兵',
        'weapons',
        ['天神落下的，说是不要了。', '夏天还能冰镇西瓜。', '一刀下去，鸡正好七分熟。'][entry],
      ),
      stage: (figure) => setLordSpain(figure, undefined, weapon),
    }),
  },
  {
    type: packTypes.mounts,
    tab: 'btn_mountWelfare',
    caption: '坐骑福利',
    colour: 'jade',
    scene: 'pasture',
    tip: '购买完成即可获得神话坐骑（{1}/3）',
    entries: () => ofTables(G.gc.jzmb, G.gc.wdlb, G.gc.lylb),
    exhibit: (entry, mount) => ({
      name: G.gc.mount[mount].name,
      words: wordsFor(
        '坐骑',
        'studfarm',
        ['掉的毛都能当钱花。', '名字叫无敌，别的不保证。', '自带座椅加热。'][entry],
      ),
      stage: (figure) => setLordSpain(figure, undefined, undefined, mount),
    }),
  },
  {
    type: packTypes.resources,
    tab: 'btn_luxuryResource',
    caption: '豪华资源',
    colour: 'amber',
    scene: 'granary',
    entries: () => ofTables(G.gc.hhspecies, G.gc.hhjihun, G.gc.hhequip),
    exhibit: (entry) => ({
      name: ['金币', '鸡魂币', '强化石'][entry],
      words: ['铁公鸡拔毛，十九天一回。', '都是同行，便宜卖了。', '太沉了，谁买谁自己搬。'][entry],
      stage: (_figure, showcase) =>
        showcase.addChild(<Keeper frame={`limitedPacks/hoard${entry + 1}`} y={-160} />),
    }),
  },
  {
    type: packTypes.legends,
    tab: 'btn_limitedGeneral',
    caption: '传说武将',
    colour: 'red',
    scene: 'camp',
    tip: '购买完成即可领取传说皮肤（{1}/3）',
    entries: () => ofPeriod(1, 11, 21),
    exhibit: generalWith('微辣，是她最后的让步。', '打起来连自己都怕。', '简历很长，主要写祖上。'),
  },
];
