/**
 * Sixteen mounts, with and without a rider. Data first; the horse and its gear are drawn in
 * `horse.ts`, everything with paws, wheels or clouds in `beasts.ts`.
 */
import { type Art, finer, join, palette, type Part, place, type Point } from '../../board/index.ts';
import { flame, gleam } from '../bits.ts';
import { type Beast, type BeastName, beasts } from './beasts.ts';
import { type Detail, details } from './details.ts';
import { type Coat, horseBody, horseHead, horseLeg, horseTail, type MountEyeName, saddle } from './horse.ts';

const { gold, red } = palette;

/** Where the rider's own 0, 0 lies. */
export const saddlePoint: Point = [-34, -106];

interface Horse {
  coat: Coat;
  eyes: MountEyeName;
  wears: (keyof typeof details)[];
}
type Look = (Horse | { beast: BeastName }) & { saddle: [cloth: string, trim: string] };

export interface Mount {
  id: number;
  skin: string;
  look: Look;
}

const horse = (coat: string, mane: string, hoof: string, more: Partial<Coat> = {}): Coat => ({
  coat,
  mane,
  hoof,
  ...more,
});
const mount = (id: number, skin: number, look: Look): Mount => ({ id, skin: `horse${skin}`, look });

export const mounts: Mount[] = [
  // 木马
  mount(501101, 1, { beast: 'woodenHorse', saddle: ['#7fae86', '#fff3d8'] }),
  // 爪黄飞电
  mount(501201, 2, {
    coat: horse('#fffaf0', '#f2dfc0', '#ffc23a'),
    eyes: 'bright',
    wears: ['boltBlaze', 'sparks'],
    saddle: ['#d8412f', '#ffcf4a'],
  }),
  // 踏雪乌骓
  mount(501301, 3, {
    coat: horse('#5b4f66', '#3a3048', '#d9cbb5', { sock: '#ffffff' }),
    eyes: 'bright',
    wears: ['bridle'],
    saddle: ['#3d74b8', '#fff3d8'],
  }),
  // 绝影
  mount(501401, 4, {
    coat: horse('#6a6186', '#3f3a63', '#2f2a45'),
    eyes: 'proud',
    wears: ['lateShadow', 'darkBridle'],
    saddle: ['#4a3b66', '#b9a5e0'],
  }),
  // 的卢
  mount(501501, 5, {
    coat: horse('#f5ddb0', '#b5763c', '#8a5a36'),
    eyes: 'nervous',
    wears: ['browSpot', 'bridle'],
    saddle: ['#3fae7f', '#fff3d8'],
  }),
  // 斯巴达战马
  mount(501601, 6, {
    coat: horse('#b0663a', '#7a3b2c', '#5d3022'),
    eyes: 'fierce',
    wears: ['bronzeMask'],
    saddle: [red, '#f0bd62'],
  }),
  // 白光虎
  mount(501701, 7, { beast: 'whiteTiger', saddle: ['#ef8f3a', '#fff3d8'] }),
  // 赤兔
  mount(501801, 8, {
    coat: horse('#e8453c', '#8e2433', '#5a2a30', { muzzle: '#ffb09a' }),
    eyes: 'fierce',
    wears: ['hareEars', 'goldBridle'],
    saddle: ['#4a3040', gold],
  }),
  // 迅捷战羊
  mount(501901, 9, { beast: 'racingRam', saddle: ['#3d74b8', '#ffe27a'] }),
  // 圣光战马
  mount(502001, 10, {
    coat: horse('#fffdf6', '#ffe9b0', gold),
    eyes: 'proud',
    wears: ['halo', 'goldPlates', 'sunChest'],
    saddle: ['#fff3d0', gold],
  }),
  // 神圣独角兽
  mount(502101, 11, {
    coat: horse('#fff6ff', '#a06fd6', '#d9b8f5', { muzzle: '#ffe0ee' }),
    eyes: 'starry',
    wears: ['horn'],
    saddle: ['#b58af0', '#fff3d0'],
  }),
  // 蓝色雏龙
  mount(502201, 12, { beast: 'babyDragon', saddle: ['#fff3d8', '#5b9be0'] }),
  // 黄金战马
  mount(502301, 13, {
    coat: horse('#ffc83a', '#f2962a', '#c9782a', { muzzle: '#ffe27a' }),
    eyes: 'proud',
    wears: ['rivets', 'shines'],
    saddle: ['#9c2a35', '#fff0b8'],
  }),
  // 无敌
  mount(502401, 14, {
    coat: horse('#b9c9dc', '#3f8fc0', '#2f5a78', { muzzle: '#dfeaf5' }),
    eyes: 'glowing',
    wears: ['iceArmour', 'iceChest', 'blueFire'],
    saddle: ['#2c5566', '#8fe6ec'],
  }),
  // 烈焰战马
  mount(502501, 15, {
    coat: horse('#4b3640', '#ff7a2e', '#ff7a2e', { muzzle: '#6b4a52' }),
    eyes: 'burning',
    wears: ['fireMane', 'fireTail', 'embers'],
    saddle: ['#7c2b2b', '#ff8a2e'],
  }),
  // 上古龙驹
  mount(502601, 16, { beast: 'ancientDragon', saddle: ['#e8453c', gold] }),
];

const blueFlame = ['#3f8fe0', '#7fe0ff', '#f2ffff'];
const coldFeet = (x: number) =>
  join(
    gleam(x, -8, 40, '#5fc4ff', 0.7),
    flame([[x - 8, 2], [x - 26, -14], [x - 23, -44]], [18, 22, 2], blueFlame),
    flame([[x + 10, 2], [x + 29, -12], [x + 26, -42]], [18, 21, 2], blueFlame),
    flame([[x, 3], [x + 2, -12], [x + 3, -30]], [18, 18, 2], blueFlame),
  );

/** A horse is put together from its coat and its details; beasts bring their own pieces. */
function beastOf(look: Look): Beast {
  if ('beast' in look) return beasts[look.beast];
  const { coat, eyes, wears } = look;
  const on = (spot: Detail): Art =>
    join(...wears.filter((name) => details[name].on === spot).map((name) => details[name].art()));
  return {
    body: () => join(horseBody(coat), on('body')),
    head: () => join(horseHead(coat, eyes, wears.includes('fireMane')), on('head')),
    tail: () => wears.includes('fireTail') ? on('tail') : horseTail(coat),
    behind: () => on('behind'),
    leg: (x, far) => join(horseLeg(coat, x, far), wears.includes('blueFire') && !far && coldFeet(x)),
  };
}

/** Drawn at the lord's scale, shown larger: a small ruler needs a big horse. */
const size = 1.25;

/** The front legs hang on the body, so that it can rear; the head is between rider and weapon. */
export function mountParts({ look }: Mount): Part[] {
  const beast = beastOf(look);
  const part = (name: string, z: number, [x, y]: Point, art: Art, parent = 'mount'): Part => ({
    name,
    z,
    pivot: [x * size, y * size],
    art: place(finer(art, 1 / size), 0, 0, 0, size),
    parent,
  });
  return [
    part('mount', 10, [-56, -52], join(beast.body(), saddle(...look.saddle)), 'all'),
    part('mountGlow', -9, [0, -60], beast.behind?.() ?? join()),
    part('hindFar', 5, [-36, -52], beast.leg(-36, true), 'all'),
    part('hindNear', 12, [-60, -52], beast.leg(-60, false), 'all'),
    part('foreFar', 6, [64, -52], beast.leg(66, true)),
    part('foreNear', 13, [40, -52], beast.leg(42, false)),
    part('tail', 4, [-78, -84], beast.tail()),
    part('mountWing', 15, [-58, -100], beast.wing?.() ?? join()),
    part('mountHead', 33, [50, -84], place(beast.head(), 20, 6)),
  ];
}

/** Head and neck, for cells. */
export const mountPortrait = ({ look }: Mount): Art => beastOf(look).head();
