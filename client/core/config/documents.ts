/** Where the members of the game documents go. The types of `vv.gameMgr` and `G.gc` follow from these tables. */
import type { Documents } from '#content/tables/index';
import { type DocumentName, type FundKind, getMapData, keyBy, type Keyed, type RowList } from '#rules/tables';

/**
 * Each entry takes one document and returns the members to be filed. Names are optional, so a
 * document can stand in one table, in both or in neither.
 */
type Filing = { [Name in DocumentName]?: (document: Documents[Name]) => object };

/**
 * Turns a union into an intersection. Each part becomes the parameter of a function, and a single
 * function type that fits them all must accept `A & B` where the union was `A | B`.
 */
type Intersection<Union> = (Union extends unknown ? (one: Union) => void : never) extends
  (all: infer All) => void ? All
  : never;

/**
 * The members that all entries of a table return, as one type. The parameter is `never` so that
 * entries for different documents all fit the constraint.
 */
type Filed<Table extends Record<string, (document: never) => object>> = Intersection<
  ReturnType<Table[keyof Table]>
>;

const rowsById = <Row extends { id: number }>(list: RowList<Row>) => getMapData(list.ListConfigModel);

/** The rows go in threes, one three a day. `proId` is the day followed by the row's place in it. */
function byDay<Row extends { id: number }>(rows: Row[]): Keyed<Keyed<Row & { proId: string }>> {
  const days: Keyed<Keyed<Row & { proId: string }>> = {};
  rows.forEach((row, index) => {
    const day = Math.floor(index / 3) + 1;
    // The fifth row has index 4, so it goes to day 2 with `proId` "22". The spread makes a copy,
    // which keeps `proId` out of the document's own row.
    (days[day] ??= {})[row.id] = { ...row, proId: `${day}${index % 3 + 1}` };
  });
  return days;
}

/**
 * `satisfies` checks the entries but keeps their exact return types, from which `ManagerLists` is
 * derived. An annotation with `Filing` would reduce them all to `object`.
 */
const toManager = {
  string: (stringList) => ({ stringList }),
  hero: (hero) => ({
    generalList: hero.generalNpc,
    generalSxList: hero.sxList,
    generalSkin: hero.generalSkin,
    skin: getMapData(hero.generalSkin),
    SkinSuit: getMapData(hero.SkinSuit),
  }),
  monster: ({ monstArr }) => ({ monstArr }),
  skill: ({ talents, skills, buffList }) => ({ talentList: talents, skillList: skills, buffList }),
  tabel: (tabel) => ({
    signList: tabel.signList,
    xyzpList: tabel.xyzpList,
    xyzpGeneral: tabel.xyzpGeneral,
    jpList: tabel.jbanList,
    shopList: tabel.shopArr,
    zmList: tabel.zhaoMArr,
    dropList: tabel.dropArr,
    chuzLvLimit: tabel.czLevelArr,
    splbList: tabel.splbArr,
    hsList: tabel.heisArr,
    heishiSkin: tabel.heishiSkin,
    dailytv: tabel.dailytv,
    campBattle: tabel.campBattle,
    videoReward: tabel.videoReward,
    inviteGamer: tabel.inviteGamer,
    purposeWeek: tabel.purposeWeek,
  }),
  // The whole document is filed as `zgList`, and it has a member of that name too, so the rows are
  // read as `vv.gameMgr.zgList.zgList`.
  lord: (lord) => ({
    zgList: lord,
    zSkillList: lord.zgSkill,
    zSkinList: lord.skinList,
    zgEquipList: lord.zgEquipList,
    skinList: getMapData(lord.skinList),
    mylord: lord.mylord,
  }),
  shopping: (lists) => lists,
  // Two lists get new names, and the rest pass under their own. A list added to this document
  // therefore becomes a member of the manager without a change here.
  equip: ({ wjequipArr, equipUpLv, ...weapons }) => ({
    wjequip: wjequipArr,
    wjequipUplv: equipUpLv,
    ...weapons,
  }),
  equipLeve: (lists) => lists,
  pkaward: (lists) => lists,
  skinlv: (lists) => lists,
  grading: (grading) => ({ grading }),
  uiActivity: (uiActivity) => ({ uiActivity }),
  BOSSreward: (BOSSreward) => ({ BOSSreward }),
  relic: (relic) => ({ relic }),
  save: (list) => ({ save: rowsById(list) }),
  Task: (list) => ({ Task: rowsById(list) }),
  accumulate: (list) => ({ accumulate: rowsById(list) }),
  period: (list) => ({ period: rowsById(list) }),
  novice: (list) => ({ novice: byDay(list.ListConfigModel) }),
} satisfies Filing;

const toConfig = {
  string: ({ wjSkillStr, rules }) => ({ wjSkillStr: getMapData(wjSkillStr), rules: getMapData(rules) }),
  // The map holds the same row objects as the manager's `generalList`, so a write to a row through
  // one is seen through the other.
  hero: (hero) => ({
    hero: getMapData(hero.generalNpc),
    levelLimit: getMapData(hero.levelLimit),
    sxList: getMapData(hero.sxList),
  }),
  monster: ({ monstArr }) => ({ monster: getMapData(monstArr) }),
  tabel: (tabel) => ({
    chValue: getMapData(tabel.chValue),
    yjBattle: keyBy(tabel.yjBattle, 'grade'),
    starReward: getMapData(tabel.starReward),
    kingBattle: getMapData(tabel.kingBattle),
    unchartedBattle: keyBy(tabel.unchartedBattle, 'grade'),
  }),
  lord: ({ skinList }) => ({ skinList: getMapData(skinList) }),
  equip: ({ heroEquip }) => ({ heroEquip: getMapData(heroEquip) }),
  wing: ({ wingLev, wingCodex }) => ({ wingLev: getMapData(wingLev), wingCodex: getMapData(wingCodex) }),
  // The fish are filed twice, because some readers look them up by the row's id and others by
  // `fishId`.
  angling: (angling) => ({
    fishCodex: getMapData(angling.fishCodex),
    fishCodex_A: keyBy(angling.fishCodex, 'fishId'),
    currentBottle: getMapData(angling.currentBottle),
    codexRewards: getMapData(angling.codexRewards),
  }),
} satisfies Filing;

/**
 * Widened to `Filing`, so that any document name can be used as an index, including one without an
 * entry.
 */
export const managerFiling: Filing = toManager;
export const configFiling: Filing = toConfig;

/** The documents of a series, by their number from 1 and then by the id of a row. */
type Series<Name extends 'Treasure' | 'fundA'> = Record<
  number,
  Keyed<Documents[Name]['ListConfigModel'][number]>
>;

/**
 * The series have no entry above, so their types are added by hand. They take a number first and
 * then a row's id, as in `fund[10][3]`.
 */
export type ManagerLists =
  & Filed<typeof toManager>
  & { Treasure: Series<'Treasure'> }
  & Record<FundKind, Series<'fundA'>>;

export type ConfigMaps = Filed<typeof toConfig>;
