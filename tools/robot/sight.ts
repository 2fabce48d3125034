/** What can be told of a node by looking at it. */
import { centreOf, type Node, type Point, Sprite } from '#engine';
import { GENERAL_COUNT } from '#rules/roles';
import { type Player, shownBelow } from '#testing/Player';

const units: Record<string, number | undefined> = { 万: 1e4, 亿: 1e8 };

/** The first number in a text: "LV.12", "1.5万". */
export function numberIn(text: string): number {
  const [, digits = '0', unit = ''] = /(\d+(?:\.\d+)?)([万亿])?/.exec(text) ?? [];
  return Number(digits) * (units[unit] ?? 1);
}

/** Whether the node is drawn with that picture. */
export const shows = (node: Node, picture: string): boolean =>
  node.getComponent(Sprite)?.frame === new Sprite(picture).frame;

/** The shown node of that name within another. */
export const partOf = (node: Node, name: string): Node | undefined =>
  shownBelow(node).find((part) => part.name === name);

export const isGrey = (button: Node): boolean => shows(button, 'kit/button_grey');

export const middleOf = (node: Node): Point => centreOf(node.getWorldBox());

/** The quality whose picture of that kind is shown within a node; 0 for none. */
export const qualityBy = (picture: string, within: Node): number =>
  [3, 4, 5, 6, 7].find((quality) =>
    shownBelow(within).some((node) => shows(node, `textrue/pzk/${picture}${quality}`))
  ) ?? 0;

/** The generals among the prizes of the reward popup: those cells have a face in them. */
export function giftedGenerals(player: Player): { name: string; quality: number }[] {
  const faces = Array.from({ length: GENERAL_COUNT }, (_, index) => `textrue/hicon/head_${index + 1}`);
  return player.findAll('getAward/icon').filter((icon) => faces.some((face) => shows(icon, face)))
    .flatMap(({ parent }) => parent?.parent ?? [])
    .map((prize) => ({ name: player.texts(prize).at(-1) ?? '', quality: qualityBy('zb_', prize) }));
}
