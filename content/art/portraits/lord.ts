/** The lord's skins, weapons, mounts and wings for cells and cards. */
import { atlas, centred, type Drawing, type Recipe } from '#content/recipes';
import { type Art, atRest, drawn, finer, group, place } from '../board/index.ts';
import { fittedInto } from '../board/measure.ts';
import { lordFigure } from '../lord/figure.ts';
import { mountParts, mountPortrait, mounts } from '../lord/mounts/index.ts';
import { type LordSkin, skins } from '../lord/skins.ts';
import { type DivineWeapon, divineWeapons } from '../lord/weapons.ts';
import { wings, wingsFigure } from '../lord/wings/index.ts';
import { inCell, whole } from './framing.ts';

/**
 * Turns the lord's skins, weapons, wings and mounts into drawings, keyed by the names under which
 * each atlas offers them. Skins go through face for cells or through whole for cards, while the
 * other belongings are shrunk by icon to fit a square. The drawing functions only return art;
 * items and belongings decide the names.
 */
function face(skin: LordSkin): Drawing {
  const parts = lordFigure(skin, 'front').parts.filter(({ name }) => name !== 'weapon');
  // At half size and 85 down, anything lower than 70 above the figure's origin falls below the
  // cell's edge at 50 and is clipped.
  return inCell(group(drawn(finer(atRest({ parts }), 0.9)), 0, 85, 0.5));
}

const icon = (art: Art, side = 100): Drawing => centred(drawn(fittedInto(art, side - 6)), side);

/** Across the square, where there is most room. */
const slanting = ({ draw }: DivineWeapon) => place(draw(), 0, 0, 40);

/**
 * Weapons, wings and mounts share the prefix god_min_, so their ids must differ across the three
 * lists; for equal keys the last entry wins.
 */
function items(): Record<string, Drawing> {
  // A bare icon asks for wings and mounts as it does for weapons.
  const underBothNames = (id: number, drawing: Drawing) => [
    [`prop_${id}`, drawing],
    [`god_min_${id}`, drawing],
  ];
  return Object.fromEntries([
    // The item of skin 501 is 51, that of 601 is 61.
    ...skins.map((skin) => [`bprop_${Math.floor(skin.id / 100)}${skin.id % 10}`, face(skin)]),
    ...divineWeapons.map((weapon) => [`god_min_${weapon.id}`, icon(slanting(weapon))]),
    ...wings.flatMap((pair) => underBothNames(pair.id, icon(atRest(wingsFigure(pair))))),
    ...mounts.flatMap((mount) => underBothNames(mount.id, icon(mountPortrait(mount)))),
  ]);
}

/**
 * Weapon keys count from 0 but weapon numbers from 1, so number 1 becomes godEquip_0.
 */
const belongings = () => Object.fromEntries([
  ...divineWeapons.map((weapon) => [`godEquip_${weapon.number - 1}`, icon(slanting(weapon), 160)]),
  ...mounts.map((mount) => [`mount_${mount.id}`, icon(atRest({ parts: mountParts(mount) }), 160)]),
]);

/**
 * The first skin in the list serves as the player's face, so its position matters.
 */
export const recipes: Recipe[] = [
  atlas('preBundle', 'textrue/hicon', () => ({ player: face(skins[0]) })),
  atlas(
    'preBundle',
    'textrue/head',
    () =>
      Object.fromEntries(
        skins.map((skin) => [`skin_${skin.id}`, whole(atRest(lordFigure(skin, 'front')), 200, 260)]),
      ),
  ),
  atlas('preBundle', 'textrue/prop', items),
  atlas('preBundle', 'textrue/wjequip', belongings),
];
