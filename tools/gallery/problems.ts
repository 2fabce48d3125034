/** Reports texts that are cut, unfilled or overlapping, and buttons that are covered, in the front-most window. */
import {
  centreOf,
  Clickable,
  Label,
  type Node,
  overlapOf,
  type Rect,
  Sprite,
  takesTouches,
  touch,
} from '#engine';
import { WHOLE_VIEW } from '#engine/views/paintTree';
import { lineageOf, pathOf } from '#testing/Player';
import { area, buttonsAmong, frontNodes, isMoving, isOnField, isWithin, masksOf, quoted } from './front.ts';

/** The box of a label's characters, without the room between lines and what a fixed width leaves free. */
function inkOf(node: Node, label: Label): Rect {
  const { align, size, lineHeight } = label.style;
  const { x, y, width, height } = node.getWorldBox();
  const scale = width / node.width;
  const free = width - label.textWidth * scale;
  const lead = size * (lineHeight - 0.8) * scale;
  const indent = { left: 0, center: free / 2, right: free }[align];
  return { x: x + indent, y: y + lead / 2, width: width - free, height: height - lead };
}

/** The panel in which a text must stay. One that floats, or that a list cuts off, may reach beyond what is behind it. */
function panelBehind(text: Node): Node | undefined {
  const isPanel = ({ view }: Node) => view instanceof Sprite && !!view.frame?.slice;
  const holder = lineageOf(text).find((node) => node.clips || node.floating || isPanel(node));
  return holder && !holder.clips && isPanel(holder) ? holder : undefined;
}

function textProblems(nodes: Node[]): string[] {
  const problems: string[] = [];
  const earlier: { node: Node; text: string; seen: Rect }[] = [];
  for (const node of nodes) {
    const label = node.view;
    if (!(label instanceof Label) || !label.plainText) continue;
    const text = quoted(node);
    const ink = inkOf(node, label);
    if (label.isCut && !label.style.mayCut) problems.push(`the text ${text} is cut`);
    if (/undefined|NaN|\[object|\{\d\}/.test(label.plainText))
      problems.push(`the text ${text} is not filled in`);
    const masks = masksOf(node);
    if (isMoving(node)) continue;
    if (!masks.length && !isWithin(ink, WHOLE_VIEW)) problems.push(`the text ${text} leaves the view`);
    const panel = panelBehind(node);
    if (panel && !isWithin(ink, panel.getWorldBox())) problems.push(`the text ${text} leaves its box`);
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
  return buttonsAmong(nodes).flatMap((node) => {
    const box = node.getWorldBox();
    if (!area(box)) return `the control ${pathOf(node)} has no size`;
    if (!isWithin(box, WHOLE_VIEW)) return `the control ${pathOf(node)} leaves the view`;
    const reached = touch.targetAt(centreOf(box));
    // Units on the field crowd and cover each other all the time.
    return lineageOf(reached).includes(node) || isOnField(node)
      ? []
      : `the control ${pathOf(node)} is covered by ${pathOf(reached)}`;
  });
}

export function findProblems(): string[] {
  const front = frontNodes();
  return [...textProblems(front), ...controlProblems(front)];
}
