/** What a careful eye would find wrong with the front-most window. */
import {
  centreOf,
  Clickable,
  Label,
  type Node,
  overlapOf,
  type Rect,
  Sprite,
  stage,
  takesTouches,
  touch,
  VIEW,
} from '#engine';
import { WHOLE_VIEW } from '#engine/views/paintTree';
import { lineageOf, pathOf, shownBelow } from '#testing/Player';

const TOLERANCE = 3;

const area = ({ width, height }: Rect) => width * height;

function isWithin(inner: Rect, outer: Rect): boolean {
  const shared = overlapOf(inner, outer);
  return shared.width >= inner.width - TOLERANCE && shared.height >= inner.height - TOLERANCE;
}

const masksOf = (node: Node) =>
  lineageOf(node.parent).filter(({ clips }) => clips).map((mask) => mask.getWorldBox());

/** The box of a label's characters, without the room between lines and what a fixed width leaves free. */
function inkOf(node: Node, label: Label): Rect {
  const { align, size, lineHeight } = label.style, { x, y, width, height } = node.getWorldBox();
  const scale = width / node.width,
    free = width - label.textWidth * scale,
    lead = size * (lineHeight - 0.8) * scale;
  const indent = { left: 0, center: free / 2, right: free }[align];
  return { x: x + indent, y: y + lead / 2, width: width - free, height: height - lead };
}

function textProblems(nodes: Node[]): string[] {
  const problems: string[] = [], earlier: { node: Node; text: string; seen: Rect }[] = [];
  for (const node of nodes) {
    const label = node.view;
    if (!(label instanceof Label) || !label.plainText) continue;
    const text = `"${label.plainText.slice(0, 16)}" in ${pathOf(node)}`, ink = inkOf(node, label);
    if (label.isCut && !label.style.mayCut) problems.push(`the text ${text} is cut`);
    if (/undefined|NaN|\[object|\{\d\}/.test(label.plainText))
      problems.push(`the text ${text} is not filled in`);
    const above = lineageOf(node), masks = masksOf(node);
    // What is on the move, such as a rising tip, is only passing.
    if (above.some(({ runs }) => runs.length)) continue;
    if (!masks.length && !isWithin(ink, WHOLE_VIEW)) problems.push(`the text ${text} leaves the view`);
    const board = above.find((one) => one.clips || (one.view instanceof Sprite && one.view.frame?.slice));
    const onBoard = board && !board.clips
      && !above.slice(0, above.indexOf(board)).some(({ floating }) => floating);
    if (onBoard && !isWithin(ink, board.getWorldBox())) problems.push(`the text ${text} leaves its box`);
    const seen = masks.reduce(overlapOf, ink);
    const other = earlier.find((one) =>
      area(overlapOf(one.seen, seen)) > 40 && !isCoveredBetween(one.node, node, seen)
    );
    if (other) problems.push(`the texts ${other.text} and ${text} overlap`);
    earlier.push({ node, text, seen });
  }
  return problems;
}

/** Whether the upper text lies on a board of its own that hides the lower one, as a tooltip's or a banner's does. */
function isCoveredBetween(lower: Node, upper: Node, place: Rect): boolean {
  const shared = lineageOf(lower);
  const hides = (node: Node) =>
    takesTouches(node)
      ? !node.getComponent(Clickable)
      : node.floating && node.clips && node.view instanceof Sprite;
  return lineageOf(upper).some((node) =>
    !shared.includes(node) && hides(node) && isWithin(place, node.getWorldBox())
  );
}

function controlProblems(nodes: Node[]): string[] {
  return nodes.filter((node) => node.getComponent(Clickable) && !isVeil(node)).flatMap((node) => {
    const box = node.getWorldBox(), masks = masksOf(node);
    if (!area(box)) return `the control ${pathOf(node)} has no size`;
    if (!masks.every((mask) => isWithin(box, mask))) return [];
    if (!isWithin(box, WHOLE_VIEW)) return `the control ${pathOf(node)} leaves the view`;
    const reached = touch.targetAt(centreOf(box));
    // Units on the field crowd and cover each other all the time.
    return lineageOf(reached).includes(node) || isOnField(node)
      ? []
      : `the control ${pathOf(node)} is covered by ${pathOf(reached)}`;
  });
}

const isOnField = (node: Node) =>
  lineageOf(node).some(({ name }) => name === 'Game' || name === 'monsterNode');

const isVeil = (node: Node) =>
  takesTouches(node) && area(node.getWorldBox()) >= VIEW.width * VIEW.height * 0.98;

export function findProblems(): string[] {
  const shown = shownBelow(stage.scene);
  // All that lies behind the front-most veil is meant to be covered.
  const front = shown.slice(Math.max(0, shown.findLastIndex(isVeil)));
  return [...textProblems(front), ...controlProblems(front)];
}
