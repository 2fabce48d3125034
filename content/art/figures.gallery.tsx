/** Contact sheets of all figures, as the engine shows them. */
import { assets, type Node, Puppet } from '#engine';
import { rolePath } from '#rules/roles';
import { contactSheets, type Gallery, pictureSheets, type Specimen, still } from '#testing';
import { monstArr } from '../tables/enemies/index.ts';
import { heroDocument } from '../tables/generals/index.ts';
import { documents, keyedTables } from '../tables/index.ts';

/**
 * Turns table rows into specimens, each a name with a function that builds the node only when it
 * is called. The helpers differ in which rows they take and how they pose them: generals,
 * costumes, enemy looks, the lord on foot or mounted, and wings. The exported gallery cuts these
 * lists into sheets with a cell size for each, and adds plain pictures chosen by a path pattern.
 */
const LORD = 'textrue/heropkSkin/zhugong';
const RIDER_SLOTS = ['st', 'pf', 's1', 's2', 'tui1', 'tui2', 'tou'];

/** With its feet `depth` below the middle of the cell. */
const standing = (name: string, depth: number, scale: number, figure: () => Node): Specimen => ({
  name,
  draw: () => <node y={-depth} scale={scale}>{figure()}</node>,
});

/**
 * Attachments can be set only once the lord's puppet data is there, so this waits for the load;
 * the node itself is returned at once.
 */
function wearing(node: Node, slots: string[], skin: string): Node {
  const puppet = node.require(Puppet);
  assets.load('puppet', 'resources', LORD, () => {
    for (const slot of slots) puppet.setAttachment(slot, skin);
  });
  return node;
}

const generals = (clip: string, moment: number) =>
  heroDocument.generalNpc.map(({ id, name }) =>
    standing(name, 70, 0.75, () => still(rolePath(id), clip, moment))
  );

/**
 * A costume's base is its general's id plus 100, so base 109 is drawn on the figure of role 9.
 */
const costumes = heroDocument.generalSkin.map(({ base, name, skinName }) =>
  standing(name, 80, 0.9, () => still(rolePath(base - 100), 'idle', 0, skinName))
);

/** Each look under the name of the first enemy that wears it. */
const looks = (depth: number, wanted: (look: number) => boolean) =>
  monstArr
    .filter((row) => wanted(row.skin) && monstArr.find(({ skin }) => skin === row.skin) === row)
    .map(({ name, skin }) => standing(name, depth, 1, () => still(rolePath(skin), 'run', 0.1)));

/**
 * Both ends count. Looks from 2000 up go to one of two sheets by this test; lower ones appear on
 * neither.
 */
const isGreat = (look: number) => look >= 2039 && look <= 2049;

const { skinList } = documents.lord;

/**
 * Weapons start at t2: the first skin holds t2, the second t3.
 */
const lords = skinList.map(({ name, skin }, i) =>
  standing(name, 90, 1, () => wearing(still(LORD, 'idle', 0, skin), ['wuqi'], `t${i + 2}`))
);

/**
 * The mount is the figure's skin and the rider is put into its slots. Riders repeat when there are
 * more mounts than lord skins.
 */
const riders = keyedTables.mount.map(({ name, skinID }, i) =>
  standing(
    name,
    90,
    0.8,
    () => wearing(still(LORD, 'idle', 0, skinID), RIDER_SLOTS, skinList[i % skinList.length].skin),
  )
);

const wings = documents.wing.wingCodex.map(({ name, skin }) =>
  standing(name, 30, 0.5, () => still('textrue/heropkSkin/wings', 'idle', 0, skin))
);

export const gallery: Gallery = {
  ...contactSheets('figures-generals', 105, 156, generals('idle', 0)),
  ...contactSheets('figures-blows', 105, 156, generals('attack', 0.55)),
  ...contactSheets('figures-costumes', 185, 180, costumes),
  ...contactSheets('figures-chickens', 148, 180, looks(75, (look) => look >= 2000 && !isGreat(look))),
  ...contactSheets('figures-bosses', 246, 300, looks(120, isGreat)),
  ...contactSheets('figures-lord', 185, 210, [...lords, ...riders]),
  ...contactSheets('figures-wings', 246, 220, wings),
  ...pictureSheets(
    'figures-faces',
    82,
    82,
    /hicon\/(head|player)|prop\/(bprop|god_min)|wjequip\/(godEquip|mount)|yjrq\/(sj)?boss_/,
  ),
};
