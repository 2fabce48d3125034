/** The twelve skins of the lord. Data only: what exists is listed in the files that its types come from. */
import type { BeardName } from './beards.ts';
import type { CapeName } from './capes.ts';
import type { CapName } from './caps.ts';
import type { HairName, MoodName } from './face.ts';
import type { CarriedName, SleeveName } from './limbs.ts';
import type { SuitName } from './suits.ts';

export interface LordSkin {
  /**
   * It runs from 501 to 509 and then from 601 to 603, so it cannot be worked out from the place in
   * the list.
   */
  id: number;
  /** The name of the skin in the puppet. */
  body: string;
  /**
   * The moods differ from skin to skin here; no two entries share one.
   */
  mood: MoodName;
  /**
   * The colour is kept apart from the style, so that ten skins can share `swept` and still differ.
   */
  hair: [style: HairName, colour: string];
  /**
   * Required, unlike the beard: a skin without a hat still has to name an entry, as `body3` does
   * with `bare`.
   */
  cap: CapName;
  /**
   * Left out by most skins; only `body6` and `body11` set it.
   */
  beard?: BeardName;
  /**
   * The style is a key of `suits`, and it decides what the two colours mean. `warrior` paints the
   * tunic in the main one, while `slimPlate` and `frostPlate` keep that for the armour and give
   * the cloth the second.
   */
  suit: [style: SuitName, main: string, second: string];
  sleeve: SleeveName;
  /** Boots, and the trousers that show in the saddle. `cloud` carries him instead. */
  legs: [boots: string, trousers: string] | 'cloud';
  /**
   * A single colour, set only by `body5`, `body11` and `body12`.
   */
  gloves?: string;
  cape: CapeName;
  /**
   * Set only by `body4` and `body12`.
   */
  carries?: CarriedName;
}

/**
 * A very dark brown instead of pure black, shared by the hair of four skins.
 */
const black = '#4a3036';

/**
 * The order matters: `lordPuppet` seats the first entry on every mount and measures the crown from
 * it, so another skin at the top changes the rider everywhere. `body` has to be unique, because
 * the figures are stored under it and a second one of the same name would replace the first
 * without an error.
 */
export const skins: LordSkin[] = [
  // 土豪主公
  {
    id: 501,
    body: 'body2',
    mood: 'rich',
    hair: ['swept', black],
    cap: 'fur',
    suit: ['rich', '#f2b53a', '#8a5a3c'],
    sleeve: 'fur',
    legs: ['#7a4a33', '#c98a3a'],
    cape: 'fur',
  },
  // 乌木道童
  {
    id: 502,
    body: 'body3',
    mood: 'cheeky',
    hair: ['topknot', black],
    cap: 'bare',
    suit: ['patched', '#b5b9bf', '#fffaf0'],
    sleeve: 'wide',
    legs: ['#6b5a55', '#fffaf0'],
    cape: 'bundle',
  },
  // 热血勇士
  {
    id: 503,
    body: 'body4',
    mood: 'eager',
    hair: ['swept', '#7a4a33'],
    cap: 'brush',
    suit: ['warrior', '#d8412f', '#8a4b2d'],
    sleeve: 'bare',
    legs: ['#a8653c', '#ffd9ae'],
    cape: 'red',
    carries: 'shield',
  },
  // 白虎猎手
  {
    id: 504,
    body: 'body5',
    mood: 'brave',
    hair: ['swept', '#7a4a33'],
    cap: 'tiger',
    suit: ['hunter', '#e8823a', '#8f8aa6'],
    sleeve: 'tight',
    legs: ['#8a4b2d', '#fbf3e6'],
    gloves: '#8a4b2d',
    cape: 'quiver',
  },
  // 雷霆主公
  {
    id: 505,
    body: 'body6',
    mood: 'stormy',
    hair: ['swept', '#c98a2e'],
    cap: 'thunder',
    beard: 'stormy',
    suit: ['storm', '#3d74b8', '#ffcf4a'],
    sleeve: 'tight',
    legs: ['#2f4a86', '#ffcf4a'],
    cape: 'storm',
  },
  // 圣光守护
  {
    id: 506,
    body: 'body7',
    mood: 'kind',
    hair: ['swept', black],
    cap: 'sun',
    suit: ['sunPlate', '#fbf6ea', '#ffcf4a'],
    sleeve: 'plate',
    legs: ['#f2e3c0', '#fbf6ea'],
    cape: 'holy',
  },
  // 黄金骑士
  {
    id: 507,
    body: 'body8',
    mood: 'noble',
    hair: ['swept', black],
    cap: 'knight',
    suit: ['slimPlate', '#ffcf4a', '#8a4f9e'],
    sleeve: 'plate',
    legs: ['#f2b13c', '#8a4f9e'],
    cape: 'purple',
  },
  // 冰霜法师
  {
    id: 508,
    body: 'body9',
    mood: 'chilly',
    hair: ['swept', '#6f9fd0'],
    cap: 'frostHat',
    suit: ['frostRobe', '#5b9be0', '#e9f7ff'],
    sleeve: 'wide',
    legs: ['#3d74b8', '#5b9be0'],
    cape: 'snow',
  },
  // 云端天神
  {
    id: 509,
    body: 'body10',
    mood: 'divine',
    hair: ['flowing', '#6a5580'],
    cap: 'heaven',
    suit: ['heavenly', '#fffaf2', '#a877dc'],
    sleeve: 'wide',
    legs: 'cloud',
    cape: 'ribbons',
  },
  // 极寒君王
  {
    id: 601,
    body: 'body11',
    mood: 'frosty',
    hair: ['swept', '#4f9fb0'],
    cap: 'iceCrown',
    beard: 'icy',
    suit: ['frostPlate', '#3f9fa8', '#2c4a5a'],
    sleeve: 'plate',
    legs: ['#2c4a5a', '#3f9fa8'],
    gloves: '#8fe6ec',
    cape: 'frozen',
  },
  // 烈焰魔君
  {
    id: 602,
    body: 'body12',
    mood: 'fiendish',
    hair: ['swept', '#4a2a30'],
    cap: 'demon',
    suit: ['infernal', '#4b3640', '#e2432f'],
    sleeve: 'plate',
    legs: ['#4b3640', '#8e2433'],
    gloves: '#8e2433',
    cape: 'fire',
    carries: 'horn',
  },
  // 苍穹之光
  {
    id: 603,
    body: 'body13',
    mood: 'serene',
    hair: ['swept', '#5a4654'],
    cap: 'sage',
    suit: ['swordMaster', '#fffdf6', '#f2b52e'],
    sleeve: 'wide',
    legs: ['#e9dcc0', '#fffdf6'],
    cape: 'swords',
  },
];
